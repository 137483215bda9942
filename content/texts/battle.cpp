// The battle's HUD and its panels.
#include "texts.h"

// Gives the fight its words: kingdom names, hit and combo calls, buttons, results and, further
// down, descriptions and questions. The group named first in each object decides where its rows
// go, not the prefix of an identifier. Rows with three strings have the Korean wording where the
// others have an identifier, so retyping that wording changes the row's first string. The long
// warning is built from adjacent literals that the compiler joins. No comma may stand between its
// pieces, or the row gains an extra string.
static const Add names{Name, {
    {"MTT_LION", "용기왕국", "Lion Kingdom", "勇気の王国"},
    {"MTT_SWEET", "달콤왕국", "Sweet Kingdom", "お菓子の王国"},
    {"MTT_THORN", "가시왕국", "Thorn Kingdom", "茨の王国"},
    {"MTT_DARK", "어둠왕국", "Dark Kingdom", "闇の王国"},
    {"치명타!", "Critical!", "会心！"},
    {"콤보", "combo", "コンボ"},
    {"재정비 {0}초", "Catching her breath: {0} s", "立て直し中 {0}秒"},
    {"name_warning_band",  // scrolls behind the boss warning, so it is wider than the screen
     "보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현   ·   "
     "보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현   ·   "
     "보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현   ·   보스 출현",
     "WARNING   ·   WARNING   ·   WARNING   ·   WARNING   ·   WARNING   ·   WARNING   ·   "
     "WARNING   ·   WARNING   ·   WARNING   ·   WARNING   ·   WARNING   ·   WARNING",
     "ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現   ·   "
     "ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現   ·   "
     "ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現   ·   ボス出現"},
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

// Uses the same four identifiers as the kingdom names above, but under Explain, so MTT_LION has a
// short name in one group and a description in the other. A new kingdom needs a row in both.
static const Add tribes{Explain, {
    {"MTT_LION", "사자왕의 부하입니다. 용기왕국 추가 피해가 적용됩니다.",
     "Serves the Lion King. Bonus damage against the Lion Kingdom counts here.", "獅子王の手下。勇気の王国への追加ダメージが効きます。"},
    {"MTT_SWEET", "달콤여왕의 부하입니다. 달콤왕국 추가 피해가 적용됩니다.",
     "Serves the Sweet Queen. Bonus damage against the Sweet Kingdom counts here.", "お菓子の女王の手下。お菓子の王国への追加ダメージが効きます。"},
    {"MTT_THORN", "가시왕의 부하입니다. 가시왕국 추가 피해가 적용됩니다.",
     "Serves the Thorn King. Bonus damage against the Thorn Kingdom counts here.", "茨の王の手下。茨の王国への追加ダメージが効きます。"},
    {"MTT_DARK", "어둠왕의 부하입니다. 어둠왕국 추가 피해가 적용됩니다.",
     "Serves the Dark King. Bonus damage against the Dark Kingdom counts here.", "闇の王の手下。闇の王国への追加ダメージが効きます。"},
}};

// Goes to a different group from the kingdom descriptions, although this identifier also starts
// with "explain".
static const Add dialogs{ExplainAndNotification, {
    {"explain_fever", "공격을 이어 가면 요정과 함께 불타오릅니다.", "Keep striking, and you and the fairy catch fire.",
     "攻撃を続けると妖精と共に燃え上がる。"},
}};

// Both are questions, so the wording has to suit a yes or no answer. "\n" is placed for each
// language on its own.
static const Add notifications{Notification, {
    {"explain_stop_auto_challenge", "자동 보스 도전 중에는 메뉴를 열 수 없습니다.\n자동 도전을 끌까요?",
     "Menus are closed while auto-challenge runs. Turn it off?",
     "ボス自動挑戦中はメニューを開けません。\nオフにしますか？"},
    {"explain_exit_battle", "전투를 포기하고 돌아갈까요?", "Give up this fight?", "この戦闘をあきらめますか？"},
}};
