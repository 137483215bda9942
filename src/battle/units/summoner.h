#pragma once
#include "battle/units/party.h"

namespace engine {
class Image;
}

/// The summoner. Two weapons circle her in opposite directions, and each throws half of her damage as soon as an attack
/// starts.
class Character_Summoner : public Party {
  public:
    void SetupStatus(bool reset) override;
    void SetupCharacterSpine() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void during(eState now) override;
    void strike(Character& target) override;

  private:
    void throwShots(Character& target);
    std::vector<engine::Part<engine::Image>> m_WeaponObjTR;
    float degrees_ = 0;
};
