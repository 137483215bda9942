// The screen of the quests.
#include "texts.h"

static const Add names{Name, {
    {"name_main_quests", "메인", "Story", "メイン"},
    {"name_daily_quests", "일일", "Today", "デイリー"},
    {"name_achievements", "업적", "Feats", "業績"},
    {"name_receive", "보상받기", "Claim", "受け取る"},
    {"name_quest_waits", "할 일이 남아 있었지!", "My quest is waiting!", "クエストが待ってる！"},
    {"name_see_reward", "보상 확인", "See rewards", "報酬を見る"},
}};
