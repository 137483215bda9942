// The stage bar and the world map.
#include "texts.h"

// The break in the "순서대로 받습니다" row is part of its key, so code must ask with the same "\n". " 스테이지
// 클리어 필요" starts with a space because it follows another text; the Japanese leaves the space out.
// "스테이지" and the longer texts that start with it are separate keys, each with its own row.
static const Add names{Name, {
    {"name_hunt", "사냥하러 가기", "Fight here", "ここで戦う"},
    {"순서대로 받습니다\n다음: 스테이지 {0}", "Claimed in order\nNext: stage {0}", "順番に受け取れます\n次：ステージ{0}"},
    {"name_first_reward", "첫 도착 보상", "First visit", "初到達の報酬"},
    {"name_stage_drops", "획득 가능 보상", "What can be found", "手に入るもの"},
    {"name_boss_waits", "보스가 기다려요!", "The boss is waiting!", "ボスが待っています！"},
    {"마을", "Town", "町"},
    {" 스테이지 클리어 필요", " stage to clear", "ステージのクリアが必要"},
    {"현재 대륙을 클리어해야 합니다.", "Clear this continent first.", "今の大陸をクリアしてください。"},
    {"현재 스테이지를 반복합니다.", "Repeating this stage.", "このステージを繰り返します。"},
    {"조건을 달성해야 합니다.", "Defeat this stage's monsters first.", "まずはモンスターを倒しましょう。"},
    {"새로운 스테이지로 이동하였습니다.", "On to the next stage!", "次のステージに進みました。"},
    {"새로운 대륙으로 이동하였습니다.", "You have reached a new world.", "新しい大陸に着きました。"},
    {"스테이지 클리어 실패로 반복전투를 진행합니다.", "Stage not cleared. Train here and try again.",
     "クリア失敗。ここで鍛えて再挑戦しましょう。"},
    {"보스 도전을 하려면 퀘스트 조건을 달성해야 합니다.", "Finish the quest before the boss.",
     "ボスに挑む前にクエストを進めてください。"},
    {"스테이지 이동", "Move Stage", "ステージ移動"},
    {"스테이지 클리어", "Stage Clear", "ステージクリア"},
    {"스테이지 클리어 실패", "Stage Failed", "ステージ失敗"},
    {"스테이지", "Stage", "ステージ"},
}};
