#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
}
class UICharacterSpine;
class UISpeechbubble;
struct CharacterData;

/// One of the player's characters in the town's street. It says a line when touched; `TownManager` dresses and moves
/// it.
class UITownCharacter : public engine::Component {
  public:
    bool bIngMove = false;
    float targetMoveTime = 0;  ///< of the next departure
    engine::Vec2 targetPos;

    void Setup(const CharacterData& row);
    void SetupSkin(const std::string& base, const std::vector<std::string>& pieces);
    void SetupAnimation();

    /// It keeps its own height in the street.
    void SetMove(engine::Vec2 point, float nextDeparture);
    void StartMove();
    void EndMove();
    /// Mirrors the bubble with the walker; as its child it follows by itself.
    void SetSpeechBubblePosition();
    void OnClickTownCharacter();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UICharacterSpine> m_UICharacterSpine;
    engine::Part<engine::Button> m_CharacterButton;
    engine::Part<UISpeechbubble> m_UISpeechbubble;
    engine::Part<engine::Node> m_CharacterHead;
    const CharacterData* m_CharacterData = nullptr;
};
