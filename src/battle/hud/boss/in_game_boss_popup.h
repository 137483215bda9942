#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Motion;
class Text;
}  // namespace engine
class Character;
class Enemy;
class InGameBossPopup_RaidPanel;
struct Blow;
struct BuffStoreProductData;
struct UserDetailBuffStoreProductData;
struct MonsterData;
class UIHPBar;
class UIMonsterProfile;

/// The HUD of boss, dungeon and raid fights: the foe's profile and hit points, the timer and the exit button. What
/// differs between them is in `battle_mode.cpp`.
class InGameBossPopup : public engine::Component {
  public:
    /// Called when a foe has spawned.
    void SetupBoss(Enemy& boss);
    /// The fight begins; a raid first has its narration. Only the first call of a fight counts.
    void Setup();
    /// Runs and shows the countdown, or stops and hides it while a scene plays.
    void SetActiveChallengeTime(bool bActive);
    float TotalBattleTime() const;
    /// The buff icons and the fever gauge also follow their managers by themselves.
    void SetupBuffStoreProduct(const BuffStoreProductData& product, const UserDetailBuffStoreProductData& record);
    void SetupFeverGauge();
    void SetupFever();
    /// Shows the switch of each automatic mode that is on, so that it can be turned off.
    void SetupAuto();
    void OnClickAutoBossChallenge(bool isOn);
    void OnClickContinuousBattle(bool isOn);
    void OnClickReturnButton();
    void OnClickDPSButton();
    void CalcBossRaidScore(double dGained_damage_amount, double dReceived_damage_amount);
    UIHPBar* GetEnemyHPBar() const { return UIEnemyHPBar; }
    engine::Button* GetReturnButton() const { return m_returnButton; }

    engine::Part<InGameBossPopup_RaidPanel> m_RaidPanel;
    const MonsterData* m_EnemyData = nullptr;  ///< the current foe, or the last one
    double m_BestDamage = 0;                   ///< the largest blow of whoever leads the damage meter
    double m_dTotalRaidScore = 0, m_dGained_damage_amount = 0, m_dReceived_damage_amount = 0;

    void onCreated() override;
    void onEnabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupBossBattleTypeName();
    void SetupContentPanel();
    void SetupActiveSkill();
    void SetupEnemyHPBar();
    void SetupPlayerHPBar();
    void SetupBestDamage();
    void OnChangedDamageValue();
    void onStruck(Character& whom, const Blow& blow);
    void onFightOver();
    void showProfile(const Enemy* boss);
    void showLife();
    void showClock();
    void showGameSpeed();

    engine::Part<engine::Text> m_bossBattleTypeNameText, m_ChallengeTimeText, m_BestDamageText, m_GameSpeedText;
    engine::Part<engine::Node> clock_, skills_;
    engine::Part<engine::Motion> m_ChallengeTimeScaleCtrl;
    engine::Part<UIHPBar> UIEnemyHPBar;
    engine::Part<UIMonsterProfile> m_MonsterProfile;
    engine::Part<engine::Button> m_returnButton, m_DPSButton;
    double fullLife_ = 0;  ///< of all foes of this fight, the fallen included
    int shownTime_ = -1;
    bool begun_ = false;
};

/// The stage boss's panel is the HUD itself: a raid only adds its own panel to it.
using InGameBossPopup_StageBossPanel = InGameBossPopup;
