#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
class Toggle;
}  // namespace engine
struct CharacterData;

/// Buys levels for gold: one, five or ten per touch. It repeats while it is held.
class UICharacterLevelUpButton : public engine::Component {
  public:
    void Setup(const CharacterData& row);
    void OnClickToggle(bool on, int index);
    /// One purchase.
    void OnPointerDown();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Button> m_Button;
    engine::Part<engine::Text> m_CostValueText;
    engine::Part<engine::Node> m_RedDotImage;
    std::vector<engine::Part<engine::Toggle>> m_Toggles;
    const CharacterData* m_CharacterData = nullptr;
    int m_OnceLevelUpValue = 1;
    bool m_bChangedCharacter = false;  ///< since the last purchase
};
