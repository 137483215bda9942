#pragma once
#include <optional>

#include "data/town.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

/// The sites that the player has freed: what they pay each midnight, and how safe they make the realm. Everything is
/// computed from the saved game when asked.
class OccupationManager : public engine::Component {
  public:
    /// From here on the freed sites pay each midnight.
    void Setup();

    static bool isFreed(const OccupationStageMapData& site);
    /// All of its sites are freed.
    static bool isLiberated(int townId);
    int GetTotalOccupationStageCount() const;
    int GetTotalOccupiedStageCount() const;
    /// The freed sites that count for the safety level: those of the map's worlds.
    int CurrentTotalStageCount() const;

    const std::vector<OccupationMapRewardLevelPerData>& GetOccupationMapRewardLevelPerDataList() const;
    /// The safety level; none when no row reaches down to the number of freed sites.
    const OccupationMapRewardLevelPerData* GetCurrentOccupationMapRewardLevelPerData() const;

    // --- the daily reward ---
    double ContinueRewardFoodAmount() const;
    double ContinueRewardGoldAmount() const;
    /// The balance is capped at the safety level's limit, even if it was higher before.
    void AddCaravanFood(double amount);
    bool ShowOccupiedContinueReward() const;  ///< only in the frame of a payment
    void ShowOccupiedContinueReward(bool show);
    engine::Event<> OnReceivedReward;

    /// Records a won liberation and pays its first reward; a site that is freed already changes nothing.
    void AddRewardStage(const OccupationStageMapData* site);

  private:
    void RewardUpdate();
    double sumOfFreed(double OccupationStageMapData::*amount) const;
    std::optional<uint64_t> paidInFrame_;
};
