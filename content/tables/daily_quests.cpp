// What is asked every day, counted over a life, and given for coming back.
#include "content.h"

namespace {

using namespace itemId;
using enum EQUEST_CONDITIONS_TYPE;
using enum EOPERATOR_TYPE;

// Builds the rows for daily quests, for the gifts that finishing several of them earns, for
// achievements and for attendance. Two constant lists hold what is written by hand, and the
// functions below turn each entry into a row by calling addQuest and then filling in the condition
// and the goal. An entry's place in its list decides its id, so the order of the lists is data
// too. Attendance and level gifts have no list up here; addAttendance works them out from short
// local arrays and pushes them straight into their tables.
struct Daily {
    EQUEST_CONDITIONS_TYPE condition;
    // Becomes cleared_max_count, the goal of the day. The English texts are worded for it, "Log in
    // {0} time" for 1 but "Clear {0} stages" for 3, so a change from 1 to more needs a new wording
    // as well.
    int count;
    Text name, explain;
    // An item id from itemId, paid in the amount below.
    int reward;
    double amount;
};
// clang-format off
const Daily dailies[] = {
    {QCT_LOGIN, 1, {"무대에 오르기", "On Stage", "舞台に立つ"},
     {"접속 {0}회", "Log in {0} time", "ログイン{0}回"}, ruby, 20},
    {QCT_STAGE_CLEAR, 3, {"앞으로 한 걸음", "A Step Ahead", "前へ一歩"},
     {"스테이지 {0}회 클리어", "Clear {0} stages", "ステージを{0}回クリア"}, ruby, 20},
    {QCT_ANYONE_LEVEL_UP, 20, {"다 함께 성장", "Growing Together", "みんなで成長"},
     {"캐릭터 레벨업 {0}회", "Level anyone up {0} times", "誰かを{0}回レベルアップ"}, ruby, 20},
    {QCT_CATCH_FLY_BOX, 3, {"하늘의 선물", "Gifts from Above", "空の贈り物"},
     {"날아가는 상자 {0}개 잡기", "Catch {0} flying boxes", "飛ぶ箱を{0}個つかまえる"}, dart, 1},
    {QCT_USE_CHARACTER_SKILL, 3, {"스킬 연습", "Skill Practice", "スキルの練習"},
     {"기사 스킬 {0}회 사용", "Use {0} knight skills", "騎士のスキルを{0}回使う"}, transcendentalStone, 2},
    {QCT_USE_ITEM_BOX, 1, {"상자 열기", "Opening a Box", "箱を開ける"},
     {"상자 {0}개 열기", "Open {0} box", "箱を{0}個開ける"}, equipmentDraw, 1},
    {QCT_CHALLANGE_TOWER_DUNGEON, 1, {"탑 산책", "A Walk up the Tower", "塔の散歩"},
     {"무너진 마탑 {0}회 도전", "Enter the tower {0} time", "塔に{0}回挑む"}, fairyFeather, 3},
    {QCT_CHALLANGE_UNDER_GROUND_DUNGEON, 1, {"지하 산책", "A Walk below", "地下の散歩"},
     {"매직스톤 지하던전 {0}회 도전", "Enter the underground {0} time", "魔石の地下迷宮に{0}回挑む"}, primrosePetal, 3},
    {QCT_GUILD_BULLETIN_BOARD, 1, {"길드의 부탁", "A Favour for the Guild", "ギルドの頼み"},
     {"길드 의뢰 {0}회 완료", "Finish {0} guild request", "ギルドの依頼を{0}回終える"}, townCoin, 20},
    {QCT_REINFORCE_EQUIPMENT, 1, {"망치질 한 번", "One Swing of the Hammer", "槌を一振り"},
     {"장비 강화 {0}회", "Enhance {0} time", "装備を{0}回強化"}, furnaceFuel, 1},
    {QCT_SEND_CHAT_MESSAGE, 1, {"객석에 인사", "A Word to the House", "客席にあいさつ"},
     {"채팅 {0}회 보내기", "Send {0} chat line", "チャットを{0}回送る"}, ruby, 10},
    {QCT_CHARACTER_CHANGE_EQUIPMENT, 1, {"옷 갈아입기", "A Quick Change", "早着替え"},
     {"장비 {0}회 장착", "Equip gear {0} time", "装備を{0}回変更"}, townCoin, 5},
};
// clang-format on

struct Achievement {
    EQUEST_CONDITIONS_TYPE condition;
    // The first goal and what leads to the next one, read together with the operator: 10 and 10
    // with OT_PLUS mean 10, 20, 30, while 100 and 2 with OT_MULTIPLY mean 100, 200, 400.
    int first, step;
    EOPERATOR_TYPE grows;
    Text name, explain;
    // Entries that end after their texts take both defaults and pay 30 rubies, as the monster hunt
    // does. An entry that names another item should name its amount too, or it would hand out 30
    // of that item.
    int reward = ruby;
    double amount = 30;
};
// clang-format off
const Achievement achievements[] = {
    {QCT_MONSTER_KILL, 100, 2, OT_MULTIPLY, {"마왕군 사냥꾼", "Hunter of the Demon Army", "魔王軍の狩人"},
     {"몬스터 {0}마리 처치", "Defeat {0} monsters", "モンスターを{0}体倒す"}},
    {QCT_BOSS_MONSTER_KILL, 10, 10, OT_PLUS, {"주인공의 자격", "Leading Role", "主役の資格"},
     {"보스 {0}마리 처치", "Defeat {0} bosses", "ボスを{0}体倒す"}},
    {QCT_GOLDEN_PIG_KILL, 5, 10, OT_PLUS, {"돼지의 친구", "Friend of Pigs", "ブタの友"},
     {"황금돼지 {0}마리 잡기", "Catch {0} golden pigs", "黄金のブタを{0}匹つかまえる"}},
    {QCT_REACH_STAGE, 20, 10, OT_PLUS, {"먼 길", "The Long Road", "遠い道"},
     {"스테이지 {0} 도달", "Reach stage {0}", "ステージ{0}に到達"}, ruby, 50},
    {QCT_REACH_ADVENTURER_RATING, 2, 1, OT_PLUS, {"등급이 오르는 소리", "The Sound of Rising", "ランクが上がる音"},
     {"모험가 등급 {0} 달성", "Reach adventurer rank {0}", "冒険者ランク{0}になる"}, ruby, 100},
    {QCT_REACH_CHARACTER_LEVEL, 50, 50, OT_PLUS,
     {"자라는 기사", "A Growing Knight", "育つ騎士"}, {"기사 레벨 {0} 달성", "Knight level {0}", "騎士レベル{0}"}},
    {QCT_REACH_FAIRY_LEVEL, 50, 50, OT_PLUS, {"자라는 요정", "A Growing Fairy", "育つ妖精"},
     {"요정 레벨 {0} 달성", "Fairy level {0}", "妖精レベル{0}"}},
    {QCT_REACH_WIZARD_LEVEL, 50, 50, OT_PLUS, {"자라는 마도사", "A Growing Wizard", "育つ魔導士"},
     {"마도사 레벨 {0} 달성", "Wizard level {0}", "魔導士レベル{0}"}},
    {QCT_REACH_WARRIOR_LEVEL, 50, 50, OT_PLUS, {"자라는 무투가", "A Growing Fighter", "育つ武闘家"},
     {"무투가 레벨 {0} 달성", "Fighter level {0}", "武闘家レベル{0}"}},
    {QCT_REACH_SHOOTER_LEVEL, 50, 50, OT_PLUS,
     {"자라는 사수", "A Growing Shooter", "育つ射手"}, {"사수 레벨 {0} 달성", "Shooter level {0}", "射手レベル{0}"}},
    {QCT_REACH_SUMMONER_LEVEL, 50, 50, OT_PLUS, {"자라는 소환사", "A Growing Summoner", "育つ召喚士"},
     {"소환사 레벨 {0} 달성", "Summoner level {0}", "召喚士レベル{0}"}},
    {QCT_REINFORCE_EQUIPMENT, 5, 10, OT_PLUS, {"대장장이의 단골", "The Smith's Regular", "鍛冶屋の常連"},
     {"장비 강화 {0}회", "Enhance {0} times", "装備を{0}回強化"}, furnaceFuel, 2},
    {QCT_REVOLUTION_EQUIPMENT, 5, 10, OT_PLUS, {"옛것에서 새것으로", "New from Old", "古きから新しきへ"},
     {"장비 진화 {0}회", "Evolve {0} times", "装備を{0}回進化"}, equipmentDraw, 2},
    {QCT_USE_ITEM_BOX, 10, 30, OT_PLUS, {"상자 애호가", "Lover of Boxes", "箱の愛好家"},
     {"상자 {0}개 열기", "Open {0} boxes", "箱を{0}個開ける"}, equipmentDraw, 3},
    {QCT_CATCH_FLY_BOX, 10, 20, OT_PLUS, {"하늘을 보는 사람", "One Who Looks Up", "空を見る人"},
     {"날아가는 상자 {0}개 잡기", "Catch {0} flying boxes", "飛ぶ箱を{0}個つかまえる"}, rouletteTicket, 1},
    {QCT_ALL_CHARACTER_TRANDENCE, 5, 10, OT_PLUS,
     {"한계 너머", "Beyond the Limit", "限界の先"}, {"초월 {0}회", "Transcend {0} times", "超越{0}回"}, transcendentalStone, 5},
    {QCT_SYNTHESIS_DEMON_SODIER_CARD, 10, 20, OT_PLUS, {"카드 수집가", "Card Collector", "カード収集家"},
     {"카드 조각 {0}개 사용", "Spend {0} card pieces", "カードのかけらを{0}個使う"}, cardPiece, 20},
    {QCT_SYNTHESIS_MAGIC_STONE, 10, 20, OT_PLUS, {"돌의 노래", "Song of Stones", "石の歌"},
     {"매직스톤 조각 {0}개 사용", "Spend {0} magic stone pieces", "魔石のかけらを{0}個使う"}, substitute, 2},
    {QCT_USE_RAPID_BATTLE_SCROLL, 5, 5, OT_PLUS, {"빨리 읽는 사람", "A Fast Reader", "速読家"},
     {"빠른 전투 {0}회", "Fight {0} rapid battles", "早送り戦闘{0}回"}, rapidBattleScroll, 1},
    {QCT_LOGIN, 3, 3, OT_PLUS, {"단골 관객", "A Regular in the Stalls", "常連の観客"},
     {"접속 {0}일", "Log in on {0} days", "{0}日ログイン"}, ruby, 50},
    {QCT_PARTY_TRANDENCE, 10, 15, OT_PLUS, {"지켜진 약속", "Promises Kept", "守られた約束"},
     {"동료 서약 레벨 {0}회 상승", "Gain {0} vow levels", "誓いのレベルを{0}回上げる"}, breakthroughDraw, 1},
    {QCT_REINFORCE_SKILL, 10, 10, OT_PLUS, {"비장의 한 수", "The Showstopper", "とっておきの一手"},
     {"필살기 강화 {0}회", "Enhance special attacks {0} times", "必殺技を{0}回強化"}, townCoin, 10},
    {QCT_GAIN_GOLD, 1000, 100, OT_MULTIPLY, {"묵직한 주머니", "A Heavy Purse", "ずっしり重い財布"},
     {"한 번에 골드 {0} 획득", "Earn {0} gold at once", "一度にゴールドを{0}得る"}, townCoin, 10},
};
// clang-format on

}  // namespace

// Writes one quest row for each entry of the list, then one reward row for each day of the week.
// The two tables meet only in numbers: the counts in the reward rows must stay within the number
// of quests in the list.
void addDailyQuests(Content& c) {
    // Numbers run with the list, from 910000 to 910011 for its twelve entries. A new quest belongs
    // at the end, since one put in the middle would shift the id of all that follow.
    int number = 0;
    for (auto& daily : dailies) {
        DailyQuestData& row = addQuest(c, c.tables.serializableDailyQuestData, 910000 + number++, EQUEST_TYPE::QT_DAILY,
                                       daily.name, daily.explain, daily.reward, daily.amount);
        row.quest_conditions_type = daily.condition;
        row.cleared_max_count = daily.count;
        // The same keyword stands in addAchievements, so both kinds of quest hang on one main
        // quest. Change it in both places to keep them opening together.
        row.unlock_main_quest_keyword = "Achievements";
    }
    for (int day = 0; day < 7; day++) {
        DailyQuestRewardData& row = add(c.tables.serializableDailyQuestRewardData);
        // The cast takes 0 to 6 as they are, so it leans on the enum numbering its days from 0
        // without a gap.
        row.day_of_week_type = EDAY_OF_WEEK_TYPE(day);
        // This list and the three below are read by position: 3 cleared quests go with gold, 6
        // with rubies, 9 with the third item. Each needs three entries. With twelve quests in the
        // list, three can be left undone and the last gift is still in reach.
        row.reward_item_quest_clear_counts = {3, 6, 9};
        // Only the third gift depends on the day: stones on days 0 and 6, equipment draws on the
        // five between.
        row.reward_item_ids = {gold, ruby, day == 0 || day == 6 ? transcendentalStone : equipmentDraw};
        row.reward_item_amounts = {100, 30, 3};
        // Gold alone is multiplied, so its 100 is a factor and not a sum; the 30 and the 3 are
        // plain amounts.
        row.reward_item_amount_operator_types = {OT_MULTIPLY, OT_PLUS, OT_PLUS};
    }
}

// Works like addDailyQuests, but a row here describes a whole ladder of goals instead of a single
// one. Ids start at 920000 and follow the list, so new achievements go at the end here as well.
void addAchievements(Content& c) {
    int number = 0;
    for (auto& achievement : achievements) {
        AchievementData& row =
            addQuest(c, c.tables.serializableAchievementData, 920000 + number++, EQUEST_TYPE::QT_ACHIEVEMENTS,
                     achievement.name, achievement.explain, achievement.reward, achievement.amount);
        row.quest_conditions_type = achievement.condition;
        row.start_level = 1;
        // Multiplied goals run away quickly, so they stop at level 15. The gold achievement starts
        // at 1000 and grows a hundredfold each level, which is already 10^31 at level 15 and would
        // be 10^101 at level 50.
        row.max_level = achievement.grows == OT_MULTIPLY ? 15 : 50;
        row.start_clear_count = achievement.first;
        row.jump_next_step_count = achievement.step;
        row.operator_type = achievement.grows;
        row.unlock_main_quest_keyword = "Achievements";
    }
}

// Fills three tables: 28 days of attendance, the first seven days of a new player, and rubies for
// reaching certain levels.
void addAttendance(Content& c) {
    const std::pair<int, double> week[] = {
        {ruby, 50},         {equipmentDraw, 3}, {townCoin, 50}, {transcendentalStone, 5}, {rapidBattleScroll, 1},
        {fairyGearDraw, 3}, {ruby, 200}};
    // Four rounds of the same week. Days count from 1, hence the day - 1 wherever an index or a
    // week is worked out.
    for (int day = 1; day <= 28; day++) {
        auto [item, amount] = week[(day - 1) % 7];
        // The division is between whole numbers and gives the week, 0 to 3, so the gifts grow from
        // single to fourfold. Day 1 gives 50 rubies, day 8 gives 100, and day 28 gives 200 * 4 =
        // 800.
        c.tables.SerializableDailyAttendanceData.datas.push_back({day, {item}, {amount * (1 + (day - 1) / 7)}});
    }
    // Exactly one entry for each day of the loop below, which indexes it without a check. Change
    // the length of both together.
    const std::pair<int, double> first[] = {{ruby, 300},         {fairyGearDraw, 5},     {transcendentalStone, 10},
                                            {magicStoneDraw, 3}, {rapidBattleScroll, 3}, {breakthroughDraw, 5},
                                            {ruby, 1000}};
    for (int day = 1; day <= 7; day++)
        c.tables.SerializableFirstAttendanceData.datas.push_back(
            {day, {first[day - 1].first}, {first[day - 1].second}});
    // Steps of 10 up to level 50, then of 25: 10, 20, 30, 40, 50, 75, 100 and so on, landing
    // exactly on 300. The gift is 20 rubies more than the level, from 30 up to 320.
    for (int level = 10; level <= 300; level += level < 50 ? 10 : 25)
        c.tables.serializableLevelUpEventData.datas.push_back({level, {ruby}, {double(20 + level)}});
}
