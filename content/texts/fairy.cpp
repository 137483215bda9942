// The fairy's growth and the companions' vows.
#include "texts.h"

static const Add names{Name, {
    {"장착된 정수 없음", "No essence", "精髄なし"},
    {"정수 활성화", "Essences found", "精髄の活性化"},
    {"등급", "rating", "等級"},
    {"해당 정수를 보유하지 않았습니다.", "You do not own this essence.", "この精髄を持っていません。"},
    {"정수가 장착 되었습니다.", "Essence equipped.", "精髄を装着しました。"},
    {"완성도 {0} / {1}", "Mastery {0} / {1}", "完成度 {0} / {1}"},
    {"<color=#FF0000>오픈 조건 : 스테이지 {0}</color>", "<color=#FF0000>Opens at stage {0}</color>",
     "<color=#FF0000>解放条件：ステージ{0}</color>"},
    {"<color=#06AD50>오픈 완료</color>", "<color=#06AD50>Open</color>", "<color=#06AD50>解放済み</color>"},
    {"재료가 부족 합니다.", "Not enough materials.", "材料が足りません。"},
    {"재료가 부족합니다.", "Not enough materials.", "材料が足りません。"},
    {"추가 확률이 제거되었습니다.", "Extra chance removed.", "追加確率を外しました。"},
    {"추가 확률이 부여되었습니다.", "Extra chance added.", "追加確率を付けました。"},
    {"투입할 수 있는 재료가 없습니다.", "Nothing to put in.", "投入できる材料がありません。"},
    {"재료를 투입할 수 없습니다.", "This cannot be put in.", "材料を投入できません。"},
}};

static const Add notifications{Notification, {
    {"notice_fairy_transcendance", "요정을 초월시키시겠습니까?", "Let the fairy transcend?", "妖精を超越させますか？"},
}};
