#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
struct MonsterBuffData;
struct StatusEffectData;

/// A status icon beside a hit-point bar: blue for a buff, red for a debuff, purple for an ailment.
class UIHPBarStatusEffect : public engine::Component {
  public:
    void Setup(const MonsterBuffData& buff);
    void Setup(const StatusEffectData& effect);
    void Release();
    bool Active() const { return node().isShown(); }
    engine::Button& Button() const;
    const MonsterBuffData* MonsterBuff() const { return m_MonsterBuffData; }
    const StatusEffectData* StatusEffect() const { return effect_; }

    void parts(engine::Binder& b) override;

  private:
    void show(const char* colour, const std::string& icon);
    engine::Part<engine::Image> m_BGImage, m_IconImage;
    const MonsterBuffData* m_MonsterBuffData = nullptr;
    const StatusEffectData* effect_ = nullptr;
};
