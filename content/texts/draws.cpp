// What is said where things are drawn from boxes, and where magic stones are set.
#include "texts.h"

// Supplies labels and short spoken lines for opening boxes and filling sockets. Whole sentences
// sit under Name beside one-word buttons, so the group says nothing about length. The hint on
// ratings promises that matching stones are stronger, and must change if that rule does.
static const Add draws{Name, {
    {"name_odds", "확률", "Odds", "確率"},
    {"name_odds_and_levels", "확률·레벨 보상", "Odds & levels", "確率・レベル報酬"},
    {"name_level_rewards", "상자 레벨 보상", "What its levels bring", "箱レベル報酬"},
    {"name_better_gear", "더 좋은 장비", "Wear the best", "最強装備"},
    {"name_once_more", "한 번 더", "Once more", "もう一度"},
    {"name_touch_to_open", "화면을 터치하세요", "Touch the screen", "画面をタッチ"},
    {"name_draw_keeper", "무엇이 나올까요? 두근두근!", "I wonder what it will be!", "何が出るかな？ドキドキ！"},
    {"name_choose_stone", "소켓에 넣을 돌을 골라 보세요.", "Choose a stone for this socket.", "はめる魔石を選んでください。"},
    {"name_no_stone_set", "같은 등급의 돌을 모으면 더 강해져요.", "Stones of one rating are stronger together.",
     "同じ等級の魔石をそろえると強くなります。"},
    {"name_no_stones", "매직스톤이 없어요.", "You have no magic stones yet.", "魔石がありません。"},
}};
