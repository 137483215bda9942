// Favorability.
#include "texts.h"

// Provides the wording for a character's profile, gifts, stories and awakening. Most rows begin
// with an identifier, but the level label and the descriptions of build at the end begin with the
// Korean text itself. That text has to stay exactly as it is where it serves as the first string,
// even when only a translation is being improved. The gift hint tells the player that a good with
// a heart counts double, so it depends on that rule. Line breaks are set by hand and differ
// between languages.
static const Add names{Name, {
    {"name_profile", "프로필", "Profile", "プロフィール"},
    {"name_gift", "선물", "Gifts", "贈り物"},
    {"name_story", "이야기", "Stories", "物語"},
    {"name_memory_awakening", "기억각성", "Awakening", "記憶覚醒"},
    {"name_current_awakening_level", "현재 각성", "Now", "現在の覚醒"},
    {"name_next_awakening_level", "다음 각성", "Next", "次の覚醒"},
    {"name_name", "이름", "Name", "名前"},
    {"name_height", "키", "Height", "身長"},
    {"name_body_weight", "몸무게", "Weight", "体重"},
    {"name_body_size", "체형", "Build", "体型"},
    {"name_blood_type", "혈액형", "Blood type", "血液型"},
    {"name_birthday", "생일", "Birthday", "誕生日"},
    {"name_constellation", "별자리", "Star sign", "星座"},
    {"name_personality", "성격", "Personality", "性格"},
    {"{0}등급", "Level {0}", "レベル{0}"},
    {"name_point_rewards", "호감도 점수 보상", "Rewards for friendship points", "好感度ポイント報酬"},
    {"name_level_reward", "등급 달성 보상", "For reaching this level", "レベル達成報酬"},
    {"name_gift_hint", "선물할 무역품을 길게 누르세요.\n하트가 붙은 물건은 두 배입니다.",
     "Hold a good to add it to the gift.\nOne with a heart counts double.", "贈る交易品を長押し。ハート付きは2倍です。"},
    {"name_no_cargo_to_give", "카라반에 실은 무역품을 선물할 수 있습니다.\n마을의 도시거래에서 구매하세요.",
     "Gifts come from the caravan's cargo.\nBuy trade goods at the Caravan Stop.",
     "隊商の交易品を贈れます。\n町の交易で購入しましょう。"},
    {"name_where_sold", "판매 도시", "Where to buy", "買える町"},
    {"name_give", "선물하기", "Give", "贈る"},
    {"name_take_back", "되돌리기", "Take back", "戻す"},
    {"name_owned_pieces", "보유 조각", "Your pieces", "所持かけら"},
    {"name_place_pieces", "조각 놓기", "Add pieces", "かけらを置く"},
    {"name_awaken", "각성", "Awaken", "覚醒する"},
    {"name_first_reading", "최초 보상", "First reading", "初回報酬"},
    {"name_drag_and_zoom", "끌어서 이동, 휠이나 두 손가락으로 확대", "Drag to move. Pinch or use the wheel to zoom.",
     "ドラッグで移動、ピンチやホイールで拡大"},
    {"name_reset_view", "원위치", "Reset view", "元に戻す"},
    {"name_hide_bars", "UI 숨기기", "Hide buttons", "UIを隠す"},
    {"아침 이슬", "Morning dew", "朝露"},
    {"작고 날쌤", "Small and quick", "小柄で身軽"},
    {"찻잔에 쏙", "Fits in a teacup", "ティーカップ大"},
    {"모자가 절반", "Half of it is hat", "半分は帽子"},
    {"술통 그 자체", "A barrel", "樽そのもの"},
    {"갈대처럼 호리호리", "Thin as a reed", "葦のように細い"},
    {"길고 우아함", "Tall and graceful", "すらりと優雅"},
}};

// "Lv." and the plus sign belong to the text, so only the bare number goes into "{0}": 3 gives
// "Opens at friendship Lv.3." and 5 gives "Friendship +5".
static const Add dialogs{ExplainAndNotification, {
    {"explain_favorability_level_01", "호감도 Lv.{0}에 열립니다.", "Opens at friendship Lv.{0}.",
     "好感度Lv.{0}で開きます。"},
    {"explain_increase_favorability", "호감도 +{0}", "Friendship +{0}", "好感度+{0}"},
}};

// The space inside the last identifier is part of it, and the string must be matched with that
// space in place.
static const Add notifications{Notification, {
    {"notice_max_favorability_level", "호감도가 최대입니다.", "You could not be closer.", "好感度は最高です。"},
    {"notice_not_enough_favorability_level", "호감도가 부족합니다.", "You are not close enough yet.",
     "好感度が足りません。"},
    {"notice_not_have_gift available_item", "선물할 물건이 없습니다.", "You have nothing to give.",
     "贈れる物がありません。"},
}};
