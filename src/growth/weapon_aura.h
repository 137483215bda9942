#pragma once
#include <optional>

#include "engine/tree/component.h"

struct EquipItemData;

/// The glow of the heroine's worn weapon, by its tier band; a weapon costume does not hide it. Put it beside a
/// "weapon-aura" figure on a child of her figure: it follows her sword hand.
class WeaponAura : public engine::Component {
  public:
    /// For a figure that is not dressed as the player is. Without a weapon nothing glows.
    void showFor(const EquipItemData* weapon) { chosen_ = weapon; }

    void onLateFrame() override;

  private:
    std::optional<const EquipItemData*> chosen_;
    const EquipItemData* shown_ = nullptr;
};
