// The help popup.
#include "texts.h"

static const Add explanations{Explain, {
    {"explain_help_skill_point", "모험가 등급이 오를 때마다\n기술 포인트를 얻습니다.",
     "Each higher adventurer rank\nbrings skill points.", "冒険者ランクが上がるたびに\nスキルポイントを獲得します。"},
    {"explain_help_trade_level",
     "교역품을 사고팔면 교역 경험이 쌓이고,\n레벨이 오르면 더 귀한 물건을 다룰 수 있습니다.",
     "Buying and selling earns trade experience.\nHigher levels open rarer wares.",
     "売買で交易経験がたまり、\nレベルが上がると珍しい品を扱えます。"},
    {"explain_help_fairy_research", "연구 자료를 모으면 요정의 잠재력이 깨어납니다.",
     "Research notes awaken what sleeps in your fairy.", "研究資料を集めると、妖精の潜在能力が目覚めます。"},
    {"explain_help_fairy_skill_point", "모험가 등급이 오를 때마다\n요정 기술 포인트를 얻습니다.",
     "Each higher adventurer rank\nbrings fairy skill points.",
     "冒険者ランクが上がるたびに\n妖精のスキルポイントを獲得します。"},
    {"explain_help_job", "초월 직업에 필요한 재료는\n연금술로 만들 수 있습니다.",
     "What a transcendent job asks for\ncan be made by alchemy.", "超越ジョブに必要な素材は\n錬金術で作れます。"},
}};
