#include "ui/widgets/ui_top_etc_item.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/items.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "ui/neighbours.h"

using namespace engine;

COMPONENT(UITopEtcItem);

void UITopEtcItem::Setup(const ItemDataBase* itemdatabase) {
    auto* item = dynamic_cast<const ETCItemDataBase*>(itemdatabase);
    if (!item) return;
    m_ETCItemDataBase = item;
    m_iconImage->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, item->icon_name));
    refresh();
}

double UITopEtcItem::amount() const { return m_ETCItemDataBase ? neighbours().itemCount(m_ETCItemDataBase->id) : 0; }
