#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Motion;
class Text;
}  // namespace engine
class Character;
class Enemy;
struct MonsterData;
class UIHPBar;
class UIMonsterProfile;

/// What stands around every fight that is won or lost: the foe and what is left of him, the clock, the way out. What
/// differs between the kinds of fight is in the table of battle modes.
class InGameBossPopup : public engine::Component {
  public:
    /// The foe is on his way.
    void SetupBoss(Enemy& boss);
    /// He has reached the party.
    void Setup(Enemy& boss);
    UIHPBar* GetEnemyHPBar() const { return UIEnemyHPBar; }
    const MonsterData* m_EnemyData = nullptr;  ///< who is fought, or was fought last

    void onCreated() override;
    void onEnabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void showLife();
    void showClock();
    engine::Part<engine::Text> m_bossBattleTypeNameText, m_ChallengeTimeText, m_BestDamageText, m_GameSpeedText;
    engine::Part<engine::Node> clock_;
    engine::Part<engine::Motion> m_ChallengeTimeScaleCtrl;
    engine::Part<UIHPBar> UIEnemyHPBar;
    engine::Part<UIMonsterProfile> m_MonsterProfile;
    engine::Part<engine::Button> m_returnButton;
    double m_BestDamage = 0;
    int shownTime_ = -1;
};
