#pragma once
#include "core/pooling_object.h"
#include "data/items.h"
#include "engine/tree/node.h"

struct DropItemData;

/// Coins or items thrown from a dead monster: they fly in an arc, then fade or fly to a HUD button. Visual only; the
/// reward is already granted.
class ThrowEffect : public PoolingObject {
  public:
    /// From the pool, by the key of a template of `battle/BattleEffects.xml`.
    static ThrowEffect* show(const std::string& key, engine::Vec2 from, float scale = 1,
                             const ItemDataBase* item = nullptr);

    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void start(engine::Vec2 from, float scale);
    void showItem(const ItemDataBase& item);
    engine::Vec2 goal() const;

    engine::Vec2 m_RandomMin, m_RandomMax;                  ///< the landing area, relative to the start
    float flight_ = 0.5f, rest_ = 1, last_ = 1, time_ = 0;  ///< seconds in the air, on the ground, and on the way out
    std::string button_;                                    ///< name of the HUD button that the pieces fly to
    engine::Part<engine::Node> bag_;                        ///< that button
    std::vector<engine::Vec2> landings_;
};

// The throws by name.

struct ThrowCoinEffect {
    /// A golden monster throws bars of gold, twice as large.
    static void ShowEffect(engine::Vec2 from, bool isPigGold);
};

struct ThrowItemEffect {
    /// Throws whatever icons the pooled burst carries.
    static void ShowEffect(engine::Vec2 from);
    /// Throws the icons of these items, and coins in the places that are left.
    static void ShowEffect(const std::vector<DropItemData>& dropItemDatas, engine::Vec2 from);
};

struct InGameObject_DropItem {
    /// The item lands, rests, and flies to the bag's button.
    static void ThrowItem(const ItemDataBase* itemData, engine::Vec2 from);
    /// The item only lies there for a while.
    static void DropItem(const ItemDataBase* itemData, engine::Vec2 at);
};
