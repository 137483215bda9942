#pragma once
#include "battle/units/character.h"
#include "data/monsters.h"
#include "data/stages.h"

struct DropItemData;
struct MonsterClass;

/// A monster. It spawns off screen, approaches while the party runs, and deals damage at the end of each attack clip.
class Enemy : public Character {
  public:
    /// Resets the monster for one fight.
    void Setup(const MonsterClass& as);
    /// Sets it up again with its current row, level and skins.
    void Setup() override;
    void SetupScale(float multiplier);
    void SetupStatus(bool reset) override;
    void SetupCharacterSpine() override;
    void TakeDamage(double amount, eDamageType type, Character* by) override;
    /// For show only: these fall on the field at its feet.
    void DropItem(const std::vector<DropItemData>& drops);
    /// The same for one that only lies there.
    void DropItem(const DropItemData& drop);
    /// Shows the monster's line when it has reached the party.
    void SetScriptOnField();
    void Release() override;
    void onFrame() override;

    const MonsterData* row() const { return static_cast<const MonsterData*>(characterData); }
    const KingdomCompositionStageMapData* stageRow() const { return m_KingdomCompositionStageMapData; }
    /// Neither an ordinary monster nor a bodyguard.
    bool isBoss() const;
    /// The number of hit-point bars behind the current one.
    virtual int moreBars() const { return 0; }
    bool m_bCanAttackedTarget = false;  ///< has reached the party
    int m_iTargetLevel = 0;

    // The spawner sets these. The first two are called once.
    engine::OneShot<Enemy&> m_DieStartCallback, m_DieCompleteCallback;
    std::function<void(Enemy&)> m_OnTakeDamageCallback;  ///< called after every hit, also a miss

  protected:
    bool knows(eState state) const override { return state != eState::Emotion; }
    void begin(eState next) override;
    void during(eState now) override;
    virtual void lose(double hitPoints);
    virtual void flinch();
    /// Plays its death; `ended` runs when that is over.
    virtual void fall(std::function<void()> ended);
    float fallTime_ = 1.5f;  ///< seconds of its own time, in which it also fades

  private:
    double raisedByAttacker(double amount, const Character& by) const;
    Status SetupStageBuff() const;
    void Damaged();
    void comeCloser();
    const KingdomCompositionStageMapData* m_KingdomCompositionStageMapData = nullptr;
    std::vector<std::string> skins_;
    float redFor_ = 0, shakesFor_ = 0;  ///< seconds left after a hit
};
