#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
struct CharacterData;

/// One fighter's bar in the damage meter.
class UIDPSCard : public engine::Component {
  public:
    void Setup(const CharacterData* fighter);
    /// `fRate` is the fighter's share of all damage, from 0 to 1.
    void SetDamage(double dDamage, float fRate);
    const CharacterData* m_CharacterData = nullptr;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_iconImage, m_gaugeImage;
    engine::Part<engine::Text> m_damageText;
};
