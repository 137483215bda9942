#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
}
class IllustrationControl;
class UICharacterSpineControl;

/// The hub's stage: the chosen character as a small figure, as its large illustration, or as both.
/// Either answers a touch with a line, and a button opens the illustration in the full view.
class HubStage : public engine::Component {
  public:
    /// Call after the small figure was set up: the illustration is that of the figure's character.
    void showIllustration(bool on);
    /// For a stage with room for both.
    void showBoth();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine hop();

    engine::Part<UICharacterSpineControl> figure_;
    engine::Part<IllustrationControl> illustration_;
    engine::Part<engine::Button> touch_, m_FullImageButton;
};
