#pragma once
#include "data/items.h"
#include "engine/base/colour.h"
#include "ui/widgets/ui_stats_info.h"

struct ItemDataBase;
struct TierItemDataBase;
struct UserDetailItemData;

/// One thing that adds to an item: a stone in its place, its set, a stronger slot. It has rows, or a notice where there
/// is nothing.
struct ItemProperty {
    struct Line {
        StatName name;
        std::string value;
        engine::Colour colour{};
    };
    std::string title, sub, heading, notice;  ///< the heading stands over the rows
    std::vector<Line> lines;
};
/// The hero's ten slots count through equipment and accessories.
ETRANSCENDANCE_TYPE slotOfHero(const UserDetailItemData& item);
/// What an item of a tier gives, with the bonus of its reinforcement.
std::vector<ItemProperty::Line> statsOf(const TierItemDataBase& item, double bonus);
/// What one of the player's things gives.
std::vector<ItemProperty::Line> statsOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// What each step of a costume set gives its wearer.
ItemProperty costumeSetEffect(ECOSTUME_SET_TYPE type, ECOSTUME_ITEM_USE_TYPE wearer);
std::vector<ItemProperty> propertiesOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// The name; a caravan part also names its set.
std::string titleOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// "Equipment/Weapon"
std::string kindOf(const ItemDataBase& item);
