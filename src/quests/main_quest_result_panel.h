#pragma once
#include "data/items.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Particles;
class Text;
}  // namespace engine
class UIScaleCtrl;
struct MainQuestData;

/// Shows that a main quest is complete, and its rewards. The story continues when the player touches it.
class MainQuestResultPanel : public engine::Component {
  public:
    engine::OneShot<> OnShowPanel, OnClosePanel;

    /// It is a child of `UIEffectPopup`.
    static MainQuestResultPanel& one();
    void ShowMainQuestResultPanel(const MainQuestData& quest, const std::vector<DropItemData>& rewards);
    void ClosePanel();

    void onCreated() override;
    void onEnabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_TouchPanel;
    engine::Part<UIScaleCtrl> pulse_;
    engine::Part<engine::Text> m_SystemMessageText;
    engine::Part<engine::Node> m_RewardItems;
    engine::Part<engine::Particles> m_SuccessParticle;
};
