// The settings.
#include "texts.h"

// The rows of three strings use their first string as both key and Korean text, even the English
// "Guest Login".
static const Add names{Name, {
    {"name_music", "배경 음악", "Music", "音楽"},
    {"name_effect_sounds", "효과음", "Sounds", "効果音"},
    {"name_push_notices", "알림", "Notices", "通知"},
    {"name_on", "켜기", "On", "オン"},
    {"name_off", "끄기", "Off", "オフ"},
    {"Guest Login", "Playing as a guest", "ゲストログイン"},
    {"Custom Login", "Signed in", "IDでログイン"},
    {"회원 번호 : {0}", "Member: {0}", "会員番号：{0}"},
}};
