// The way through the worlds.
#include "texts.h"

// The keys stand apart from the Korean, so a new wording leaves them untouched.
static const Add names{Name, {
    {"name_hunt", "사냥하러 가기", "Fight here", "ここで戦う"},
    {"name_first_reward", "첫 도착 보상", "First visit", "初到達の報酬"},
    {"name_stage_drops", "얻을 수 있는 것", "What can be found", "手に入るもの"},
    {"name_boss_waits", "보스가 기다려요!", "The boss is waiting!", "ボスが待っています！"},
}};
