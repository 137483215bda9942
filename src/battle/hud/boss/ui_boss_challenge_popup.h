#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class MonsterInfoPanel;

/// The popup shown before the stage's boss fight.
class UIBossChallengePopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    void SetupSkillInfo();
    void OnClickBattleButton();
    /// Also turns auto-challenge and boss repeat off.
    void OnClickCloseButton();
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_TouchPanel, close_;
    engine::Part<MonsterInfoPanel> m_MonsterInfoPanel;
};
