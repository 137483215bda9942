#pragma once
#include "data/dungeons.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

struct RaidMonsterData;

/// The state that dungeons and raids share: which raids are unlocked and open, the score of the boss raid, and the
/// world benefits of the monster maps.
class DungeonManager : public engine::Component {
  public:
    static constexpr const char* m_RaidDungeonkeyword = "Memories of the Lion King";
    static constexpr const char* m_NightDungeonkeyword = "night raid";

    /// Once each time the battle scene comes up.
    void Setup();
    void onFrame() override;
    void settings(engine::Settings& s) override;

    // --- what is open ---
    engine::Event<> OnChangedDungeons;  ///< an unlock, the open boss raids, or whether the night raid can be entered
    bool CanChallangeRaidDungeon() const { return m_bOpendChallangeRaidDungeon; }
    bool CanChallangeNightDungeon() const { return m_bCanChallangeNightDungeon; }
    /// The raid boss that can be fought now: the first open raid in table order.
    const RaidMonsterData* GetOpenedBossRaidMonstData() const;
    const BossRaidData* GetOpenedBossRaidData(EBOSS_RAID_TYPE king) const;

    // --- the boss raid that is being fought, or was fought last ---
    double BossRaidDamageScore = 0;
    int BossRaidDamagedHpBar = 0;
    /// A ranked score is saved when the fight is over, if it is the player's best.
    void BossRaidReduceMonsterHP(int reducehpBar, float reduce, bool isRankUpdate);

    // --- the monster maps (world_benefits.cpp) ---
    const std::vector<MonsterAppearsRewardData>& GetMonsterAppearsRewardDataList() const;
    const MonsterAppearsRewardData* GetMonsterAppearsRewardData(int world_level) const;
    /// The last benefit that is in effect.
    const MonsterAppearsRewardData* CurrentMonsterAppearsRewardData() const;
    /// A point for each difficulty of each map.
    int MonsterAppearsTotalLevelPoint() const;
    int MonsterAppearsCurrentLevelPoint() const;
    /// One more difficulty of this map is won. The last one of a world opens the next world.
    void ClearMonsterAppearsDungeonStageLevel(const MonsterAppearsMapData* map);

    engine::Event<> rapidBattleRenewed;  ///< raised when a new day resets the free use and the scrolls' uses

  private:
    void DungeonSetup();
    void UpdateNightRaidDungeon();
    void UpdateRaidDungeon();
    void OnChangedDungeonValues();
    void SetupMonsterAppears();
    void saveRankedScore();

    bool m_bOpendChallangeRaidDungeon = false, m_bOpendChallangeNightDungeon = false;
    bool m_bCanChallangeNightDungeon = false;
    std::vector<const BossRaidData*> m_OpenBossRaidDataList;
    int testTimeStamp = 0;   ///< seconds added to the clock for the daily windows; a setting of the scene
    int64_t lookedAt_ = 0;   ///< the second for which the open raids were last worked out
    float rankedScore_ = 0;  ///< not saved yet
};

DungeonManager& dungeons();
