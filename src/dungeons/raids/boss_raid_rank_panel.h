#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
class ToggleGroup;
}  // namespace engine
class RankingBoard;
struct BossRaidRankRewardData;

/// What one band of ranks is paid when the week ends.
class UIRankRewardCard : public engine::Component {
  public:
    void Setup(const BossRaidRankRewardData& data);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> rankText_;
    engine::Part<engine::Node> items_;
};

/// The ranked king's two tabs on the raid screen: the week's ten best, and the rewards by rank.
class BossRaidRankPanel : public engine::Component {
  public:
    void Setup(bool isRaidOpen);
    void selectTab(int index);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupRank();
    void SetupRankingBoard();
    void SetupRankingReward();

    engine::Part<engine::ToggleGroup> tabs_;
    engine::Part<engine::Node> rewards_, rewardRows_;
    engine::Part<RankingBoard> board_;
    int m_iRankTabIdx = 0;
    bool isRaidOpen_ = false;
};
