#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/fever_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/numerical.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

/// The banner of a fever: what it gives, and a bar that runs out with it.
class UIFeverInfo : public Component {
  public:
    void ShowFeverInfo();
    void onCreated() override {
        game().InGameManager()->FeverManager->OnActiveFever.add(this, [this] { ShowFeverInfo(); });
    }
    void onFrame() override;
    void parts(Binder& b) override {
        b("Content", m_contentTR);
        b("Content/Text", m_text);
        b("Content/Gauge/FrontImage", m_gaugeImage);
    }

  private:
    Part<Node> m_contentTR;
    Part<Text> m_text;
    Part<Image> m_gaugeImage;
};

COMPONENT(UIFeverInfo);

void UIFeverInfo::ShowFeverInfo() {
    auto& all = *game().NumericalControlManager();
    auto percent = [](const NumericalCalculator& more) { return std::to_string(int(33 + more.m_fMultiplyNumerical)); };
    m_text->setText(
        ownText("공격력 +{0}%\n공격 속도 +{1}%", {percent(all.m_FeverDamage), percent(all.m_FeverAttackSpeed)}));
    m_contentTR->show();
}

void UIFeverInfo::onFrame() {
    const float left = game().InGameManager()->InGameTimeManager->FeverActiveTime;
    m_contentTR->show(left > 0 && m_contentTR->isShown());
    m_gaugeImage->amount =
        clamp01(left / std::max(1.f, game().InGameManager()->FeverManager->GetPlayerFever().fever_time));
}
