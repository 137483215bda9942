// The fairy's growth and the companions' vows.
#include "texts.h"

// Covers the fairy's transcendence, the essences and the companions' vows, from button labels to
// the replies after an action. The help text states rules of the game: a success raises one random
// line that is not yet full, materials are lost on failure, and extra stones raise the chance. It
// must be rewritten in all three languages when those rules change. The two Korean spellings of
// "Not enough materials.", with and without a space, are separate rows with equal translations.
// Colour tags are part of the strings, so each opening tag needs its closing one.
static const Add names{Name, {
    {"name_no_copies", "남은 정수 없음", "None left", "残りなし"},
    {"name_essence_copies", "필요한 정수", "Essences needed", "必要な精髄"},
    {"name_group_hero", "기사", "Knight", "騎士"},
    {"name_group_support", "지원", "Support", "支援"},
    {"name_group_supply", "보급", "Supply", "補給"},
    {"name_mastery", "완성도", "Mastery", "習熟度"},
    {"name_level_down", "레벨 내리기", "Level down", "レベルを下げる"},
    {"name_fairy_step", "요정 초월", "Fairy transcendence", "妖精の超越"},
    {"name_fairy_step_hint", "성공하면 네 가지 중 하나가 오릅니다.", "A success raises one of the four at random.", "成功すると四つのうち一つが上がります。"},
    {"name_fairy_step_help", "초월에 성공하면 아직 최고 레벨이 아닌 항목 하나가 무작위로 오릅니다.\n재료는 실패해도 소모됩니다.\n초월석을 더 넣으면 성공 확률이 오릅니다.", "A success raises one line that is not yet full, drawn at random.\nThe materials are spent on a failure too.\nExtra stones raise the chance.",
     "超越に成功すると、最大でない項目が一つランダムに上がります。\n素材は失敗しても消費されます。\n超越石を追加すると成功率が上がります。"},
    {"name_step_materials", "필요한 재료", "Materials", "必要な素材"},
    {"name_base_chance", "기본 확률", "Base chance", "基本確率"},
    {"name_transcend", "초월", "Transcend", "超越"},
    {"name_vow_exp", "서약 경험치", "Vow EXP", "誓いの経験値"},
    {"name_vow_hint", "돌파의 서를 눌러 넣으세요.", "Touch a scroll to put it in.", "突破の書をタッチして入れます。"},
    {"name_quick_fill", "한 레벨 채우기", "Fill one level", "1レベル分入れる"},
    {"name_make_vow", "서약", "Make the vow", "誓う"},
    {"장착된 정수 없음", "No essence", "精髄なし"},
    {"정수 활성화", "Essences found", "見つけた精髄"},
    {"등급", "rating", "等級"},
    {"해당 정수를 보유하지 않았습니다.", "You do not own this essence.", "この精髄を持っていません。"},
    {"정수가 장착 되었습니다.", "Essence equipped.", "精髄を装備しました。"},
    {"<color=#FF0000>오픈 조건 : 스테이지 {0}</color>", "<color=#FF8E86>Opens at stage {0}</color>",
     "<color=#FF0000>解放条件：ステージ{0}</color>"},
    {"<color=#06AD50>오픈 완료</color>", "<color=#7FE6B0>Unlocked</color>", "<color=#7FE6B0>解放済み</color>"},
    {"재료가 부족 합니다.", "Not enough materials.", "素材が足りません。"},
    {"재료가 부족합니다.", "Not enough materials.", "素材が足りません。"},
    {"추가 확률이 제거되었습니다.", "Extra chance removed.", "追加確率を外しました。"},
    {"추가 확률이 부여되었습니다.", "Extra chance added.", "追加確率を付けました。"},
    {"투입할 수 있는 재료가 없습니다.", "Nothing to put in.", "投入できる素材がありません。"},
    {"재료를 투입할 수 없습니다.", "This cannot be put in.", "素材を投入できません。"},
}};

// Asks for consent before an attempt that spends materials even when it fails, as the help text
// above says.
static const Add notifications{Notification, {
    {"notice_fairy_transcendance", "요정을 초월시키시겠습니까?", "Let the fairy transcend?", "妖精を超越させますか？"},
}};
