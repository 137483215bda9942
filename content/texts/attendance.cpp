// Attendance rewards.
#include "texts.h"

static const Add names{Name, {
    {"name_come_back", "내일 또 만나요", "See you tomorrow", "また明日"},
    {"name_grow_further", "더 성장해 보세요", "Grow a little more", "もう少し成長しよう"},
    {"name_daily_note", "매일 하나씩 받아 가세요.", "One gift for every day you visit.",
     "毎日ひとつずつ受け取れます。"},
    {"name_first_note", "모험을 시작한 당신에게.", "For somebody who has just set out.", "旅立ったばかりのあなたへ。"},
    {"name_levelup_note", "주인공이 성장할 때마다.", "Whenever the hero has grown.", "主人公が成長するたびに。"},
}};
