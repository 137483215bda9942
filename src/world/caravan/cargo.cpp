// The goods in the caravan: slots that each hold so many units of one good.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"

using Slot = UserCaravanSlotData;

// This is the saved list itself, so each change made through it changes the saved game's data
// directly.
static Records<Slot>& cargo() { return game().UserManager()->m_UserCaravanData.m_TradeInventoryList; }
static std::vector<Slot*> slotsOf(int good) { return cargo().all(&Slot::target_item_id, good); }

int CaravanManager::CurrentSlotCount() const { return int(cargo().size()); }

// A slot whose good is not in the table adds no weight.
int CaravanManager::CurrentWeight() const {
    int weight = 0;
    for (const Slot& slot : cargo())
        if (const auto* good = game().DataManager()->serializableTradeItemData.find(slot.target_item_id))
            weight += slot.target_item_count * good->weight;
    return weight;
}

int CaravanManager::CheckCanSaleCount(int item_id) const {
    int units = 0;
    for (const Slot* slot : slotsOf(item_id)) units += slot->target_item_count;
    return units;
}

int CaravanManager::CheckCanPurchaseCount(const TradeItemData& good, int totalamount) const {
    // The weight check also keeps the division below from dividing by zero.
    if (FullWeight() || good.weight <= 0) return 0;
    const int byWeight = (GrossWeight() - CurrentWeight()) / good.weight;
    // Room by slots is every free slot filled up, plus what the good's own slots still take. With
    // 10 units to a slot, 2 free slots and one holding 7, that is 20 + 3 = 23.
    int bySlots = good.slot_max_weight * (SlotCount() - CurrentSlotCount());
    for (const Slot* slot : slotsOf(good.id)) bySlots += std::max(0, good.slot_max_weight - slot->target_item_count);
    return std::max(0, std::min({totalamount, byWeight, bySlots}));
}

void CaravanManager::PurchasedTradeItem(const TradeItemData& good, int amount) {
    auto load = [&](Slot& slot) {
        const int units = std::max(0, std::min(amount, good.slot_max_weight - slot.target_item_count));
        slot.target_item_count += units;
        amount -= units;
    };
    // Slots already started are topped up before new ones are added. The loop after this needs a
    // positive slot size, since otherwise it would add empty slots without end.
    for (Slot* slot : slotsOf(good.id)) load(*slot);
    while (amount > 0 && good.slot_max_weight > 0) load(cargo().add({CurrentSlotCount(), good.id, 0}));
    UpdateCaravanInfomation();
}

void CaravanManager::RemoveTradeItem(const TradeItemData& good, int amount) {
    const auto slots = slotsOf(good.id);
    // Going backwards empties the least full slot first, as the sorting puts the fullest in front.
    // Taking 6 from slots of 10, 10 and 4 removes the last one and leaves 10 and 8.
    for (auto at = slots.rbegin(); at != slots.rend() && amount > 0; ++at) {
        const int units = std::min((*at)->target_item_count, amount);
        amount -= units;
        if (((*at)->target_item_count -= units) == 0) cargo().remove(*at);
    }
    UpdateCaravanInfomation();
}

void CaravanManager::UpdateCaravanInfomation() {
    // Only counts are swapped, and only between slots of one good. A4, B7, A10 becomes A10, B7,
    // A4.
    for (size_t i = 0; i < cargo().size(); i++)
        for (size_t later = i + 1; later < cargo().size(); later++) {
            Slot &a = cargo()[i], &b = cargo()[later];
            if (a.target_item_id == b.target_item_id && a.target_item_count < b.target_item_count)
                std::swap(a.target_item_count, b.target_item_count);
        }
    game().UserManager()->m_UserCaravanData.send({"TradeInventoryList"});
}
