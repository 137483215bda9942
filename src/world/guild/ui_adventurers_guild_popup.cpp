/*
 * Shows the day's guild requests as cards and hands out the council reward once they are all done.
 * Init builds the cards and hooks up the clicks; Setup redraws the whole board, and runs again
 * when the guild renews, when a request's play screen closes and after the reward is taken. No
 * progress is kept here: cards, gauge and buttons are drawn from what guild:: reports at that
 * moment. A click on a card leads to the play screen of its request.
 */
#include "world/guild/ui_adventurers_guild_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "world/guild/guild.h"
#include "world/guild/ui_adventurers_guild_prograss_popup.h"
#include "world/guild/ui_adventurers_guild_request_card.h"

using namespace engine;
using Card = UIAdventurersGuildRequestCard;

COMPONENT(UIAdventurersGuildPopup);

/// Without an item when the tables have none for today.
static DropItemData councilReward() {
    const AdventurersGuildDailyRewardData* row = guild::todaysReward();
    return row ? DropItemData{game().ItemManager()->GetItemData(row->reward_id), row->reward_amount} : DropItemData{};
}

void UIAdventurersGuildPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("NoticeBoardPanel/CardPanel", cards_);
    b("RequestInfomationPanel/UIItemCard", reward_);
    b("RequestInfomationPanel/NameText", rewardName_);
    b("RequestInfomationPanel/ItemReceivedPanel", receivedMark_);
    b("RequestInfomationPanel/CompleteGauge", finished_);
    b("RequestInfomationPanel/ReceiveAllButton", receive_);
    b("RequestInfomationPanel/CantReceiveAllButton", cantReceive_);
}

void UIAdventurersGuildPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    // Both buttons share one handler, which checks the state again itself, so a tap on the greyed
    // one can still be answered with a reason.
    for (Button* button : {receive_.get(), cantReceive_.get()})
        button->clicked.add(this, [this] { OnClickReceiveALLButton(); });
    // Handlers are added here and not in Setup, which runs many times and would add them again.
    // The lambda keeps a reference into guild::requests(), so that list must stay in place as long
    // as the cards do.
    fill<Card>(*cards_, guild::requests(), [this](Card& card, const AdventurersGuildData& request) {
        card.node().name = std::to_string(request.id);
        card.acceptButton().clicked.add(this, [this, &request] { OnClickRequestBtn(request.adventurers_guild_type); });
    });
    // A closed board ignores the renewal.
    guild::renewed().add(this, [this] {
        if (isOpen()) Setup();
    });
}

void UIAdventurersGuildPopup::Setup() {
    int finished = 0, number = 0;
    fill<Card>(*cards_, guild::requests(), [&](Card& card, const AdventurersGuildData& request) {
        // Must come before bComplate(), which reads the request that the card receives here.
        // Numbers on the cards start at 1.
        card.Setup(request, ++number);
        finished += card.bComplate();
    });
    // The 1. makes the division fractional: 1 of 4 gives 0.25, not 0. With nothing finished the
    // division is skipped, which also covers an empty list.
    finished_->show(outOf(finished, number), finished ? 1. * finished / number : 0);
    if (const DropItemData reward = councilReward(); reward.itemDataBase) {
        reward_->Setup(reward);
        rewardName_->setKey(reward.itemDataBase->textcode_name);
    }
    receivedMark_->show(guild::rewardReceived());
    cantReceive_->node().show(guild::rewardReceived());
    receive_->node().show(!guild::rewardReceived());
    showState(cantReceive_->node(), ControlState::NotPossible);
    showState(receive_->node(), possibleIf(guild::allFinished()));
}

void UIAdventurersGuildPopup::OnClickRequestBtn(EADVENTURERS_GUILD_TYPE eType) {
    // The type doubles as the index into the request list, so the list must be in the order of the
    // enum. The unsigned cast turns a negative value into a huge one, and one comparison covers
    // both ends.
    if (size_t(eType) >= guild::requests().size()) return;
    playSelectSound();
    UIAdventurersGuildPrograssPopup& play = *game().SubPopupPanel()->m_UIAdventurersGuildPrograssPopup.get();
    play.ShowPopup(&guild::requests()[size_t(eType)]);
    // Progress may have changed during play, so the board is redrawn on return.
    play.m_OnClose = [this] { Setup(); };
}

void UIAdventurersGuildPopup::OnClickReceiveALLButton() {
    playSelectSound();
    // The refusals go from the most final to the least: already taken, nothing to give today
    // (which ends silently), requests still open.
    if (guild::rewardReceived()) return refuse("이미 오늘의 길드 의회 보상을 획득 하였습니다.");
    const DropItemData reward = councilReward();
    if (!reward.itemDataBase) return;
    if (!guild::allFinished()) return refuse("모든 의뢰를 달성하면 수령할 수 있습니다.");
    game().UserManager()->m_UserMiniGameData.receivedAdventurersGuildDailyReward = true;
    guild::store();
    game().ItemManager()->AddItem({reward});
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", {reward});
    // Swaps the receive button for the greyed one and shows the received mark.
    Setup();
}
