#pragma once
#include "engine/tree/node.h"
#include "growth/toggle_row.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
struct CharacterData;

/// Buys levels for gold: one, five or ten per touch. It repeats while it is held.
class UICharacterLevelUpButton : public engine::Component {
  public:
    void Setup(const CharacterData& row);
    void OnClickToggle(bool on, int index);
    /// One purchase.
    void OnPointerDown();
    /// The end of a press stores the hero's level.
    void OnPointerUp();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupContent();

    engine::Part<engine::Button> m_Button;
    engine::Part<engine::Text> m_CostValueText;
    ToggleRow m_Toggles;
    const CharacterData* m_CharacterData = nullptr;
    int m_OnceLevelUpValue = 1;
    bool m_bChangedCharacter = false;  ///< since the last purchase
};
