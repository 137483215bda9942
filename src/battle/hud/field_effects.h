#pragma once
#include "data/items.h"
#include "engine/tree/component.h"

class Enemy;

/// Spawns the battlefield's hit sparks, death smoke, and thrown coins and items.
class FieldEffects : public engine::Component {
  public:
    void onCreated() override;

  private:
    void onRewarded(Enemy& enemy, const std::vector<DropItemData>& reward);
};
