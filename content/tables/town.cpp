// The town with its houses, and the board of the adventurers' guild.
#include "content.h"

namespace {

using namespace itemId;

// The icon does double duty: it is also the key of both texts, so each house needs its own. The
// popup and the quest keyword go into the row unchanged, and "null" is an ordinary string there,
// not a null pointer.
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
    {"house-arena", "null", "Arena", {"아레나", "Arena", "闘技場"},
     {"공사 중. 관중석부터 짓는다.", "Under construction. The stalls come first.", "工事中。観客席から建てている。"}},
};
// clang-format on

struct Request {
    // Written into the row as it stands; the id comes from the place in the list instead, so the
    // two agree only while the list keeps the order of the kinds.
    EADVENTURERS_GUILD_TYPE type;
    Text name, explain;
    // The goal in the request's own unit, such as 60 for a minute's stay or 5 for the boxes, and
    // the most rubies it pays.
    double count, ruby;
};
// clang-format off
/// One of each kind, in the order of the kinds.
const Request requests[] = {
    {EADVENTURERS_GUILD_TYPE::AGT_PATROL, {"해 질 녘 순찰", "Dusk Patrol", "夕暮れの見回り"},
     {"1분 동안 머물며 거리의 등불을 지킨다", "Stay for a minute and keep the street lamps lit",
      "1分間とどまり、通りの灯りを守る"}, 60, 30},
    {EADVENTURERS_GUILD_TYPE::AGT_SEARCH, {"달아난 고양이들", "Runaway Cats", "逃げた猫たち"},
     {"고양이가 숨은 상자 다섯 개를 터치한다", "Touch the five boxes in which a cat is hiding",
      "猫が隠れている5つの箱をタッチする"}, 5, 20},
    {EADVENTURERS_GUILD_TYPE::AGT_COLLECT, {"두더지 광산", "The Moles' Mine", "もぐらの鉱山"},
     {"광석을 계속 터치해 두더지들을 돕는다", "Touch the ore again and again to help the moles",
      "鉱石を何度もタッチして、もぐらを手伝う"}, 50, 25},
};
// clang-format on

}  // namespace

// Fills three tables from the lists above and the week's rewards below. Ids are handed out by
// position, so a new house or request belongs at the end of its list: one put in the middle would
// shift the ids of those after it.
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
    // Requests count from their own base, so more houses don't move them.
    id = 710000;
    for (auto& request : requests) {
        AdventurersGuildData& row = add(c.tables.serializableAdventurersGuildData);
        row.id = id++;
        row.adventurers_guild_type = request.type;
        // The key is built from the id just given, so the first request's texts are under
        // "request_710000".
        const std::string key = "request_" + std::to_string(row.id);
        row.textcode_name = c.texts.name(key, request.name);
        row.textcode_explain = c.texts.explain(key, request.explain);
        row.icon_name = "scroll";
        // How much of the goal earns one ruby: 60 / 30 = 2 for the patrol, 5 / 20 = 0.25 for the
        // cats. Both are doubles, so the fraction survives.
        row.reward_target_per_count = request.count / request.ruby;
        row.reward_target_count = request.count;
        // Has to stay below the smallest maximum, which is 20 for the cats.
        row.default_reward_amount = 10;
        row.max_reward_amount = request.ruby;
    }
    // Item and amount by weekday; the index is the value of `EDAY_OF_WEEK_TYPE`, so the order
    // matters and there have to be seven.
    const std::pair<int, double> days[] = {{ruby, 100},           {equipmentDraw, 2},       {townCoin, 30},
                                           {fairyGearDraw, 2},    {transcendentalStone, 3}, {essenceDraw, 2},
                                           {rapidBattleScroll, 1}};
    for (int day = 0; day < 7; day++)
        c.tables.serializableAdventurersGuildDailyRewardData.datas.push_back(
            {day, EDAY_OF_WEEK_TYPE(day), days[day].first, days[day].second});
}
