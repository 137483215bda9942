#pragma once
#include "battle/units/damage.h"
#include "data/items.h"
#include "engine/tree/component.h"

class Character;
class Enemy;

/// Spawns the battlefield's hit sparks, death smoke, and thrown coins and items.
class FieldEffects : public engine::Component {
  public:
    void onCreated() override;

  private:
    void onStruck(Character& whom, const Blow& blow, Character& by);
    void onRewarded(Enemy& enemy, const std::vector<DropItemData>& reward);
};
