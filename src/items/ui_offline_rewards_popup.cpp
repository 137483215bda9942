/*
 * Shows what was earned while the player was away and grants it when the popup closes, not when it
 * opens. ShowPopup() stores the rewards, Setup() draws them as cards, and ClosePopup() adds them
 * to the player's items, shows the result and saves.
 */
#include "items/ui_offline_rewards_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "items/offline_limit.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIOfflineRewardsPopup);

void UIOfflineRewardsPopup::parts(Binder& b) {
    b("TouchPanel", m_TouchBtn);
    b("InnerPanel/Content/CenterPanel", m_ItemCards);
    b("InnerPanel/Content/TimePanel/Text", m_PassedTimeText);
    b("InnerPanel/Content/Limit", limitText_);
    b("InnerPanel/Content/ConfirmeButton", m_ConfirmBtn);
}

void UIOfflineRewardsPopup::Init() {
    for (Button* button : {m_ConfirmBtn.get(), m_TouchBtn.get()})
        button->clicked.add(this, [this] {
            playSelectSound();
            ClosePopup();
        });
}

void UIOfflineRewardsPopup::ShowPopup(const std::vector<DropItemData>& rewardItems, float away) {
    // Stored before the popup opens, because Setup() draws from this list and ClosePopup() pays
    // from it.
    m_RewardDropItems = rewardItems;
    ShowPopup();
    m_PassedTimeText->setText(UtilsClass::ConvertFloatToTime(away, 4));
    // The division is done in double to keep part of an hour: 27000 seconds give 7.5, where whole
    // numbers would give 7.
    limitText_->setText(ownText("name_offline_limit", {plainNumber(double(longestPaidAbsence()) / 3600)}));
}

void UIOfflineRewardsPopup::Setup() {
    fill<UIItemCard>(*m_ItemCards, m_RewardDropItems,
                     [](UIItemCard& card, const DropItemData& reward) { card.Setup(reward); });
}

void UIOfflineRewardsPopup::ClosePopup() {
    // The list is emptied before anything else happens, so closing a second time finds nothing due
    // and cannot grant the rewards again.
    const auto due = std::exchange(m_RewardDropItems, {});
    UIPopupBase::ClosePopup();
    if (due.empty()) return;
    const auto stored = game().ItemManager()->AddItem(due);
    // Shows what AddItem returned rather than the list that was due.
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem(ownText("보상 획득"), stored);
    // The time is stamped with it: nothing is paid again after a crash.
    game().UserManager()->SaveAllData();
}
