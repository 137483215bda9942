#pragma once
#include "engine/tree/node.h"
#include "upgrades/collection/collection_category.h"

/// The summary of one category, or of all: bonuses, and how many stars are gained up to the adventurer rank.
class UIEncyclopediaInfoCard : public engine::Component {
  public:
    void Setup(const CollectionCategory* category);
};

/// One encyclopedia row of a category: how far it is, and what it gives.
class UIEncyclopediaStatsInfo : public engine::Component {
  public:
    void Setup(const CollectionCategory& category, const EncyclopediaBaseData& row);
};

/// One tier of a category: its items with their stars, and its rows. The content is drawn once it comes into view.
class UIEncyclopediaCard : public engine::Component {
  public:
    void Setup(const CollectionCategory& category, int level);
    void onFrame() override;

  private:
    void showIfOnScreen();
    const CollectionCategory* category_ = nullptr;
    int m_encyclopediaLevel = 0;
};
