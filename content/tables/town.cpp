// The town with its houses, and the board of the adventurers' guild.
#include "content.h"

namespace {

struct House {
    const char *icon, *popup, *quest;
    Text name, explain;
};
// clang-format off
const House houses[] = {
    {"house-guild", "UIAdventurersGuildPopup", "Guild's Call", {"모험가 길드", "Adventurers' Guild", "冒険者ギルド"},
     {"부탁이 끊이지 않는 집.", "The house that never runs out of favours to ask.", "頼みごとの絶えない家。"}},
    {"house-forge", "UIBlacksmithPopup", "visit to the blacksmith",
     {"대장간", "Forge", "鍛冶場"}, {"망치가 박자를 맞춘다.", "The hammer keeps time.", "槌が拍子を取る。"}},
    {"house-library", "UIEncyclopediaPopup", "library",
     {"도서관", "Library", "図書館"}, {"책이 먼저 말을 건다.", "The books speak first.", "本が先に話しかける。"}},
    {"house-labyrinth", "UIDungeonSelectPopup", "tower dungeon", {"미궁", "Labyrinth", "迷宮"},
     {"입구는 하나, 길은 여럿.", "One door, many ways.", "入口はひとつ、道はいくつも。"}},
    {"house-alchemy", "UIAlchemyPopup", "Demon King Cards and Alchemy", {"연금술 공방", "Alchemist", "錬金工房"},
     {"기분에 따라 문을 연다.", "Open when the mood allows.", "気分次第で開く。"}},
    {"house-lucky", "UILuckyStorePopup", "Lucky Store", {"행운상점", "Lucky Store", "幸運の店"},
     {"꽝도 행운의 친척이다.", "Blanks are luck's cousins.", "はずれも幸運の親戚。"}},
    {"house-backstreet", "UIBackStreetStorePopup", "backstreet store",
     {"뒷골목 상점", "Back-street Store", "裏通りの店"},
     {"휘파람을 불면 열린다.", "It opens when you whistle.", "口笛で開く。"}},
    {"house-potion", "UIPotionStorePopup", "postion store", {"포션공방", "Potion Workshop", "薬の工房"},
     {"굴뚝 연기가 무지개색이다.", "Its smoke has every colour.", "煙突の煙が虹色だ。"}},
    {"house-caravan", "UIOccupationMapPopUp", "town occupation", {"카라반 정류장", "Caravan Stop", "隊商の駅"},
     {"먼 마을로 가는 길이 시작된다.", "The road to far towns begins here.", "遠い町への道が始まる。"}},
    {"house-arena", "null", "Arena", {"투기장", "Arena", "闘技場"},
     {"공사 중. 관중석부터 짓는다.", "Under construction. The stalls come first.", "工事中。観客席から建てている。"}},
};
// clang-format on

struct Request {
    EADVENTURERS_GUILD_TYPE type;
    Text name, explain;
    double count, ruby;
};
// clang-format off
const Request requests[] = {
    {EADVENTURERS_GUILD_TYPE::AGT_PATROL, {"해 질 녘 순찰", "Dusk Patrol", "夕暮れの見回り"},
     {"마을을 한 바퀴 돈다.", "Once around the town.", "町をひと回り。"}, 600, 20},
    {EADVENTURERS_GUILD_TYPE::AGT_PATROL, {"긴 밤의 순찰", "Long Night's Patrol", "長い夜の見回り"},
     {"새벽까지 등불을 지킨다.", "Keep the lamps lit till dawn.", "夜明けまで灯りを守る。"}, 3600, 50},
    {EADVENTURERS_GUILD_TYPE::AGT_SEARCH, {"사라진 소품", "Missing Props", "消えた小道具"},
     {"날아가는 상자를 살펴본다.", "Look into the flying boxes.", "飛ぶ箱を調べる。"}, 5, 30},
    {EADVENTURERS_GUILD_TYPE::AGT_SEARCH, {"도둑맞은 종", "The Stolen Bell", "盗まれた鐘"},
     {"상자 속에서 소리가 난다.", "Something rings in a box.", "箱の中で音がする。"}, 10, 50},
    {EADVENTURERS_GUILD_TYPE::AGT_COLLECT, {"앵초 따기", "Picking Primroses", "桜草摘み"},
     {"프림이 모자를 고친다고 한다.", "Prim wants to mend her cap.", "プリムが帽子を直すらしい。"}, 100, 20},
    {EADVENTURERS_GUILD_TYPE::AGT_COLLECT, {"동전 줍기", "Picking Up Coins", "小銭拾い"},
     {"분수에 빠진 동전을 건진다.", "Fish the coins out of the fountain.", "噴水の硬貨をすくう。"}, 300, 40},
};
// clang-format on

}  // namespace

void addTown(Content& c) {
    int id = 700000;
    for (auto& house : houses) {
        TownBuildingData& row = add(c.tables.serializableTownBuildingData);
        row.id = id++;
        row.icon_name = house.icon;
        row.popup_type_name = house.popup;
        row.target_main_quest_keyword = house.quest;
        row.textcode_name = c.texts.name(house.icon, house.name);
        row.textcode_explain = c.texts.explain(house.icon, house.explain);
    }
    id = 710000;
    for (auto& request : requests) {
        AdventurersGuildData& row = add(c.tables.serializableAdventurersGuildData);
        row.id = id++;
        row.adventurers_guild_type = request.type;
        const std::string key = "request_" + std::to_string(row.id);
        row.textcode_name = c.texts.name(key, request.name);
        row.textcode_explain = c.texts.explain(key, request.explain);
        row.icon_name = "scroll";
        row.reward_target_per_count = request.count / request.ruby;
        row.reward_target_count = request.count;
        row.max_reward_amount = request.ruby;
    }
    const std::pair<int, double> days[] = {{310001, 100}, {340013, 2}, {310002, 30}, {340014, 2},
                                           {340005, 3},   {340017, 2}, {356200, 1}};
    for (int day = 0; day < 7; day++)
        c.tables.serializableAdventurersGuildDailyRewardData.datas.push_back(
            {day, EDAY_OF_WEEK_TYPE(day), days[day].first, days[day].second});
}
