// The road: worlds of ten chapters of ten stages. Each chapter belongs to a kingdom, which brings its monsters and
// land.
#include "content.h"

namespace {

using enum EMONSTER_TRIBE_TYPE;

/// The last chapter of a world is its king's. After the fourth world the order begins again.
const EMONSTER_TRIBE_TYPE worlds[][10] = {
    {MTT_LION, MTT_SWEET, MTT_LION, MTT_THORN, MTT_SWEET, MTT_DARK, MTT_THORN, MTT_SWEET, MTT_DARK, MTT_LION},
    {MTT_SWEET, MTT_THORN, MTT_SWEET, MTT_LION, MTT_DARK, MTT_THORN, MTT_LION, MTT_DARK, MTT_THORN, MTT_SWEET},
    {MTT_THORN, MTT_DARK, MTT_LION, MTT_THORN, MTT_SWEET, MTT_LION, MTT_DARK, MTT_SWEET, MTT_LION, MTT_THORN},
    {MTT_DARK, MTT_LION, MTT_DARK, MTT_SWEET, MTT_THORN, MTT_SWEET, MTT_LION, MTT_THORN, MTT_SWEET, MTT_DARK},
};
// Also sets the number of chapters on the map, ten a world, so 350.
constexpr int mappedWorlds = 35;  ///< as many as there are names of regions

// Everything a kingdom brings to its chapters. `land` is used in picture paths, icon names and
// text keys alike, so renaming it touches all three.
struct Kingdom {
    EMONSTER_TRIBE_TYPE tribe;
    const char *land, *sky;
    std::vector<std::string> air;  ///< what flies about; every other chapter has more of it
    Text name, explain;
    Text places[10];  ///< what its chapters are called, by their place in the world
};

// In the order of the tribes' values, because `addWorlds` finds a kingdom by using the tribe as
// the index.
const Kingdom kingdoms[] = {
    {MTT_LION,
     "lion",
     "background_color_sunset",
     {"golden_leaves", "sunlit_dust"},
     {"용기왕국", "Lion Kingdom", "勇気の王国"},
     {"황금 들판에 북소리가 울리는 왕국.", "Drums roll over golden fields.", "黄金の野に太鼓が響く王国。"},
     {{"노을 들판", "Sunset Fields", "夕焼けの野"},
      {"북의 언덕", "Drum Hill", "太鼓の丘"},
      {"용사의 길", "Road of the Brave", "勇者の道"},
      {"마른 폭포", "Dry Falls", "枯れ滝"},
      {"붉은 병영", "Red Barracks", "赤い兵舎"},
      {"갈기 협곡", "Mane Canyon", "たてがみ渓谷"},
      {"깃발 광장", "Banner Square", "旗の広場"},
      {"포효의 다리", "Roaring Bridge", "咆哮の橋"},
      {"태양의 문", "Gate of the Sun", "太陽の門"},
      {"사자왕의 성", "Lion King's Castle", "獅子王の城"}}},
    {MTT_SWEET,
     "sweet",
     "background_color_sunset",
     {"sugar_snow", "sugar_stars"},
     {"달콤왕국", "Sweet Kingdom", "お菓子の王国"},
     {"설탕 눈이 내리고 강에는 꿀이 흐른다.", "Sugar snows here, and the rivers are honey.",
      "砂糖の雪が降り、川には蜜が流れる。"},
     {{"설탕 나루", "Sugar Ferry", "砂糖の渡し"},
      {"쿠키 골목", "Cookie Lane", "クッキー小路"},
      {"꿀 강변", "Honey Bank", "蜜の川辺"},
      {"젤리 늪", "Jelly Marsh", "ゼリーの沼"},
      {"크림 설원", "Cream Snowfield", "クリームの雪原"},
      {"캐러멜 광산", "Caramel Mine", "キャラメル鉱山"},
      {"사탕 숲", "Candy Forest", "飴の森"},
      {"와플 성벽", "Waffle Wall", "ワッフルの城壁"},
      {"코코아 항구", "Cocoa Harbour", "ココアの港"},
      {"여왕의 케이크 성", "Queen's Cake Castle", "女王のケーキ城"}}},
    {MTT_THORN,
     "thorn",
     "background_color_sunset",
     {"petals", "fireflies"},
     {"가시왕국", "Thorn Kingdom", "茨の王国"},
     {"꽃보다 가시가 먼저 인사한다.", "The thorns greet you before the flowers do.", "花より先に棘があいさつする。"},
     {{"덤불 어귀", "Bramble's Edge", "茂みの入口"},
      {"장미 미로", "Rose Maze", "薔薇の迷路"},
      {"이끼 층계", "Moss Stairs", "苔の階段"},
      {"벌집 골짜기", "Hive Hollow", "蜂の巣の谷"},
      {"안개 정원", "Misty Garden", "霧の庭"},
      {"뿌리 동굴", "Root Cave", "根の洞窟"},
      {"덩굴 다리", "Vine Bridge", "つるの橋"},
      {"잠든 온실", "Sleeping Greenhouse", "眠る温室"},
      {"검은 연못", "Black Pond", "黒い池"},
      {"가시왕의 왕좌", "Thorn King's Throne", "茨の玉座"}}},
    {MTT_DARK,
     "dark",
     "background_color_night",
     {"embers", "fireflies"},
     {"어둠왕국", "Dark Kingdom", "闇の王国"},
     {"무대의 불이 모두 꺼진 뒤의 나라.", "The land that begins when the stage lights go out.",
      "舞台の灯りがすべて消えたあとの国。"},
     {{"불 꺼진 거리", "Unlit Street", "灯りの消えた通り"},
      {"까마귀 언덕", "Crow Hill", "鴉の丘"},
      {"그림자 시장", "Shadow Market", "影の市場"},
      {"달 우물", "Moon Well", "月の井戸"},
      {"속삭이는 숲", "Whispering Wood", "ささやきの森"},
      {"부서진 객석", "Broken Balcony", "壊れた客席"},
      {"별 무덤", "Grave of Stars", "星の墓"},
      {"밤의 운하", "Night Canal", "夜の運河"},
      {"무대 뒤편", "Backstage", "舞台裏"},
      {"어둠왕의 탑", "Dark King's Tower", "闇の王の塔"}}},
};

// The first of a kingdom's three layer ids. The tribes are 1000 apart, so the second tribe has
// 2000, 2001 and 2002.
int mapId(EMONSTER_TRIBE_TYPE tribe) { return 1000 * (int(tribe) + 1); }

void addLayer(Content& c, int id, EMAP_TYPE layer, const std::string& picture, float speed) {
    MapData& row = add(c.tables.serializableMapData);
    row.id = id;
    row.map_type = layer;
    row.material_name = picture;
    row.speed = speed;
}

// The three layers that make up a land, with pictures from its folder. The nearer a layer is, the
// faster it moves, which gives the view its depth.
void addScenery(Content& c, int objects, int field, int front, const std::string& land) {
    addLayer(c, objects, EMAP_TYPE::MT_OBJ, land + "/middle", 0.35f);
    addLayer(c, field, EMAP_TYPE::MT_FIELD, land + "/field", 1);
    addLayer(c, front, EMAP_TYPE::MT_FRONT, land + "/front", 1.4f);
}

// Works out one stage of a kingdom from its number, 1 to 100: who fights there, in front of what,
// and what the boss brings along. Several rules can apply to the same stage, and the later ones
// build on or replace the earlier.
KingdomCompositionStageMapData stageOf(const Kingdom& kingdom, int stage) {
    const int tribe = int(kingdom.tribe), land = mapId(kingdom.tribe);
    // Stage 100 is both, so `last` has to be asked first wherever the two are told apart.
    const bool last = stage == 100, chapterEnd = stage % 10 == 0;
    KingdomCompositionStageMapData row;
    // Stages 1 to 10 are chapter 1, and 11 begins chapter 2.
    row.chapter = (stage - 1) / 10 + 1;
    row.stage = stage;
    // Three kinds of soldiers and two of bosses take turns.
    row.target_normal_monster_id = (last ? 110004 : 110000 + (stage - 1) % 3 * 10) + tribe;
    // The base tells the sort of boss and the tribe is added as the last digit. For tribe 2, stage
    // 7 gives 112002, stage 8 gives 112012, stage 10 gives 113002 and stage 100 gives 114002.
    row.target_boss_monster_id = (last ? 114000 : chapterEnd ? 113000 : 112000 + (stage - 1) % 2 * 10) + tribe;
    // These have to be the ids under which `addWorlds` adds the kingdom's scenery.
    row.map_backobject_id = land;
    row.map_field_id = land + 1;
    row.map_frontobject_id = land + 2;
    row.map_background_color_name = kingdom.sky;
    row.map_effect_particle_names = kingdom.air;
    // Odd chapters lose the last of the effects. This works on the row's own copy and needs at
    // least one effect in the list.
    if (row.chapter % 2) row.map_effect_particle_names.pop_back();
    row.normal_monster_scale = 1;
    row.boss_monster_scale = last ? 2.6f : chapterEnd ? 1.5f : 1.3f;
    // Every fifth boss brings something of his own; the first stages are left alone.
    if (stage % 5 == 0 && stage > 10) row.boss_buff_idx = {1 + stage / 5 % 5};
    // Goes round 1 to 3 by chapter: stage 40 has 2, stage 50 has 3, stage 60 has 1.
    if (chapterEnd && stage > 30) row.boss_debuff_idx = {1 + stage / 10 % 3};
    // Each of the fourteen ailments has its boss in every world: eight end a chapter, six stand in the middle of one.
    if (chapterEnd && stage >= 30) row.boss_status_ailment = {stage / 10 - 2};
    // Carries on the numbers from the chapter ends, which run from 1 at stage 30 to 8 at stage
    // 100: stage 45 has 4 + 5 = 9 and stage 95 has 14.
    if (stage % 10 == 5 && stage >= 45) row.boss_status_ailment = {stage / 10 + 5};
    // Replaces the single buff that the rule for every fifth stage has just given, so it has to
    // come after it.
    if (last) row.boss_buff_idx = {1, 2, 3};
    return row;
}

}  // namespace

// Adds the scenery and the stages of each kingdom first, then the order of chapters in the worlds,
// then the map. The map's rows refer to the kingdoms by the text keys made in the first loop, so
// both have to build those keys the same way.
void addWorlds(Content& c) {
    Tables& t = c.tables;
    for (int sky = 1; sky <= 3; sky++) addLayer(c, sky, EMAP_TYPE::MT_BG, "clouds-" + std::to_string(sky), 0.05f);
    for (auto& kingdom : kingdoms) {
        const int id = mapId(kingdom.tribe);
        addScenery(c, id, id + 1, id + 2, kingdom.land);
        // The same ids moved up by 40000, so 41000 to 44002, which stays clear of the 50000 where
        // the other scenery begins.
        addScenery(c, 40000 + id, 40001 + id, 40002 + id, std::string(kingdom.land) + "-court");  // boss raids

        auto& row = add(t.serializableKingdomCompositionChapterStageMapData);
        row.chapter_tribe_type = kingdom.tribe;
        const std::string key = std::string("kingdom_") + kingdom.land;
        row.textcode_name = c.texts.name(key, kingdom.name);
        row.textcode_explain = c.texts.explain(key, kingdom.explain);
        // All hundred stages for every kingdom, because its chapters differ from world to world:
        // the lions hold the first chapter in world 1 and the second in world 4.
        for (int stage = 1; stage <= 100; stage++) row.stage_map_list.push_back(stageOf(kingdom, stage));
        for (int i = 0; i < 10; i++) c.texts.name(key + "_" + std::to_string(i + 1), kingdom.places[i]);
    }
    addScenery(c, 50000, 51000, 52000, "night");
    addScenery(c, 60000, 61000, 62000, "tower");
    addScenery(c, 70000, 71000, 72000, "underground");
    addLayer(c, 73000, EMAP_TYPE::MT_ENVIORMENT, "underground/clouds-near", 0.6f);

    for (auto& world : worlds) {
        WorldCompositionData& row = add(t.serializableWorldCompositionData);
        // The new row is already counted, so worlds begin at 1, while the chapters below are
        // numbered from 0.
        row.world_idx = int(t.serializableWorldCompositionData.datas.size());
        for (auto tribe : world) row.datas.push_back({tribe, int(row.datas.size())});
    }
    for (int world = 1; world <= mappedWorlds; world++) {
        // World 5 takes the first order again, and world 35 the third.
        const auto& order = worlds[size_t(world - 1) % std::size(worlds)];
        const Kingdom& ruler = kingdoms[int(order[9])];
        WorldMapData& map = add(t.serializableWorldMapData);
        map.id = map.target_level = world;
        map.icon_name = std::string("world_") + ruler.land;
        // One key serves for both, since names and explanations are texts of different kinds.
        map.textcode_name = map.textcode_explain = std::string("kingdom_") + ruler.land;
        // One entry a world, in the order of the worlds, even where the order of kingdoms repeats.
        auto& chapters = t.serializableChapterMapData.Arr.emplace_back().datas;
        for (int i = 0; i < 10; i++) {
            const Kingdom& kingdom = kingdoms[int(order[i])];
            ChapterMapData& row = chapters.emplace_back();
            // Counts on through the worlds: the first chapter of world 2 is 11.
            row.target_level = row.id = (world - 1) * 10 + i + 1;
            row.target_world = world;
            row.icon_name = std::string("world_") + kingdom.land;
            // The place in the world picks the name, so a kingdom's third chapter name appears
            // only where it holds the third chapter.
            row.textcode_name = std::string("kingdom_") + kingdom.land + "_" + std::to_string(i + 1);
            row.textcode_explain = std::string("kingdom_") + kingdom.land;
        }
    }
}
