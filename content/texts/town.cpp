// The town and the occupation map.
#include "texts.h"

static const Add names{Name, {
    {"공사중입니다.", "Under construction.", "工事中です。"},
    {"준비중입니다.", "Coming soon.", "準備中です。"},
    {"해방지", "Freed Place", "解放地"},
    {"해방된 도시", "Free Town", "解放された町"},
    {"마왕군 주둔중", "Held by the Demon Army", "魔王軍が駐屯中"},
    {"해방지 점령 성공", "Place freed!", "解放に成功"},
    {"해방지 점령 실패", "Not freed", "解放に失敗"},
    {"<color=#B5E2F7>해방도시</color> : {0}", "<color=#B5E2F7>Freed</color>: {0}",
     "<color=#B5E2F7>解放都市</color>：{0}"},
}};

static const Add dialogs{ExplainAndNotification, {
    {"explain_cannot_battle_in_the_town_notice", "마을에서는 싸울 수 없습니다.", "No fighting in town.",
     "町では戦えません。"},
}};

static const Add notifications{Notification, {
    {"notice_map_move", "이 스테이지로 이동하시겠습니까?", "Go to this stage?", "このステージへ移動しますか？"},
}};
