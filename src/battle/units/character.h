#pragma once
#include "battle/units/damage.h"
#include "core/figures/skeleton_controller.h"
#include "core/pooling_object.h"
#include "core/state_machine.h"
#include "data/characters.h"
#include "data/skills.h"
#include "engine/world/contacts.h"

class NumericalControlManager;
class SkeletonAnimController;
struct StatusEffect;

/// The trigger on a unit's figure, which tells its owner of contacts.
using ChildCollider2D = engine::Collider;

/// What a unit does.
enum class eState : int32_t { Idle = 0, Move = 1, Attack = 2, Damaged = 3, Die = 4, Emotion = 5, None = 6 };

/// The time of the fight: the frame's, at the speed of the battle. It stands still in a skill cut-in.
engine::Clock& battleTime();

/// What a skill or an ailment makes of one stat: so much more, then so many times as much.
struct StatChange {
    ESTATUS_TYPE stat;
    double plus = 0, times = 1;
    double Status::*field = nullptr;  ///< in the place of `stat`, for the magic armour, which has no stat type
};

/// A fighting unit: the hero, the fairy, a companion or a monster. It knows its stats, whom it fights and what it does,
/// and it strikes by one rule.
class Character : public PoolingObject {
  public:
    int ID = 0;
    const CharacterData* characterData = nullptr;
    eCharacterType characterType{};
    eState prevState = eState::None, state = eState::None;

    Status status;  ///< what counts in the fight, made anew by `SetupStatus`
    double m_curHP = 0;
    engine::Ref<Character> Target;
    bool m_bIsLock = false;  ///< not yet one of the party

    /// Changes its stats for a while, in the place of what that source had changed.
    void put(const std::string& source, std::vector<StatChange> changes);
    void withdraw(const std::string& source) { put(source, {}); }

    // What status effects forbid.
    bool m_bBlockNormalAttack = false, m_bBlockSkillAttack = false, m_bBlockTakeDamage = false,
         m_bAntiStatusEffect = false;

    engine::Part<SkeletonAnimController> characterSpine;
    engine::Part<ChildCollider2D> collider;
    enum HitPoint { Head, Body, Foot };
    engine::Vec2 hitPoint(HitPoint which) const;

    /// The unit's own time: the battle's, by its own factor.
    engine::Clock time{&battleTime()};
    void SetupTimeScale(float fTimeScale) { time.scale = fTimeScale; }
    float GetTimeScale() const { return time.scale * (registry_ ? 1 : battleTime().scale); }

    virtual void Setup(int id);
    /// For the arena: with a registry of its own, and apart from the battle's time.
    void Setup(int id, NumericalControlManager& registry);
    virtual void Setup() {}
    /// From base, items, costumes, modifiers and running effects, each time from scratch. A reset also heals.
    virtual void SetupStatus(bool /*reset*/) {}
    virtual void SetupCharacterSpine();
    virtual void RefillHealPoint() { m_curHP = status.healthPoint; }
    virtual void TakeDamage(double /*amount*/, eDamageType /*type*/, Character* /*by*/) {}
    virtual void Attack() {}
    /// What is left of a blow after this unit's dodge and armour. It changes no hit points.
    Blow DamageCalculate(Blow blow, const Character& by) const { return resolve(blow, by.status, status); }
    /// The damage that one of the primary stats gives; 0 for any other stat.
    double ConvertStatusToDamage(ESTATUS_TYPE statusType) const;

    /// Ignored while it carries an effect of that kind.
    void ReceiveStatusEffect(const StatusEffect& effect);
    void ReleaseStatusEffect(ESTATUS_EFFECT_TYPE type);

    /// Leaves what it does and begins anew, also with the same state. A state that the unit does not know changes
    /// nothing.
    void ChangeState(eState next);
    bool isDead() const { return state == eState::Die; }
    /// It has a target that is still alive.
    bool hasLiveTarget() const { return Target && !Target->isDead(); }

    float GetWidth() const;
    float GetHeight() const;

    void Init() override { m_bInitalized = true; }
    void onCreated() override;
    void Release() override;
    void parts(engine::Binder& b) override;
    void onFrame() override;

  protected:
    /// The game-wide registry, unless it was set up with another.
    NumericalControlManager& modifiers() const;
    /// The last step of every `SetupStatus`.
    Status changed(Status now) const;
    virtual bool knows(eState) const { return true; }
    virtual void begin(eState) {}
    virtual void during(eState) {}
    virtual void end(eState) {}
    /// The next state has begun.
    virtual void left(eState) {}

    /// A clip that goes on until the next one.
    void loop(const std::string& clip, float speed = 1);
    /// A movement of so many seconds of the unit's time. `lands` runs at the clip's moment "fire", or at the end when
    /// it has none; `ended` at the end. Another state drops both.
    void act(const std::string& clip, float seconds, std::function<void()> ended,
             std::function<void()> lands = nullptr);

  private:
    /// A state runs the unit's `begin`, `during` and `end`.
    struct State final : FSM<Character> {
        State(Character& owner, eState id) : owner(owner), id(id) {}
        void Begin() override;
        void Execute() override { owner.during(id); }
        void Exit() override { owner.end(id); }
        Character& owner;
        const eState id;
    };
    std::map<eState, State> states_;
    StateMachine<Character> stateMachine_;

    std::map<std::string, std::vector<StatChange>> changes_;
    std::function<void()> lands_;
    engine::Part<NumericalControlManager> registry_;
};
