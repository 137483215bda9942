/*
 * Once the field resumes, shows at most one banner, chosen from flags that the battle and the
 * saved map carry. `tellHowItWent` picks the message, and `show` fills the panel and unfolds it.
 * The panel is hidden at the end of that run, or earlier if the card is disabled.
 */
#include "battle/stage_map/ui_stage_clear_result_card.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIStageClearResultCard);

void UIStageClearResultCard::parts(Binder& b) {
    b("Contents", m_ContentsPanel);
    b("Contents/NoticeText", m_NoticeText);
    b("Contents/ClearStageImage", m_ClearImage);
    b("Contents/ClearFailedStageImage", m_ClearFailedImage);
}

void UIStageClearResultCard::settings(Settings& s) {
    s("unfold", unfold_.curve);
    s("time", unfold_.way);
    s("for", unfold_.hold);
}

void UIStageClearResultCard::onStarted() {
    game().InGameManager()->fieldResumed.add(this, [this] { tellHowItWent(); });
}

void UIStageClearResultCard::tellHowItWent() {
    InGameManager& battle = *game().InGameManager();
    UserMapData& map = game().UserManager()->m_UserMapData;
    // Taken before the choice, so a new chapter uses up this flag too. Otherwise the stage banner
    // would follow late, on the next return. The failure flag is only read here.
    const bool isNewStage = std::exchange(battle.m_bIsNewStage, false);
    if (std::exchange(map.bIsNewChapter, false)) ShowPopup_NewWorld();
    else if (isNewStage) ShowPopup_NewStage();
    else if (battle.m_bFailedBossChallange) ShowPopup_FailedChallenge();
}

void UIStageClearResultCard::show(bool cleared, const std::string& text) {
    m_ContentsPanel->show();
    m_ClearImage->show(cleared);
    m_ClearFailedImage->show(!cleared);
    m_NoticeText->setText(ownText(text));
    // A run left over from an earlier banner could otherwise hide the panel in the middle of this
    // one.
    showing_.stop();
    showing_ = unfold_.of(*m_ContentsPanel).call([this] { m_ContentsPanel->hide(); }).play(*this);
}

void UIStageClearResultCard::HideNewMainQuestNotice() {
    showing_.stop();
    m_ContentsPanel->hide();
}
