// Which number each essence, fairy skill, vow and placed card raises. All of it counts in every fight.
#include "battle/skills/lasting_bonuses.h"

#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/rating/adventurer_rating.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"
#include "upgrades/collection/encyclopedia_manager.h"

using N = NumericalControlManager;
using enum ESTATUS_TYPE;
using enum EEQUIP_ITEM_TYPE;
using enum EACC_ITEM_TYPE;
using enum ETRANSCENDANCE_TYPE;
using enum EOPERATOR_TYPE;

namespace {

// One row of the two tables below: the id of an essence or fairy skill, the number it raises and
// how its value is applied. Rows that don't say otherwise multiply; OT_PLUS is for values that are
// added as they are.
struct Raised {
    int id;
    CalculatorName calculator;
    EOPERATOR_TYPE how = OT_MULTIPLY;
};

// clang-format off
const Raised researches[] = {
    {330000, calculator<&N::m_PlayerStatus, ST_STRENGTH>}, {330001, calculator<&N::m_PlayerStatus, ST_STAMINA>},
    {330002, calculator<&N::m_PlayerEquipments, ET_HELMET>}, {330003, calculator<&N::m_PlayerEquipments, ET_COAT>},
    {330004, calculator<&N::m_PlayerEquipments, ET_WEAPON>}, {330005, calculator<&N::m_PlayerEquipments, ET_SHIELD>},
    {330006, calculator<&N::m_PlayerEquipments, ET_BELT>}, {330007, calculator<&N::m_PlayerEquipments, ET_SHOES>},
    {330008, calculator<&N::m_PlayerAccessories, AT_EARRING>}, {330009, calculator<&N::m_PlayerAccessories, AT_NECKLACE>},
    {330010, calculator<&N::m_PlayerAccessories, AT_BRACELET>}, {330011, calculator<&N::m_PlayerAccessories, AT_RING>},
    {330012, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_HELMET>},
    {330013, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_HAIR>},
    {330014, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_FACE>},
    {330015, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_COAT>},
    {330016, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_WEAPON>},
    {330017, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_SHIELD>},
    {330018, calculator<&N::m_PlayerCostumes, ECOSTUME_ITEM_TYPE::CT_SHOES>},
    {330019, calculator<&N::m_PlayerTranscendances, TT_HELMET>}, {330020, calculator<&N::m_PlayerTranscendances, TT_COAT>},
    {330021, calculator<&N::m_PlayerTranscendances, TT_WEAPON>}, {330022, calculator<&N::m_PlayerTranscendances, TT_SHIELD>},
    {330023, calculator<&N::m_PlayerTranscendances, TT_BELT>}, {330024, calculator<&N::m_PlayerTranscendances, TT_SHOES>},
    {330025, calculator<&N::m_PlayerTranscendances, TT_EARRING>}, {330026, calculator<&N::m_PlayerTranscendances, TT_NECKLACE>},
    {330027, calculator<&N::m_PlayerTranscendances, TT_BRACELET>}, {330028, calculator<&N::m_PlayerTranscendances, TT_RING>},
    {330029, calculator<&N::m_PlayerAllSkill>}, {330030, calculator<&N::m_FairyAllStatus>},
    {330031, calculator<&N::m_FairyTranscendance>}, {330032, calculator<&N::m_PartyAllStatus>},
    {330033, calculator<&N::m_Encyclopedia>},
};
// The thousands of the id group the rows: 501 is for the hero, 502 for the fairy, 503 for the
// party, 504 for fever and monsters, 505 for gold and drops. The two OT_PLUS rows, 504000 and
// 505008, are also the ones for which addsSeconds returns true, so changing that column changes
// both the calculation and that answer.
const Raised fairySkills[] = {
    {501000, calculator<&N::m_PlayerNormalMonsterAdditionalDamage>}, {501001, calculator<&N::m_PlayerBossMonsterAdditionalDamage>},
    {501002, calculator<&N::m_PlayerStatus, ST_HEALTH_REGENERATION>}, {501003, calculator<&N::m_PlayerStatus, ST_CRITICAL_CHANCE>},
    {501004, calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE>}, {501005, calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE_RESISTANT>},
    {501006, calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE_REDUCTION>}, {501007, calculator<&N::m_PlayerStatus, ST_PENETRAION_RATE>},
    {501008, calculator<&N::m_PlayerStatus, ST_HIT_RATE>}, {501009, calculator<&N::m_PlayerStatus, ST_DODGE_RATE>},
    {501010, calculator<&N::m_PlayerStatus, ST_ARMOR_RATE>},
    {502000, calculator<&N::m_FairyNormalMonsterAdditionalDamage>}, {502001, calculator<&N::m_FairyBossMonsterAdditionalDamage>},
    {502002, calculator<&N::m_FairyStatus, ST_CRITICAL_CHANCE>}, {502003, calculator<&N::m_FairyStatus, ST_CRITICAL_DAMAGE>},
    {502004, calculator<&N::m_FairyStatus, ST_PENETRAION_RATE>}, {502005, calculator<&N::m_FairyStatus, ST_HIT_RATE>},
    {502006, calculator<&N::m_FairyPotentialPower>}, {502007, calculator<&N::m_FairyStatus, ST_ATTACK_SPEED>},
    {503000, calculator<&N::m_PartyNormalMonsterAdditionalDamage>}, {503001, calculator<&N::m_PartyBossMonsterAdditionalDamage>},
    {503002, calculator<&N::m_PartyStatus, ST_CRITICAL_CHANCE>}, {503003, calculator<&N::m_PartyStatus, ST_CRITICAL_DAMAGE>},
    {503004, calculator<&N::m_PartyStatus, ST_PENETRAION_RATE>}, {503005, calculator<&N::m_PartyStatus, ST_HIT_RATE>},
    {503006, calculator<&N::m_PartyStatus, ST_ATTACK_SPEED>}, {503007, calculator<&N::m_PartySkillActivationChance>},
    {503008, calculator<&N::m_PartySkillDamage>},
    {504000, calculator<&N::m_FeverDuration>, OT_PLUS}, {504001, calculator<&N::m_FeverDamage>},
    {504002, calculator<&N::m_FeverAttackSpeed>}, {504003, calculator<&N::m_MonsterRespawnTime>},
    {504004, calculator<&N::m_NormalMonsterHealth>}, {504005, calculator<&N::m_BossMonsterHealth>},
    {504006, calculator<&N::m_BossMonsterDamageReduce>},
    {505000, calculator<&N::m_GoldAmount>}, {505001, calculator<&N::m_GoldDoubleChance>},
    {505002, calculator<&N::m_GoldenMonsterChance>}, {505003, calculator<&N::m_SpecialCoinAmount>},
    {505004, calculator<&N::m_EquipmentItemDropChance>}, {505005, calculator<&N::m_AccItemDropChance>},
    {505006, calculator<&N::m_OfflineGoldAmount>}, {505007, calculator<&N::m_GoldBoxEarnedGoldAmount>},
    {505008, calculator<&N::m_GoldBoxRespawnTime>, OT_PLUS},
};
/// By EPARTY_TRANSCENDANCE_TYPE, then by ePartyType: wizard, warrior, shooter, summoner.
const CalculatorName vowTargets[4][4] = {
    {calculator<&N::m_PartyIndividualAllStatus, ePartyType::PT_WIZARD>, calculator<&N::m_PartyIndividualAllStatus, ePartyType::PT_WARRIOR>,
     calculator<&N::m_PartyIndividualAllStatus, ePartyType::PT_SHOOTER>, calculator<&N::m_PartyIndividualAllStatus, ePartyType::PT_SUMMONER>},
    {calculator<&N::m_PlayerStatus, ST_CRITICAL_CHANCE>, calculator<&N::m_PlayerStatus, ST_ATTACK_SPEED>,
     calculator<&N::m_PlayerStatus, ST_PENETRAION_RATE>, calculator<&N::m_PlayerStatus, ST_ARMOR_RATE>},
    {calculator<&N::m_FairyStatus, ST_CRITICAL_CHANCE>, calculator<&N::m_FairyStatus, ST_ATTACK_SPEED>,
     calculator<&N::m_FairyStatus, ST_PENETRAION_RATE>, calculator<&N::m_FairyStatus, ST_ARMOR_RATE>},
    {calculator<&N::m_ThornKingdomMonsterAdditionalDamage>, calculator<&N::m_LionKingdomMonsterAdditionalDamage>,
     calculator<&N::m_SweetKingdomMonsterAdditionalDamage>, calculator<&N::m_DarkKingdomMonsterAdditionalDamage>},
};
/// By EDEMONSOLDIER_CARD_TYPE.
const CalculatorName cardTargets[] = {
    calculator<&N::m_PlayerStatus, ST_STRENGTH>, calculator<&N::m_PlayerStatus, ST_STAMINA>,
    calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE>, calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE_RESISTANT>,
    calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE_REDUCTION>, calculator<&N::m_PlayerStatus, ST_ARMOR_RATE>,
    calculator<&N::m_PlayerStatus, ST_ATTACK_SPEED>, calculator<&N::m_PlayerStatus, ST_PENETRAION_RATE>,
    calculator<&N::m_PlayerDamage>, calculator<&N::m_PlayerHealth>,
    calculator<&N::m_PlayerStatus, ST_DODGE_RATE>, calculator<&N::m_PlayerStatus, ST_HIT_RATE>,
    calculator<&N::m_GoldAmount>, calculator<&N::m_FairyAllStatus>,
};
// clang-format on

std::vector<Bonus> bonusesOf(N& all, std::span<const Raised> rows, double (*valueOf)(int id)) {
    // Looks up the present value of each row and turns it into a bonus. Rows with a value of 0 or
    // less are left out, so the list holds just what has an effect now. Since valueOf is a plain
    // function pointer, it can't carry any state and has to find the saved game by itself.
    std::vector<Bonus> bonuses;
    for (const Raised& row : rows)
        if (const double value = valueOf(row.id); value > 0) bonuses.push_back({row.calculator(all), value, row.how});
    return bonuses;
}

double researchValue(int id) { return game().UserManager()->m_UserFairyData.GetFairyResearchValue(id); }
double skillValue(int id) { return game().UserManager()->m_UserSkillData.GetSkillValue(id); }

/// Only of companions who have joined.
std::vector<Bonus> bonusesOfVows(N& all) {
    // Goes through the data lines of all vows instead of the saved ones, and asks the saved game
    // about each. A companion with several lines gets one bonus per line, even if two of them
    // raise the same number.
    const DataManager& data = *game().DataManager();
    UserPartyData& party = game().UserManager()->m_UserPartyData;
    std::vector<Bonus> bonuses;
    for (const PartyTranscendanceData& line : data.serializablePartyTranscendanceData.datas) {
        // The cast gives null both for an id without a character and for a character who is no
        // companion, so the one test of member below covers both. The second test there drops
        // companions without a saved record.
        const auto* member = dynamic_cast<const PartyData*>(data.GetCharacterData(line.target_character_id));
        if (!member || !party.GetUserDetailPartyData(member->id)) continue;
        const int level = party.GetUserDetailPartyTranscendanceData(member, &line)->level;
        // The line's type picks the row of vowTargets and the companion's type the column: type 1
        // of a warrior, [1][1], raises the hero's attack speed. Both enums serve as plain indexes
        // without a range check, so a new enumerator needs a new row or column, and reordering
        // them would move the bonuses. The value grows evenly with the level: 2 percent per level
        // at level 3 gives 6.
        bonuses.push_back({vowTargets[int(line.party_transcendance_type)][int(member->party_type)](all),
                           line.percent_value_per_transcendance_level * float(level)});
    }
    return bonuses;
}

/// The cards of both camps and both battle styles count, whichever the hero has chosen.
std::vector<Bonus> bonusesOfCards(N& all) {
    std::vector<Bonus> bonuses;
    // Camps and battle styles keep their cards in the same kind of slots, so one lambda serves
    // both loops below.
    auto add = [&](const UserDetailTranscendenceJobData& job) {
        for (const UserDetailAuthoritySlotData& slot : job.authoritySlots) {
            // A slot whose card id is not in the card data gives no bonus and doesn't stop the
            // others.
            const auto* card = game().DataManager()->serializableDemonSoldierCardItemDataBase.find(slot.monsterCard.id);
            if (!card) continue;
            // As size_t, a negative enum value becomes a huge number, so the single comparison
            // with the size below rejects values that are too low as well as too high. Type 12
            // raises the gold amount; type 14 is past the end of cardTargets and is skipped. The
            // rating picks the amount: rating 2 takes the third value of rate_value_amount.
            const auto type = size_t(card->demon_solider_card_type), rating = size_t(slot.monsterCard.ratingType);
            if (type < std::size(cardTargets) && rating < card->rate_value_amount.size())
                bonuses.push_back({cardTargets[type](all), card->rate_value_amount[rating]});
        }
    };
    // There is no look at the hero's current campType or battleStyleType here, so changing either
    // leaves these bonuses as they are.
    const UserCharacterData& hero = game().UserManager()->m_UserCharacterData;
    for (const auto& camp : hero.campData) add(camp);
    for (const auto& style : hero.battleStyleData) add(style);
    return bonuses;
}

// Each source has its own name and a function that builds its whole list anew from the saved data.
// Nothing is added to an earlier list, so a level that went up or a card that was taken out needs
// no special handling.
const SavedBonuses vowBonuses{"vows", bonusesOfVows};
const SavedBonuses cardBonuses{"demon soldier cards", bonusesOfCards};
// The lambdas tie a table to its value function, because SavedBonuses gets a function that takes
// nothing but the numbers. They capture nothing, and read the saved game when they run, not when
// these objects are made.
const SavedBonuses researchBonuses{"fairy research", [](N& all) { return bonusesOf(all, researches, researchValue); }};
const SavedBonuses skillBonuses{"fairy skills", [](N& all) { return bonusesOf(all, fairySkills, skillValue); }};

}  // namespace

// Searches the same table that makes the bonuses, so what is told about a skill agrees with how it
// is calculated. 504000 gives true, 505000 false. An id without a row, such as that of an essence,
// also gives false.
bool addsSeconds(int fairySkillId) {
    return std::ranges::any_of(fairySkills,
                               [=](const Raised& row) { return row.id == fairySkillId && row.how == OT_PLUS; });
}

// Each of these has to be called after a change to the saved data that its source reads, since
// nothing in the functions above watches for one. Calling one refreshes only its own source.
void BuffManager::SetupFairyResearchBuff() { researchBonuses.refresh(); }
void BuffManager::SetupFairySkillBuff() { skillBonuses.refresh(); }
void BuffManager::SetAllFavorabilityVowBuff() { vowBonuses.refresh(); }
void BuffManager::SetupDemonSoldierBuff() { cardBonuses.refresh(); }
// The adventurer rating and the encyclopedia work out their bonuses themselves; these two only
// pass the call on, so that callers find every setup in BuffManager.
void BuffManager::SetupAdventurerRatingBuff() { adventurerRating::apply(); }
void BuffManager::SetupEncyclopediaBuff() { game().EncyclopediaManager()->Setup(); }
