#pragma once
#include "data/player_state.h"

/// Implements `PlayerState` from the saved game and the battle's units.
class PlayerAsPlayed : public PlayerState {
  public:
    ECAMP_TYPE campType() const override;
    EBATTLE_STYLE_TYPE battleStyleType() const override;
    int adventurerLevel() const override;
    int fairyResearchPoint() const override;
    std::vector<Unit> units() const override;

    const MagicStoneData* addMagicStone(const MagicStoneData& stone) override;
    void restock(EGOODS_TYPE coin, const std::vector<BackStreetProduct>& products) override;
    void renewPotions(const std::vector<PotionPrice>& prices, const std::vector<const PotionItemData*>& shown) override;

  private:
    std::map<int, MagicStoneData> stones_;  ///< those made since the start, by sub id
};
