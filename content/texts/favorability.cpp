// Favorability.
#include "texts.h"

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
    {"name_personality", "성격", "Character", "性格"},
}};

static const Add dialogs{ExplainAndNotification, {
    {"explain_favorability_level_01", "호감도 Lv.{0}에 열립니다.", "Opens at friendship Lv.{0}.",
     "好感度Lv.{0}で開きます。"},
    {"explain_increase_favorability", "호감도 +{0}", "Friendship +{0}", "好感度+{0}"},
}};

static const Add notifications{Notification, {
    {"notice_max_favorability_level", "호감도가 가장 높습니다.", "You could not be closer.", "好感度は最高です。"},
    {"notice_not_enough_favorability_level", "호감도가 부족합니다.", "You are not close enough yet.",
     "好感度が足りません。"},
    {"notice_not_have_gift available_item", "선물할 물건이 없습니다.", "You have nothing to give.",
     "贈れる物がありません。"},
}};
