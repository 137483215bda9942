#pragma once
#include "core/figures/skeleton_controller.h"

struct CharacterData;

/// Shows one of the player's own characters on a screen, dressed as it is. Below it stands one figure for each: the
/// hero, the fairy and the four party members.
class UICharacterSpineControl : public engine::Component {
  public:
    void Setup(const CharacterData* character);
    /// After something was put on or taken off.
    void SetupCharacterSpine();

    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<UICharacterSpine>> m_UICharacterSpines;
    engine::Part<UICharacterSpine> m_MainCharacterWeaponFXSpine, m_UICharacterSpine;
    const CharacterData* m_CharacterData = nullptr;
};
