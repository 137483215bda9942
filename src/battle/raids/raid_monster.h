#pragma once
#include "battle/units/enemy.h"

/// A raid boss. It has 500 hit-point bars and grows stronger with each one broken; the score is what was broken in
/// time.
class RaidMonster : public Enemy {
  public:
    static constexpr int m_iMaxHpStep = 500;
    int m_iCurHpStep = m_iMaxHpStep;  ///< hit-point bars left
    int brokenBars() const { return m_iMaxHpStep - m_iCurHpStep; }
    /// Ten thousand for each broken bar, plus the broken share of the current one.
    double score() const;
    int moreBars() const override { return m_iCurHpStep; }

    const RaidMonsterData* king() const { return static_cast<const RaidMonsterData*>(characterData); }

    // His attack pattern. Only the count of objects changes during a raid.
    bool m_bDoubleSpeed = false, m_bRageMode = false;
    int m_iAttackObjectCount = 1, m_iSpecialAttackCount = 1;
    float m_fAttackObjectScale = 1;

    /// Takes hit points; one blow can break several bars.
    void CalcHPAndSetupStatus(double damage);
    void CheckHPAndChangePattern();
    /// Restarts the boss's battle lines from the first.
    void StartRaidBossBattleScript() { said_ = 0; }
    void SetupStatus(bool reset) override;
    void SetupCharacterSpine() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    void begin(eState next) override;
    void during(eState now) override;
    void lose(double hitPoints) override { CalcHPAndSetupStatus(hitPoints); }
    void flinch() override {}
    void fall(std::function<void()> ended) override;

  private:
    float pace() const { return m_bDoubleSpeed ? 2 : 1; }
    void strike();
    void strikeHard();
    void speak();
    engine::Part<SkeletonAnimController> m_LineSkeletonAnim,
        m_ChairSkeletonAnim;  ///< drawn in front of and behind the boss, if it has them
    float waited_ = 0;        ///< seconds of unit time since the last attack
    size_t said_ = 0;
};
