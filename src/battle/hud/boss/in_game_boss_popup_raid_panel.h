#pragma once
#include "engine/tree/node.h"

namespace engine {
class Motion;
class Text;
}  // namespace engine
class NightRaid;
class RaidMonster;
struct MonsterData;
struct RaidMonsterData;

/// What a raid adds to the boss HUD: the narration before and after the fight, and the night's kill counter.
class InGameBossPopup_RaidPanel : public engine::Component {
  public:
    /// Called when a foe has spawned; a king is remembered for his lines.
    void SetupRaidBoss(const MonsterData* characterData);
    /// Holds the fight for the opening narration; `begin` runs at the touch that ends it.
    void Setup(std::function<void()> begin);
    int killCount() const;
    /// Despite its name, the seconds that the raid has run so far.
    float GetRemainTime() const;

    void onEnabled() override;
    void onDisabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void openBossRaid(RaidMonster& king, std::function<void()> begin);
    void openNightRaid(std::function<void()> begin);
    void kingSays(const std::string& script, std::function<void()> then);
    void kingFell();

    engine::Part<engine::Node> m_UIKill;
    engine::Part<engine::Text> killText_;
    engine::Part<engine::Motion> killJump_;
    const RaidMonsterData* m_RaidBossMonsterData = nullptr;
    int shownKills_ = 0;
};
