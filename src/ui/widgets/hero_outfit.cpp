/*
 * Works out what the hero looks like as a set of skin names. Both ways of dressing him start from
 * the clothes in his own table row and then put items on, slot by slot. One takes the items from
 * the player's save, the other picks them from the equipment table by tier. Without his row the
 * result is a default `Outfit`; without a save it is just his own clothes.
 */
#include "ui/widgets/hero_outfit.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

const PlayerData* heroRow() {
    const auto* tables = game().DataManager();
    return tables ? dynamic_cast<const PlayerData*>(tables->GetCharacterData(100000)) : nullptr;
}

static Outfit ownClothes() {
    Outfit outfit;
    const PlayerData* hero = heroRow();
    if (!hero) return outfit;
    outfit.base = hero->skin_name_base;
    outfit.pieces = {"",
                     hero->skin_name_body,
                     hero->skin_name_weapon,
                     hero->skin_name_shield,
                     hero->skin_name_foot,
                     hero->skin_name_hair,
                     hero->skin_name_face};
    return outfit;
}

template <class Slot> static std::vector<Slot> slots() {
    std::vector<Slot> all;
    // Relies on slot values that run from 0 without a gap. A value is added just when the next one
    // is a member too, so members 0 to 3 give the slots 0, 1 and 2.
    for (int i = 0; engine::enumHas<Slot>(i + 1); i++) all.push_back(Slot(i));  // the last member is none
    return all;
}

Outfit heroOutfit() {
    Outfit outfit = ownClothes();
    const PlayerData* hero = heroRow();
    auto* saved = game().UserManager();
    // A row was found, so the tables are loaded and `DataManager()` needs no check below.
    if (!hero || !saved) return outfit;
    for (auto slot : slots<EEQUIP_ITEM_TYPE>())
        if (auto* worn = saved->m_UserCharacterData.GetEquipItemData(slot))
            if (auto* item = dynamic_cast<const EquipItemData*>(game().DataManager()->GetItemData(worn->id)))
                outfit.wear(slot, item->skin_name);
    for (auto slot : slots<ECOSTUME_ITEM_TYPE>())
        if (auto* worn = saved->m_UserCharacterData.GetCostumeItemData(slot); worn && showsCostume(hero->id, slot))
            if (auto* item = dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(worn->id)))
                outfit.wear(slot, item->skin_name);
    return outfit;
}

Outfit heroOutfit(int tier) {
    Outfit outfit = ownClothes();
    if (!heroRow()) return outfit;
    // The first matching row in table order wins; a slot without a match keeps his own clothes.
    for (auto slot : slots<EEQUIP_ITEM_TYPE>())
        for (const EquipItemData& item : game().DataManager()->serializableEquipItemData.datas)
            if (item.level == tier && item.equip_item_type == slot && item.item_type == EITEM_TYPE::IT_EQUIPMENT) {
                outfit.wear(slot, item.skin_name);
                break;
            }
    return outfit;
}
