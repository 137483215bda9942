/*
 * Turns an item's definition and the player's record of it into texts for the item's information.
 * The statsOf functions give the item's own stats, while propertiesOf picks the extra sections
 * that suit its kind. Most sections start with a title and a notice, and gain rows only when the
 * save and the data tables have something to list. Several helpers cast the record by the
 * definition's kind, so the definition and the record passed in must belong to the same item.
 */
#include "items/bag/item_properties.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"

using enum EITEM_TYPE;
using Line = ItemProperty::Line;

static UserManager& saved() { return *game().UserManager(); }
static const DataManager& data() { return *game().DataManager(); }
static std::string percent(double value) { return numberText(value, Measure::Percent); }

ETRANSCENDANCE_TYPE slotOfHero(const UserDetailItemData& item) {
    // Equipment keeps its slot number, while accessories are shifted to start at TT_EARRING:
    // accessory slot 1 becomes TT_EARRING + 1. Any other kind would pass through unshifted.
    return ETRANSCENDANCE_TYPE(item.slot() + (item.itemType == IT_ACC ? int(ETRANSCENDANCE_TYPE::TT_EARRING) : 0));
}

// --- stats ---

std::vector<Line> statsOf(const TierItemDataBase& item, double bonus) {
    auto line = [](StatName name, double value, Measure measure = Measure::Amount) {
        return Line{std::move(name), numberText(value, measure)};
    };
    // The same bonus goes to each stat in full, it is not shared out: strength 100 and stamina 80
    // with a bonus of 20 give 120 and 100.
    if (auto* worn = dynamic_cast<const EquipItemData*>(&item))
        return {line(ESTATUS_TYPE::ST_STRENGTH, worn->strength + bonus),
                line(ESTATUS_TYPE::ST_STAMINA, worn->stamina + bonus)};
    if (auto* worn = dynamic_cast<const FairyEquipItemData*>(&item))
        return {line(ESTATUS_TYPE::ST_GODS_GRACE, worn->gods_grace + bonus)};
    auto* part = dynamic_cast<const CaravanEquipItemDataBase*>(&item);
    if (!part) return {};
    const std::string name = DataManager::GetCaravanEquipItemStatusName(part->caravan_equip_item_type);
    switch (part->caravan_equip_item_type) {
        case ECARAVAN_EQUIP_ITEM_TYPE::CET_HANDLE:
            // These stats are stored as fractions, and the bonus is a fraction too, so it is added
            // before the scaling: 0.05 with a bonus of 0.02 shows as 7 percent. The wheel's weight
            // is a plain amount and is not scaled.
            return {line(name, 100 * (part->reduce_move_speed + bonus), Measure::Percent)};
        case ECARAVAN_EQUIP_ITEM_TYPE::CET_WHEEL: return {line(name, part->increase_gross_weight + bonus)};
        case ECARAVAN_EQUIP_ITEM_TYPE::CET_SUSPENSION:
            return {line(name, 100 * (part->increase_trade_level_exp + bonus), Measure::Percent)};
        // Takes in each remaining caravan part type, so a new type would be shown as a price
        // change until it has its own case.
        default: return {line(name, 100 * (part->add_price_change_amount + bonus), Measure::Percent)};
    }
}

std::vector<Line> statsOf(const ItemDataBase& item, const UserDetailItemData& owned) {
    auto* tiered = dynamic_cast<const TierItemDataBase*>(&item);
    auto* reinforced = dynamic_cast<const UserDetailReinforceableItem*>(&owned);
    // Both halves are needed: the definition gives the base stats and the record gives the
    // enhancement level from which the bonus is worked out.
    if (tiered && reinforced)
        return statsOf(*tiered, data().GetReinforceableItemLevelAddtiveValue(*tiered, reinforced->reinforcementlevel));
    auto* costume = dynamic_cast<const CostumeData*>(&item);
    // Costume stats are listed only when at least one is owned. A costume with no stat then gets a
    // single row that says so, while one that is not owned ends up with no rows.
    if (costume && owned.count > 0 && costume->status_type == ESTATUS_TYPE::ST_NONE)
        return {{ownText("능력 없음"), ""}};
    if (costume && owned.count > 0) return {{costume->status_type, percent(costume->status_value)}};
    auto* stone = dynamic_cast<const MagicStoneBaseData*>(&item);
    auto* rolled = dynamic_cast<const UserDetailMagicStoneData*>(&owned);
    if (stone && rolled) {
        using enum EMAGICSTONE_REINFORCE_ABILITY_TYPE;
        const auto ability = stone->reinforce_abillity_type;
        // Strength and stamina are rolled as amounts; the other abilities are percentages.
        const bool isFlat = ability == MRAT_PLAYER_STRENGTH || ability == MRAT_PLAYER_STAMINA;
        // The order is fixed, first the reinforcing ability and then the property damage, because
        // magicStone reaches these rows by number.
        return {{DataManager::GetMagicStoneReinforceAbilityTypeName(ability),
                 changeText(rolled->reinforce_value, isFlat ? Measure::Amount : Measure::Percent)},
                {DataManager::GetMagicStoneAddtivePropertyTypeName(rolled->addtive_damage_property_type),
                 changeText(rolled->addtive_damage_property_value, Measure::Percent)}};
    }
    return {};
}

// --- further properties ---

static ItemProperty magicStone(const UserDetailItemData& owned) {
    // The notice is filled in from the start, so each early return leaves a section that is ready
    // to show. It stays set when rows are added.
    ItemProperty property{.title = ownText("매직스톤"), .notice = ownText("매직스톤 장착 가능합니다.")};
    const ItemManager& items = *game().ItemManager();
    // Fairy stones are looked up by the item's own slot, the hero's by the slot number shared
    // between equipment and accessories.
    const auto* stone = owned.itemType == IT_FAIRY_EQUIPMENT
                            ? items.GetEquippedFairyMagicStone(owned.slot())
                            : items.GetEquippedCharacterMagicStone(int(slotOfHero(owned)));
    const ItemDataBase* row = stone ? data().GetItemData(stone->id) : nullptr;
    // Both an empty slot and a stone id without a definition end here with just the notice.
    if (!row) return property;
    // The lines below index two rows, which statsOf returns only for a stone's definition together
    // with a stone's record.
    property.lines = statsOf(*row, *stone);
    // Strength and stamina are amounts, not percentages.
    if (property.lines[0].value.ends_with('%')) property.lines[0].value = exactPercent(stone->reinforce_value);
    // No test is needed here, since statsOf always writes the second value as a percentage.
    property.lines[1].value = exactPercent(stone->addtive_damage_property_value);
    return property;
}

static ItemProperty magicStoneSet() {
    ItemProperty property{.title = ownText("매직스톤 세트 효과"), .notice = ownText("적용된 효과가 없습니다.")};
    // The set effect does not depend on the item being looked at, so each equipment, accessory or
    // fairy item shows the same section.
    if (const MagicStoneSetEffectData* set = game().ItemManager()->MagicStoneSetEffect()) {
        property.sub = nameOf(set->textcode_name);
        property.lines = {{ESTATUS_TYPE::ST_STRENGTH, plainNumber(set->strength_addtive_amount)},
                          {ESTATUS_TYPE::ST_HEALTH_POINT, plainNumber(set->health_addtive_amount)}};
    }
    return property;
}

// Returns a list rather than one section, so that a level without a data row adds nothing at all.
static std::vector<ItemProperty> strongerSlot(const UserDetailItemData& owned) {
    const auto* record = saved().m_UserCharacterData.GetTranscendanceData(slotOfHero(owned));
    // A slot that has no record yet is shown with the values of level 0.
    const int level = record ? record->level : 0;
    const auto* row =
        first(data().serializablePlayerLevelPerTranscendanceData.datas, &PlayerLevelPerTranscendanceData::level, level);
    if (!row) return {};
    return {{.title = ownText("슬롯 강화"),
             .sub = DataManager::GetPlayerTranscendanceTypeName(slotOfHero(owned)) + " Lv." + std::to_string(level),
             .lines = {{nameOf("name_equipment_stats"), percent(row->equip_item_status)},
                       {ESTATUS_TYPE::ST_ATTACK_SPEED, percent(row->attack_speed)}}}};
}

/// How far a set is: what holds now, what held before it, and what is still to come.
static engine::Colour colourOf(int step, int active) {
    const ResourcesManager& art = *game().ResourcesManager();
    // With active at 1, step 0 has the default colour, step 1 the rise colour and step 2 the
    // colour for missing items.
    return step == active ? art.RiseColor : step < active ? engine::Colour{} : art.NoItemsColor;
}
static std::string countOf(int worn, int whole) {
    return "<color=#FFCC34>" + std::to_string(worn) + "</color>/" + std::to_string(whole);
}

static ItemProperty costumeAbility(const CostumeData& costume, const UserDetailItemData& owned) {
    // This cast is unchecked and relies on the record of a costume being passed in.
    const auto& rolled = static_cast<const UserDetailCostumeData&>(owned);
    ItemProperty property{.title = ownText("능력부여")};
    // A costume that is not owned gets the bare title, with neither rows nor a notice.
    if (owned.count < 1) return property;
    // Three cases in order: the costume has no possible abilities, it could have one but none is
    // set, or it has one and that is listed.
    if (costume.addtive_status_value_types.empty()) property.notice = ownText("능력을 부여를 할 수 없습니다.");
    else if (rolled.statusType == ESTATUS_TYPE::ST_NONE) property.notice = ownText("능력을 부여할 수 있습니다.");
    else property.lines = {{rolled.statusType, exactPercent(rolled.value)}};
    return property;
}

ItemProperty costumeSetEffect(ECOSTUME_SET_TYPE type, ECOSTUME_ITEM_USE_TYPE wearer) {
    ItemProperty property{.title = ownText("코스튬 세트 효과"), .notice = ownText("세트 효과가 없습니다.")};
    const auto* set = data().GetCostumeSetEffectData(type);
    if (!set) return property;
    const CharacterCostumeSetEffect worn = game().ItemManager()->GetActiveCostumeSetEffectData(type);
    property.heading = nameOf(set->textcode_name);
    property.sub = countOf(int(worn.EquippedCostumeListData.size()), set->has_set_efffect_max_count);

    // In the order of the party members' enum values, starting from the wizard, because member is
    // used as the index.
    const char* const skills[] = {"name_wizard_skill", "name_warrior_skill", "name_shooter_skill",
                                  "name_summoner_skill"};
    // The wearer's distance from the wizard: 0 is the wizard and 1 the next member. Costumes for
    // other wearers may fall outside 0 to 3 and get no skill rows.
    const int member = int(wearer) - int(ECOSTUME_ITEM_USE_TYPE::CUT_PARTY_WIZARD);
    // Pairs each text with a reference to the set's list of values, so one loop can write the four
    // sorts of skill bonus.
    const std::pair<const char*, const std::vector<double>&> ofMembers[] = {
        {"{0} SET : {1} {2}% 데미지 증가", set->has_set_effect_special_attack_damage_addtive_values},
        {"{0} SET : {1} {2}% 데미지 추가 증가", set->has_set_effect_special_attack_damage_addtive_addition_values},
        {"{0} SET : {1} {2}% 발동 확률 증가", set->has_set_effect_special_attack_addtive_activation_chance_values},
        {"{0} SET : {1} {2}% 발동 확률 추가 증가",
         set->has_set_effect_special_attack_addtive_addition_activation_chance_values},
    };
    // The set's lists run in parallel, so one index picks the values of a step from each of them
    // and they must be as long as the list of counts.
    for (int step = 0; step < int(set->has_set_effect_counts.size()); step++) {
        const size_t i = size_t(step);
        const std::string count = std::to_string(set->has_set_effect_counts[i]);
        // A count of 0 is an unused step. It is skipped without renumbering the others, so step
        // still matches ActiveIndex.
        if (!set->has_set_effect_counts[i]) continue;
        // The whole sentence goes into the name and the value stays empty; the colour shows how
        // far the step is.
        auto add = [&](const std::string& text) {
            property.lines.push_back({text, "", colourOf(step, worn.ActiveIndex)});
        };
        // A bonus of 0 gets no row. With a count of 3 and a bonus of 5 the text starts with "3
        // SET" and ends with "+ 5%".
        if (double each = set->has_set_effect_status_addtive_values[i])
            add(ownText("{0} SET : 장착 세트 코스튬 기본효과 각 + {1}%", {count, plainNumber(each)}));
        // A null skill stays null through the cast, so a step without a player skill adds no row.
        if (auto* skill = dynamic_cast<const PlayerSkillData*>(
                data().GetSkillData(set->has_set_effect_player_skill_target_ids[i])))
            add(ownText("{0} SET : {1} Lv.{2}", {count, nameOf(skill->textcode_name),
                                                 std::to_string(set->has_set_effect_player_skill_target_levels[i])}));
        // Placed after the rows that hold for any wearer, so those are listed even when there is
        // no member skill to name.
        if (member < 0 || member >= 4) continue;
        for (auto& [text, values] : ofMembers)
            if (values[i]) add(ownText(text, {count, nameOf(skills[member]), plainNumber(values[i])}));
    }
    return property;
}

static ItemProperty caravanSet(const UserDetailItemData& owned) {
    ItemProperty property{.title = ownText("카라반 세트 효과"), .notice = ownText("세트 효과가 없습니다.")};
    const auto ability =
        static_cast<const UserDetailCaravanEquipItemData&>(owned).caravan_equipment_set_effect_abliity_type;
    const auto* set = data().GetCaravanEquipmentSetEffectData(ability);
    if (!set) return property;
    // Counts the worn parts that share this item's set, over the four caravan slots. An empty slot
    // is passed over, and each match adds 1.
    int worn = 0;
    for (int slot = 0; slot < 4; slot++)
        if (auto* part = static_cast<UserDetailCaravanEquipItemData*>(saved().worn({0, IT_CARAVAN_EQUIPMENT, slot})))
            worn += part->caravan_equipment_set_effect_abliity_type == ability;
    property.heading = nameOf(set->textcode_name);
    property.sub = countOf(worn, 4);
    const double values[] = {set->has_2_set_effect, set->has_3_set_effect, set->has_4_set_effect};
    // Row i needs i + 2 parts. With 3 worn, the rows for 2 and 3 take the rise colour and the row
    // for 4 the colour for missing items. Unlike in a costume set, each step already reached is
    // highlighted, not just the latest.
    for (int i = 0; i < 3; i++)
        property.lines.push_back(
            {std::to_string(i + 2) + "SET : " + explanationOf(set->textcode_explain), exactPercent(values[i]),
             i + 2 <= worn ? game().ResourcesManager()->RiseColor : game().ResourcesManager()->NoItemsColor});
    return property;
}

std::vector<ItemProperty> propertiesOf(const ItemDataBase& item, const UserDetailItemData& owned) {
    std::vector<ItemProperty> all;
    // Costumes are told by the type of their definition, before the switch on the item kind.
    if (auto* costume = dynamic_cast<const CostumeData*>(&item))
        return {costumeAbility(*costume, owned),
                costumeSetEffect(costume->costume_set_type, costume->costume_item_use_type)};
    switch (item.item_type) {
        case IT_EQUIPMENT:
        case IT_ACC:
            all = strongerSlot(owned);
            // Puts the two magic stone sections ahead of the slot's own, and they remain when
            // strongerSlot returned nothing.
            all.insert(all.begin(), {magicStone(owned), magicStoneSet()});
            return all;
        case IT_FAIRY_EQUIPMENT: return {magicStone(owned), magicStoneSet()};
        case IT_CARAVAN_EQUIPMENT: return {caravanSet(owned)};
        default: return {};
    }
}

std::string titleOf(const ItemDataBase& item, const UserDetailItemData& owned) {
    const auto* part = dynamic_cast<const UserDetailCaravanEquipItemData*>(&owned);
    // Stays null for anything but a caravan part and for a part without a set, and the name then
    // stands alone.
    const auto* set =
        part ? game().DataManager()->GetCaravanEquipmentSetEffectData(part->caravan_equipment_set_effect_abliity_type)
             : nullptr;
    return nameOf(item.textcode_name) + (set ? " (" + nameOf(set->textcode_name) + ")" : "");
}

std::string kindOf(const ItemDataBase& item) {
    return DataManager::GetItemCategoryName(item.item_type) + "/" + DataManager::GetItemTypeName(&item);
}
