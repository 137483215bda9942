// Main quests, daily quests and achievements.
#include "texts.h"

// A row of three strings uses its Korean as the key, so each character counts: "캐릭터 레벨업" and "캐릭터
// 레벨 업" differ by one space and need a row each. Texts that start with a space or a colon are
// endings to be put behind another text, so those first characters must stay. Rows of four strings
// can have their Korean reworded freely.
static const Add names{Name, {
    {"name_main_quests", "메인", "Story", "メイン"},
    {"name_daily_quests", "일일", "Today", "デイリー"},
    {"name_achievements", "업적", "Feats", "業績"},
    {"name_receive", "보상받기", "Claim", "受け取る"},
    {"name_quest_waits", "할 일이 남아 있었지!", "My quest is waiting!", "クエストが待ってる！"},
    {"name_see_reward", "보상 확인", "See rewards", "報酬を見る"},
    {"제 {0}장", "Chapter {0}", "第{0}章"},
    {"신규 퀘스트 [{0}]", "New quest [{0}]", "新クエスト［{0}］"},
    {" 퀘스트를 완료하였습니다.", ": quest complete!", "のクエストを完了しました。"},
    {"퀘스트", "Quests", "クエスト"},
    {"[메인] {0}", "[Main] {0}", "［メイン］{0}"},
    {"완료", "Done", "完了"},
    {"진행중", "Under way", "進行中"},
    {"캐릭터 레벨업", "Level up", "レベルアップ"},
    {"캐릭터 레벨 업", "Level up", "レベルアップ"},
    {"몬스터 잡기", "Defeat monsters", "モンスターを倒す"},
    {"보스 잡기", "Defeat bosses", "ボスを倒す"},
    {"황금돼지 잡기", "Catch golden pigs", "黄金のブタをつかまえる"},
    {"퀘스트가 클리어 되지 않았습니다.", "The quest is not done yet.", "クエストが完了していません。"},
    {"[업적] Lv.{0} {1}", "[Feat] Lv.{0} {1}", "［業績］Lv.{0} {1}"},
    {"Lv.{0}\n보상받기", "Lv.{0}\nClaim", "Lv.{0}\n受け取る"},
    {" (완료)", " (done)", "（完了）"},
    {"보스 몬스터와 전투중에는 퀘스트 창을 열 수 없습니다.", "Not during a boss fight.", "ボス戦中は開けません。"},
}};
