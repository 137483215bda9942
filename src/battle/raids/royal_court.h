#pragma once
#include "engine/tree/component.h"

class Enemy;
class InGameObject;

/// What each king brings to his raid besides himself: a chanting crowd, guests for tea, a walking tower, lions that
/// carry the chandeliers away.
class RoyalCourt : public engine::Component {
  public:
    void onCreated() override;
    void onFrame() override;

  private:
    void lineUpCrowd(Enemy& king);
    void startChant();
    void inviteGuests(Enemy& king);
    void sendLion();
    std::vector<engine::Ref<InGameObject>> crowd_;  ///< until the fight begins and they chant
    float sinceLion_ = 0;                           ///< seconds of the battle's time
};
