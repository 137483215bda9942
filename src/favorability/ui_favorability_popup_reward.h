#pragma once
#include "favorability/favorability_panel.h"

namespace engine {
class Image;
class Scroll;
}  // namespace engine
class AffectionHeader;

/// One reward row: its step reward, and the level's reward on the first row of a level.
class UIFavorabilityRewardItemCard : public engine::Component {
  public:
    void Setup(const Friendship& friendship, const FavorabilityPerRewardData& row, bool withLevelReward);
    const FavorabilityPerRewardData* m_FavorabilityPerRewardData = nullptr;

    void onCreated() override;
};

/// The reward rows of one favorability level.
class UIFavorabilityRewardCard : public engine::Component {
  public:
    void Setup(const Friendship& friendship, int level);
};

/// The reward tab: a card for each level under a bar of points.
class UIFavorabilityPopup_Reward : public FavorabilityPanel {
  public:
    void OnClickReceivedCumulativeRewardButton(const UIFavorabilityRewardItemCard& card);
    void OnClickReceivedRatingRewardButton(const UIFavorabilityRewardItemCard& card);

    void parts(engine::Binder& b) override;

  private:
    void Setup() override;
    void SetupCards();
    void receive(const Friendship::Reward& reward);

    engine::Part<AffectionHeader> header_;
    engine::Part<engine::Scroll> scroll_;
    engine::Part<engine::Node> m_UIFavorabilityRewardCards, points_;
    engine::Part<engine::Image> m_RewardGaugeImage;
};
