#pragma once
#include "ui/widgets/content_lock.h"

struct CharacterData;

/// One of the six in the character hub: the face, the level, and while the story has not brought them yet, the stage
/// that will.
class UIMenuToggle_Character : public UIMenuToggle {
  public:
    using UIMenuToggle::Setup;
    void Setup(const CharacterData* row);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> onLevel_, offLevel_, m_stageText;
};
