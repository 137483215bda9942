#pragma once
#include <span>

#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "story/flashback/flashback.h"

namespace engine {
class Figure;
}
class CameraManager;
class ReminisceMapManager;
class UIReminiscePopup;

/// The stage of the scene "ReminisceScene": puts up a flashback's land and cast and plays its beats.
/// `GameManager::LoadReminisceScene` (round_trip.cpp) leads here from the battle and back.
class ReminisceManager : public engine::Component {
  public:
    engine::OneShot<> m_OnComplete;
    engine::Part<UIReminiscePopup> m_UIReminiscePopup;
    engine::Part<CameraManager> m_MainCamera;

    /// An unknown key leaves the stage empty; then only the skip button ends the scene.
    void Setup(const std::string& key);
    void Setup() { Setup(m_strKey); }
    void StartStep();
    void SetActiveSkipButton();
    /// After the last beat, or on the skip button. Only the first call counts.
    void HandleComplete();

    // --- for the beats ---
    engine::Routine play(const Beats& beats);
    /// Moves a node in a straight line over `length` seconds.
    engine::Routine MoveStart(engine::Node& target, engine::Vec2 from, engine::Vec2 to, float length);
    /// Sparks on those of the party, or of the five kings, who are in the cast.
    engine::Routine IEHitEffect(int hitCount);
    engine::Routine IEHitEffect_Enemies(int hitCount);
    /// The first actor with that figure; none if it is not in the cast.
    engine::Figure* actor(const std::string& figure) const;
    engine::Figure& addEffect(const std::string& figure, engine::Vec2 at);

    void parts(engine::Binder& b) override;

  private:
    void enter(const Actor& actor);
    /// Plays the beats, then ends the flashback.
    engine::Routine SetupSpeechBubbles();
    engine::Routine showSparks(std::span<const char* const> actors, int passes);

    engine::Part<ReminisceMapManager> map_;
    engine::Part<engine::Node> cast_, effects_;
    std::string m_strKey = "piece of memory";
    const Flashback* flashback_ = nullptr;
};
