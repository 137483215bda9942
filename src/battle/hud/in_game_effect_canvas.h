#pragma once
#include "battle/hud/pooled_effects.h"
#include "battle/units/damage.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "ui/widgets/ui_speechbubble.h"

namespace engine {
class Camera;
class Figure;
class Particles;
}  // namespace engine
class Character;
class Enemy;
class Stock;
class UIBossKillConcentraionLine;
class UICombo;
class UIFeverInfo;
class UIHPBar;
class UIStatusEffect;
struct MonsterBuffData;
struct StatusEffectData;

/// What floats over the battlefield: damage numbers, hit-point bars, the combo. It subscribes to the battle's events.
class InGameEffectCanvas : public engine::Component {
  public:
    static InGameEffectCanvas* Instance();

    /// In place of the scene's main camera.
    void SetCamera(engine::Camera* camera);
    /// Converts a world position to this canvas, measured from its centre.
    engine::Vec2 GetSpawnWorldPostionToViewPort(engine::Vec2 world) const;
    engine::Vec2 GetWorldToScreenPoint(engine::Vec2 world) const;
    /// Takes back the bubbles, bars and notices, and ends the golden flash.
    void Release();
    /// Fades to black and back. The game type is GT_LOADING until a callback sets the next one.
    void ShowFadeInOut(std::function<void()> atBlack, std::function<void()> atEnd);
    void ShowFadeInOut(std::function<void()> atEnd = nullptr) { ShowFadeInOut(nullptr, std::move(atEnd)); }

    // --- hits and effects ---
    void SetNumberEffect(double amount, engine::Vec2 world, eDamageType type, const Character& by);
    /// Counts a hit beside the monster's head. Without a monster the count ends.
    void AddCombo(const Enemy* enemy);
    void ReleaseCombo();
    /// An icon rises from that point and fades.
    void SetActiveSkillIconEffect(const std::string& iconName, engine::Vec2 world);
    void ShowGoldenFlexEffect() { m_UIGoldenFlexEffect.PlayEffect(); }
    void ReleaseAllGoldenFlexEffect() { m_UIGoldenFlexEffect.Release(); }
    void SetBossKillConcentrationLine(engine::Node* targetObj);
    void SetActiveRunConcentraionLine(bool bActive);

    // --- hit-point bars and status notices (status/canvas_notices.cpp) ---
    /// None when all are in use.
    UIHPBar* GetUnActiveUIHPBar() const;
    /// The bar that shows this unit now, floating or on the boss HUD, or none.
    UIHPBar* shownBarOf(const Character& unit) const;
    /// The same, but a unit whose bar floats in this mode is lent a free one.
    UIHPBar* barOf(Character& unit);
    void ReleaseAllHPBars();
    void ShowStatusEffect(Character& unit, const StatusEffectData& effect);
    void ReleaseStatusEffect(const Character& unit, const StatusEffectData& effect);
    void ShowBuffDebuff(Character& unit, const MonsterBuffData& buff);
    void ReleaseAllStatusEffect();

    // --- speech bubbles (canvas_speech.cpp); none is returned when all are in use ---
    /// Over a unit's head, and inside the screen.
    UISpeechbubble* ShowSpeechBubble(const engine::Figure& who, const std::string& text, Speech look, float seconds);
    void ShowSpeechBubble(const Character& who, const std::string& text, Speech look, float seconds);
    /// Typed out letter by letter.
    void ShowSpeechBubble_Top(engine::Vec2 world, const std::string& text, std::function<void()> typed);
    UISpeechbubble* ShowSpeechBubble_Top_NoAnim(engine::Vec2 world, const std::string& text, Speech look, float seconds,
                                                std::function<void()> closed = nullptr);
    void ShowSpeechBubble_Top_Party_Special_Attack_NoAnim(engine::Vec2 world, const std::string& text, float seconds,
                                                          std::function<void()> closed = nullptr);
    /// All but those that another feature manages.
    void ReleaseSpeechBubbles();

    // --- fever ---
    void ShowFeverInfo();
    /// A spark from a unit to the gauge of the fever.
    void ShowFeverFireFlyEffect(const Character& from, std::function<void()> landed);
    /// A random control point for its curve.
    engine::Vec2 GetFireFlyCenterPosition(engine::Vec2 start, engine::Vec2 end) const;

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void onStruck(Character& whom, const Blow& blow, Character& by);
    void showStageEffects(Enemy& boss);
    UIStatusEffect* noticesOf(const Character& unit) const;

    engine::Part<Stock> numbers_, bars_, notices_, speeches_, fireFlies_, icons_;
    engine::Part<UICombo> m_UICombo;
    engine::Part<UIFeverInfo> m_UIFeverInfo;
    engine::Part<UIBossKillConcentraionLine> m_UIBossKillConcentraionLine;
    engine::Part<engine::Particles> m_UIRunConcentraionLine;
    engine::Ref<engine::Camera> MainCamera;
    UIGoldenFlexEffect m_UIGoldenFlexEffect;
    size_t struck_ = 0;
};
