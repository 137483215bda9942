#pragma once
#include "engine/tree/component.h"

struct StoreData;

/// Keeps monthly packages running: one pays its gifts every hour until midnight, and can then be taken again.
class StoreManager : public engine::Component {
  public:
    void Setup();
    /// Notes that the player has this package, and starts a monthly one's clock.
    void RecordGrant(const StoreData& package);

    void onStarted() override { Setup(); }
    void onFrame() override;

  private:
    /// False when it is not running, or not any more.
    bool keepPaying(const StoreData& package);

    std::vector<const StoreData*> m_MonthlyStoreData;
};
