#pragma once
#include "battle/units/character.h"
#include "data/monsters.h"
#include "data/stages.h"

struct Foes;

/// A monster. It spawns off screen, approaches while the party runs, and deals damage at the end of each attack clip.
class Enemy : public Character {
  public:
    /// Ready for one fight.
    void Setup(const Foes& as);
    void SetupStatus(bool reset) override;
    void SetupCharacterSpine() override;
    void TakeDamage(double amount, eDamageType type, Character* by) override;
    void Release() override;
    void onFrame() override;

    const MonsterData* row() const { return static_cast<const MonsterData*>(characterData); }
    const KingdomCompositionStageMapData* stageRow() const { return m_KingdomCompositionStageMapData; }
    /// Neither an ordinary monster nor a bodyguard.
    bool isBoss() const;
    /// Lives behind the one that is running out.
    virtual int moreBars() const { return 0; }
    bool m_bCanAttackedTarget = false;  ///< has reached the party
    int m_iTargetLevel = 0;

    /// Once each, for whoever spawned it.
    engine::OneShot<Enemy&> m_DieStartCallback, m_DieCompleteCallback;

  protected:
    bool knows(eState state) const override { return state != eState::Emotion; }
    void begin(eState next) override;
    void during(eState now) override;
    virtual void lose(double hitPoints);
    virtual void flinch();
    virtual const std::string& fall() const { return row()->animation_name_damaged; }

  private:
    double raisedByAttacker(double amount, const Character& by) const;
    void comeCloser();
    const KingdomCompositionStageMapData* m_KingdomCompositionStageMapData = nullptr;
    std::vector<std::string> skins_;
    float redFor_ = 0, shakesFor_ = 0;  ///< seconds left after a hit
};
