/*
 * Holds the player's units together: one list, one shared target and the state changes that go to
 * all of them. Attackers sign in with StartAttack and out with CompleteAttack; when the last one
 * leaves and no target remains, the party walks on or cheers. StopAllCharacter clears the targets
 * on both sides, and RestartAllCharacter sets them again from the first monster that has arrived.
 * Setup must run first, as it fills the list that the other methods go through.
 */
#include "battle/units/in_game_character_manager.h"

#include "battle/battle_mode.h"
#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(InGameCharacterManager);

static InGameManager& battle() { return *game().InGameManager(); }

void InGameCharacterManager::parts(Binder& b) { b("PlayerManager/Vesperin", m_Player); }

void InGameCharacterManager::SetupAvailableCharacterScripts() {
    ItemManager& items = *game().ItemManager();
    // Added before the loop below, so that the listener is in place when the default lines are
    // handed out.
    items.added.add(this, [this](const ItemDataBase& item, double) {
        if (auto* line = dynamic_cast<const CharacterScriptItemData*>(&item)) AddAvailableCharacterScriptData(*line);
    });
    for (const CharacterScriptItemData& line : game().DataManager()->serializableCharacterScriptItemData.datas)
        if (items.GetUserDetailItemData(line.id)) AddAvailableCharacterScriptData(line);
        else if (line.is_default) items.AddItem(&line, 1, false);
}

void InGameCharacterManager::AddAvailableCharacterScriptData(const CharacterScriptItemData& line) {
    // A line already listed is passed over, so linesChanged is sent only when the list has really
    // grown.
    if (std::ranges::count(m_AvailableCharacterScriptItemData, &line)) return;
    m_AvailableCharacterScriptItemData.push_back(&line);
    linesChanged();
}

void InGameCharacterManager::Setup() {
    SetupAvailableCharacterScripts();
    m_CharacterList.clear();
    // Enemies are characters too, so they have to be sorted out of the search.
    for (Character* one : node().all<Character>())
        if (!dynamic_cast<Enemy*>(one)) m_CharacterList.push_back(one);
    auto& changed = game().NumericalControlManager()->statsChanged;
    changed.remove(this);
    // `whose` is a bit mask with one bit for each character type: 5 has bits 0 and 2 set, so it
    // refreshes the units whose type is 0 or 2. Their stats are refreshed without a reset.
    changed.add(this, [this](int whose) {
        for (auto& one : m_CharacterList)
            if (!one->m_bIsLock && (whose & 1 << int(one->characterType))) one->SetupStatus(false);
    });
}

Character* InGameCharacterManager::GetCharacter(const CharacterData& row) const {
    // A locked unit is treated as absent, so callers must expect null.
    for (auto& one : m_CharacterList)
        if (one && one->ID == row.id && !one->m_bIsLock) return one;
    return nullptr;
}

bool InGameCharacterManager::has(const Character& unit) const {
    return std::ranges::any_of(m_CharacterList, [&](auto& one) { return one.get() == &unit; });
}

std::vector<const CharacterData*> InGameCharacterManager::GetCurrentOpenCharacterDatas() const {
    std::vector<const CharacterData*> rows;
    for (auto& one : m_CharacterList)
        if (!one->m_bIsLock && one->node().isShown()) rows.push_back(one->characterData);
    return rows;
}

// --- targets ---

void InGameCharacterManager::SetupTargetMonsterToPlayers(Character* monster, bool resetState) {
    // Only a repeated monster stops here. Null goes on even when the target is already null, so
    // clearing reaches every unit.
    if (monster && monster == m_Target.get()) return;
    m_Target = monster;
    for (auto& one : m_CharacterList) one->Target = monster;
    if (resetState && monster && !monster->isDead()) ChangeAllCharacterState(eState::Idle, false);
}

void InGameCharacterManager::SetupTargetPlayerToEnemies() {
    Character* guarded = battle().InGameObjectManager->guarded();
    SetupTargetCharacterToEnemies(guarded ? guarded : hero());
}

void InGameCharacterManager::SetupTargetCharacterToEnemies(Character* target) {
    for (Enemy* enemy : battle().EnemyManager->live()) enemy->Target = target;
}

void InGameCharacterManager::SetupTargetToEnemy(Character* target, Enemy& enemy) {
    // Null is ignored here and does not clear the target, unlike in SetupTargetCharacterToEnemies.
    // An enemy that is not among the live ones keeps its target too.
    if (target && std::ranges::count(battle().EnemyManager->live(), &enemy)) enemy.Target = target;
}

// --- states ---

void InGameCharacterManager::ChangeAllCharacterState(eState state, bool forced) {
    // `forced` lets the change reach dead units; hidden ones are left out either way.
    for (auto& one : m_CharacterList)
        if (one && one->node().isVisible() && (forced || !one->isDead())) one->ChangeState(state);
}

void InGameCharacterManager::ChangeAllMonstersState(eState state) {
    for (Enemy* enemy : battle().EnemyManager->live()) enemy->ChangeState(state);
}

void InGameCharacterManager::SetupAllCharacterStatus(bool reset) {
    for (auto& one : m_CharacterList)
        if (one && !one->m_bIsLock) one->SetupStatus(reset);
}

void InGameCharacterManager::StartAttack(Character* who) {
    // With null this only drops the entries whose unit is gone, and ends before any follow-up.
    CompleteAttack(nullptr);
    m_CurAttackCharacterList.push_back(who);
}

void InGameCharacterManager::CompleteAttack(Character* who) {
    // Goes on only if something was erased and `who` is given, so a unit that never signed in
    // triggers nothing. All its entries go at once: after two StartAttack calls, one
    // CompleteAttack is enough.
    if (!std::erase_if(m_CurAttackCharacterList, [&](auto& c) { return !c || c.get() == who; }) || !who) return;
    if (m_CurAttackCharacterList.empty() && !m_Target) {
        // The last blow is struck and there is nobody left: on to the next one, or the fight is won.
        if (battleMode().isField) {
            const EnemyManager& monsters = *battle().EnemyManager;
            // Monsters are still listed but none is alive. With two listed and both dead the party
            // waits; with an empty list it walks on, unless the hero is walking already.
            const bool isDying = !monsters.m_EnemyList.empty() && !monsters.GetCurLiveEnemy();
            if (!isDying && hero()->state != eState::Move) Move();
        } else cheerIfWon();
    }
    // Reached after each attacker that signs out, even while others are still striking.
    OnAttackComplate();
}

void InGameCharacterManager::cheerIfWon() {
    // The check of the hero's state keeps a pose that has begun from being started again.
    if (!battleMode().hasRaidPanel && !battle().EnemyManager->GetCurLiveEnemy() && hero()->state != eState::Emotion)
        ChangeAllCharacterState(eState::Emotion, false);
}

void InGameCharacterManager::StopAllCharacter(std::function<void()> then) {
    ChangeAllCharacterState(eState::Idle, false);
    SetupTargetCharacterToEnemies(nullptr);
    ChangeAllMonstersState(eState::Idle);
    // With null the second argument has no effect, as a reset needs a living monster.
    SetupTargetMonsterToPlayers(nullptr, true);
    if (!battleMode().isField) battle().InGameTimeManager->m_bCheckBossChallengeTime = false;
    // The caller's function runs before the event, so its listeners find that work done.
    if (then) then();
    m_OnStopAllCharacter();
}

void InGameCharacterManager::RestartAllCharacter(std::function<void()> then) {
    Enemy* met = battle().FormationManager->firstArrived();
    if (met) {
        SetupTargetPlayerToEnemies();
        // Cleared first, because SetupTargetMonsterToPlayers returns at once for an unchanged
        // target and would then skip both the targets and the reset.
        m_Target = nullptr;
        SetupTargetMonsterToPlayers(met, true);
        // The unforced change to Idle passes over the dead, so a dead hero needs a call of her
        // own.
        if (hero()->isDead()) hero()->ChangeState(eState::Idle);
        if (!battleMode().isField) battle().InGameTimeManager->m_bCheckBossChallengeTime = true;
    } else {
        // Nobody to fight yet: everyone visible walks, and being forced this includes the dead.
        ChangeAllCharacterState(eState::Move, true);
    }
    if (then) then();
    m_OnRestartAllCharacter();
}

void InGameCharacterManager::Release() {
    m_Target = nullptr;
    // Written directly, so no unit changes its state. The monsters' targets stay as they are.
    for (auto& one : m_CharacterList) one->Target = nullptr;
    m_CurAttackCharacterList.clear();
}

// --- time scales ---

void InGameCharacterManager::SetCharacterTimeScale(Character& unit, float scale) {
    if (has(unit)) unit.SetupTimeScale(scale);
}

void InGameCharacterManager::SetAllCharacterTimeScale(float scale) {
    for (auto& one : m_CharacterList) one->SetupTimeScale(scale);
}

void InGameCharacterManager::SetInGameALLCharacterTimeScale(float scale) {
    SetAllCharacterTimeScale(scale);
    // Goes through the whole enemy list and not just the live ones, so dying monsters change speed
    // with the rest.
    for (auto& enemy : battle().EnemyManager->m_EnemyList)
        if (enemy) enemy->SetupTimeScale(scale);
}

// --- levels ---

double InGameCharacterManager::GetCharacterLevelCost(int targetLevel) const {
    return game().DataManager()->calcData.GetCharacterLevelUpGold(heroId, targetLevel);
}

void InGameCharacterManager::CharacterLevelUp(const CharacterData& row, int levels) {
    auto& saved = *game().UserManager();
    // Becomes the new level in the cases below: level 12 raised by 3 makes it 15. At the end
    // `levelled` then carries 15 and `grown` carries 3.
    int reached = levels;
    switch (row.character_type) {
        case eCharacterType::CT_PLAYER:
            reached = saved.m_UserCharacterData.level += levels;
            saved.m_UserCharacterData.send({"level"});
            break;
        case eCharacterType::CT_FAIRY:
            reached = saved.m_UserFairyData.level += levels;
            saved.m_UserFairyData.send({"level"});
            break;
        case eCharacterType::CT_PARTY:
            if (auto* member = saved.m_UserPartyData.GetUserDetailPartyData(row.id)) {
                reached = member->level += levels;
                saved.m_UserPartyData.send({"partyList"});
            }
            break;
        // Other types have no saved level here, so they leave without a refresh or an event.
        default: return;
    }
    // Comes after the saved level is raised, so that the new stats can build on it. A locked or
    // absent unit has just its saved level changed.
    if (Character* unit = GetCharacter(row)) unit->SetupStatus(true);
    levelled(row, reached);
    grown(levels);
}
