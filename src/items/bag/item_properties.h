#pragma once
#include "data/items.h"
#include "engine/base/colour.h"
#include "ui/widgets/ui_stats_info.h"

struct ItemDataBase;
struct TierItemDataBase;
struct UserDetailItemData;

/// An extra section of an item's information: its slot's magic stone, its set, or its slot's transcendence. It has
/// rows, or a notice if there is nothing to list.
struct ItemProperty {
    struct Line {
        StatName name;
        std::string value;
        engine::Colour colour{};
    };
    std::string title, sub, heading, notice;  ///< the heading stands over the rows
    std::vector<Line> lines;
};
/// The transcendence slot of an item: the hero's ten slots are equipment first, then accessories.
ETRANSCENDANCE_TYPE slotOfHero(const UserDetailItemData& item);
/// The stats of a tier item, with its enhancement bonus.
std::vector<ItemProperty::Line> statsOf(const TierItemDataBase& item, double bonus);
/// The stats of an owned item.
std::vector<ItemProperty::Line> statsOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// What each step of a costume set gives its wearer.
ItemProperty costumeSetEffect(ECOSTUME_SET_TYPE type, ECOSTUME_ITEM_USE_TYPE wearer);
std::vector<ItemProperty> propertiesOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// The name; a caravan part also names its set.
std::string titleOf(const ItemDataBase& item, const UserDetailItemData& owned);
/// "Equipment/Weapon"
std::string kindOf(const ItemDataBase& item);
