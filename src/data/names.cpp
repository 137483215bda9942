// How the members of enumerations are called and which icon stands for them.
#include <cstring>

#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/names.h"

namespace {

/// A member with the code of its name (or, where said, the name itself) and its icon.
template <class E> struct Label {
    // The key of the lookup. Rows are found by comparing it, so their order in a table does not
    // matter.
    E member;
    // Whether this is a code or finished text depends on the table, and the getter has to match:
    // name() for codes, itself() for finished text.
    const char* name;
    // The default lets a table leave icons out. Such a row yields the same empty string as a
    // missing row, so a caller cannot tell the two apart.
    const char* icon = "";
};

using Text = ELOCALIZE_TEXT_YPE;
using enum EEQUIP_ITEM_TYPE;
// The icon strings are keys that icon() returns letter for letter, so a changed spelling asks for
// a different icon.
constexpr Label<EEQUIP_ITEM_TYPE> equipment[] = {
    {ET_WEAPON, "name_weapon", "icon_default_weapon"}, {ET_SHIELD, "name_shield", "icon_defalut_shield"},
    {ET_HELMET, "name_helmet", "icon_default_helmet"}, {ET_COAT, "name_coat", "icon_default_coat"},
    {ET_SHOES, "name_shoes", "icon_default_shoes"},    {ET_BELT, "name_belt", "icon_default_belt"},
};
using enum EACC_ITEM_TYPE;
// Accessories share the row type EquipItemData with equipment; GetItemTypeName and
// GetItemMainIconName come here when the row's item_type is IT_ACC.
constexpr Label<EACC_ITEM_TYPE> accessories[] = {
    {AT_EARRING, "name_earring", "icon_default_earring"},
    {AT_NECKLACE, "name_necklace", "icon_defalut_necklace"},
    {AT_BRACELET, "name_bracelet", "icon_default_bracelet"},
    {AT_RING, "name_ring", "icon_default_rings"},
};
using enum EFAIRY_EQUIP_ITEM_TYPE;
// Has to be read with itself(): name() would take the Korean words for text codes and look them
// up.
constexpr Label<EFAIRY_EQUIP_ITEM_TYPE> fairyEquipment[] = {
    // the names themselves
    {FET_WINGS, "날개", "icon_default_fairy_wing"},
    {FET_BODY, "몸체", "icon_default_fairy_body"},
    {FET_ETHER, "광배", "icon_default_fairy_ether"},
    {FET_DEW, "이슬", "icon_default_fairy_dew"},
};
using enum ECARAVAN_EQUIP_ITEM_TYPE;
// Names the part itself; the next table has the same keys but names the stat that the part
// improves.
constexpr Label<ECARAVAN_EQUIP_ITEM_TYPE> caravanParts[] = {
    {CET_HANDLE, "name_handle", "icon_default_caravan_handle"},
    {CET_WHEEL, "name_wheel", "icon_default_caravan_wheel"},
    {CET_SUSPENSION, "name_suspension", "icon_default_caravan_suspension"},
    {CET_BOOSTER, "name_booster", "icon_defalut_caravan_booster"},
};
// Read by GetCaravanEquipItemStatusName. A wheel, for example, is "name_wheel" above and
// "name_increaseweight" here.
constexpr Label<ECARAVAN_EQUIP_ITEM_TYPE> caravanStats[] = {
    {CET_HANDLE, "name_reducedurationtime"},
    {CET_WHEEL, "name_increaseweight"},
    {CET_SUSPENSION, "name_increasetradelevelexp"},
    {CET_BOOSTER, "name_increaseexchange"},
};
using Costume = ECOSTUME_ITEM_TYPE;
// Helmet, coat, shoes, weapon and shield use the same codes and icons as the equipment table. The
// members are written with their enumeration because ECAMP_TYPE uses the CT_ prefix too.
constexpr Label<Costume> costumes[] = {
    {Costume::CT_HELMET, "name_helmet", "icon_default_helmet"},
    {Costume::CT_HAIR, "name_hair", "icon_default_head"},
    {Costume::CT_FACE, "name_face", "icon_default_face"},
    {Costume::CT_COAT, "name_coat", "icon_default_coat"},
    {Costume::CT_SHOES, "name_shoes", "icon_default_shoes"},
    {Costume::CT_WEAPON, "name_weapon", "icon_default_weapon"},
    {Costume::CT_SHIELD, "name_shield", "icon_defalut_shield"},
};
using Etc = EETC_ITEM_TYPE;
// Four kinds share the code "name_material", so the shown name does not identify the kind.
// ET_MATERIAL has no icon here because the getter that takes a whole row uses the item's own icon
// instead.
constexpr Label<Etc> etcItems[] = {
    {Etc::ET_BOX, "name_box", "rare_box"},
    {Etc::ET_MATERIAL, "name_material"},
    {Etc::ET_POTION, "name_potionitem", "name_potionitem"},
    {Etc::ET_TRADE, "name_tradeitem", "default_tradeitem"},
    {Etc::ET_REINFORCEMENTSTONE, "name_reinforcementstone", "name_reinforcementstone"},
    {Etc::ET_BREAKTHROUGHSCROLL, "name_breakthroughscroll", "default_breakthroughscroll"},
    {Etc::ET_RAPIDBATTLESCROLL, "name_rapidbattlescroll", "name_rapidbattlescroll"},
    {Etc::ET_TIER_ITEM_PIECE, "name_material"},
    {Etc::ET_ITEM_BAG, "name_bagitem"},
    {Etc::ET_ANDIENT_SUMMONS_SCROLL, "name_material"},
    {Etc::ET_GODS_BAC, "name_material"},
};
using enum EITEM_TYPE;
// The broad category of an item, not its exact type: a ring is "name_acc" here, while
// GetItemTypeName gives the text for "name_ring".
constexpr Label<EITEM_TYPE> itemKinds[] = {
    {IT_EQUIPMENT, "name_equipment"},
    {IT_ACC, "name_acc"},
    {IT_FAIRY_EQUIPMENT, "name_fairy"},
    {IT_COSTUME, "name_costume"},
    {IT_ETC, "name_etc"},
    {IT_FAIRY_RESEARCH, "name_fairy_essence"},
    {IT_MAGIC_STONE, "name_magic_stone"},
    {IT_CARAVAN, "name_caravan"},
    {IT_CARAVAN_EQUIPMENT, "name_caravan_equipment"},
    {IT_DEMONSOLDIER_CARD, "name_demon_soldier_card"},
    {IT_GOODS, "name_goods"},
};
constexpr Label<ECAMP_TYPE> camps[] = {
    {ECAMP_TYPE::CT_LIGHT, "name_light_camp", "icon_chr_light"},
    {ECAMP_TYPE::CT_DARK, "name_darkness_camp", "icon_chr_dark"},
};
// A second table for the same camps: its codes belong to the explanations, so they are looked up
// with LTY_EXPLAIN, and its icons are the ones behind the camp.
constexpr Label<ECAMP_TYPE> campBacks[] = {
    {ECAMP_TYPE::CT_LIGHT, "explain_camp_light", "L_light"},
    {ECAMP_TYPE::CT_DARK, "explain_camp_dark", "D_light"},
};
using enum EBATTLE_STYLE_TYPE;
constexpr Label<EBATTLE_STYLE_TYPE> styles[] = {
    {BST_ONE_HANDED_SWORD, "name_one_hand_sword", "icon_chr_sns"},
    {BST_DOUBLE_HANDED_SWORD, "name_double_hand_sword", "icon_chr_th"},
};
// Kept apart from the styles because a label has room for one code only; read with LTY_EXPLAIN.
constexpr Label<EBATTLE_STYLE_TYPE> styleExplains[] = {
    {BST_ONE_HANDED_SWORD, "explain_battle_style_one_hand"},
    {BST_DOUBLE_HANDED_SWORD, "explain_battle_style_two_hand"},
};
using enum ePartyType;
// The icons are the cut pictures that GetCharacterCutIconName returns for party members.
constexpr Label<ePartyType> party[] = {
    {PT_WIZARD, "name_wizard", "wiz_cut00"},
    {PT_WARRIOR, "name_warrior", "war_cut00"},
    {PT_SHOOTER, "name_shooter", "gun_cut00"},
    {PT_SUMMONER, "name_summoner", "cum_cut00"},
};
using enum EMONSTER_TRIBE_TYPE;
// Serves both the kingdom's name, through itself(), and the tribe's icon, so a new tribe needs one
// row for both.
constexpr Label<EMONSTER_TRIBE_TYPE> kingdoms[] = {
    // the names themselves
    {MTT_LION, "용기왕국", "icon_type_S1"},
    {MTT_SWEET, "달콤왕국", "icon_type_S2"},
    {MTT_THORN, "가시왕국", "icon_type_S3"},
    {MTT_DARK, "어둠왕국", "icon_type_S4"},
};
using enum EOCCUPATION_TYPE;
constexpr Label<EOCCUPATION_TYPE> occupations[] = {
    // the names themselves
    {OT_MONSTER_GARRISON, "마왕군 주둔지"},
    {OT_COMMERCE, "상업도시"},
    {OT_SPECIALTIES, "특산물도시"},
    {OT_HISTORIC_SITE, "유적지"},
};
using enum EDUNGEON_TYPE;
// These are text codes again, read with name().
constexpr Label<EDUNGEON_TYPE> dungeons[] = {
    {DT_TOWER_DUNGEON, "name_tower_dungeon"},
    {DT_MONSTER_APPEARS_DUNGEON, "name_monster_appears_dungeon"},
    {DT_MAGICSTONE_UNDERGROUND_DUNGEON, "name_magicstone_underground_dungeon"},
};
using enum ECARAVAN_MOVE_TO_TOWN_EVENT;
constexpr Label<ECARAVAN_MOVE_TO_TOWN_EVENT> roadEvents[] = {
    // the names themselves
    {CMTTE_INTERIMDEAL, "중간 거래 발생"}, {CMTTE_FINDBOX, "상자 발견"},        {CMTTE_TOLLPAYMENT, "통행료 납부"},
    {CMTTE_RESCUE, "피난민 구출"},         {CMTTE_FINDSHORTCUT, "지름길 발견"},
};
// Each text has one {0} placeholder. The getter receives only the event, so whoever shows the text
// has to fill in the value afterwards.
constexpr Label<ECARAVAN_MOVE_TO_TOWN_EVENT> roadExplains[] = {
    // the texts themselves
    {CMTTE_INTERIMDEAL, "{0} 획득하였습니다."},
    {CMTTE_FINDBOX, "{0}을 발견하였습니다."},
    {CMTTE_TOLLPAYMENT, "통행료 {0} 납부하였습니다."},
    {CMTTE_RESCUE, "피난민을 구출하여 {0}경험치를 획득하였습니다."},
    {CMTTE_FINDSHORTCUT, "{0} 이동시간이 감소하였습니다."},
};

// Takes the table by reference so that the compiler deduces its length. The first matching row
// wins if a member is entered twice. The returned pointer leads into the constant table and stays
// valid; a member without a row gives null, which the three helpers below turn into an empty
// string.
template <class E, size_t N> const Label<E>* find(const Label<E> (&labels)[N], E member) {
    for (auto& label : labels)
        if (label.member == member) return &label;
    return nullptr;
}
template <class E, size_t N> std::string icon(const Label<E> (&labels)[N], E member) {
    auto* label = find(labels, member);
    return label ? label->icon : "";
}
// The kind must fit the codes of the table: the default is right for names, and tables of
// explanations have to pass LTY_EXPLAIN.
template <class E, size_t N> std::string name(const Label<E> (&labels)[N], E member, Text kind = Text::LTY_NAME) {
    auto* label = find(labels, member);
    return label ? localizedText(kind, label->name) : "";
}
// The counterpart of name() for tables that hold finished text; it goes through ownText and needs
// no code.
template <class E, size_t N> std::string itself(const Label<E> (&labels)[N], E member) {
    auto* label = find(labels, member);
    return label ? ownText(label->name) : "";
}

/// "MRAT_PLAYER_ACC" after the prefix, in small letters: the ends of these text codes are the members' names.
template <class E> std::string nameByMember(const char* code, size_t prefix, E member) {
    // A copy of the name, since its letters are changed below.
    std::string ending(engine::enumName(member));
    // A value that is not a named member stops here. Without this check, substr below would throw,
    // as the prefix would be longer than the empty string.
    if (ending.empty()) return "";
    for (char& letter : ending) letter = char(std::tolower(letter));
    // For MRAT_PLAYER_ACC with a prefix of 5, "mrat_player_acc" is cut to "player_acc" and the
    // code becomes "name_magicstone_reinforce_ability_player_acc". Renaming a member therefore
    // changes the code that is looked up.
    return localizedText(Text::LTY_NAME, code + ending.substr(prefix));
}

// Gives null if the item is of another type or is null itself, so the chains of casts below need
// no check of their own for a missing item.
template <class Row> const Row* as(const ItemDataBase* item) { return dynamic_cast<const Row*>(item); }

}  // namespace

// This getter and those after it mostly just pick a table; a type without a row gives an empty
// string.
std::string DataManager::GetEquipItemTypeName(EEQUIP_ITEM_TYPE type) { return name(equipment, type); }
std::string DataManager::GetAccItemTypeName(EACC_ITEM_TYPE type) { return name(accessories, type); }
std::string DataManager::GetFairyEquipItemTypeName(EFAIRY_EQUIP_ITEM_TYPE type) { return itself(fairyEquipment, type); }
std::string DataManager::GetCaravanEquipItemTypeName(ECARAVAN_EQUIP_ITEM_TYPE type) { return name(caravanParts, type); }
std::string DataManager::GetCaravanEquipItemStatusName(ECARAVAN_EQUIP_ITEM_TYPE type) {
    return name(caravanStats, type);
}
std::string DataManager::GetCostumeItemTypeName(ECOSTUME_ITEM_TYPE type) { return name(costumes, type); }
std::string DataManager::GetETCItemTypeName(EETC_ITEM_TYPE type) { return name(etcItems, type); }
std::string DataManager::GetItemCategoryName(EITEM_TYPE type) { return name(itemKinds, type); }
std::string DataManager::GetCampTypeName(ECAMP_TYPE camp) { return name(camps, camp); }
std::string DataManager::GetCampExplain(ECAMP_TYPE camp) { return name(campBacks, camp, Text::LTY_EXPLAIN); }
std::string DataManager::GetBattleStyleName(EBATTLE_STYLE_TYPE style) { return name(styles, style); }
std::string DataManager::GetBattleStyleExplain(EBATTLE_STYLE_TYPE style) {
    return name(styleExplains, style, Text::LTY_EXPLAIN);
}
std::string DataManager::GetPartyClassName(ePartyType type) { return name(party, type); }
std::string DataManager::GetMonsterKingdomName(EMONSTER_TRIBE_TYPE tribe) { return itself(kingdoms, tribe); }
// A missing monster gives an empty name; otherwise the tribe decides, so this is the kingdom's
// name.
std::string DataManager::GetMonsterCampTypeName(const MonsterData* monster) {
    return monster ? GetMonsterKingdomName(monster->monster_tribe_type) : "";
}
std::string DataManager::GetOccupationStageMapTypeName(EOCCUPATION_TYPE type) { return itself(occupations, type); }
std::string DataManager::GetDungeonName(EDUNGEON_TYPE type) { return name(dungeons, type); }
std::string DataManager::GetCaravanMoveToTownEventTypeName(ECARAVAN_MOVE_TO_TOWN_EVENT event) {
    return itself(roadEvents, event);
}
std::string DataManager::GetCaravanMoveToTownEventTypeExplain(ECARAVAN_MOVE_TO_TOWN_EVENT event) {
    return itself(roadExplains, event);
}

std::string DataManager::GetRatingTypeName(ERATING_TYPE rating) {
    // The value serves as an index into the letters, so the enumeration must run D, C, B, A, S
    // from zero: 0 gives "D" and 3 gives "A". The range check keeps unknown numbers from reading
    // past the letters, and RT_NONE needs its own test because it is a member without a letter.
    return engine::enumHas<ERATING_TYPE>(int(rating)) && rating != ERATING_TYPE::RT_NONE
               ? std::string(1, "DCBAS"[int(rating)])
               : "";
}
std::string DataManager::GetPlayerTranscendanceTypeName(ETRANSCENDANCE_TYPE type) {
    // Transcendence types list the equipment first and then, from TT_EARRING on, the accessories.
    // Both parts must keep the order of their own enumerations, as the numbers are cast directly.
    // With six equipment types in front, slot 7 becomes accessory 1.
    const int slot = int(type), firstAccessory = int(ETRANSCENDANCE_TYPE::TT_EARRING);
    return slot < firstAccessory ? GetEquipItemTypeName(EEQUIP_ITEM_TYPE(slot))
                                 : GetAccItemTypeName(EACC_ITEM_TYPE(slot - firstAccessory));
}
std::string DataManager::GetMagicStoneReinforceAbilityTypeName(EMAGICSTONE_REINFORCE_ABILITY_TYPE type) {
    // The length must be that of the prefix of this enumeration's members, here 5; a wrong length
    // would cut the code's ending in the wrong place.
    return nameByMember("name_magicstone_reinforce_ability_", std::strlen("MRAT_"), type);
}
std::string DataManager::GetMagicStoneAddtivePropertyTypeName(EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE type) {
    // Works like the getter above, with a prefix of 6 letters.
    return nameByMember("name_magicstone_addtive_damage_property_", std::strlen("MADPT_"), type);
}
std::string DataManager::GetStatusTypeName(ESTATUS_TYPE type) const {
    // Stats have no table in this file: the code of the name comes from the loaded status rows,
    // and a stat without a row gives an empty string.
    auto* row = first(serializableStatusDetailData.datas, &StatusDetailData::status_type, type);
    return row ? localizedText(Text::LTY_NAME, row->textcode_name) : "";
}

std::string DataManager::GetItemTypeName(const ItemDataBase* item) {
    // One row type covers equipment and accessories, and only item_type tells which of the two
    // type fields applies.
    if (auto* row = as<EquipItemData>(item))
        return row->item_type == IT_ACC ? GetAccItemTypeName(row->acc_item_type)
                                        : GetEquipItemTypeName(row->equip_item_type);
    if (auto* row = as<FairyEquipItemData>(item)) return GetFairyEquipItemTypeName(row->fairy_equip_item_type);
    if (auto* row = as<CaravanEquipItemDataBase>(item))
        return GetCaravanEquipItemTypeName(row->caravan_equip_item_type);
    if (auto* row = as<CostumeData>(item)) return GetCostumeItemTypeName(row->costume_item_type);
    if (auto* row = as<ETCItemDataBase>(item)) return GetETCItemTypeName(row->etc_item_type);
    // Reached by a null item and by rows that match none of the casts.
    return "";
}

std::string DataManager::GetEquipItemMainIconName(EEQUIP_ITEM_TYPE type) { return icon(equipment, type); }
std::string DataManager::GetAccItemMainIconName(EACC_ITEM_TYPE type) { return icon(accessories, type); }
std::string DataManager::GetFairyEquipItemMainIconName(EFAIRY_EQUIP_ITEM_TYPE type) {
    return icon(fairyEquipment, type);
}
std::string DataManager::GetCaravanEquipItemMainIconName(ECARAVAN_EQUIP_ITEM_TYPE type) {
    return icon(caravanParts, type);
}
std::string DataManager::GetCoustumeItemMainIcon(ECOSTUME_ITEM_TYPE type) { return icon(costumes, type); }
// Knows only the kind, so it gives an empty string for materials; with the row at hand, use the
// overload below.
std::string DataManager::GetETCItemMainIconName(EETC_ITEM_TYPE type) { return icon(etcItems, type); }
std::string DataManager::GetETCItemMainIconName(const ETCItemDataBase& item) {
    // Materials look too different for a common icon.
    return item.etc_item_type == Etc::ET_MATERIAL ? item.icon_name : GetETCItemMainIconName(item.etc_item_type);
}
std::string DataManager::GetMonsterTribeIconName(EMONSTER_TRIBE_TYPE tribe) { return icon(kingdoms, tribe); }
std::string DataManager::GetCampIconName(ECAMP_TYPE camp) { return icon(camps, camp); }
std::string DataManager::GetCampBackIconName(ECAMP_TYPE camp) { return icon(campBacks, camp); }
std::string DataManager::GetBattleTypeIconName(EBATTLE_STYLE_TYPE style) { return icon(styles, style); }

// Tries the row types in turn, like GetItemTypeName, but with a different set: there is no cast
// for caravan parts or costumes, whose icons have getters by type.
std::string DataManager::GetItemMainIconName(const ItemDataBase* item) {
    if (auto* row = as<EquipItemData>(item))
        return row->item_type == IT_ACC ? GetAccItemMainIconName(row->acc_item_type)
                                        : GetEquipItemMainIconName(row->equip_item_type);
    if (auto* row = as<FairyEquipItemData>(item)) return GetFairyEquipItemMainIconName(row->fairy_equip_item_type);
    // Passes the whole row and not just its kind, so that a material can show its own icon.
    if (auto* row = as<ETCItemDataBase>(item)) return GetETCItemMainIconName(*row);
    // Research items and magic stones have one icon each for the whole group, so the cast only
    // tests the type and the row is not read.
    if (as<FairyResearchData>(item)) return GetFairyResearchItemMainIconName();
    if (as<MagicStoneBaseData>(item)) return GetMagicStoneMainIconName();
    return "";
}

std::string DataManager::GetCharacterCutIconName(const CharacterData* character) {
    // Every style other than the one-handed sword gets the second picture.
    if (auto* hero = dynamic_cast<const PlayerData*>(character))
        return hero->battle_style_type == BST_ONE_HANDED_SWORD ? "pc1_cut00" : "pc_cut01";
    if (dynamic_cast<const FairyData*>(character)) return "fa_cut01";
    // Null fails all three casts and ends here with an empty string.
    auto* member = dynamic_cast<const PartyData*>(character);
    return member ? icon(party, member->party_type) : "";
}

std::string DataManager::GetCharacterWeaponFXSpineSkinName(const EquipItemData* weapon) {
    if (!weapon) return "";
    const int tier = weapon->level;
    // Each test relies on the ones before it having failed, so the limits must stay in rising
    // order. Levels 7 to 12 are C, 13 to 18 B, 19 to 24 A, 25 to 29 S, and 30 or more SS; anything
    // below 7 is D.
    return tier < 7    ? "grade_D"
           : tier < 13 ? "grade_C"
           : tier < 19 ? "grade_B"
           : tier < 25 ? "grade_A"
           : tier < 30 ? "grade_S"
                       : "grade_SS";
}
