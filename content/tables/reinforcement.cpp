// What enhancing a piece gives, what it is worth as material, and the pieces it can be put together from.
#include "tiers.h"

namespace {

using enum EITEM_TYPE;

constexpr int lastReinforcement = 20;

void setSlot(ReinforceableItemLevelPerData& row, EITEM_TYPE kind, int slot) {
    row.taget_item_type = kind;
    row.equip_item_type = kind == IT_EQUIPMENT ? EEQUIP_ITEM_TYPE(slot) : EEQUIP_ITEM_TYPE::ET_NONE;
    row.acc_item_type = kind == IT_ACC ? EACC_ITEM_TYPE(slot) : EACC_ITEM_TYPE::AT_NONE;
    row.fairy_equip_item_type =
        kind == IT_FAIRY_EQUIPMENT ? EFAIRY_EQUIP_ITEM_TYPE(slot) : EFAIRY_EQUIP_ITEM_TYPE::FET_NONE;
    row.caravan_equip_item_type =
        kind == IT_CARAVAN_EQUIPMENT ? ECARAVAN_EQUIP_ITEM_TYPE(slot) : ECARAVAN_EQUIP_ITEM_TYPE::CET_NONE;
}

/// The bonus of an enhancement level, of the same size as what the piece gives by itself.
double bonusOf(const Slot& slot, EITEM_TYPE kind, int level) {
    // It is added to the stats as it is, whatever the tier.
    return kind == IT_CARAVAN_EQUIPMENT ? slot.first * level : 8. * level;
}

void addSlot(Content& c, EITEM_TYPE kind, const Slot& slot) {
    // The same rows are asked by enhancement level and by tier: the worth of a tier is its experience times its
    // bonus.
    for (int level = 0; level <= lastTier; level++) {
        ReinforceableItemLevelPerData& row = add(c.tables.serializableReinforceableItemLevelPerData);
        setSlot(row, kind, slot.number);
        row.target_tier_level = level;
        row.reinfoce_per_multiply = bonusOf(slot, kind, level);
        if (level) row.reinfoce_per_multiply_max = tierWorth(level);
        if (level) row.receive_exp_amount = tierWorth(level) / row.reinfoce_per_multiply;
        row.reinforce_max_level = lastReinforcement + 1;
        row.reinforce_probability = 100;
    }
}

void addPiece(Content& c, int id, EITEM_TYPE kind, const Slot& slot) {
    TierItemPieceData& row = addItem(c, c.tables.serializableTierItemPieceData, id, IT_ETC, ERATING_TYPE::RT_C,
                                     slot.icon + std::string("-piece"),
                                     {slot.name.kor + " 조각", slot.name.eng + " Piece", slot.name.jpn + "のかけら"},
                                     {"모으면 하나가 된다.", "Enough of them make a whole.", "集めればひとつになる。"});
    row.etc_item_type = EETC_ITEM_TYPE::ET_TIER_ITEM_PIECE;
    row.tier_item_type = kind;
    row.equip_item_type = kind == IT_EQUIPMENT ? EEQUIP_ITEM_TYPE(slot.number) : EEQUIP_ITEM_TYPE::ET_NONE;
    row.acc_item_type = kind == IT_ACC ? EACC_ITEM_TYPE(slot.number) : EACC_ITEM_TYPE::AT_NONE;
    row.fairy_equip_type =
        kind == IT_FAIRY_EQUIPMENT ? EFAIRY_EQUIP_ITEM_TYPE(slot.number) : EFAIRY_EQUIP_ITEM_TYPE::FET_NONE;
    row.caravan_equip_type =
        kind == IT_CARAVAN_EQUIPMENT ? ECARAVAN_EQUIP_ITEM_TYPE(slot.number) : ECARAVAN_EQUIP_ITEM_TYPE::CET_NONE;
}

}  // namespace

void addReinforcement(Content& c) {
    int id = 345000;
    for (auto& [kind, slots] : {std::pair{IT_EQUIPMENT, &equipmentSlots},
                                {IT_ACC, &accessorySlots},
                                {IT_FAIRY_EQUIPMENT, &fairySlots},
                                {IT_CARAVAN_EQUIPMENT, &caravanSlots}})
        for (auto& slot : *slots) {
            addSlot(c, kind, slot);
            addPiece(c, id++, kind, slot);
        }
}
