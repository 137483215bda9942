// The forge, magic stones and the collection.
#include "texts.h"

// The Korean is the key, so rows may share a translation without clashing: several different
// shortages all read "Not enough materials." Near twins such as "{0}가 부족 합니다." and "{0}가 부족합니다."
// differ by one space and both have to stay. The same holds for the space before the question mark
// in the question about merging all stones. Percent signs are plain text here, as only braces mark
// a place to fill in.
static const Add names{Name, {
    {"대장간", "Forge", "鍛冶場"},
    {"도서관", "Library", "図書館"},
    {"동일한 장비로만 강화할 수 있습니다.", "Only the same piece will do.", "同じ装備でのみ強化できます。"},
    {"장착중인 아이템입니다.", "You are wearing this.", "装着中のアイテムです。"},
    {"현재 아이템은 최대 강화 레벨이라 더 이상 합성할수 없습니다.", "It cannot be reinforced further.",
     "これ以上強化できません。"},
    {"현재 아이템은 최대 레벨이라 더 이상 합성할수 없습니다.", "It has reached the last tier.",
     "これ以上進化できません。"},
    {"같은 등급의 아이템이 부족합니다.", "Not enough of the same rating.", "同じ等級のアイテムが足りません。"},
    {"티어등급", "Tier", "ティア"},
    {"아이템을 더 추가 할 수 없습니다.", "No more can be added.", "これ以上追加できません。"},
    {"투입된 아이템이 없습니다.", "Nothing put in.", "投入したアイテムがありません。"},
    {"재료 아이템이 부족합니다.", "Not enough materials.", "材料が足りません。"},
    {"합성하려는 아이템을 선택하세요.", "Choose an item to make.", "合成するアイテムを選んでください。"},
    {"더 이상 투입할 수 없습니다.", "No more fits in.", "これ以上投入できません。"},
    {"합성할 아이템을 선택해주세요.", "Choose an item to make.", "合成するアイテムを選んでください。"},
    {"합성에 사용될 재료를 선택해주세요.", "Choose the materials.", "材料を選んでください。"},
    {"합성에 사용될 재료가 부족합니다.", "Not enough materials.", "材料が足りません。"},
    {"합성 완료", "Done", "合成完了"},
    {"능력치가 부여되었습니다.", "A new ability!", "能力が付与されました。"},
    {"분해시 최대 예상 포인트 : {0}", "Up to {0} points", "分解で最大{0}ポイント"},
    {"변환할 아이템을 선택해주세요.", "Choose an item.", "アイテムを選んでください。"},
    {"아이템이 선택되지 않았습니다.", "Nothing chosen.", "アイテムが選ばれていません。"},
    {"아이템 분해 포인트가 부족합니다.", "Not enough points.", "分解ポイントが足りません。"},
    {"{0}가 부족 합니다.", "Not enough {0}.", "{0}が足りません。"},
    {"{0}가 부족합니다.", "Not enough {0}.", "{0}が足りません。"},
    {"장착 슬롯 선택 필요", "Choose a slot", "スロットを選択"},
    {"슬롯 선택 필요", "Choose a slot", "スロットを選択"},
    {"매직스톤 선택 필요", "Choose a stone", "魔石を選択"},
    {"합성할 매직스톤이 충분하게 선택 되지 않았습니다.", "Choose more stones.", "魔石が足りません。"},
    {"자동 합성할 등급들을 선택해주세요", "Choose the ratings to merge", "合成する等級を選んでください"},
    {"{0}까지 모든 매직스톤을 합성합니다. 진행하시겠습니까 ?", "Merge all stones up to {0}?",
     "{0}までの魔石をすべて合成しますか？"},
    {"강화 재료가 부족합니다.", "Not enough materials.", "強化材料が足りません。"},
    {"이미 강화확률이 100%입니다.", "The chance is already 100%.", "確率はすでに100%です。"},
    {"강화확률이 부족합니다.", "The chance is too low.", "確率が足りません。"},
}};

// One row, two entries: the text can be asked for as an explanation and as a notification. The key
// is matched letter by letter, so its spelling can change only together with the code that names
// it.
static const Add dialogs{ExplainAndNotification, {
    {"explain_reset_enhancement_probabilty", "각성 확률이 초기화되었습니다.", "The chance starts over.",
     "覚醒確率がリセットされました。"},
}};

// Both rows are questions, so their wording has to fit an answer of yes or no in each language.
static const Add notifications{Notification, {
    {"notice_decomposition_items", "고른 아이템을 분해하시겠습니까?", "Take these items apart?",
     "選んだアイテムを分解しますか？"},
    {"notice_use_magic_cube", "의상의 추가 능력을 바꾸시겠습니까?", "Change the costume's extra ability?",
     "衣装の追加能力を変えますか？"},
}};
