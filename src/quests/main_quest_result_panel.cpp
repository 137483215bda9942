/*
 * Presents a finished main quest with its rewards and holds the game's touch input until the
 * player closes it. Showing fills the text and the item cards, then fires OnShowPanel; a touch on
 * the panel leads to ClosePanel, which fires OnClosePanel. Whoever waits for the closing must
 * register before that, as the quest chain does.
 */
#include "quests/main_quest_result_panel.h"

#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/quests.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/world/particles.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_scale_ctrl.h"

using namespace engine;

COMPONENT(MainQuestResultPanel);

MainQuestResultPanel& MainQuestResultPanel::one() {
    return *game().SubPopupPanel()->m_UIEffectPopup->m_MainQuestResultPanel;
}

void MainQuestResultPanel::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("SystemMessage", pulse_);
    b("SystemMessage/Text", m_SystemMessageText);
    b("RewardItem/ItemList/Content", m_RewardItems);
    b("SuccessParticle", m_SuccessParticle);
}

void MainQuestResultPanel::onCreated() {
    m_TouchPanel->clicked.add(this, [this] { ClosePanel(); });
    // Touches are off while the message scales, so the panel can't be closed before the animation
    // is complete.
    pulse_->OnStartScale.add(this, [this] { m_TouchPanel->setUsable(false); });
    pulse_->OnComplateScale.add(this, [this] { m_TouchPanel->setUsable(true); });
}

void MainQuestResultPanel::onEnabled() { m_SuccessParticle->burst(60); }

void MainQuestResultPanel::ShowMainQuestResultPanel(const MainQuestData& quest,
                                                    const std::vector<DropItemData>& rewards) {
    // Held in this panel's name; ClosePanel has to release it with the same key.
    InputManager::Instance()->m_bTouchLock.hold(this, true);
    game().SubPopupPanel()->m_UIEffectPopup->ShowPopup();
    node().show();
    m_SystemMessageText->setText(nameOf(quest.textcode_name) + ownText(" 퀘스트를 완료하였습니다."));
    fill<UIItemCard>(*m_RewardItems, rewards, [](UIItemCard& card, const DropItemData& item) {
        card.Setup(item);
        card.SetActiveItemCardButton(false);  // its information would open behind this panel
    });
    OnShowPanel();
}

void MainQuestResultPanel::ClosePanel() {
    InputManager::Instance()->m_bTouchLock.hold(this, false);
    // Hidden before the event fires, because CheckAndActiveMainQuest returns at once while this
    // panel is visible.
    node().hide();
    OnClosePanel();
}
