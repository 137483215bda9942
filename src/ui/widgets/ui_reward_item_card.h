#pragma once
#include "ui/widgets/ui_item_card.h"

struct PartySkillLevelPerData;

/// An item that can be earned: it always says how many, and a dot marks what can be taken now.
class UIRewardItemCard : public UIItemCard {
  public:
    void Setup(int _itemID, double _count);
    void Setup(const ItemDataBase* _itemData, double _count);
    void Setup(const PartySkillLevelPerData& partySkillLevelPerData);
    void SetRedDot(bool bActive);
};
