// Steps on the battlefield. Each lets the battle run and freezes it again.
#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/party.h"
#include "battle/units/party_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"
#include "ui/navigation.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

/// Seconds after which a fight that does not end goes back to the usual rules, so that no scene waits for ever.
static constexpr float soloPatience = 8, fightPatience = 45;
/// The fall and its gold are worth a look.
static constexpr float afterKill = 0.8f;

static InGameManager& battle() { return *game().InGameManager(); }
static bool isOnRoad() { return game().m_GameType == EGAME_TYPE::GT_INGAME; }
static bool hasMetEnemy() { return battle().FormationManager->firstArrived(); }
static void freeze() { battle().SetInGameScale(0); }

static void letFight() {
    battle().SetInGameScale(1);
    battle().CharacterManager->RestartAllCharacter();
}

// --- markers and guests ---

static void placeMarker(Scene& scene, const char* key, const Character& beside, float widths) {
    scene.releaseMarker();
    const Vec2 at = beside.node().worldPosition() + Vec2{beside.GetWidth() * widths, 0.25f};
    scene.m_PoolingObject = battle().InGameObjectManager->spawn<PoolingObject>(key, at);
}

static Routine placeAtEnemy(Scene& scene, const char* key, float widths) {
    if (!battle().EnemyManager->GetCurLiveEnemy()) battle().SetInGameScale(1);
    co_await until([] { return battle().EnemyManager->GetCurLiveEnemy() != nullptr; });
    placeMarker(scene, key, *battle().EnemyManager->GetCurLiveEnemy(), widths);
    freeze();
}

Step markerAtEnemy(const char* key) {
    return {[key](Scene& scene) { return placeAtEnemy(scene, key, 1.2f); }};
}

Step markerAtHero(const char* key) {
    return {[key](Scene& scene) -> Routine {
        placeMarker(scene, key, *battle().CharacterManager->hero(), 1);
        co_await seconds(0.8f);
    }};
}

Step releaseMarker() {
    return {[](Scene& scene) -> Routine {
        scene.releaseMarker();
        co_return;
    }};
}

Step guestJoins(int companion) {
    return {[companion](Scene& scene) -> Routine {
        PartyManager& party = *battle().PartyManager;
        if (party.GetParty(companion)) co_return;
        scene.guest = companion;
        party.UnLockParty(static_cast<const PartyData&>(*game().DataManager()->GetCharacterData(companion)));
    }};
}

Step guestLeaves() {
    return {[](Scene& scene) -> Routine {
        scene.dismissGuest();
        co_return;
    }};
}

// --- on the road ---

static Routine walkUp() {
    letFight();
    co_await until(&hasMetEnemy);
    freeze();
}

Step meetEnemy() {
    return {[](Scene&) { return walkUp(); }};
}

Step touchFight(Test done) {
    return {[done](Scene& scene) -> Routine {
        const int kills = battle().kills;
        letFight();
        scene.allowStrikes(true);
        for (float passed = 0; passed < fightPatience; passed += frameTime().step()) {
            if (done ? done() : battle().kills > kills) break;
            co_await nextFrame();
        }
        scene.allowStrikes(false);
        co_await seconds(afterKill);
        freeze();
    }};
}

Step specialAttack(int companion) {
    return {[companion](Scene&) -> Routine {
        Party* star = battle().PartyManager->GetParty(companion);
        if (!star) co_return;
        co_await walkUp();
        const int kills = battle().kills;
        letFight();
        for (auto& other : battle().CharacterManager->m_CharacterList)
            if (other.get() != star) other->Target = nullptr;
        for (float passed = 0; passed < soloPatience && battle().kills == kills; passed += frameTime().step()) {
            star->m_bMustSpecailAttack = true;  // a change of stats clears it
            co_await nextFrame();
        }
        star->m_bMustSpecailAttack = false;
        co_await seconds(afterKill);
        freeze();
    }};
}

// --- bosses ---

static void runBossClock(bool runs) {
    battle().InGameTimeManager->m_bCheckBossChallengeTime = runs;
    findControl("InGameBossPopup", "ChallengeTime")->show(runs);
}

Step meetBoss(const char* marker) {
    return {[marker](Scene& scene) -> Routine {
        while (isOnRoad()) {  // the step before may have pressed the challenge button
            battle().MoveInGameBossBattle({});
            co_await nextFrame();
        }
        if (marker) co_await placeAtEnemy(scene, marker, 0.8f);
        battle().SetInGameScale(1);
        co_await until(&hasMetEnemy);
        runBossClock(false);
        freeze();
    }};
}

Step fightBoss() {
    return {[](Scene& scene) -> Routine {
        auto isUndecided = [] { return hasMetEnemy() && !battle().CharacterManager->hero()->isDead(); };
        letFight();
        runBossClock(false);
        scene.allowStrikes(true);
        for (float passed = 0; passed < fightPatience && isUndecided(); passed += frameTime().step())
            co_await nextFrame();
        if (isUndecided()) runBossClock(true);
        while (isUndecided()) co_await nextFrame();
        scene.allowStrikes(false);

        // The quest fails only back on the road: it would begin again there at once, before the player can grow.
        co_await until(&isOnRoad);
        if (battle().m_bFailedBossChallange) scene.fail();
        freeze();
        co_await seconds(1.1f);  // the road fades in
    }};
}

}  // namespace script
