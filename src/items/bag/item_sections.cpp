/*
 * Describes the pages of the bag and lists the records that belong on them. A page's part number
 * comes from partOf, and listOwned filters by the same number, so both must count the parts alike.
 * listOwned first removes what does not belong, then sorts, and last moves worn items to the
 * front. It returns pointers to the inventory's records, not copies.
 */
#include "items/bag/item_sections.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

using enum EITEM_TYPE;

// Wraps a naming function for one enum type as a plain function taking an int, so that pages with
// different enums fit the same partName pointer.
template <auto Name, class Part> static std::string nameOfPart(int part) { return Name(Part(part)); }

/// Four sorts are all called materials on an item's card; a filter has to tell them apart.
static std::string etcFilterName(EETC_ITEM_TYPE type) {
    switch (type) {
        case EETC_ITEM_TYPE::ET_TIER_ITEM_PIECE: return nameOf("name_filter_pieces");
        case EETC_ITEM_TYPE::ET_ANDIENT_SUMMONS_SCROLL: return nameOf("name_filter_summons");
        case EETC_ITEM_TYPE::ET_GODS_BAC: return nameOf("name_filter_gods_bags");
        default: return DataManager::GetETCItemTypeName(type);
    }
}

const std::vector<ItemSection>& ItemSection::all() {
    using Data = DataManager;
    // Named so that the table below reads as words: tabs is true and !tabs is false.
    constexpr bool tabs = true, limit = true;
    // clang-format off
    static const std::vector<ItemSection> sections{
        {IT_EQUIPMENT,         6,  nameOfPart<&Data::GetEquipItemTypeName, EEQUIP_ITEM_TYPE>,                tabs,  limit},
        {IT_ACC,               4,  nameOfPart<&Data::GetAccItemTypeName, EACC_ITEM_TYPE>,                    tabs,  limit},
        {IT_FAIRY_EQUIPMENT,   4,  nameOfPart<&Data::GetFairyEquipItemTypeName, EFAIRY_EQUIP_ITEM_TYPE>,     tabs,  limit},
        {IT_COSTUME,           7,  nameOfPart<&Data::GetCostumeItemTypeName, ECOSTUME_ITEM_TYPE>,            tabs,  !limit},
        {IT_ETC,               11, nameOfPart<etcFilterName, EETC_ITEM_TYPE>,                                !tabs, !limit},
        {IT_CARAVAN_EQUIPMENT, 4,  nameOfPart<&Data::GetCaravanEquipItemTypeName, ECARAVAN_EQUIP_ITEM_TYPE>, tabs,  limit},
    };
    // clang-format on
    return sections;
}

const ItemSection* ItemSection::of(EITEM_TYPE kind) {
    // The list is built once and never changes, so a pointer into it stays valid.
    for (const ItemSection& section : all())
        if (section.kind == kind) return &section;
    return nullptr;
}

static int partOf(const UserDetailItemData& owned) {
    auto* etc = dynamic_cast<const UserDetailETCData*>(&owned);
    // Items of the etc kind are divided by their type, all others by the slot they go into.
    return etc ? int(etc->etcItemType) : owned.slot();
}

static bool suits(const CostumeData& costume, const CharacterData& who) {
    using enum ECOSTUME_ITEM_USE_TYPE;
    const auto* member = dynamic_cast<const PartyData*>(&who);
    switch (costume.costume_item_use_type) {
        case CUT_PLAYER: return who.character_type == eCharacterType::CT_PLAYER;
        case CUT_FAIRY:
        case CUT_ALL_PARTY: return false;
        case CUT_COMMON:
        case CUT_NONE: return true;
        // Both enums list the members in the same order, so their distance from the wizard is
        // compared: a costume at CUT_PARTY_WIZARD + 2 suits the member whose party_type is 2.
        // Anyone who is not a party member fails.
        default: return member && int(member->party_type) == int(costume.costume_item_use_type) - int(CUT_PARTY_WIZARD);
    }
}

/// The worn records that lead a list of that kind, in the order in which they were put on.
static const OwnedItems& wornList(EITEM_TYPE kind, const CharacterData* wearer) {
    // One shared empty list, since the function returns a reference and needs something that
    // outlives the call.
    static const ItemList<UserDetailETCData> none;
    UserManager& saved = *game().UserManager();
    switch (kind) {
        case IT_EQUIPMENT: return saved.m_UserCharacterData.equippedItemList;
        case IT_ACC: return saved.m_UserCharacterData.accItemList;
        case IT_FAIRY_EQUIPMENT: return saved.m_UserFairyData.fairyEquipItemList;
        case IT_COSTUME:
            if (!wearer) return none;
            // All party members share one list of worn costumes, so it can also hold those of
            // others.
            return wearer->id == heroId ? saved.m_UserCharacterData.costumeItemList
                                        : saved.m_UserPartyData.costumeItemList;
        default: return none;
    }
}

std::vector<UserDetailItemData*> listOwned(EITEM_TYPE kind, int part, const CharacterData* wearer) {
    const ItemManager& items = *game().ItemManager();
    auto listed = items.GetUserDetailItemInInventory(kind);
    std::erase_if(listed, [&](UserDetailItemData* owned) {
        if (part >= 0 && partOf(*owned) != part) return true;
        // Applies only when a single part is asked for; with -1, reinforceable items below level 1
        // stay in the list.
        if (part >= 0 && owned->level < 1 && dynamic_cast<UserDetailReinforceableItem*>(owned)) return true;
        // The count decides for everything except costumes listed for a wearer, which are judged
        // by the tests below instead.
        if (kind != IT_COSTUME || !wearer) return owned->count < 1;
        const auto* costume = dynamic_cast<const CostumeData*>(items.GetItemData(owned->id));
        const auto* worn = items.GetUserDetailItemEquippedItem(*owned);
        // A costume that the wearer herself has on stays in the list; one worn by somebody else is
        // removed.
        return !costume || !suits(*costume, *wearer) || (worn && owned->targetId != wearer->id);
    });
    if (kind == IT_CARAVAN_EQUIPMENT) return listed;
    // The stable sort keeps the inventory's order among items of equal level.
    std::stable_sort(listed.begin(), listed.end(), [](auto* a, auto* b) { return a->level > b->level; });
    for (const UserDetailItemData& worn : wornList(kind, wearer)) {  // so what was put on last comes first
        // Worn records are matched to the inventory by id and subid. One that the filter removed,
        // such as another member's costume, is not found and is skipped.
        const auto found = std::ranges::find(listed, items.GetUserDetailItemData(worn.id, worn.subid));
        // Moves one entry to the front and keeps the order of the rest: with A, B, C listed and B
        // then C put on, the result is C, B, A.
        if (found != listed.end()) std::rotate(listed.begin(), found, found + 1);
    }
    return listed;
}
