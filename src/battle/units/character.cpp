/*
 * Gives fighting units their shared machinery: a state machine, clips whose callbacks are tied to
 * the state that started them, and temporary stat changes. `ChangeState` leads through
 * `State::Begin` to the unit's own `begin`, which may start a clip with `loop` or `act`, and
 * `onFrame` drives the running state. `put` stores changes and has the subclass rebuild its stats,
 * which take effect only if that rebuild ends with `changed`.
 */
#include "battle/units/character.h"

#include "battle/in_game_time_manager.h"
#include "battle/skills/status_effects.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/tree/node.h"
#include "growth/dresser.h"

using namespace engine;

void Character::parts(Binder& b) {
    b("Character", characterSpine);
    b.maybe("Character", collider);
}

// The figure holds a pointer to `time`, so clips follow the unit's speed, also after another clock
// is assigned to it.
void Character::onCreated() { characterSpine->figure().clock = &time; }

void Character::Setup(int id) {
    ID = id;
    characterData = game().DataManager()->GetCharacterData(id);
    if (characterData) characterType = characterData->character_type;
    Setup();
}

void Character::Setup(int id, NumericalControlManager& registry) {
    // Registry and clock are set before `Setup(id)`, since the unit's own setup may already read
    // them.
    registry_ = &registry;
    time = Clock(&frameTime());
    Setup(id);
}

NumericalControlManager& Character::modifiers() const {
    return registry_ ? *registry_ : *game().NumericalControlManager();
}

void Character::SetupCharacterSpine() {
    if (!characterData) return;
    const Outfit outfit = outfitOf(*characterData);
    characterSpine->SetupSkin(outfit.base, outfit.pieces);
}

void Character::Release() {
    if (characterSpine) characterSpine->StopCurAnimation();
    lands_ = nullptr;
    changes_.clear();
    Target = nullptr;
    stateMachine_.Exit();
    // Units that still aim at this one now find no live target.
    state = prevState = eState::Die;
    m_bBlockNormalAttack = m_bBlockSkillAttack = m_bBlockTakeDamage = m_bAntiStatusEffect = false;
    PoolingObject::Release();
}

void Character::put(const std::string& source, std::vector<StatChange> changes) {
    if (changes.empty()) changes_.erase(source);
    else changes_[source] = std::move(changes);
    // Stats are rebuilt rather than undone, so a withdrawn source leaves no remainder.
    SetupStatus(false);
}

Status Character::changed(Status now) const {
    // Sources apply in the order of their names, each on the result of the last. From 100, "a"
    // with plus 10 and times 2 gives 220, then "b" with plus 5 gives 225; the other way round it
    // would be 230.
    for (auto& [source, changes] : changes_)
        for (const StatChange& change : changes)
            if (change.field) now.*change.field = (now.*change.field + change.plus) * change.times;
            else
                now.SetStatusValueByStatusType(
                    change.stat, (now.GetStatusValueByStatusType(change.stat) + change.plus) * change.times);
    return now;
}

double Character::ConvertStatusToDamage(ESTATUS_TYPE statusType) const {
    using enum ESTATUS_TYPE;
    if (statusType == ST_STAMINA || statusType > ST_ANCIENT_SUMMONING) return 0;
    const auto* stat =
        first(game().DataManager()->serializableStatusDetailData.datas, &StatusDetailData::status_type, statusType);
    return stat ? status.GetStatusValueByStatusType(statusType) * stat->convert_damage_rate : 0;
}

void Character::ReceiveStatusEffect(const StatusEffect& effect) { StatusEffects::of(*this).receive(effect); }
void Character::ReleaseStatusEffect(ESTATUS_EFFECT_TYPE type) { StatusEffects::of(*this).end(type); }

void Character::ChangeState(eState next) {
    if (!knows(next)) return;
    // Kept now because `State::Begin` overwrites `state`.
    const eState old = state;
    // Each state object is made on first use and reused. A map does not move its elements, so the
    // pointer stays valid as more are added.
    stateMachine_.SetState(&states_.try_emplace(next, *this, next).first->second);
    left(old);
}

void Character::State::Begin() {
    // Drops the blow of an interrupted clip. This must precede `begin`, which may set a new one
    // through `act`.
    owner.lands_ = nullptr;
    owner.prevState = std::exchange(owner.state, id);
    owner.begin(id);
}

void Character::onFrame() {
    stateMachine_.Execute();
    // Who stands lower stands in front.
    node().order = int(100 - 100 * node().worldPosition().y);
}

void Character::loop(const std::string& clip, float speed, float mix) {
    if (characterSpine) characterSpine->SetAnimation(0, clip, true, speed, mix);
}

void Character::act(const std::string& clip, float seconds, std::function<void()> ended, std::function<void()> lands,
                    float mix) {
    lands_ = std::move(lands);
    if (!characterSpine) return;
    // Without this, repeated actions would pile up listeners.
    characterSpine->EventFunc.remove(this);
    characterSpine->EventFunc.add(this, [this](const PlayingClip&, const std::string& event) {
        // Emptied before the call, so a second "fire" event in the clip does not strike again.
        if (event == "fire" && lands_) std::exchange(lands_, nullptr)();
    });
    const eState doing = state;
    auto completed = [this, doing, ended = std::move(ended)] {
        if (state != doing) return;
        if (lands_) std::exchange(lands_, nullptr)();
        // The state is tested again because the blow just dealt may have changed it.
        if (state == doing && ended) ended();
    };
    characterSpine->PlayFor(clip, seconds, std::move(completed), mix);
}

Vec2 Character::hitPoint(HitPoint which) const {
    // Indexed by `HitPoint`, so both must keep the same order.
    static constexpr const char* bones[] = {"head", "hip", "root"};
    const Figure* figure = characterSpine ? characterSpine->node().get<Figure>() : nullptr;
    return figure ? figure->placeOf(bones[which]) : node().worldPosition();
}

// Without a collider the width is 0, and a shot must then land within its own reach.
float Character::GetWidth() const { return collider ? collider->radius * 2 * collider->node().matrix().scale().x : 0; }
float Character::GetHeight() const { return collider ? collider->radius * 2 * collider->node().matrix().scale().y : 0; }
