// Putting items on and off, and the search for better ones.
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "upgrades/collection/encyclopedia_manager.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"

using enum EITEM_TYPE;

// Puts items on and off, changes their tier or reinforcement, and keeps the list of places where
// something better is owned. What is worn is a copy of the owned record, so the methods first find
// that record, change it and then wear it again to renew the copy. placeOf translates an item into
// the address of its slot, on which both wearing and lookup rest. Each change ends in
// SetupAutoEquipItem, directly or through EquipItem, so the list follows what is owned and worn.
static UserManager& saved() { return *game().UserManager(); }

// The requested wearer matters only for costumes, where 0 falls back to whoever wears it now. If
// nobody does, the address has wearer 0, which callers treat as no place. Fairy items go to the
// fairy, and everything else to the hero.
SlotAddress ItemManager::placeOf(const UserDetailItemData& item, int wearer) {
    switch (item.itemType) {
        case IT_FAIRY_EQUIPMENT:
        case IT_FAIRY_RESEARCH: wearer = fairyId; break;
        case IT_COSTUME: wearer = wearer ? wearer : item.targetId; break;
        default: wearer = heroId;
    }
    return {wearer, item.itemType, item.slot()};
}

/// The player's own record, also for a worn copy of it.
UserDetailItemData* ItemManager::ownedOf(const UserDetailItemData& item) const {
    return GetUserDetailItemData(item.id, item.subid);
}

UserDetailItemData* ItemManager::GetUserDetailItemEquippedItem(const UserDetailItemData& owned) const {
    if (owned.itemType == IT_MAGIC_STONE) {
        // Stones are found by subid, first among the characters' and then among the fairy's.
        UserDetailItemData* socketed = saved().m_UserCharacterData.worn.stone(owned.subid);
        return socketed ? socketed : saved().m_UserFairyData.worn.stone(owned.subid);
    }
    UserDetailItemData* worn = GetUserDetailItemEquippedItem(owned, 0);
    // An occupied slot is not enough: the item in it must be the same as the owned one. The result
    // is the worn copy, so changes meant to last belong in the owned record.
    return worn && ItemKind::of(owned.itemType)->same(*worn, owned) ? worn : nullptr;
}

UserDetailItemData* ItemManager::GetUserDetailItemEquippedItem(const UserDetailItemData& item, int wearer) const {
    const SlotAddress place = placeOf(item, wearer);
    return place.wearer ? saved().worn(place) : nullptr;
}

UserDetailItemData* ItemManager::GetUserDetailCostumeItemToType(ECOSTUME_ITEM_TYPE type) const {
    return saved().m_UserItemData.costumeItemList.find(&UserDetailCostumeData::costumeItemType, type);
}

/// The caravan, for one of its parts; it exists only in the battle scene.
static CaravanManager* caravanAt(const SlotAddress& place) {
    return place.kind == IT_CARAVAN_EQUIPMENT && game().TownManager() ? game().TownManager()->CaravanManager()
                                                                      : nullptr;
}

static void refreshWearer(const SlotAddress& place) {
    // Caravan parts are addressed to the hero but do not change how the hero looks or fights here.
    if (place.kind == IT_CARAVAN_EQUIPMENT) return;
    const CharacterData* row = game().DataManager()->GetCharacterData(place.wearer);
    Character* unit =
        row && game().InGameManager() ? game().InGameManager()->CharacterManager->GetCharacter(*row) : nullptr;
    if (!unit) return;
    unit->SetupStatus(true);
    unit->SetupCharacterSpine();
    game().TownManager()->SetupTownCharactersSpine();
}

void ItemManager::EquipItem(const UserDetailItemData& item, int wearer) {
    // The caller may pass a worn copy; all further steps work on the owned record. An item that is
    // not owned is ignored.
    UserDetailItemData* owned = ownedOf(item);
    if (!owned) return;
    const SlotAddress place = placeOf(*owned, wearer);
    if (owned->itemType == IT_COSTUME) {
        if (!place.wearer) return;
        // One costume has one wearer, and a wearer one costume in each place.
        if (owned->targetId != place.wearer) UnEquipItem(*owned);
        // Also runs when this same costume is already in place: the old copy comes off, which
        // clears targetId, and the next line sets it again. The address was computed earlier and
        // is not affected.
        if (const auto* before = saved().worn(place)) UnEquipItem(*before);
        owned->targetId = place.wearer;
        saved().m_UserItemData.send({"costumeItemList"});
    }
    // Fairy research has its own way of being worn, and a caravan part goes through the caravan if
    // there is one. Without a caravan the part is written straight to the save, like the other
    // items.
    if (owned->itemType == IT_FAIRY_RESEARCH) saved().m_UserFairyData.EquipItem(GetItemData(owned->id), owned);
    else if (auto* caravan = caravanAt(place)) caravan->EquipCaravanEquipment(*owned);
    else saved().wear(place.wearer, *owned);
    // Has to follow the wearing, because the sets are counted from what is worn.
    if (owned->itemType == IT_COSTUME) SetActiveCostumeSetData();
    refreshWearer(place);

    if (place.wearer == fairyId || owned->itemType == IT_COSTUME) storeTotalPower();
    SetupAutoEquipItem();
    equipped(*owned);
}

void ItemManager::UnEquipItem(const UserDetailItemData& item) {
    UserDetailItemData* owned = ownedOf(item);
    // Fairy research is not taken off here, and an item that is not worn is left alone without an
    // error.
    if (!owned || owned->itemType == IT_FAIRY_RESEARCH || !GetUserDetailItemEquippedItem(*owned)) return;
    // Taken before targetId is cleared, since a costume's address is derived from it; afterwards
    // it would lead to wearer 0.
    const SlotAddress place = placeOf(*owned);
    if (auto* caravan = caravanAt(place)) caravan->UnEquipCaravanEquipment(*owned);
    else saved().takeOff(place);
    // Clears the wearer and tests the old value in one step, so the sets are recounted only for an
    // item that had a wearer recorded.
    if (std::exchange(owned->targetId, 0)) {
        saved().m_UserItemData.send({"costumeItemList"});
        SetActiveCostumeSetData();
    }
    refreshWearer(place);
    SetupAutoEquipItem();
}

void ItemManager::changed(UserDetailReinforceableItem& target, bool isWorn) {
    saved().m_UserItemData.send({ItemKind::of(target.itemType)->column});
    // EquipItem rebuilds the list of better items itself, so only the unworn case does it here.
    if (isWorn) EquipItem(target);  // what is worn is a copy
    else SetupAutoEquipItem();
}

void ItemManager::EvolutionItem(const TierItemDataBase& to, UserDetailReinforceableItem& target) {
    // Asked before the record changes, because the lookup compares it with the worn copy and could
    // miss it once the id differs.
    const bool isWorn = GetUserDetailItemEquippedItem(target);
    // Computed before the level is overwritten: from level 3 to 5 it is 2, while afterwards it
    // would be 0.
    const int tiers = to.level - target.level;
    target.id = to.id;
    target.level = to.level;
    target.reinforcementlevel = 0;
    saved().m_UserItemData.EvolutionItem(target);
    changed(target, isWorn);
    if (auto* collection = game().EncyclopediaManager()) collection->AddEncyclopediaData(&to);
    evolved(tiers);
}

void ItemManager::ReinforceItem(UserDetailReinforceableItem& target) {
    const bool isWorn = GetUserDetailItemEquippedItem(target);
    target.reinforcementlevel++;
    changed(target, isWorn);
    reinforced();
}

std::vector<UserDetailItemData*> ItemManager::GetUserDetailItemInInventoryExceptEquippedItem(EITEM_TYPE type) const {
    auto free = GetUserDetailItemInInventory(type);
    std::erase_if(free, [this](auto* owned) { return GetUserDetailItemEquippedItem(*owned); });
    return free;
}

// --- better items ---

static SlotAddress gearPlace(EITEM_TYPE kind, int slot) {
    return {kind == IT_FAIRY_EQUIPMENT ? fairyId : heroId, kind, slot};
}

/// Every place for an item with a tier.
static const std::vector<SlotAddress>& gearPlaces() {
    // Built once, on first use: 6 places for equipment and 4 each for accessories, fairy equipment
    // and caravan parts, 18 in all. A slot beyond these numbers is neither offered a better item
    // nor listed as equipped.
    static const std::vector<SlotAddress> places = [] {
        std::vector<SlotAddress> all;
        for (auto [kind, slots] :
             {std::pair{IT_EQUIPMENT, 6}, {IT_ACC, 4}, {IT_FAIRY_EQUIPMENT, 4}, {IT_CARAVAN_EQUIPMENT, 4}})
            for (int slot = 0; slot < slots; slot++) all.push_back(gearPlace(kind, slot));
        return all;
    }();
    return places;
}

void ItemManager::SetupAutoEquipItem() {
    m_AutoEquipItemList.clear();
    for (const SlotAddress& place : gearPlaces()) {
        const UserDetailItemData *best = saved().best(place), *worn = saved().worn(place);
        // The same thing enhanced is no reason to change.
        if (best && (!worn || worn->id != best->id)) m_AutoEquipItemList.push_back(place);
    }
    // Called even when the list is empty, so whoever shows the offers learns that none are left.
    OnAutoEquipItem();
}

std::vector<const TierItemDataBase*> ItemManager::GetTotalEquippedItemList() const {
    std::vector<const TierItemDataBase*> all;
    for (const SlotAddress& place : gearPlaces())
        if (const UserDetailItemData* worn = saved().worn(place))
            if (auto* item = dynamic_cast<const TierItemDataBase*>(GetItemData(worn->id))) all.push_back(item);
    return all;
}

const TierItemDataBase* ItemManager::GetItemDataToTargetTier(const ItemDataBase* item, int targetTier) const {
    const auto* tiered = dynamic_cast<const TierItemDataBase*>(item);
    // Null for an item without tiers, a negative tier or a tier with no match; of several matches
    // the first is taken.
    if (!tiered || targetTier < 0) return nullptr;
    const auto found = game().DataManager()->tierItems(tiered->item_type, tiered->slot(), targetTier);
    return found.empty() ? nullptr : found.front();
}

UserDetailItemData* ItemManager::GetBestTierUserDetailItemData(const TierItemDataBase& item) const {
    // The item only names the kind and slot to search; its own tier plays no part.
    return saved().best(gearPlace(item.item_type, item.slot()));
}

bool ItemManager::BestEquipTierItem(const TierItemDataBase& item) {
    const UserDetailItemData* best = GetBestTierUserDetailItemData(item);
    // False means that nothing was changed: either no item is owned for this slot, or the best one
    // is already worn.
    if (!best || GetUserDetailItemEquippedItem(*best)) return false;
    EquipItem(*best);
    return true;
}
