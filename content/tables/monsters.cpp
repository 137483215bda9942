// Who stands in the way: three kinds of soldiers, a guard and a chief for each kingdom, in six ranks, and the ones that
// live in dungeons.
#include "content.h"

namespace {

// One kingdom's figures and names, from which each rank picks what it needs. The guard's figure
// serves twice, for the guard himself and for the second of the two stage bosses.
struct Kingdom {
    // Added to a rank's firstId to make the monster's id, so its numeric value matters.
    // addNightRaiders counts on the four kingdoms having the values 0 to 3.
    EMONSTER_TRIBE_TYPE tribe;
    const char* soldiers[3];  ///< their stages take turns
    const char *guardFigure, *chief, *ruler;
    Text soldier, guard, boss, general, king;
};

// clang-format off
const Kingdom kingdoms[] = {
    {EMONSTER_TRIBE_TYPE::MTT_LION, {"lion", "cub", "hyena"}, "rhino", "centurion", "lion-king",
     {"사자 병사", "Lion Soldier", "獅子の兵士"}, {"사자왕의 호위", "Lion King's Guard", "獅子王の護衛"},
     {"사자 백부장", "Lion Centurion", "獅子の百人隊長"}, {"갈기 장군", "General Mane", "たてがみ将軍"},
     {"사자왕", "Lion King", "獅子王"}},
    {EMONSTER_TRIBE_TYPE::MTT_SWEET, {"cookie", "gummy", "bonbon"}, "waffle", "gateau", "sweet-queen",
     {"쿠키 병사", "Cookie Soldier", "クッキー兵"}, {"설탕 호위", "Sugar Guard", "砂糖の護衛"},
     {"쿠키 반장", "Cookie Foreman", "クッキー班長"}, {"캐러멜 장군", "General Caramel", "キャラメル将軍"},
     {"달콤여왕", "Sweet Queen", "お菓子の女王"}},
    {EMONSTER_TRIBE_TYPE::MTT_THORN, {"thornling", "toadstool", "cactus"}, "stump", "stag", "thorn-king",
     {"가시둥이", "Thornling", "イバラっ子"}, {"덤불 호위", "Bramble Guard", "茂みの護衛"},
     {"가시 사냥꾼", "Thorn Hunter", "茨の狩人"}, {"덩굴 장군", "General Vine", "つる草将軍"},
     {"가시왕", "Thorn King", "茨の王"}},
    {EMONSTER_TRIBE_TYPE::MTT_DARK, {"ghoul", "crow", "imp"}, "hollow", "butler", "dark-king",
     {"그림자 귀신", "Shadow Ghoul", "影グール"}, {"밤의 호위", "Night Guard", "夜の護衛"},
     {"그림자 집사", "Shadow Butler", "影の執事"}, {"월식 장군", "General Eclipse", "月食将軍"},
     {"어둠왕", "Dark King", "闇の王"}},
};
// clang-format on

/// A boss has to fall within fifteen seconds, so he has about the health of three or four soldiers. They strike softly:
/// on the road the heroine has no skills to shorten a fight.
struct Rank {
    // The id for the tribe with value 0; the other kingdoms follow it. Soldiers start at 110000
    // and guards at 110004, which leaves room for exactly four kingdoms: a tribe of value 4 would
    // give a soldier the id of the first guard.
    int firstId;
    eStageMonsterType type;
    // Picks the figure from a kingdom. The lambdas in the table capture nothing, which is what
    // lets them turn into plain function pointers.
    const char* (*figure)(const Kingdom&);
    // Says which of the kingdom's names to use. Ranks may share one: the cub and the hyena are
    // both called Lion Soldier, like the lion.
    Text Kingdom::*name;
    // Health follows the rule above: a stage boss has 170 against a soldier's 48, about three and
    // a half times as much, and a king's 195 is about four times.
    double damage, health;
    float interval;
};
// clang-format off
const Rank ranks[] = {
    {110000, eStageMonsterType::SMT_NORMAL, [](auto& k) { return k.soldiers[0]; }, &Kingdom::soldier, 3, 48, 2},
    {110010, eStageMonsterType::SMT_NORMAL, [](auto& k) { return k.soldiers[1]; }, &Kingdom::soldier, 3, 48, 2},
    {110020, eStageMonsterType::SMT_NORMAL, [](auto& k) { return k.soldiers[2]; }, &Kingdom::soldier, 3, 48, 2},
    {110004, eStageMonsterType::SMT_BODYGUARD, [](auto& k) { return k.guardFigure; }, &Kingdom::guard, 4, 64, 2},
    {112000, eStageMonsterType::SMT_NORMAL_BOSS, [](auto& k) { return k.chief; }, &Kingdom::boss, 11, 170, 1.8f},
    {112010, eStageMonsterType::SMT_NORMAL_BOSS, [](auto& k) { return k.guardFigure; }, &Kingdom::boss, 11, 170, 1.8f},
    {113000, eStageMonsterType::SMT_MIDDLE_BOSS, [](auto& k) { return k.chief; }, &Kingdom::general, 12, 180, 1.8f},
    {114000, eStageMonsterType::SMT_CONTINENTAL_BOSS, [](auto& k) { return k.ruler; }, &Kingdom::king, 11, 195, 1.6f},
};
// clang-format on

void dress(MonsterData& row, const std::string& figure) {
    // Gives a row what road and dungeon monsters have in common. This has to come before the
    // caller's own settings, because some of them replace what is set here: the kings'
    // standard_scale, the pig's is_attackable and the dungeon monsters' target_dungeon_type.
    setFigure(row, figure, "walk");
    row.character_type = eCharacterType::CT_ENEMY;
    row.object_key_name = row.illustration_spine_name = figure;
    row.default_scale = row.standard_scale = 1;
    row.is_attackable = true;
    row.monster_size_type = EMONSTER_SIZE_TYPE::MST_MEDIUM;
    row.target_dungeon_type = EDUNGEON_TYPE::DT_NONE;
}

// The interval ends up in attack_speed just as it is given, without being turned into blows per
// second.
void fight(MonsterData& row, double damage, double health, float interval) {
    row.damage = damage;
    row.health_point = health;
    row.attack_speed = interval;
}

// The text key is built from row.id, so the id must be set before this is called; otherwise the
// monsters would all write their texts under the same key. The name also serves as the text of the
// explanation.
void call(Content& c, MonsterData& row, const Text& name) {
    const std::string key = "monster_" + std::to_string(row.id);
    row.textcode_name = row.textcode_illustration_name = c.texts.name(key, name);
    row.textcode_explain = c.texts.explain(key, name);
}

// Dungeon monsters belong to no tribe and to no stage rank, and of the fighting numbers only their
// health differs. The dungeon is set after dress, which puts DT_NONE there, and the id before
// call, which needs it for the key.
void addDungeonMonster(Content& c, int id, EDUNGEON_TYPE dungeon, const char* figure, double health, const Text& name) {
    MonsterData& row = add(c.tables.serializableMonsterData);
    dress(row, figure);
    row.id = id;
    row.icon_name = row.symbol_icon_name = figure;
    row.monster_type = eMonsterType::MT_DUNGEON_MONSTER;
    row.monster_tribe_type = EMONSTER_TRIBE_TYPE::MTT_NONE;
    row.stage_monster_type = eStageMonsterType::SMT_NONE;
    row.target_dungeon_type = dungeon;
    fight(row, 2, health, 2);  // soft blows: the clock decides a floor
    call(c, row, name);
}

/// The road's soldiers come again at night, up to twenty at once for three minutes, so each strikes far more softly.
void addNightRaiders(Content& c) {
    // The kinds are the first three entries of ranks, so the three soldier ranks have to stay at
    // the top of that table.
    for (int kind = 0; kind < 3; kind++)
        for (int tribe = 0; tribe < 4; tribe++) {
            // A copy, so that the soldier of the road keeps his own id and damage. The result of
            // find is used unchecked: the road's soldiers must already be in the table.
            MonsterData row = *c.tables.serializableMonsterData.find(ranks[kind].firstId + tribe);
            // Gives 118000 to 118003, 118010 to 118013 and 118020 to 118023. The waves of the
            // night raid work out the same ids by themselves, so both formulas have to change
            // together.
            row.id = 118000 + 10 * kind + tribe;
            // From 3 down to 0.0036. Health, figure and texts stay those of the soldier on the
            // road.
            row.damage *= 0.0012;
            add(c.tables.serializableMonsterData) = row;
        }
}

}  // namespace

// Adds 47 rows: eight ranks for each of four kingdoms, the pig, two dungeon monsters and twelve
// night raiders. The raiders are copied from rows of the first loop, so they have to come after
// it.
void addMonsters(Content& c) {
    for (auto& rank : ranks)
        for (auto& kingdom : kingdoms) {
            MonsterData& row = add(c.tables.serializableMonsterData);
            dress(row, rank.figure(kingdom));
            // For a tribe of value 2, the third kind of soldier gets 110020 + 2 = 110022.
            row.id = rank.firstId + int(kingdom.tribe);
            row.icon_name = row.symbol_icon_name = rank.figure(kingdom);
            row.monster_type = eMonsterType::MT_STAGE_MONSTER;
            row.monster_tribe_type = kingdom.tribe;
            row.stage_monster_type = rank.type;
            // The camera steps back for a king, so he needs less.
            if (rank.type == eStageMonsterType::SMT_CONTINENTAL_BOSS) row.standard_scale = 0.62f;
            fight(row, rank.damage, rank.health, rank.interval);
            // Reads the name through the rank's member pointer. It has to stay below the line that
            // sets the id.
            call(c, row, kingdom.*rank.name);
        }

    MonsterData& pig = add(c.tables.serializableMonsterData);
    dress(pig, "pig");
    pig.id = 115000;
    pig.icon_name = pig.symbol_icon_name = "pig";
    pig.monster_type = eMonsterType::MT_STAGE_MONSTER;
    pig.monster_tribe_type = EMONSTER_TRIBE_TYPE::MTT_NONE;
    pig.stage_monster_type = eStageMonsterType::SMT_GOLDEN_MONSTER;
    // Replaces the true that dress has just set.
    pig.is_attackable = false;
    // Nearly twice a soldier's health, with a third of his damage.
    fight(pig, 1, 90, 2);
    call(c, pig, {"황금돼지", "Golden Pig", "黄金のブタ"});

    // The two dungeon monsters borrow the guard figures of the dark and the thorn kingdom. Their
    // tribe is still none, so nothing in their rows ties them to those kingdoms.
    addDungeonMonster(c, 116000, EDUNGEON_TYPE::DT_TOWER_DUNGEON, "hollow", 45,
                      {"탑의 그림자", "Shadow of the Tower", "塔の影"});
    addDungeonMonster(c, 116001, EDUNGEON_TYPE::DT_MAGICSTONE_UNDERGROUND_DUNGEON, "stump", 150,
                      {"매직스톤을 품은 가시", "Stonebearing Thorn", "魔石を抱く茨"});
    addNightRaiders(c);
}
