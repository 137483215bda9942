// Skills and status effects.
#include "texts.h"

// Spaces belong to the key: "이미 활성화 되어있습니다. " ends in one and is found only with it. The English
// of the two notes in brackets starts with a space that the Korean key does not have, as it
// follows another word. "{0:f2}" carries a number format after the colon and must stay the same in
// each language. One chance text brings its own percent sign and the other does not, so they
// cannot stand in for each other.
static const Add names{Name, {
    {"배우기", "Learn", "覚える"},
    {"초기화", "Reset", "リセット"},
    {"보스전에 가져갈 스킬", "Skills for boss fights", "ボス戦に持っていくスキル"},
    {"Lv.{0} (최대 {1})", "Lv.{0} (max {1})", "Lv.{0}（最大{1}）"},
    {"{0}이(가) 강해졌습니다.", "{0} grew stronger.", "{0}が強くなりました。"},
    {"강화에 실패했습니다.", "No luck this time.", "強化に失敗しました。"},
    {"스킬 포인트 부족", "Not enough skill points", "スキルポイント不足"},
    {"공격력 +{0}%\n공격 속도 +{1}%", "Damage +{0}%\nAttack speed +{1}%", "攻撃力+{0}%\n攻撃速度+{1}%"},
    {"쿨타임이 끝나야 사용할 수 있습니다.", "Still cooling down.", "クールタイム中です。"},
    {"이미 활성화 되어있습니다. ", "Already active. ", "すでに有効です。"},
    {"요정류 검술 발동 확률 증가", "Fairy swordplay chance", "妖精流剣術の発動率増加"},
    {"(장착시 스킬 사용)", " (once slotted)", "（装着時に使用）"},
    {"(습득시 스킬 적용)", " (once learned)", "（習得時に適用）"},
    {"다음레벨", "Next level", "次のレベル"},
    {"현재 레벨 Lv.{0}", "Current Lv.{0}", "現在 Lv.{0}"},
    {"다음 레벨 Lv.{0}", "Next Lv.{0}", "次 Lv.{0}"},
    {"앞 단계 스킬을 배워야 획득할 수 있습니다.", "Learn a skill of the previous step first.", "前の段階のスキルが必要です。"},
    {"강화 레벨이 MAX 입니다.", "Highest level reached.", "強化レベルがMAXです。"},
    {"다른 스킬이 선택되어 이용할 수 없습니다.", "You have learned another skill of this step.", "別のスキルが選択されています。"},
    {"{0} 선택항목이 초기화 되었습니다.", "{0} has been reset.", "{0}をリセットしました。"},
    {"스킬이 충전되었습니다.", "Skill recharged.", "スキルをチャージしました。"},
    {"스킬강화", "Level up", "スキル強化"},
    {"발동 확률", "Chance", "発動率"},
    {"데미지", "Damage", "ダメージ"},
    {"소모", "Cost", "消費"},
    {"성공 확률 {0}%", "{0}% chance", "成功率{0}%"},
    {"성공 확률 : {0:f2}", "Chance: {0:f2}", "成功率：{0:f2}"},
    {"name_points_spent", "사용", "Spent", "使用"},
}};

// These keys are apart from the Korean, which can be reworded without touching the code that asks.
// The keys themselves are matched letter by letter, notice_skll_reset included. "을(를)" covers both
// forms of the particle, because the skill's name comes in only later.
static const Add notifications{Notification, {
    {"notice_acquire_player_skill", "{0}을(를) 배웠습니다.", "Learned {0}.", "{0}を覚えました。"},
    {"notice_cant_acquire_player_skill", "스킬 포인트가 부족합니다.", "Not enough skill points.",
     "スキルポイントが足りません。"},
    {"notice_equipped_player_skill", "{0}을(를) 장착했습니다.", "{0} is ready.", "{0}を装着しました。"},
    {"notice_skll_reset", "{0}을(를) 초기화하시겠습니까?", "Reset {0}?", "{0}をリセットしますか？"},
    {"notice_recharge_skill", "기술을 다시 채우시겠습니까?", "Recharge this skill?", "技をチャージしますか？"},
    {"notice_not_enough_skillpoint", "요정 스킬 포인트가 부족합니다.", "No fairy skill points left.",
     "妖精スキルポイントが足りません。"},
}};
