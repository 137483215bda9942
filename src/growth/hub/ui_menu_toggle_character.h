#pragma once
#include "ui/widgets/content_lock.h"

struct CharacterData;

/// A character's toggle in the hub: face and level, or the stage that unlocks a character who has not joined yet.
class UIMenuToggle_Character : public UIMenuToggle {
  public:
    using UIMenuToggle::Setup;
    void Setup(const CharacterData* row);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> onLevel_, offLevel_, m_stageText;
};
