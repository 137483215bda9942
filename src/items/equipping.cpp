// What somebody wears, and what the player owns that is better.
#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "core/autoplay.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

using enum EITEM_TYPE;

static UserManager& saved() { return *game().UserManager(); }
constexpr int hero = 100000, fairy = 130000;

/// Whose it is; a costume suits several.
static int wearerOf(EITEM_TYPE kind, int wearer) {
    switch (kind) {
        case IT_EQUIPMENT:
        case IT_ACC: return hero;
        case IT_FAIRY_EQUIPMENT:
        case IT_FAIRY_RESEARCH: return fairy;
        default: return wearer;
    }
}

void ItemManager::EquipItem(const UserDetailItemData& owned, int wearer) {
    const int who = wearerOf(owned.itemType, wearer);
    if (owned.itemType == IT_COSTUME && !who) return;
    if (owned.itemType == IT_FAIRY_RESEARCH) saved().m_UserFairyData.EquipItem(GetItemData(owned.id), &owned);
    else saved().wear(who, owned);

    const CharacterData* row = game().DataManager()->GetCharacterData(who);
    Character* unit =
        row && game().InGameManager() ? game().InGameManager()->CharacterManager->GetCharacter(*row) : nullptr;
    if (unit) {
        unit->SetupStatus(true);
        unit->SetupCharacterSpine();
    }
    SetupAutoEquipItem();
    equipped(owned);
}

static bool isWorn(const UserDetailItemData& owned) {
    if (owned.itemType == IT_MAGIC_STONE)
        return saved().m_UserCharacterData.worn.stone(owned.subid) || saved().m_UserFairyData.worn.stone(owned.subid);
    const UserDetailItemData* worn =
        saved().worn({wearerOf(owned.itemType, owned.targetId), owned.itemType, owned.slot()});
    return worn && worn->id == owned.id && worn->subid == owned.subid;
}

std::vector<UserDetailItemData*> ItemManager::GetUserDetailItemInInventoryExceptEquippedItem(EITEM_TYPE type) const {
    auto free = GetUserDetailItemInInventory(type);
    std::erase_if(free, [](auto* owned) { return isWorn(*owned); });
    return free;
}

void ItemManager::SetupAutoEquipItem() {
    constexpr struct {
        EITEM_TYPE kind;
        int slots;
    } kinds[] = {{IT_EQUIPMENT, 6}, {IT_ACC, 4}, {IT_FAIRY_EQUIPMENT, 4}, {IT_CARAVAN_EQUIPMENT, 4}};
    m_AutoEquipItemList.clear();
    for (auto [kind, slots] : kinds)
        for (int slot = 0; slot < slots; slot++) {
            const SlotAddress place{wearerOf(kind, 0), kind, slot};
            const UserDetailItemData *best = saved().best(place), *worn = saved().worn(place);
            // The same thing reinforced is no reason to change.
            if (best && (!worn || worn->id != best->id)) m_AutoEquipItemList.push_back(place);
        }
    OnAutoEquipItem();
}

// --- the player without hands ---

static const Wish wearBetter{
    "wear something better",
    [] { return game().ItemManager() && !game().ItemManager()->GetAutoEquipItemList().empty(); },
    [] {
        const SlotAddress place = game().ItemManager()->GetAutoEquipItemList().front();
        game().ItemManager()->EquipItem(*saved().best(place));
    }};
