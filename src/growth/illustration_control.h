#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UICharacterSpineControl;

/// Whoever is shown on a page of his own answers a touch: a hop for joy, and something to say.
class IllustrationControl : public engine::Component {
  public:
    /// One of his lines, by chance. While one is shown there is no other.
    void ShowCharacterDialogue();

    void onCreated() override;
    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine answer(const std::string& line);
    engine::Part<engine::Button> m_IllustrationButton;
    engine::Part<engine::Node> m_ScriptPanelTR;
    engine::Part<engine::Text> m_ScriptText;
    engine::Part<UICharacterSpineControl> m_SkeletonGraphicController;
};
