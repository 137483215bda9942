// The minigames.
#include "texts.h"

// Each row gives key, Korean, English and Japanese. The Korean "이(가)" writes out both forms of the
// particle, since the right one depends on the last sound of whatever replaces {0}.
static const Add notifications{Notification, {
    {"notice_minigame_exit", "게임을 그만두시겠습니까?\n지금까지 얻은 코인은 받을 수 있습니다.",
     "Stop playing?\nYou keep the coins won so far.", "ゲームをやめますか？\nここまでのコインは受け取れます。"},
    {"notice_minigame_need_tick_to_play", "{0}이(가) 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
}};

// Line breaks are set for each language on its own: the roulette hint breaks only in Japanese, the
// dart pay table in all three. A changed text needs its breaks looked at again.
static const Add names{Name, {
    {"name_minigame_tickets", "이용권", "Tickets", "券"},
    {"name_dart_hint", "표시가 가운데에 올 때 화면을 터치하세요", "Touch when the marker is in the middle",
     "印が真ん中に来たらタッチ"},
    {"name_dart_pay_table", "총점에 따라\n던질 때마다 받는 코인", "Coins for each throw,\nby total score",
     "合計点に応じた\n1投ごとのコイン"},
    {"name_dart_score", "총점", "Score", "合計点"},
    {"name_dart_coins", "획득", "Won", "獲得"},
    {"name_brew_hint", "화면을 터치하면 표시가 멈춘 색의 포션이 만들어집니다", "Touch to brew the potion of the marker's colour",
     "タッチすると、印が止まった色の薬ができます"},
    {"name_brew_offer", "만들 수 있는 포션", "What can be brewed", "調合できる薬"},
    {"name_roulette_spin", "돌리기", "Spin", "回す"},
    {"name_roulette_hint", "바늘이 가리키는 숫자만큼 초월석을 받습니다.",
     "Win as many Transcendental Stones as the pointer shows.", "針が指す数だけ\n超越石がもらえます。"},
    {"name_slot_hint", "터치하여 시작", "Touch to play", "タッチしてスタート"},
    {"name_slot_other", "그 외", "Anything else", "その他"},
}};
