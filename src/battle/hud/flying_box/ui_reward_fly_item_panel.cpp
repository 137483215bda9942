/*
 * Shows the reward of a caught flying box and grants it on request. show keeps the reward, and the
 * receive button leads through claim to GiveRewardItem, which either starts a buff or adds an item
 * and presents it in the received-item popup. A click on the touch panel closes the popup without
 * granting anything.
 */
#include "battle/hud/flying_box/ui_reward_fly_item_panel.h"

#include "battle/hud/flying_box/flying_box.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIRewardFlyItemPanel);

void UIRewardFlyItemPanel::parts(Binder& b) {
    b("TouchPanel", m_NoticeTouchPanelBtn);
    b("NoticeContent/ReceiveButton", m_ReceiveBtn);
    b("NoticeContent/RewardNameText", m_RewardNameText);
    b("NoticeContent/RewardIconImage", m_RewardIconImage);
}

void UIRewardFlyItemPanel::Init() {
    m_NoticeTouchPanelBtn->clicked.add(this, [this] { ClosePopup(); });
    m_ReceiveBtn->clicked.add(this, [this] { OnClickReceiveButton(); });
}

void UIRewardFlyItemPanel::show(const FlyItemBoxRewardData& reward) {
    // Only the address is kept, so the row must stay in place until it is claimed.
    m_SeletedFlyItemBoxRewardData = &reward;
    ShowPopup();
    m_RewardNameText->setText(explanationOf(reward.textcode_explain));
    m_RewardIconImage->setSprite(iconOf(reward.icon_name));
}

void UIRewardFlyItemPanel::claim(bool isAds) {
    ClosePopup();
    // The pointer is emptied before the grant, so a second click can't grant the same reward
    // again.
    if (auto* reward = std::exchange(m_SeletedFlyItemBoxRewardData, nullptr)) GiveRewardItem(*reward, isAds);
    playSelectSound();
}

void UIRewardFlyItemPanel::GiveRewardItem(const FlyItemBoxRewardData& reward, bool isAds) {
    using enum EFLYBOXITEM_REWARD_CATEGORY;
    // A buff ignores isAds and opens no received-item popup, so OnCloseDisplayReward doesn't fire
    // for it.
    if (reward.fly_boxitem_reward_category_type == FRC_BUFF) return buffs().ReceiveFlyBoxItemBuff(reward);
    DropItemData item{game().DataManager()->GetItemData(reward.target_item_id),
                      double(reward.reward_amount) * (isAds ? 2 : 1)};
    if (!item.itemDataBase) return;
    if (reward.fly_boxitem_reward_category_type == FRC_STAGE_GOLD) {
        // Here the amount counts monsters' worth of gold: 30 at 200 gold per monster gives 6000,
        // or 12000 when doubled.
        item.count *= game().DataManager()->calcData.GetStagePerMonsterGold(game().UserManager()->m_UserMapData.stage);
        InGameEffectCanvas::Instance()->ShowGoldenFlexEffect();
    }
    game().ItemManager()->AddItem({item});
    UIDisplayReceivedItemPopup& received = *game().SubPopupPanel()->m_UIDisplayReceivedItemPopup;
    received.SetupDropItem("", {item});
    received.m_OnClose.add([this] { OnCloseDisplayReward_RewardFlyItemPanel(); });
}
