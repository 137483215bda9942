#pragma once
#include "core/figures/skeleton_controller.h"

class Outfit;
struct CharacterData;

/// Shows one of the player's characters on a screen in its current outfit. It has one child figure for each: the hero,
/// the fairy and the four party members.
class UICharacterSpineControl : public engine::Component {
  public:
    void Setup(const CharacterData* character);
    /// Shows another player's character in the given outfit.
    void showOther(const CharacterData& character, const Outfit& outfit);
    /// Plays the idle clip.
    void SetupAnim();
    /// After something was put on or taken off.
    void SetupCharacterSpine();
    const CharacterData* character() const { return m_CharacterData; }
    engine::Figure& figure() const { return m_UICharacterSpine->figure(); }
    void play(const std::string& clip, bool loops) {
        if (m_UICharacterSpine) m_UICharacterSpine->SetAnimation(0, clip, loops, 1, 0.2f);
    }

    void parts(engine::Binder& b) override;

  private:
    void choose(const CharacterData* character);
    void dress(const Outfit& outfit);

    std::vector<engine::Part<UICharacterSpine>> m_UICharacterSpines;
    engine::Part<UICharacterSpine> m_UICharacterSpine;
    const CharacterData* m_CharacterData = nullptr;
};
