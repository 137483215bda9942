/*
 * Shows a reward track as cards and lets the player claim its steps in order. One popup class
 * serves the three tracks: each subclass passes a Kind with the functions that read, advance and
 * mark its own. ShowPopup advances the track before the popup opens, and Setup fills cards and
 * buttons from a fresh copy of it. A press on the receive button adds the item, marks the step,
 * runs Setup again and then displays what was received.
 */
#include "quests/attendance/ui_attendance_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIAttendanceCard);
COMPONENT(UILevelupEventCard);
COMPONENT(UIDailyAttendancePopup);
COMPONENT(UIFirstAttendancePopup);
COMPONENT(UILevelupEventPopup);

// The step handed to receive is ignored here and in the next popup, since the manager counts those
// tracks up by one.
UIDailyAttendancePopup::UIDailyAttendancePopup()
    : UIAttendancePopup({&AttendanceManager::daily, &AttendanceManager::SetupDailyAttendance,
                         [](AttendanceManager& m, int) { m.ReceiveDailyAttendance(); }, "name_come_back"}) {}
UIFirstAttendancePopup::UIFirstAttendancePopup()
    : UIAttendancePopup({&AttendanceManager::first, &AttendanceManager::SetupFirstAttendance,
                         [](AttendanceManager& m, int) { m.ReceiveFirstAttendance(); }, "name_come_back"}) {}
// Here the step is passed on, because the manager records the claimed level itself.
UILevelupEventPopup::UILevelupEventPopup()
    : UIAttendancePopup({&AttendanceManager::levelUp, &AttendanceManager::SetupLevelupEvent,
                         [](AttendanceManager& m, int level) { m.ReceiveLevelupEvent(level); },
                         "name_next_level_gift"}) {}

// --- a card ---

void UIAttendanceCard::parts(Binder& b) {
    b("ItemPanel/UIItemCard", m_UIItemCard);
    b("ItemPanel/DayText", m_DayText);
    b("CanReceivePanel", m_CanReceivePanel);
    b("ReceivedPanel", m_ReceivedPanel);
}

void UIAttendanceCard::Setup(const AttendanceTrack::Reward& reward, const AttendanceTrack& track) {
    reward_ = reward;
    // The caption is virtual: step 5 reads "5" on a day card and "Lv 5" on a level card.
    m_DayText->setText(filledIn(caption(), {std::to_string(reward.step)}));
    if (reward.item.itemDataBase) m_UIItemCard->Setup(reward.item);
    // Claimed is tested before open, since a claimed step usually lies below current too. With
    // received 2 and current 3, step 2 is claimed, step 3 claimable and step 4 locked.
    if (reward.step <= track.received) SetReceived();
    else if (reward.step <= track.current) SetCanReceive();
    else SetCantReceive();
}

static AttendanceTrack::Reward rewardOf(const AttendanceData& day) {
    return {day.days, {game().ItemManager()->GetItemData(day.reward_item_ids.at(0)), day.reward_item_amounts.at(0)}};
}

void UIAttendanceCard::SetupDailyAttendance(const AttendanceData& day) {
    Setup(rewardOf(day), game().AttendanceManager()->daily());
}

void UIAttendanceCard::SetupFirstAttendance(const AttendanceData& day) {
    Setup(rewardOf(day), game().AttendanceManager()->first());
}

// A locked card is the one with neither panel shown.
void UIAttendanceCard::mark(bool open, bool taken) {
    m_CanReceivePanel->show(open);
    m_ReceivedPanel->show(taken);
}

// --- the popup ---

void UIAttendancePopup::parts(Binder& b) {
    b("InnerPanel/CenterPanel", list_);
    b("InnerPanel/CenterPanel/ItemPanels", m_ItemPanels);
    b("InnerPanel/BottomPanel/ReceiveButton", m_ReceiveButton);
    b("InnerPanel/BottomPanel/CantReceiveButton", m_CantReceiveButton);
}

void UIAttendancePopup::Init() {
    m_ReceiveButton->clicked.add(this, [this] { OnClickReceiveButton(); });
    // The button merely looks disabled; it still takes clicks and answers them with the cancel
    // sound.
    showState(m_CantReceiveButton->node(), ControlState::NotPossible);
    m_CantReceiveButton->clicked.add(this, [this] { OnClickCantReceiveButton(); });
    // A tap on this panel closes without a sound, while the close button plays one first.
    node().find("TouchPanel")->need<Button>().clicked.add(this, [this] { ClosePopup(); });
    node().find("InnerPanel/CloseButton")->need<Button>().clicked.add(this, [this] { OnClickCloseButton(); });
}

void UIAttendancePopup::OnClickCantReceiveButton() { playCancelSound(); }

void UIAttendancePopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

// The track is advanced first, so a step that has come due since the last opening can already be
// claimed.
void UIAttendancePopup::ShowPopup() {
    (game().AttendanceManager()->*kind_.setup)();
    UIPopupBase::ShowPopup();
}

// Looks no further than the first unclaimed reward, which needs steps in rising order. With
// received 2 and current 4 it returns step 3; with received 4 and current 4 it returns null. The
// pointer leads into the given track, which must outlive it.
const AttendanceTrack::Reward* UIAttendancePopup::firstOpen(const AttendanceTrack& track) const {
    for (const auto& reward : track.rewards)
        if (reward.step > track.received) return reward.step <= track.current ? &reward : nullptr;
    return nullptr;
}

void UIAttendancePopup::Setup() {
    const AttendanceTrack track = (game().AttendanceManager()->*kind_.track)();
    fill<UIAttendanceCard>(
        *m_ItemPanels, track.rewards,
        [&](UIAttendanceCard& card, const AttendanceTrack::Reward& reward) { card.Setup(reward, track); });
    // The two buttons share one test, so exactly one of them is shown.
    m_ReceiveButton->node().show(firstOpen(track) != nullptr);
    m_CantReceiveButton->node().show(!firstOpen(track));
    // The next unclaimed step, open or locked. The list scrolls to it and the second button names
    // it; at the end of the track there is neither a card to show nor a step to name.
    const auto next = std::ranges::find_if(track.rewards, [&](auto& reward) { return reward.step > track.received; });
    // The reward's index serves as the child index, so the cards must stand in the order of the
    // rewards.
    if (next != track.rewards.end()) list_->show(*m_ItemPanels->children()[size_t(next - track.rewards.begin())]);
    m_CantReceiveButton->node().first<Text>()->setText(
        next == track.rewards.end() ? ownText("name_all_claimed") : ownText(kind_.next, {std::to_string(next->step)}));
}

void UIAttendancePopup::OnClickReceiveButton() {
    const AttendanceTrack track = (game().AttendanceManager()->*kind_.track)();
    const auto* reward = firstOpen(track);
    // Nothing is marked as claimed when the reward has no item data.
    if (!reward || !reward->item.itemDataBase) return;
    playSelectSound();
    game().ItemManager()->AddItem({reward->item});
    // The reward points into the local copy of the track, so it stays valid for the display below
    // although this call changes the saved steps.
    kind_.receive(*game().AttendanceManager(), reward->step);
    Setup();
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", {reward->item});
}
