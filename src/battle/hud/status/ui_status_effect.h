#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class Character;
struct MonsterBuffData;
struct StatusEffectData;

/// The name of an effect that was just received. It rises and fades within a second of the battle's time.
class UIStatusEffectText : public engine::Component {
  public:
    void ShowStatusEffectText(const StatusEffectData& effect);
    void ShowBuffDebuffText(const MonsterBuffData& buff);
    /// Labels stack upwards by their slot.
    void SetPositionByIdx(int idx);
    void SetTextAlpha(float alpha) { node().opacity = alpha; }
    void SetSizeDelta(float width, float height) { node().setSize({width, height}); }
    /// Sets the place from which it rises.
    void SetAnchoredPosition(float x, float y) { node().setPosition(m_StartAnchoredPosition = {x, y}); }
    void Release() { m_fCurTime = 0; }

    void onLateFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void show(const std::string& nameKey, bool harmsParty);

    engine::Part<engine::Text> m_Text;
    engine::Vec2 m_StartAnchoredPosition;
    float m_fCurTime = 0;
};

/// The icon of an effect that a unit carries.
class UIStatusEffectIcon : public engine::Component {
  public:
    void Setup(const StatusEffectData* effect);
    void SetupIcon();
    void ShowStatusEffect(const StatusEffectData& effect);
    void Release();
    const StatusEffectData* m_StatusEffectData = nullptr;  ///< none while the slot is free

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_IconInnerImage;
};

/// The notices over one unit: rising names, and a row of icons unless a hit-point bar already shows them. The effect
/// canvas lends it to a unit; it hides itself once that unit is gone.
class UIStatusEffect : public engine::Component {
  public:
    void Setup(Character* character);
    void AddStatusEffect(Character& character, const StatusEffectData& effect);
    void ReleaseStatusEffect(const StatusEffectData& effect);
    void AddBuffDebuff(Character& character, const MonsterBuffData& buff);
    void Release();
    void SetPosition(engine::Vec2 world);
    const Character* unit() const { return m_Character; }

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    UIStatusEffectIcon* iconOfKind(const StatusEffectData& effect) const;
    /// Shown and in its place; none when all are busy.
    UIStatusEffectText* takeLabel();

    engine::Part<engine::Node> iconList_;
    std::vector<engine::Part<UIStatusEffectIcon>> m_UIStatusEffectIcons;
    std::vector<engine::Part<UIStatusEffectText>> m_UIStatusEffectTexts;
    engine::Ref<Character> m_Character;
};
