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

/// The trigger collider on a unit's figure.
using ChildCollider2D = engine::Collider;

/// What a unit does.
enum class eState : int32_t { Idle = 0, Move = 1, Attack = 2, Damaged = 3, Die = 4, Emotion = 5, None = 6 };

/// The battle clock: frame time multiplied by the battle's speed. It stops during a skill cut-in.
engine::Clock& battleTime();

/// How a skill or a status effect changes one stat: first an addition, then a factor.
struct StatChange {
    ESTATUS_TYPE stat;
    double plus = 0, times = 1;
    double Status::*field = nullptr;  ///< in the place of `stat`, for the magic armour, which has no stat type
};

/// A fighting unit: the hero, the fairy, a companion or a monster. It has stats, a target and a state machine.
class Character : public PoolingObject {
  public:
    int ID = 0;
    const CharacterData* characterData = nullptr;
    eCharacterType characterType{};
    eState prevState = eState::None, state = eState::None;

    Status status;  ///< the current stats, recomputed by `SetupStatus`
    double m_curHP = 0;
    engine::Ref<Character> Target;
    bool m_bIsLock = false;  ///< has not joined the party yet

    /// Applies temporary stat changes, replacing earlier ones from the same source.
    void put(const std::string& source, std::vector<StatChange> changes);
    void withdraw(const std::string& source) { put(source, {}); }

    // Actions that status effects block.
    bool m_bBlockNormalAttack = false, m_bBlockSkillAttack = false, m_bBlockTakeDamage = false,
         m_bAntiStatusEffect = false;

    engine::Part<SkeletonAnimController> characterSpine;
    engine::Part<ChildCollider2D> collider;
    enum HitPoint { Head, Body, Foot };
    engine::Vec2 hitPoint(HitPoint which) const;

    /// The unit's own clock: battle time multiplied by its own factor.
    engine::Clock time{&battleTime()};
    void SetupTimeScale(float fTimeScale) { time.scale = fTimeScale; }
    float GetTimeScale() const { return time.scale * (registry_ ? 1 : battleTime().scale); }

    virtual void Setup(int id);
    /// For the arena: with its own modifier registry, and independent of the battle clock.
    void Setup(int id, NumericalControlManager& registry);
    virtual void Setup() {}
    /// Recomputes the stats from base values, items, costumes, modifiers and active effects. A reset also heals.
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

    /// Exits the current state and enters `next`, even if it is the same. A state that the unit does not have changes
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
    /// Applies the temporary stat changes; the last step of every `SetupStatus`.
    Status changed(Status now) const;
    virtual bool knows(eState) const { return true; }
    virtual void begin(eState) {}
    virtual void during(eState) {}
    virtual void end(eState) {}
    /// Called with the old state after the next one has begun.
    virtual void left(eState) {}

    /// Loops a clip until another one is played.
    void loop(const std::string& clip, float speed = 1, float mix = 0.2f);
    /// Plays a clip for `seconds` of unit time. `lands` runs at the clip's "fire" event, or at the end if it has none;
    /// `ended` runs at the end. A change of state cancels both.
    void act(const std::string& clip, float seconds, std::function<void()> ended, std::function<void()> lands = nullptr,
             float mix = 0);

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
