/*
 * Supplies the base counter with the saved count of one chosen item; the base polls amount() and
 * does the drawing.
 */
#include "ui/widgets/ui_top_etc_item.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/items.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UITopEtcItem);

void UITopEtcItem::Setup(const ItemDataBase* itemdatabase) {
    // The cast also yields null for a null pointer, so the previous item stays in both cases.
    auto* item = dynamic_cast<const ETCItemDataBase*>(itemdatabase);
    if (!item) return;
    m_ETCItemDataBase = item;
    m_iconImage->setSprite(iconOf(item->icon_name));
    // Takes over the new item's count at once; otherwise the next frame would show the difference
    // between two items as a change.
    SetupValue();
}

const UserDetailItemData* UITopEtcItem::UserDetailItemData() const {
    auto* saved = game().UserManager();
    // Null without a user manager or before an item is set, which amount() counts as 0.
    return saved && m_ETCItemDataBase ? saved->m_UserItemData.GetUserDetailItemData(m_ETCItemDataBase) : nullptr;
}

double UITopEtcItem::amount() const {
    const auto* owned = UserDetailItemData();
    return owned ? owned->count : 0;
}
