#include "ui/widgets/ui_item_card.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIItemCard);

void UIItemCard::parts(Binder& b) {
    b("", m_RatingBgImage)("", m_infoButton)("ItemImage", m_iconImage)("Rate", m_ratingText)("ItemCount", m_itemCountText);
    b("ItemTierLevel", m_itemTierLevelPanel)("ItemTierLevel/Text", m_itemTierLevelText)("EffectPanel", m_EffectPanel);
}

void UIItemCard::onCreated() {
    m_infoButton->clicked.add(this, [this] { showInformation(m_itemData); });
}
