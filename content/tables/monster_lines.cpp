// What monsters say when they arrive, and what is heard of them when a fight is over.
#include "content.h"

namespace {

using Row = MonsterScriptData;

// A group of lines for one occasion. Every line becomes a row of its own, marked with the group's
// flag.
struct Lines {
    // A pointer to a member: it says which of the row's flags to set, and not a value. A new
    // occasion thus needs only a new group here and no branch in the loop, and a misspelt flag
    // does not compile.
    bool Row::*who;
    // The start of the text keys. It must differ between groups, because the numbers behind it
    // start anew in each.
    const char* key;
    // Any number will do; the soldiers have five on arrival, every other group two. An empty group
    // would add no rows.
    std::vector<Text> lines;
};

// clang-format off
const Lines lines[] = {
    {&Row::is_field_normal_monster, "line_soldier",
     {{"여긴 못 지나간다!", "You shall not go by!", "ここは通さん！"},
      {"내 점심시간인데…", "This is my lunch break…", "昼休みなのに…"},
      {"관객은 뒤로 물러나시오!", "Audience, step back!", "お客さんは下がって！"},
      {"대사를 까먹었다!", "I forgot my line!", "セリフを忘れた！"},
      {"잠깐, 준비 운동 좀.", "Wait, let me stretch.", "待て、準備運動を。"}}},
    {&Row::is_result_normal_monster, "line_soldier_end",
     {{"오늘은 여기까지!", "That's it for today!", "今日はここまで！"},
      {"다음엔 주인공을 하겠어…", "Next time I play the hero…", "次は主役をやる…"}}},
    {&Row::is_field_middle_boss_monster, "line_general",
     {{"내 무대에 올라온 걸 후회하게 될 거다.", "You will regret stepping on my stage.",
      "私の舞台に上がったことを悔やむがいい。"},
      {"박수 대신 검을 받아라!", "No applause. Take my blade!", "拍手の代わりに剣を受けよ！"}}},
    {&Row::is_result_middle_boss_monster, "line_general_end",
     {{"장군의 체면이 말이 아니군…", "So much for a general's pride…", "将軍の面目が丸つぶれだ…"},
      {"왕께서 아시면 큰일인데.", "If the king hears of this…", "王に知れたら大変だ。"}}},
    {&Row::is_field_continental_boss_monster, "line_king",
     {{"막을 내려라. 이 이야기는 끝났다.", "Lower the curtain. This tale is over.", "幕を下ろせ。この物語は終わりだ。"},
      {"작은 기사여, 왕관의 무게를 아느냐?", "Little knight, do you know what a crown weighs?",
       "小さき騎士よ、冠の重さを知るか？"}}},
    {&Row::is_result_continental_boss_monster, "line_king_end",
     {{"앙코르는… 없다…", "There is… no encore…", "アンコールは…ない…"},
      {"다음 세계에서 다시 보자.", "We meet again in the next world.", "次の世界でまた会おう。"}}},
    {&Row::is_field_night_raid_dungeon, "line_night",
     {{"불을 꺼라!", "Lights out!", "灯りを消せ！"},
      {"보호석은 우리 것이다!", "The shield stone is ours!", "守り石は我らのもの！"}}},
    {&Row::is_result_night_raid_dungeon, "line_night_end",
     {{"해가 뜬다, 물러가라!", "The sun! Fall back!", "日が昇る、退け！"},
      {"밤은 또 온다…", "Night will come again…", "夜はまた来る…"}}},
    {&Row::is_field_tribe_lion_monster, "line_lion",
     {{"용기 없는 자는 돌아가라!", "Turn back if you lack courage!", "勇気なき者は帰れ！"},
      {"여기는 우리 초원이다!", "This is our savanna!", "ここは我らの草原だ！"}}},
    {&Row::is_result_tribe_lion_monster, "line_lion_end",
     {{"그대의 용기를 인정한다.", "I grant you, that was brave.", "その勇気、認めよう。"},
      {"으르렁… 졌다.", "Grr… I lost.", "がるる…負けた。"}}},
    {&Row::is_field_tribe_sweet_monster, "line_sweet",
     {{"한 입만? 안 돼!", "Just one bite? No!", "ひと口だけ？だめ！"},
      {"이 갑옷, 갓 구웠다고.", "This armour is freshly baked.", "この鎧、焼きたてなんだ。"}}},
    {&Row::is_result_tribe_sweet_monster, "line_sweet_end",
     {{"바삭… 하고 부서졌네.", "Crunch… there I go.", "サクッ…と砕けた。"},
      {"우유가 필요해…", "I need milk…", "牛乳がほしい…"}}},
    {&Row::is_field_tribe_thorn_monster, "line_thorn",
     {{"만지면 따끔해.", "Touch me and it stings.", "触るとチクリ。"},
      {"정원에서 나가!", "Out of the garden!", "庭から出ていけ！"}}},
    {&Row::is_result_tribe_thorn_monster, "line_thorn_end",
     {{"꽃이 지는구나…", "The petals fall…", "花が散る…"},
      {"봄에 다시 필 거야.", "I'll bloom again in spring.", "春にまた咲くさ。"}}},
    {&Row::is_field_tribe_dark_monster, "line_dark",
     {{"네 그림자를 내놔.", "Hand over your shadow.", "影をよこせ。"},
      {"촛불은 꺼 두었다.", "I have put the candles out.", "ろうそくは消しておいた。"}}},
    {&Row::is_result_tribe_dark_monster, "line_dark_end",
     {{"눈부셔…", "Too bright…", "まぶしい…"},
      {"어둠은 사라지지 않아.", "The dark does not go away.", "闇は消えない。"}}},
};
// clang-format on

}  // namespace

// Lays the groups out flat: the 16 groups give 35 rows, in the order of the table.
void addMonsterLines(Content& c) {
    for (auto& group : lines) {
        int number = 0;
        for (auto& line : group.lines) {
            Row& row = add(c.tables.serializableMonsterScriptData);
            // Counts up before use, so the soldiers' lines are "line_soldier_1" to
            // "line_soldier_5". The inner brackets are needed: they make a std::string first, to
            // which the plain char pointer can be joined, whereas key + "_" would try to add two
            // pointers. Moving a line within its group changes its key.
            row.textcode_script = c.texts.script(group.key + ("_" + std::to_string(++number)), line);
            // Reads group.who first and then sets that member of the row. The row's other flags
            // stay as add left them, so a line belongs to one occasion; to use it for two, it has
            // to stand in both groups.
            row.*group.who = true;
        }
    }
}
