#pragma once
#include "core/figures/skeleton_controller.h"

class Outfit;
struct CharacterData;

/// Shows one of the player's own characters on a screen, dressed as it is. Below it stands one figure for each: the
/// hero, the fairy and the four party members.
class UICharacterSpineControl : public engine::Component {
  public:
    void Setup(const CharacterData* character);
    /// Somebody else's character, as that player has dressed it.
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
