#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
}  // namespace engine

/// A tab of a full-screen popup, which sets the selected one. It gets a red dot once its content is unlocked.
class UIMenuButton : public engine::Component {
  public:
    engine::Button& MenuButton() const;
    void OnClickMenuButton(bool isOn);
    void OnComplateMainQuest() { m_RedDot->show(); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_onLabel, m_offLabel, m_RedDot;
};
