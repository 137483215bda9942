#pragma once
#include "engine/widgets/button.h"
#include "ui/widgets/ui_item_card.h"

struct PartySkillLevelPerData;

/// A reward's item card: it always shows the amount, and a dot when it can be claimed.
class UIRewardItemCard : public UIItemCard {
  public:
    void Setup(int _itemID, double _count);
    void Setup(const ItemDataBase* _itemData, double _count);
    void Setup(const PartySkillLevelPerData& partySkillLevelPerData);
    void OnClickButton() { m_infoButton->press(); }
    void SetRedDot(bool bActive);

    engine::Image& IconImage() const { return *m_iconImage; }
    engine::Text& TierLevelText() const { return *m_itemTierLevelText; }
    engine::Text& CountText() const { return *m_itemCountText; }
    const ItemDataBase* ItemData() const { return m_itemData; }
    engine::Button* GetCardButton() const { return m_infoButton; }
};
