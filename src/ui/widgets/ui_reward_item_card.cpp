/*
 * Fills a reward card in layers: the id overload looks the item up, the pointer overload lets the
 * base card draw it and then adds tier and count, and the skill overload shows just an icon.
 */
#include "ui/widgets/ui_reward_item_card.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

COMPONENT(UIRewardItemCard);

void UIRewardItemCard::Setup(int _itemID, double _count) { Setup(game().DataManager()->GetItemData(_itemID), _count); }

void UIRewardItemCard::Setup(const ItemDataBase* _itemData, double _count) {
    UIItemCard::Setup(_itemData, _count);
    // A null item and goods keep whatever the base Setup made of them.
    if (!_itemData || _itemData->item_type == EITEM_TYPE::IT_GOODS) return;
    if (const auto* tiered = dynamic_cast<const TierItemDataBase*>(_itemData))
        m_itemTierLevelText->setText("T" + std::to_string(tiered->level));
    m_itemCountText->node().show();
    // The cast drops the fraction, so 2.9 is shown as 2.
    m_itemCountText->setText(std::to_string(int64_t(_count)));
}

void UIRewardItemCard::Setup(const PartySkillLevelPerData& partySkillLevelPerData) {
    const ItemDataBase* kept = m_itemData;
    UIItemCard::Setup(nullptr);
    // Put back after the base call, so ItemData() returns the same item as before the skill was
    // shown.
    m_itemData = kept;
    m_iconImage->node().show();
    m_iconImage->setSprite(iconOf(partySkillLevelPerData.icon_name));
}

void UIRewardItemCard::SetRedDot(bool bActive) {
    if (engine::Node* dot = node().find("UIRedDot")) dot->show(bActive);
}
