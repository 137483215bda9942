// The help popup.
#include "texts.h"

// Explains game rules in the help popup. The texts repeat facts that are decided elsewhere, such
// as the limit of 100 skill points and that a reset does not return them, so a change of rule
// needs an edit here in three languages. Nothing in a row is calculated. Breaks are set by hand,
// which is why the English research text has more lines than the others.
static const Add explanations{Explain, {
    {"explain_help_skill_point", "스테이지의 보스를 처음 이기면 스킬 포인트를 얻습니다.\n최대 100까지 모을 수 있고, 초기화해도 돌아오지 않습니다.",
     "The first win against a stage's boss brings skill points.\nYou can hold up to 100. A reset does not return them.",
     "ステージのボスに初めて勝つとスキルポイントを獲得します。\n100まで貯められ、リセットしても戻りません。"},
    {"explain_help_trade_level",
     "무역품을 사고팔면 무역 경험치가 쌓이고,\n레벨이 오르면 더 귀한 물건을 다룰 수 있습니다.",
     "Buying and selling earns trade experience.\nHigher levels open rarer wares.",
     "売買で交易経験値がたまり、\nレベルが上がると珍しい品を扱えます。"},
    {"explain_help_fairy_research",
     "같은 정수를 모아 강화하세요. 효과는 장착하지 않아도 적용됩니다.\n정수 레벨의 합이 연구 점수가 되어 요정의 잠재력을 높입니다.",
     "Enhance an essence with copies of itself.\nIt counts whether it is equipped or not.\nAll essence levels add up to research points,\nwhich raise the fairy's potential.",
     "同じ精髄を集めて強化します。効果は装備しなくても有効です。\n精髄レベルの合計が研究ポイントになり、妖精の潜在力を高めます。"},
    {"explain_help_fairy_skill_point", "모험가 등급이 오를 때마다\n요정 스킬 포인트를 얻습니다.",
     "Each higher adventurer rank\nbrings fairy skill points.",
     "冒険者ランクが上がるたびに\n妖精のスキルポイントを獲得します。"},
    {"explain_help_job", "슬롯에 넣은 카드의 효과는 진영과 무장을 바꿔도 유지됩니다.\n카드는 연금술로 만들 수 있습니다.",
     "A placed card keeps its bonus in every camp and battle style.\nCards are made by alchemy.",
     "スロットに入れたカードの効果は、陣営やスタイルを変えても続きます。\nカードは錬金術で作れます。"},
}};
