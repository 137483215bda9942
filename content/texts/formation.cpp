// Formations.
#include "texts.h"

// Names the bonuses of formations and the replies to buying or using one. Most rows start with the
// Korean wording, so spacing matters: the last row differs from an earlier one only by a space at
// its end, and is a row of its own. Its translations carry the same trailing space.
static const Add names{Name, {
    {"진형", "Formation", "陣形"},
    {"미보유", "Not owned", "未所持"},
    {"name_experience_a_boss", "보스 승리마다 경험치", "EXP per boss", "ボス勝利ごとの経験値"},
    {"name_take_position", "진형 적용", "Use formation", "この陣形で"},
    {"name_in_use", "사용중", "In use", "使用中"},
    {"골드 획득증가", "More gold", "獲得ゴールド増加"},
    {"어둠 계열 피해 증가", "Damage to the Dark", "闇系ダメージ増加"},
    {"달콤 계열 피해 증가", "Damage to the Sweet", "お菓子系ダメージ増加"},
    {"용기 계열 피해 증가", "Damage to Lions", "勇気系ダメージ増加"},
    {"가시 계열 피해 증가", "Damage to Thorns", "茨系ダメージ増加"},
    {"모든 계열 피해 증가", "Damage to all", "全系統ダメージ増加"},
    {"몬스터 디버프 효과 감소", "Debuff resistance", "敵のデバフ効果減少"},
    {"몬스터 버프 효과 감소", "Weaker enemy buffs", "敵のバフ効果減少"},
    {"몬스터 상태이상 시간 감소", "Shorter enemy ailments", "敵の状態異常時間減少"},
    {"플레이어 상태이상 시간 증가", "Longer ailments on enemies", "与える状態異常の時間増加"},
    {"회피율 증가", "Dodge", "回避率増加"},
    {"관통율 증가", "Penetration", "貫通率増加"},
    {"방어율 증가", "Armour", "防御率増加"},
    {"치명타 피해 증가", "Critical damage", "会心ダメージ増加"},
    {"무기 공격력 추가 데미지", "Weapon strength", "武器攻撃力増加"},
    {"동료 필살기 데미지 증가", "Special attack damage", "仲間の必殺技ダメージ増加"},
    {"동료 필살기 발동 확률 상승", "Special attack chance", "仲間の必殺技発動率上昇"},
    {"진형이 창작되었습니다.", "Everybody takes position.", "陣形を組みました。"},
    {"진형을 구매하셨습니다.", "A new formation is yours.", "陣形を購入しました。"},
    {"구매를 취소하셨습니다.", "Nothing was bought.", "購入を取り消しました。"},
    {"루비가 부족합니다.", "Not enough rubies.", "ルビーが足りません。"},
    {"몬스터 버프 효과 감소 ", "Weaker enemy buffs ", "敵のバフ効果減少 "},
}};

// Placeholders go by number, not by position. With 300 as "{0}" and a formation's name as "{1}",
// Korean mentions the price first and English the name first. Swapping the numbers to suit word
// order would exchange price and name.
static const Add notifications{Notification, {
    {"notice_formation_to_no_has", "아직 없는 진형입니다.", "You do not own this formation.",
     "まだ持っていない陣形です。"},
    {"notice_failed_reinforce_formation_to_not_enough_experience", "진형 경험치가 부족합니다.",
     "This formation needs more EXP.", "陣形の経験値が足りません。"},
    {"notice_purchase_formation", "루비 {0}개로 {1}을(를) 구매하시겠습니까?", "Buy {1} for {0} rubies?",
     "ルビー{0}個で{1}を購入しますか？"},
}};
