// The town and the occupation map.
#include "texts.h"

// One Korean word can need two translations: "해방지" is "Sites freed" under name_sites_freed, but
// "Occupied site" where the word is its own key. Merging the two rows would lose one of them. In
// the last row the color tag closes before the colon, so only the label is tinted and not the
// number.
static const Add names{Name, {
    {"name_safety", "치안", "Safety", "治安"},
    {"name_safety_level", "치안 레벨", "Safety level", "治安レベル"},
    {"name_sites_freed", "해방지", "Sites freed", "解放地"},
    {"name_sites_up_to", "해방지 (최대)", "Sites freed, up to", "解放地（最大）"},
    {"name_food", "식량", "Food", "食料"},
    {"name_food_limit", "식량 한도", "Food limit", "食料の上限"},
    {"name_boss_buff_cut", "보스 약화", "Boss debuff", "ボス弱体化"},
    {"name_sites_and_boss_cut", "해방지 / 약화", "Sites / debuff", "解放地／弱体化"},
    {"name_liberation_hint", "붉은 지역을 터치해 마왕군을 몰아내세요.",
     "Touch a red site to drive the demon army out.",
     "赤い拠点をタッチして魔王軍を追い出そう。"},
    {"name_liberation_reward", "최초 보상", "First reward", "初回報酬"},
    {"name_daily_tribute", "매일 보상", "Daily rewards", "毎日の報酬"},
    {"공사중입니다.", "Under construction.", "工事中です。"},
    {"준비중입니다.", "Coming soon.", "準備中です。"},
    {"해방지", "Occupied site", "解放地"},
    {"해방된 도시", "Freed", "解放された町"},
    {"마왕군 주둔중", "Held by the Demon Army", "魔王軍が駐屯中"},
    {"해방지 점령 성공", "Place freed!", "解放に成功"},
    {"해방지 점령 실패", "Not freed", "解放に失敗"},
    {"<color=#B5E2F7>해방도시</color> : {0}", "<color=#B5E2F7>Sites freed</color>: {0}",
     "<color=#B5E2F7>解放地</color>：{0}"},
}};

// This row is stored under both Explain and Notification, so the key must be free in each.
static const Add dialogs{ExplainAndNotification, {
    {"explain_cannot_battle_in_the_town_notice", "마을에서는 싸울 수 없습니다.", "No fighting in town.",
     "町では戦えません。"},
}};

// Stored once, as a notification only.
static const Add notifications{Notification, {
    {"notice_map_move", "이 스테이지로 이동하시겠습니까?", "Go to this stage?", "このステージへ移動しますか？"},
}};
