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
    void lineUpCrowd();
    void keepCrowdInView();
    void startChant();
    void inviteGuests(Enemy& king);
    void sendLion();
    std::vector<engine::Ref<InGameObject>> crowd_;
    bool chants_ = false;
    float sinceLion_ = 0;  ///< seconds of the battle's time
};
