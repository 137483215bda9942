#pragma once
#include "battle/units/damage.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "ui/widgets/ui_speechbubble.h"

namespace engine {
class Figure;
class Image;
}  // namespace engine
class Character;
class Enemy;
class Stock;
class UIBossKillConcentraionLine;
class UICombo;
class UIHPBar;

/// What floats over the battlefield: damage numbers, hit-point bars, the combo. It listens to the fight, which knows
/// nothing of it.
class InGameEffectCanvas : public engine::Component {
  public:
    static InGameEffectCanvas* Instance();

    /// Where a point of the battlefield lies on this sheet, seen from its middle.
    engine::Vec2 GetSpawnWorldPostionToViewPort(engine::Vec2 world) const;

    void SetNumberEffect(double amount, engine::Vec2 world, eDamageType type, const Character& by);
    /// An icon rises from that point and fades.
    void SetActiveSkillIconEffect(const std::string& iconName, engine::Vec2 world);
    /// The bar over a unit: its own, or a free one. None when all are in use.
    UIHPBar* barOf(Character& unit);
    void ReleaseAllHPBars();
    /// A fountain of coins over the field.
    void ShowGoldenFlexEffect();
    /// Somebody says something, for a while. None when all bubbles are in use.
    UISpeechbubble* ShowSpeechBubble(const engine::Figure& who, const std::string& text, Speech look, float seconds);
    void ShowSpeechBubble(const Character& who, const std::string& text, Speech look, float seconds);

    void ShowSpeechBubble_Top_NoAnim(engine::Vec2 world, const std::string& text, Speech look, float seconds);

    void SetBossKillConcentrationLine(engine::Node* targetObj);

    /// A spark from a unit to the gauge of the fever.
    void ShowFeverFireFlyEffect(const Character& from, std::function<void()> landed);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void onStruck(Character& whom, const Blow& blow, Character& by);
    engine::Part<Stock> numbers_, bars_, speeches_, fireFlies_, icons_;
    engine::Part<UICombo> m_UICombo;
    engine::Part<UIBossKillConcentraionLine> m_UIBossKillConcentraionLine;
    size_t struck_ = 0;
};
