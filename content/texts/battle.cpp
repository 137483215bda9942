// The battle's HUD and its panels.
#include "texts.h"

static const Add names{Name, {
    {"치명타!", "Critical!", "会心！"},
    {"콤보", "combo", "コンボ"},
    {"재정비 {0}초", "Catching her breath: {0} s", "立て直し中 {0}秒"},
    {"name_auto", "자동", "Auto", "自動"},
    {"name_auto_boss_challenge", "자동 보스 도전", "Auto-challenge", "ボス自動挑戦"},
    {"name_continuous_battle", "보스 반복 전투", "Repeat this boss", "このボスを周回"},
    {"name_fight", "전투 시작", "Fight!", "戦闘開始"},
    {"name_first_clear", "최초", "First", "初回"},
    {"name_victory", "승리!", "Victory!", "勝利！"},
    {"name_boss_was_stronger", "보스가 더 강했습니다", "The boss was stronger", "ボスのほうが強かった…"},
    {"name_grow_stronger", "더 강해져서 돌아오세요", "Come back stronger", "もっと強くなって再挑戦しよう"},
    {"name_gift_from_above", "하늘에서 온 선물", "A gift from above", "空からの贈り物"},
    {"name_time_ran_out", "시간이 다 되었습니다", "Time ran out", "時間切れ"},
    {"name_gold_bonus", "골드 보너스", "Gold bonus", "ゴールドボーナス"},
}};

static const Add dialogs{ExplainAndNotification, {
    {"explain_fever", "공격을 이어 가면 요정과 함께 불타오릅니다.", "Keep striking, and you and the fairy catch fire.",
     "攻撃を続けると妖精と共に燃え上がる。"},
}};

static const Add notifications{Notification, {
    {"explain_stop_auto_challenge", "자동 보스 도전 중에는 메뉴를 열 수 없습니다.\n자동 도전을 끌까요?",
     "Menus are closed while auto-challenge runs. Turn it off?",
     "ボス自動挑戦中はメニューを開けません。\nオフにしますか？"},
    {"explain_exit_battle", "전투를 포기하고 돌아갈까요?", "Give up this fight?", "この戦闘をあきらめますか？"},
}};
