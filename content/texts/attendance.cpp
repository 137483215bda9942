// Attendance rewards.
#include "texts.h"

// Supplies the wording of the attendance rewards in three languages. "{0}" must survive in every
// translation: with 20 in it the level line reads "Next at Lv. 20".
static const Add names{Name, {
    {"name_come_back", "내일 또 만나요", "See you tomorrow", "また明日"},
    {"name_next_level_gift", "다음 보상 Lv. {0}", "Next at Lv. {0}", "次はLv. {0}"},
    {"name_all_claimed", "모두 받았어요", "All claimed", "すべて受け取り済み"},
    {"name_daily_note", "매일 하나씩 받아 가세요.", "One gift for every day you visit.",
     "毎日ひとつずつ受け取れます。"},
    {"name_first_note", "모험을 시작한 당신에게.", "One a day for your first week.", "旅立ったばかりのあなたへ。"},
    {"name_levelup_note", "주인공이 성장할 때마다.", "A gift at each of these levels.",
     "騎士のレベルが上がるたびに受け取れます。"},
}};
