// Buttons, names and refusals that many screens share.
#include "texts.h"

// Collects words that are not tied to one screen: buttons, place names, people and a few refusals.
// Rows with an identifier take four strings, while rows that begin with the Korean word itself
// take three. The four kingdoms are also named in the battle texts under other first strings, so a
// renaming has to be made in both places. The English " min" starts with a space because it
// follows a number: "5분" but "5 min".
static const Add names{Name, {
    {"name_confirm", "확인", "OK", "OK"},
    {"name_cancel", "취소", "Cancel", "キャンセル"},
    {"name_notice", "알림", "Notice", "お知らせ"},
    {"name_all", "전체", "All", "すべて"},
    {"name_shortcut", "바로가기", "Go", "移動する"},
    {"name_app_update", "업데이트", "Update", "更新"},
    {"name_exit_game", "게임 종료", "Quit", "ゲーム終了"},
    {"name_minute", "분", " min", "分"},
    {"날개", "Wings", "羽"},
    {"몸체", "Dress", "衣"},
    {"광배", "Halo", "光輪"},
    {"이슬", "Dew", "露"},
    {"용기왕국", "Lion Kingdom", "勇気の王国"},
    {"달콤왕국", "Sweet Kingdom", "お菓子の王国"},
    {"가시왕국", "Thorn Kingdom", "茨の王国"},
    {"어둠왕국", "Dark Kingdom", "闇の王国"},
    {"마왕군 주둔지", "Garrison", "魔王軍の駐屯地"},
    {"상업도시", "Trading Town", "商いの町"},
    {"특산물도시", "Specialty Town", "特産品の町"},
    {"유적지", "Ruins", "遺跡"},
    {"골드", "Gold", "ゴールド"},
    {"마왕군", "Demon Army", "魔王軍"},
    {"대장장이", "Blacksmith", "鍛冶屋"},
    {"뒷골목직원", "Back-street Clerk", "裏通りの店員"},
    {"비밀상인", "Secret Merchant", "秘密の商人"},
    {"길드직원", "Guild Clerk", "ギルド職員"},
    {"길드안내원", "Guild Guide", "ギルド案内係"},
    {"1등급 모험가", "First-rate Adventurer", "一級の冒険者"},
    {"사자왕", "Lion King", "獅子王"},
    {"요정", "Fairy", "妖精"},
    {"판매원", "Salesman", "販売員"},
    {"멘탈의 연금술사", "Alchemist of Moods", "気分屋の錬金術師"},
    {"필살기", "Special Attack", "必殺技"},
}};

// General wording for missing materials. It names no item and so has no placeholder.
static const Add dialogs{ExplainAndNotification, {
    {"explain_exit_game", "게임을 종료하시겠습니까?", "Quit the game?", "ゲームを終了しますか？"},
    {"explain_not_enough_materials", "재료가 부족합니다.", "Not enough materials.", "素材が足りません。"},
}};

// The Korean "이(가)" gives both forms of the particle, since the right one depends on the last
// sound of whatever fills "{0}".
static const Add notifications{Notification, {
    {"notice_already_max_level", "이미 최고 레벨입니다.", "Already at the highest level.", "すでに最高レベルです。"},
    {"notice_not_enough_item_00", "{0}이(가) 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
    {"notice_not_enough_inventory_slot", "가방에 자리가 없습니다.", "There is no room in your bag.",
     "バッグに空きがありません。"},
}};
