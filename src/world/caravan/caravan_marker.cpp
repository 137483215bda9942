/*
 * Shows the caravan on the map from what the caravan and trade managers report. Setup copies
 * wagon, level and cargo once, so it has to run again when they change. standAt and drive set the
 * position, then both pass a direction to head, which turns the picture.
 */
#include "world/caravan/caravan_marker.h"

#include <ranges>

#include "core/game_manager.h"
#include "engine/base/angle.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(CaravanMarker);

void CaravanMarker::parts(Binder& b) {
    b("ImageParent", holder_);
    b("ImageParent/IconImage", wagon_);
    b("Level/LevelText", level_);
    b("InventoryList", cargo_);
}

void CaravanMarker::Setup() {
    const CaravanManager& caravan = *game().TownManager()->CaravanManager();
    if (const CaravanItemData* wagon = caravan.EquippedCaravanItemData()) wagon_->setSprite("icon/" + wagon->icon_name);
    level_->setText("LV." + std::to_string(game().TownManager()->TradeManager()->level()));
    // With 5 slots and 3 in use, the crates at 0, 1 and 2 show and the last two stay hidden.
    fill(*cargo_, std::views::iota(0, caravan.SlotCount()),
         [&](Node& slot, int index) { slot.find("HasImage")->show(index < caravan.CurrentSlotCount()); });
}

void CaravanMarker::standAt(Vec2 town) {
    node().setPosition(town);
    head({-1, 0});
}

void CaravanMarker::drive(Vec2 from, Vec2 to, float progress) {
    node().setPosition(mix(from, to, progress));
    head(to - from);
}

/// The wagon is drawn facing right. Heading left it is mirrored, so that its wheels stay below.
void CaravanMarker::head(Vec2 direction) {
    // The turn is put on the parent and the mirroring on the icon inside it, so the flip follows
    // the wagon's own axes at whatever angle it drives.
    holder_->setRotation(degreesOf(direction));
    wagon_->node().setScale({1, direction.x < 0 ? -1.f : 1.f});
}
