#include <numbers>

#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "growth/dresser.h"
#include "online/ranking/ui_ranker_character_card.h"

using namespace engine;

/// The glow of the heroine's worn weapon, by its tier band; a weapon costume does not hide it. Put it beside a
/// "weapon-aura" figure on a child of her figure: it follows her sword hand.
class WeaponAura : public Component {
  public:
    void onLateFrame() override {
        Figure& aura = *node().get<Figure>();
        const auto* ranker = node().above<UIRankerCharacterCard>();  // then she is another player's
        const EquipItemData* weapon = ranker ? ranker->weapon() : visibleWeapon();
        if (weapon != std::exchange(weapon_, weapon))
            aura.setSkins({weapon ? DataManager::GetCharacterWeaponFXSpineSkinName(weapon) : "default"});
        if (!weapon_) return;

        // The node's transform that lays the aura's root on the hand.
        const Node& holder = *node().parent();
        const Matrix local = holder.matrix().inverse() * holder.get<Figure>()->matrixOf("handN") *
                             aura.matrixOf("root").inverse() * node().matrix();
        const Vec2 origin = local * Vec2{}, axis = local * Vec2{1, 0} - origin;
        node().setWorldPosition(holder.matrix() * origin);
        node().setRotation(std::atan2(axis.y, axis.x) * 180 / std::numbers::pi_v<float>);
        node().setScale(std::max(axis.length(), 0.01f));
    }

  private:
    const EquipItemData* weapon_ = nullptr;
};
COMPONENT(WeaponAura);
