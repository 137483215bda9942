/*
 * Checks the arithmetic behind stats, gold, monster strength and the fairy against small tables
 * filled in by hand. The fixture connects a DataManager to a fake player and a set of modifiers,
 * and the formulas are then called through its calcData. Tests go on changing rows, modifiers and
 * the player's units after connecting, and expect the next call to see the change. The last two
 * tests need no fixture: one covers how Status stores and adds bonuses, the other the names given
 * to enum members.
 */
#include <limits>

#include "core/texts.h"
#include "data/data_manager.h"

namespace {

// Supplies just the player facts these formulas ask for; a test fills the list of units itself.
struct Player : PlayerState {
    std::vector<Unit> fighting;
    int fairyResearchPoint() const override { return 20; }
    std::vector<Unit> units() const override { return fighting; }
};

struct FormulasTest : testing::Test {
    DataManager data;
    Player player;
    NumericalControlManager modifiers;
    // Refers to the calculator inside data, so it works on the rows that the tests put there.
    const CalculateData& calc = data.calcData;

    FormulasTest() {
        data.connect(player, modifiers);
        PlayerData hero;
        hero.id = 100000;
        hero.strength = 10;
        hero.stamina = 20;
        hero.attack_speed = 0.5f;
        data.serializablePlayerData.datas = {hero};
        // Two level bands, 1 to 9 and 10 to 50. The third and fourth columns drive the price of a
        // level, the last one belongs to the growth of the stats.
        data.serializablePlayerLevelData.datas = {{1, 9, 5, 1.5f, 0, 0, 1}, {10, 50, 20, 2, 0, 0, 2}};
        PartyData member;
        member.id = 140001;
        member.character_type = eCharacterType::CT_PARTY;
        member.status_type = ESTATUS_TYPE::ST_AGILITY;
        member.default_status_value = 7;
        data.serializablePartyData.datas = {member};
        // The row of another member, with a limit of 99, comes first, so a lookup that ignored the
        // id would be noticed.
        data.serializablePartyLevelData.datas = {{140000, 1, 99, 1, 1, 3}, {140001, 1, 30, 1, 1, 1}};
        auto& details = data.serializableStatusDetailData.datas;
        // Strength is worth 3 damage a point and agility 2. Stamina has no row on purpose, which
        // exercises the fallback.
        details.resize(2);
        details[0].status_type = ESTATUS_TYPE::ST_STRENGTH;
        details[0].convert_damage_rate = 3;
        details[1].status_type = ESTATUS_TYPE::ST_AGILITY;
        details[1].convert_damage_rate = 2;
    }
};

}  // namespace

TEST_F(FormulasTest, StatsGrowWithTheLevel) {
    Status status;
    // Set beforehand to show that the call leaves fields it does not compute as they were.
    status.magicDamage = 4;
    calc.GetCharacterLevelPerStatus(status, 100000, 1);
    EXPECT_EQ(status.strength, 10);
    // 10 strength at 3 damage each.
    EXPECT_EQ(status.damage, 30);
    EXPECT_EQ(status.healthPoint, 600);  // no row says what stamina is worth: 30
    EXPECT_EQ(status.attackSpeed, 0.5);
    EXPECT_EQ(status.magicDamage, 4);
    calc.GetCharacterLevelPerStatus(status, 100000, 11);
    EXPECT_DOUBLE_EQ(status.strength, 10 + 80);
    calc.GetCharacterLevelPerStatus(status, 100000, 51);  // beyond the bands nothing changes
    EXPECT_DOUBLE_EQ(status.strength, 10 + 80);

    Status member;
    calc.GetCharacterLevelPerStatus(member, 140001, 11);
    EXPECT_DOUBLE_EQ(member.agility, 15);
    // The member's damage comes from agility, the status type of that row: 15 points at 2 each.
    EXPECT_DOUBLE_EQ(member.damage, 30);

    // The price fits (base + level) raised to the band's exponent: (5 + 4)^1.5 is 27 at level 4,
    // and (20 + 10)^2 is 900 at level 10, where the second band takes over.
    EXPECT_DOUBLE_EQ(calc.GetCharacterLevelUpGold(100000, 4), 27);
    EXPECT_DOUBLE_EQ(calc.GetCharacterLevelUpGold(100000, 10), 900);
    // The highest level is the end of the last band that belongs to the character.
    EXPECT_EQ(calc.GetCharacterMaxLevel(100000), 50);
    EXPECT_EQ(calc.GetCharacterMaxLevel(140001), 30);
}

TEST_F(FormulasTest, GoldFollowsTheStage) {
    // A stage below 1 pays the same as stage 1.
    const std::pair<int, double> cases[] = {{-1, 50}, {1, 50},      {2, 80},          {5, 125},
                                            {6, 168}, {11, 371.52}, {101, 742987.862}};
    for (auto [stage, gold] : cases) EXPECT_NEAR(calc.GetStagePerMonsterGold(stage), gold, 5e-4) << stage;
    // The last step before stage 1000 multiplies the gold by more than 900000, so the curve must
    // not be taken as smooth.
    EXPECT_GT(calc.GetStagePerMonsterGold(1000), 9e5 * calc.GetStagePerMonsterGold(999));
    // Of the two gold modifiers just the percentage counts here: 50 plus 50% is 75, and the flat
    // 900 is not added. The doubling chance of 100 takes effect when the second argument is true,
    // giving 150.
    modifiers.m_GoldAmount.AddNumerical("a", 50, EOPERATOR_TYPE::OT_MULTIPLY);
    modifiers.m_GoldAmount.AddNumerical("a", 900, EOPERATOR_TYPE::OT_PLUS);
    modifiers.m_GoldDoubleChance.AddNumerical("a", 100, EOPERATOR_TYPE::OT_MULTIPLY);
    EXPECT_DOUBLE_EQ(calc.GetStagePerMonsterGold(1), 75);
    EXPECT_DOUBLE_EQ(calc.GetStagePerMonsterGold(1, true), 150);
}

TEST_F(FormulasTest, MonstersGrowWithEachCycle) {
    // With an empty table the factor is 1, so a monster keeps its plain values.
    EXPECT_EQ(data.GetMonsterMultiplyCombatPower(7), 1);
    auto& cycle = data.multiplyCombatPowerData.target_stage_datas;
    for (int i = 1; i <= 100; i++) cycle.push_back({i, i * 2.});
    // The hundred rows repeat, and each finished cycle adds the last value: stage 250 is row 50
    // after two cycles, 100 + 2 * 200 = 500.
    const std::pair<int, double> cases[] = {{1, 2}, {100, 200}, {101, 202}, {200, 400}, {250, 500}};
    for (auto [stage, factor] : cases) EXPECT_EQ(data.GetMonsterMultiplyCombatPower(stage), factor) << stage;

    MonsterData monster;
    monster.damage = 4;
    monster.attack_speed = 2;
    monster.health_point = 15;
    // The stage factor 2 multiplies damage and health together: 2 * (1 + 2) = 6.
    EXPECT_EQ(data.GetMonsterPower(&monster, 1), 2 * (4 / 2 * 0.5 + 15 / 7.5));
    // With no attack speed the damage part counts as zero instead of dividing by it, which leaves
    // 2 * 15 / 7.5 = 4.
    monster.attack_speed = 0;
    EXPECT_EQ(data.GetMonsterPower(&monster, 1), 4);

    // Each full hundred stages adds 3, 5 and 1, up to 30, 50 and 10 at stage 1000. Stage 99
    // therefore still has nothing, and the hit rate stays at 100.
    struct {
        int stage;
        double critical, damage, armor, hit;
    } stats[] = {{99, 0, 0, 0, 100}, {100, 3, 5, 1, 100}, {1000, 30, 50, 10, 100}, {5000, 30, 50, 10, 100}};
    for (auto& c : stats) {
        Status status;
        calc.GetMonsterStagePerStatus(status, &monster, c.stage);
        EXPECT_EQ(status.criticalRate, c.critical) << c.stage;
        EXPECT_EQ(status.criticalDamage, c.damage);
        EXPECT_EQ(status.armorRate, c.armor);
        EXPECT_EQ(status.hitRate, c.hit);
        EXPECT_EQ(status.damage, 4 * data.GetMonsterMultiplyCombatPower(c.stage));
    }
    // Repeating a last value that is already the largest double would overflow to infinity; the
    // factor must stay finite.
    cycle.back().target_value = std::numeric_limits<double>::max();
    EXPECT_EQ(data.GetMonsterMultiplyCombatPower(300), std::numeric_limits<double>::max());
}

TEST_F(FormulasTest, OnlyTheHerosPowerCountsHealth) {
    Status status;
    status.damage = 10;
    status.attackSpeed = 0.5;
    status.healthPoint = 75;
    player.fighting = {
        {eCharacterType::CT_PLAYER, &status}, {eCharacterType::CT_FAIRY, &status}, {eCharacterType::CT_PARTY, &status}};
    // Each of the three units brings 10 from its damage. Health adds 75 / 7.5 = 10 more, for the
    // hero alone.
    EXPECT_EQ(data.GetTotalPower(), 10 + 3 * 10);
}

TEST_F(FormulasTest, TheFairysPotential) {
    EXPECT_DOUBLE_EQ(calc.GetFairyPotentialPower(0), 1);
    modifiers.m_FairyPotentialPower.AddNumerical("a", 10, EOPERATOR_TYPE::OT_MULTIPLY);
    // Takes no points as argument; the 20 research points come from the fake player.
    EXPECT_DOUBLE_EQ(calc.GetCurFairyPotentialPower(), 14);
    EXPECT_DOUBLE_EQ(calc.GetFairyFeverDamage(100), 114);
    EXPECT_EQ(calc.GetMaxFairySkillData(3), 0);
}

TEST(StatusTest, BonusesFindTheirField) {
    using enum ESTATUS_TYPE;
    using enum ENUMBER_TYPE;
    Status status;
    // An essence bonus on strength is kept apart from strength itself, while on damage it goes
    // straight into the field. A percentage on damage lands in additional_damage.
    status.SetAdditionalStatusValueByStatusType(ST_STRENGTH, 10, NT_ESSENCE);
    status.SetAdditionalStatusValueByStatusType(ST_DAMAGE, 10, NT_ESSENCE);
    status.SetAdditionalStatusValueByStatusType(ST_DAMAGE, 5, NT_PERCENT);
    status.SetAdditionalStatusValueByStatusType(ST_ATTACK_SPEED, 3, NT_ESSENCE);
    status.SetAdditionalStatusValueByStatusType(ST_MOVE_SPEED, 5, NT_PERCENT);
    // ST_NONE has no field: writing to it changes nothing and reading it gives 0.
    status.SetStatusValueByStatusType(ST_NONE, 5);
    EXPECT_EQ(status.strength, 0);
    EXPECT_EQ(status.additional_numerical_strength, 10);
    EXPECT_EQ(status.additional_attackSpeed, 3);
    EXPECT_EQ(status.GetStatusValueByStatusType(ST_NONE), 0);

    // Adding doubles damage and its percentage, but the separate strength and move speed bonuses
    // are not carried into the sum.
    const Status sum = status + status;
    EXPECT_EQ(sum.damage, 20);
    EXPECT_EQ(sum.additional_damage, 10);
    EXPECT_EQ(sum.additional_numerical_strength, 0);
    EXPECT_EQ(sum.additional_moveSpeed, 0);
}

TEST(NamesTest, MembersHaveNamesAndIcons) {
    // The lookup is a global shared with other tests, so it is put back at the end. The checks in
    // between are EXPECT, which do not leave the test early and skip that.
    auto before = localizedText;
    // Answers just for keys that start with name_, so a lookup with another kind of key shows up
    // as an empty text.
    localizedText = [](ELOCALIZE_TEXT_YPE, const std::string& key) {
        return key.starts_with("name_") ? "<" + key + ">" : "";
    };
    // Some names are fixed and bypass the lookup, such as the kingdom and the rating. None, a
    // number outside the enum and a null item give an empty text.
    const std::pair<std::string, const char*> cases[] = {
        {DataManager::GetPlayerTranscendanceTypeName(ETRANSCENDANCE_TYPE::TT_RING), "<name_ring>"},
        {DataManager::GetPlayerTranscendanceTypeName(ETRANSCENDANCE_TYPE::TT_NONE), ""},
        {DataManager::GetETCItemTypeName(EETC_ITEM_TYPE::ET_TIER_ITEM_PIECE), "<name_material>"},
        {DataManager::GetETCItemMainIconName(EETC_ITEM_TYPE::ET_TIER_ITEM_PIECE), ""},
        {DataManager::GetMagicStoneReinforceAbilityTypeName(EMAGICSTONE_REINFORCE_ABILITY_TYPE::MRAT_PLAYER_ACC),
         "<name_magicstone_reinforce_ability_player_acc>"},
        {DataManager::GetMagicStoneAddtivePropertyTypeName(
             EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE::MADPT_DARKKINGDOM_MONSTER_ADD_DAMAGE),
         "<name_magicstone_addtive_damage_property_darkkingdom_monster_add_damage>"},
        {DataManager::GetMonsterKingdomName(EMONSTER_TRIBE_TYPE::MTT_THORN), "가시왕국"},
        {DataManager::GetRatingTypeName(ERATING_TYPE::RT_S), "S"},
        {DataManager::GetRatingTypeName(ERATING_TYPE::RT_NONE), ""},
        {DataManager::GetRatingTypeName(ERATING_TYPE(-1)), ""},
        {DataManager::GetCampBackIconName(ECAMP_TYPE::CT_DARK), "D_light"},
        {DataManager::GetItemTypeName(nullptr), ""},
    };
    for (auto& [given, expected] : cases) EXPECT_EQ(given, expected);
    // These tiers sit on the edges of the bands: 6 and 7, 24 and 25, 29 and 30 must fall on
    // different sides.
    for (auto [tier, skin] : std::map<int, const char*>{
             {6, "grade_D"}, {7, "grade_C"}, {24, "grade_A"}, {25, "grade_S"}, {29, "grade_S"}, {30, "grade_SS"}}) {
        EquipItemData weapon;
        weapon.level = tier;
        EXPECT_EQ(DataManager::GetCharacterWeaponFXSpineSkinName(&weapon), skin);
    }
    localizedText = before;
}
