/*
 * Shows a result card when the field resumes: success after a new stage, failure after a lost boss
 * challenge, otherwise none. Both go through show, which fills the contents, plays the motion and
 * hides them when it finishes.
 */
#include "overlay/road/ui_stage_clear_result_card.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIStageClearResultCard);

void UIStageClearResultCard::parts(Binder& b) {
    b("Contents", m_ContentsPanel)("", unfolds_)("Contents/NoticeText", m_NoticeText);
    b("Contents/ClearStageImage", m_ClearImage)("Contents/ClearFailedStageImage", m_ClearFailedImage);
}

void UIStageClearResultCard::onCreated() {
    m_ContentsPanel->hide();
    InGameManager& battle = *game().InGameManager();
    battle.fieldResumed.add(this, [this, &battle] {
        // A new stage wins if both flags are set.
        if (battle.m_bIsNewStage) ShowPopup_NewStage();
        else if (battle.m_bFailedBossChallange) ShowPopup_FailedChallenge();
    });
}

void UIStageClearResultCard::show(bool good, const std::string& text) {
    m_ContentsPanel->show();
    m_ClearImage->show(good);
    m_ClearFailedImage->show(!good);
    m_NoticeText->setText(ownText(text));
    unfolds_->play();
    // Assigned, not added: showing another card replaces this callback instead of stacking a
    // second one.
    unfolds_->finished = [this] { m_ContentsPanel->hide(); };
}
