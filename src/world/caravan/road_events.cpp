// What the caravan meets on the road.
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/main/ui_event_notice.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

namespace {

using Odds = TradeMovingToTownEventData;

/// What an event's log line says of it. Without words nothing happened.
struct Outcome {
    std::string words, icon;
};

// A negative amount takes coins. If the change is refused, the empty outcome keeps the event out
// of the log. The words carry no sign, since the event's own text has to tell gain from loss.
Outcome changeCoins(float amount, const char* icon) {
    if (!game().ItemManager()->AddGoods(EGOODS_TYPE::GT_COIN_OCCUPATION, amount)) return {};
    return {UtilsClass::DoubleToString(std::abs(amount)), icon};
}

Outcome deal(const Odds& odds) { return changeCoins(odds.interrimdeal_coin_amount, "road-deal"); }
Outcome toll(const Odds& odds) { return changeCoins(-odds.tollpayment_coin_amount, "road-toll"); }

Outcome box(const Odds& odds) {
    // The order must match the chances drawn below: index 2 is the magic stone chance and its
    // ticket. The first two chances both lead to the equipment ticket.
    constexpr int tickets[] = {itemId::equipmentDraw, itemId::equipmentDraw, itemId::magicStoneDraw,
                               itemId::essenceDraw};
    const int kind = UtilsClass::GetRandomIndex(
        {odds.equip_box_percent, odds.acc_bos_percent, odds.magicstone_box_percent, odds.fairyresearch_box_percent});
    const ItemDataBase* ticket = game().ItemManager()->GetItemData(tickets[kind]);
    if (!ticket) return {};
    game().ItemManager()->AddItem(ticket, 1);
    return {nameOf(ticket->textcode_name), ticket->icon_name};
}

Outcome rescue(const Odds& odds) {
    game().TownManager()->TradeManager()->AddTradeExp(odds.trade_leve_exp_amount);
    return {plainNumber(odds.trade_leve_exp_amount), "road-rescue"};
}

Outcome shortcut(const Odds& odds) {
    // The saving is applied to the trip at once, before the event is logged.
    game().TownManager()->CaravanManager()->ReduceMoveToTownTime(odds.reduce_move_second);
    return {numberText(odds.reduce_move_second, Measure::Seconds), "road-shortcut"};
}

/// In the order of ECARAVAN_MOVE_TO_TOWN_EVENT.
constexpr struct {
    // Each row ties a chance to what happens, so the two cannot drift apart. The row's position is
    // also cast to the event type that supplies name and text, so a new row has to go where its
    // enum value is.
    float Odds::*weight;
    Outcome (*happen)(const Odds&);
} roadEvents[] = {
    {&Odds::interrimdeal_percent, deal}, {&Odds::findbox_percent, box},           {&Odds::tollpayment_percent, toll},
    {&Odds::rescue_percent, rescue},     {&Odds::findshortcut_percent, shortcut},
};

}  // namespace

// The odds depend on the distance covered at this moment and stay in force until the next call,
// however far the caravan drives meanwhile.
void CaravanManager::SetupMoveToTownEvent() {
    m_CurTradeMovingToTownEventData = game().DataManager()->GetTradeMovingToTownEventData(CurrentMoveTime());
}

void CaravanManager::UpdateMoveToTownEvent() {
    // The row is held in a local, so the roll, the weights and the outcome all use the same odds.
    const Odds* odds = m_CurTradeMovingToTownEventData;
    // The first roll decides whether anything happens, and a second one below decides what.
    if (!odds || !UtilsClass::GetRandomResult(odds->occurs_event_percent)) return;
    std::vector<float> weights;
    // The weights are gathered in table order, so the drawn index fits roadEvents directly.
    for (const auto& event : roadEvents) weights.push_back(odds->*event.weight);
    const int drawn = UtilsClass::GetRandomIndex(weights);
    const Outcome outcome = roadEvents[drawn].happen(*odds);
    // An event that came to nothing, such as a toll that could not be taken, ends here silently,
    // and no other is drawn in its place.
    if (outcome.words.empty()) return;

    const auto kind = ECARAVAN_MOVE_TO_TOWN_EVENT(drawn);
    const std::string name = DataManager::GetCaravanMoveToTownEventTypeName(kind);
    const std::string text = filledIn(DataManager::GetCaravanMoveToTownEventTypeExplain(kind), {outcome.words});
    // The same name and text go to the trip's log, the map popup and the main screen's notice.
    // Only the log gets the icon.
    writeLog(name, text, outcome.icon);
    game().SubPopupPanel()->m_UIOccupationMapPopUp->SetRaiseEvent(name, text);
    game().MainUIManager()->m_UIEventNotice->ShowEventNotice(name, text);
}
