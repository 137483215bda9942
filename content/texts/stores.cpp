// The stores and bought buffs.
#include "texts.h"

// Numbered placeholders let a translation change the order. With "Rose", "Fire" and 10, the Korean
// reads "Rose SET : Fire 10% 데미지 증가" and the English "Rose worn: Fire damage +10%". The color tags
// are part of key and text alike, and each needs its closing tag in each language. "구매완료" and "구매
// 완료" differ by a space and are two keys; their Japanese differs too.
static const Add names{Name, {
    {"일시정지", "Pause", "一時停止"},
    {"누적시간", "Time left", "累積時間"},
    {"구매 갱신 시간", "Available in", "購入更新時間"},
    {"마력폭주 구매", "Buy Magic Runaway", "魔力暴走の購入"},
    {"현재 <color=#B7C9FA>Lv.</color> {0} (MAX)", "<color=#B7C9FA>Lv.</color> {0} (MAX)",
     "現在 <color=#B7C9FA>Lv.</color> {0} (MAX)"},
    {"현재 <color=#B7C9FA>Lv.</color> {0}", "<color=#B7C9FA>Lv.</color> {0}", "現在 <color=#B7C9FA>Lv.</color> {0}"},
    {"마왕군 등장속도", "Foes arrive sooner", "魔王軍の登場速度"},
    {"게임 속도", "Game speed", "ゲーム速度"},
    {"골드, 아이템 드랍률", "Gold and drops", "ゴールド・アイテム獲得率"},
    {"피버게이지 획득", "Fever gauge", "フィーバーゲージ獲得"},
    {"오프라인 보상 시간 증가(분)", "Offline time (min)", "オフライン報酬時間（分）"},
    {"{0} SET : 장착 세트 코스튬 기본효과 각 + {1}%", "{0} worn: each piece +{1}%", "{0}セット：基本効果 各+{1}%"},
    {"{0} SET : {1} {2}% 데미지 증가", "{0} worn: {1} damage +{2}%", "{0}セット：{1}ダメージ+{2}%"},
    {"{0} SET : {1} {2}% 데미지 추가 증가", "{0} worn: {1} damage, another +{2}%", "{0}セット：{1}ダメージさらに+{2}%"},
    {"{0} SET : {1} {2}% 발동 확률 증가", "{0} worn: {1} chance +{2}%", "{0}セット：{1}発動率+{2}%"},
    {"{0} SET : {1} {2}% 발동 확률 추가 증가", "{0} worn: {1} chance, another +{2}%",
     "{0}セット：{1}発動率さらに+{2}%"},
    {"구매완료", "Bought", "購入済み"},
    {"구매 완료", "Bought", "購入完了"},
    {"무역관리 이용권을 구매하셨습니다.", "Trade manager hired.", "貿易管理券を購入しました。"},
    {"이미 무역관리를 구매 하였습니다.", "The trade manager already works for you.", "すでに購入しています。"},
    {"이벤트", "Events", "イベント"},
    {"구매횟수 ({0}/{1})", "Bought ({0}/{1})", "購入回数 ({0}/{1})"},
    {"뒷골목 상점", "Back Street", "裏通りの店"},
    {"상점 리스트가 갱신되었습니다.", "New goods are in.", "商品が更新されました。"},
    {"행운상점", "Lucky Store", "幸運の店"},
    {"포션공방", "Potion Workshop", "薬の工房"},
    {"소지 중인 포션이 없습니다.", "You have no potions.", "薬を持っていません。"},
    {"포션이 없습니다. 포션을 제작해주세요.", "No potions. Brew some first.", "薬がありません。調合してください。"},
}};

// Add stores each of these rows twice, under Explain and under Notification, so two rows make four
// entries and either look-up finds them. Both keys must therefore be free in both kinds.
static const Add dialogs{ExplainAndNotification, {
    {"explain_automata", "태엽 인형이 잠시 당신을 돕습니다.", "Clockwork dolls help you for a while.",
     "ぜんまい人形がしばらく手伝います。"},
    {"explain_magicrunaway", "넘치는 마력으로 모든 것이 빨라집니다.", "With magic running over, everything is faster.",
     "あふれる魔力ですべてが速くなります。"},
}};

// For {0} "Gold" and {1} 5, the first row asks "Spend 5 Gold?" in English, while Korean and
// Japanese keep the item before its count.
static const Add notifications{Notification, {
    {"notice_purchase_item_00", "{0} {1}개를 사용하시겠습니까?", "Spend {1} {0}?", "{0}を{1}個使いますか？"},
    {"notice_purchase_item_01", "이 아이템을 구매하시겠습니까?", "Buy this item?", "このアイテムを購入しますか？"},
    {"notice_reset_backstore_item", "루비 {0}개로 새 물건을 보시겠습니까?", "See new goods for {0} rubies?",
     "ルビー{0}個で商品を入れ替えますか？"},
}};
