// The minigames.
#include "texts.h"

static const Add notifications{Notification, {
    {"notice_minigame_exit", "게임을 그만두시겠습니까?", "Leave the game?", "ゲームをやめますか？"},
    {"notice_minigame_need_tick_to_play", "{0}이(가) 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
}};
