#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class FoePanel;

/// The stage boss's panel: the foe, the auto-challenge switches and the button that starts the fight.
class MonsterInfoPanel : public engine::Component {
  public:
    void ShowPanel(int iTargetStageLevel);
    void Setup(int iTargetStageLevel);
    void ClosePanel();
    /// Empty for a stage without a boss.
    std::string GetMonsterName() const;
    void SetupSkillInfo();
    void OnClickBattleButton();
    engine::OneShot<> m_OnClose;

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<FoePanel> foe_;
    engine::Part<engine::Node> m_ContinuousBattleToggle;
    engine::Part<engine::Button> m_BattleButton;
    engine::Part<engine::Text> retreat_;
    int m_iTargetLevel = 0;
};
