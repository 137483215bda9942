#pragma once
#include "data/dungeons.h"
#include "engine/tree/component.h"

/// The rules of a night raid: waves of monsters attack the stone that the party guards, until the time is up.
class NightRaid : public engine::Component {
  public:
    int killCount = 0;  ///< in this raid

    /// Called when the opening narration is over.
    void startWaves();

    void onCreated() override;
    void onFrame() override;

  private:
    void begin();
    void stoneBroken();
    void turnTo(int wave);
    void endWaves();
    const NightRaidMonsterSpawnData* m_NightRaidMonsterSpawnData = nullptr;  ///< the wave that runs
    int wave_ = 0;
    bool wavesRun_ = false;
    size_t more_ = 0;  ///< extra monsters per wave; grows each time a wave outlasts its time
};
