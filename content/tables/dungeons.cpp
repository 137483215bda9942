// The labyrinth: a tower, a way down, and the places where the demon army was seen.
#include "content.h"
#include "levels.h"

namespace {

using namespace itemId;

struct Dungeon {
    EDUNGEON_TYPE type;
    const char* icon;
    Text name, explain;
    int shows[3];
    int ticket;
};
// clang-format off
const Dungeon dungeons[] = {
    {EDUNGEON_TYPE::DT_TOWER_DUNGEON, "dungeon-tower", {"무너진 마탑", "Fallen Mage Tower", "崩れた魔塔"},
     {"한 층마다 그림자가 늘어난다.", "Each floor holds more shadows.", "一階ごとに影が増える。"},
     {fairyFeather, ruby, gold}, labyrinthTicket},
    {EDUNGEON_TYPE::DT_MONSTER_APPEARS_DUNGEON, "dungeon-monster", {"강적출현", "Mighty Foes", "強敵出現"},
     {"수배된 보스가 나타났다.", "A wanted boss has been seen.", "手配中のボスが現れた。"},
     {demonCoin, cardPiece, transcendentalStone}, 0},
    {EDUNGEON_TYPE::DT_MAGICSTONE_UNDERGROUND_DUNGEON, "dungeon-underground",
     {"매직스톤 지하던전", "Magic Stone Underground", "魔石の地下迷宮"},
     {"돌이 노래하는 곳.", "Where the stones sing.", "石が歌う所。"}, {magicStonePiece, primrosePetal, gold}, labyrinthTicket},
};
// clang-format on

constexpr int killsASweep = 300;

/// The first floors fall on the day when the dungeon opens. After that the tickets allow about three floors a day, so
/// each must be worth many stages, or the floors would fall behind the road for good.
int stagesAboveFirst(int floor) {
    constexpr int easyFloors = 8;
    return 6 * (std::min(floor, easyFloors) - 1) + 32 * std::max(floor - easyFloors, 0);
}

/// The mighty foes keep pace with the road while the story lasts; the last worlds are for the weeks after it.
int stageOfFoe(int world, int place) {
    const int late = std::max((world - 7) * 10 + place, 0);
    return 250 + 80 * (world - 1) + 7 * place + late * late / 4;
}

/// Floors are as hard as a stage; whoever has passed one can sweep it for gold once a day.
void addFloors(Serializable<DungeonStageMapData>& table, EDUNGEON_TYPE type, int firstId, int firstStage,
               std::vector<int> rewards) {
    for (int floor = 1; floor <= 200; floor++) {
        DungeonStageMapData& row = add(table);
        row.id = firstId + floor;
        row.target_level = floor;
        row.target_boss_stage_level = firstStage + stagesAboveFirst(floor);
        row.target_dungeon_type = type;
        row.target_reward_item_id = floor % 10 == 0 ? ruby : rewards[size_t(floor - 1) % rewards.size()];
        row.reward_item_amount = floor % 10 == 0 ? 50 + floor : 5 + floor / 2;
        row.moster_count = type == EDUNGEON_TYPE::DT_TOWER_DUNGEON ? std::min(3 + floor / 15, 9) : 1;
        row.sweep_gold_amount = roundPrice(killsASweep * goldOfAKill(row.target_boss_stage_level));
    }
}

const std::tuple<Text, int> benefits[] = {
    {{"아직 혜택이 없습니다.", "No benefit yet.", "まだ恩恵はありません。"}, 0},
    {{"기사 레벨업 비용 {0}% 감소", "Knight levels cost {0}% less", "騎士のレベルアップ費用{0}%減少"}, 3},
    {{"해방지 골드 {0}% 증가", "{0}% more gold from freed towns", "解放地のゴールド{0}%増加"}, 10},
    {{"요정 레벨업 비용 {0}% 감소", "Fairy levels cost {0}% less", "妖精のレベルアップ費用{0}%減少"}, 3},
    {{"기념품: 식지 않는 마그마 한 조각", "A keepsake: a piece of warm magma", "記念品：冷めないマグマのかけら"}, 1},
    {{"소환사 레벨업 비용 {0}% 감소", "Summoner levels cost {0}% less", "召喚士のレベルアップ費用{0}%減少"}, 5},
    {{"분해 포인트 {0}% 증가", "{0}% more points from dismantling", "分解ポイント{0}%増加"}, 10},
    {{"마도사 레벨업 비용 {0}% 감소", "Wizard levels cost {0}% less", "魔導士のレベルアップ費用{0}%減少"}, 5},
    {{"사수 레벨업 비용 {0}% 감소", "Shooter levels cost {0}% less", "射手のレベルアップ費用{0}%減少"}, 5},
    {{"무투가 레벨업 비용 {0}% 감소", "Fighter levels cost {0}% less", "武闘家のレベルアップ費用{0}%減少"}, 5},
    {{"퀘스트 보상 {0}% 증가", "{0}% more rewards from quests", "クエストの報酬{0}%増加"}, 10},
};

}  // namespace

void addDungeons(Content& c) {
    Tables& t = c.tables;
    for (auto& dungeon : dungeons) {
        DungeonData& row = add(t.serializableDungeonData);
        row.id = int(t.serializableDungeonData.datas.size());
        row.dungeon_type = dungeon.type;
        row.icon_name = dungeon.icon;
        row.textcode_name = c.texts.name(dungeon.icon, dungeon.name);
        row.textcode_explain = c.texts.explain(dungeon.icon, dungeon.explain);
        row.character_type = eCharacterType::CT_PLAYER;
        row.reward_item_id1 = dungeon.shows[0];
        row.reward_item_id2 = dungeon.shows[1];
        row.reward_item_id3 = dungeon.shows[2];
        row.pay_entrance_fee = dungeon.ticket != 0;
        row.entrance_fee_item_id = dungeon.ticket;
        row.entrance_fee_item_amount = row.pay_entrance_fee;
        row.entrance_fee_reset_time_length_sec = 86400;
        row.can_active_skill = true;
    }
    addFloors(t.serializableTowerDungeonStageMapData, EDUNGEON_TYPE::DT_TOWER_DUNGEON, 740000, 151, {fairyFeather});
    addFloors(t.serializableMagicStoneDungeonStageMapData, EDUNGEON_TYPE::DT_MAGICSTONE_UNDERGROUND_DUNGEON, 741000,
              211, {primrosePetal, magicStonePiece});

    // Ten sightings a world, in three difficulties. A benefit comes with the world after its own, so the last has none.
    for (int world = 1; world <= int(std::size(benefits)); world++)
        for (int place = 1; place <= 10; place++) {
            MonsterAppearsMapData& row = add(t.serializableMonsterAppearsMapData);
            row.id = 742000 + (world - 1) * 10 + place;
            row.target_level = (world - 1) * 10 + place;
            row.target_dungeon_type = EDUNGEON_TYPE::DT_MONSTER_APPEARS_DUNGEON;
            row.target_world_level = world;
            row.is_special_wolrd = place == 10;
            for (int step = 0; step < 3; step++)
                row.target_boss_level_step.push_back(stageOfFoe(world, place) + 20 * step);
            row.target_boss_stage_level = row.target_boss_level_step[0];
            row.target_boss_color_skine_name_step = {"color/1", "color/2", "color/3"};
            row.target_reward_item_id = {demonCoin, cardPiece, transcendentalStone};
            row.target_reward_item_amount = {10 * world, 5 + 2 * world, 2 + world};
        }
    for (auto& [text, value] : benefits) {
        const int row = int(t.serializableMonsterAppearsRewardData.datas.size());
        c.texts.explain(text.kor, text);
        t.serializableMonsterAppearsRewardData.datas.push_back({row, row, text.kor, value});
    }
}
