#pragma once
#include <deque>
#include <functional>

#include "data/player_state.h"

/// The player as the static tables ask for him.
class SavedPlayer : public PlayerState {
  public:
    ECAMP_TYPE campType() const override;
    EBATTLE_STYLE_TYPE battleStyleType() const override;
    int adventurerLevel() const override;
    int fairyResearchPoint() const override;
    std::vector<Unit> units() const override { return fighters ? fighters() : std::vector<Unit>(); }
    std::function<std::vector<Unit>()> fighters;  ///< the battle tells who fights

    const MagicStoneData* addMagicStone(const MagicStoneData& stone) override;
    void restock(EGOODS_TYPE coin, const std::vector<BackStreetProduct>& products) override;
    void renewPotions(const std::vector<PotionPrice>& prices, const std::vector<const PotionItemData*>& shown) override;

  private:
    std::deque<MagicStoneData> stones_;  ///< what was made in this run; screens still show it
};
