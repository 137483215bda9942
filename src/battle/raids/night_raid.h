#pragma once
#include "data/dungeons.h"
#include "engine/tree/component.h"

/// The rules of a night raid: the monsters come in waves for the stone that the party guards, until the night is over.
class NightRaid : public engine::Component {
  public:
    int killCount = 0;  ///< tonight

    /// The opening narration is over.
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
    size_t more_ = 0;  ///< how many more than the wave says, for each time that it was slower than the clock
};
