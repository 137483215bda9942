// Steps on the battlefield. Each lets the battle run and freezes it again.
#include "battle/formation_manager.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_ui_manager.h"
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
#include "save/user_manager.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

/// Seconds in which the death and its gold are seen.
static constexpr float afterKill = 1.2f;

static InGameManager& battle() { return *game().InGameManager(); }
static bool isOnRoad() { return game().m_GameType == EGAME_TYPE::GT_INGAME; }
static bool hasMetEnemy() { return battle().FormationManager->firstArrived(); }
static bool isHeroDown() { return battle().CharacterManager->hero()->isDead(); }

// Lifts the freeze and sets the characters going again. The steps that call this freeze the battle
// again at their end, so the talk that follows is not disturbed.
static void letFight(Scene& scene) {
    scene.holdBattle(false);
    battle().CharacterManager->RestartAllCharacter();
}

// --- markers and guests ---

static void placeMarker(Scene& scene, const char* key, const Character& beside, float widths) {
    // The scene remembers a single marker. The old one must be released before m_PoolingObject is
    // overwritten, or nothing would be left to release it by.
    scene.releaseMarker();
    // Shifts the marker sideways in widths of the figure: with a width of 2 and widths of 0.5 it
    // stands 1 beside the figure's position.
    const Vec2 at = beside.node().worldPosition() + Vec2{beside.GetWidth() * widths, 0};
    scene.m_PoolingObject = battle().InGameObjectManager->spawn<PoolingObject>(key, at);
}

static Routine placeAtEnemy(Scene& scene, const char* key, float widths) {
    // In a frozen battle no enemy would come, so the battle runs only when none is alive yet.
    if (!battle().EnemyManager->GetCurLiveEnemy()) letFight(scene);
    co_await until([] { return battle().EnemyManager->GetCurLiveEnemy() != nullptr; });
    placeMarker(scene, key, *battle().EnemyManager->GetCurLiveEnemy(), widths);
    scene.holdBattle(true);
}

Step markerAtEnemy(const char* key) {
    return onRoad({[key](Scene& scene) { return placeAtEnemy(scene, key, 0.5f); }});
}

Step markerAtHero(const char* key) {
    return onRoad({[key](Scene& scene) -> Routine {
        placeMarker(scene, key, *battle().CharacterManager->hero(), 1);
        co_await seconds(0.8f);
    }});
}

Step releaseMarker() {
    return {[](Scene& scene) -> Routine {
        scene.releaseMarker();
        co_return;
    }};
}

// The id must belong to a party member's row, because the cast to PartyData is not checked.
Step guestJoins(int companion) {
    return {[companion](Scene& scene) -> Routine {
        PartyManager& party = *battle().PartyManager;
        // A companion who is already in the party is not noted in scene.guest, and so does not
        // count as a guest.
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

static Routine walkUp(Scene& scene) {
    letFight(scene);
    co_await until(&hasMetEnemy);
    scene.holdBattle(true);
}

Step meetEnemy() { return onRoad({walkUp}); }

Step touchFight(Hint hint, Test done) {
    // The routine reads hint and done from the closure kept in the Step, not from a copy of its
    // own, so the Step has to outlive the run.
    return onRoad({[hint, done](Scene& scene) -> Routine {
        // Taken before the battle runs. Without a done test one more kill ends the fight: starting
        // at 7, it ends at 8. With a done test, kills are not looked at.
        const int kills = battle().kills;
        letFight(scene);
        scene.allowStrikes(true, hint == Hint::Shown);
        while (!isHeroDown() && !(done ? done() : battle().kills > kills)) co_await nextFrame();
        scene.allowStrikes(false);
        // After a defeat the quest fails, and the step waits until the hero stands on the road
        // again before it freezes the battle.
        if (isHeroDown()) {
            scene.fail();
            co_await until([] { return isOnRoad() && !isHeroDown(); });
        }
        co_await seconds(afterKill);
        scene.holdBattle(true);
    }});
}

Step specialAttack(int companion) {
    return onRoad({[companion](Scene& scene) -> Routine {
        Party* star = battle().PartyManager->GetParty(companion);
        // Without the companion the step is left out; waiting for the attack would never end.
        if (!star) co_return;
        co_await walkUp(scene);
        // Counted after walking up, so that kills on the way do not end the step.
        const int kills = battle().kills;
        letFight(scene);
        // With solo, the companion is made to use the special attack and everyone else's normal
        // attack is blocked. Without it, both flags are cleared for the whole list, the companion
        // included.
        auto setStage = [star](bool solo) {
            star->m_bMustSpecailAttack = solo;
            for (auto& one : battle().CharacterManager->m_CharacterList)
                one->m_bBlockNormalAttack = solo && one.get() != star;
        };
        while (battle().kills == kills) {
            setStage(true);  // in every frame: a change of stats or of status effects clears the flags
            co_await nextFrame();
        }
        // Needed after the last kill, since the loop has just set the flags once more and the
        // others would stay blocked.
        setStage(false);
        co_await seconds(afterKill);
        scene.holdBattle(true);
    }});
}

// --- bosses ---

static void stopBossClock() { game().InGameUIManager()->bossHud().SetActiveChallengeTime(false); }

static Routine walkUpToBoss(Scene& scene, const char* marker) {
    scene.holdBattle(false);
    // Asks again in each frame until the game has left the road, so one request that has no effect
    // does not hold up the story.
    while (isOnRoad()) {  // the step before may have pressed the challenge button
        battle().MoveInGameBossBattle({});
        co_await nextFrame();
    }
    if (marker) {
        // The marker needs a living boss to stand beside, and that comes some time after the
        // change of battle.
        co_await until([] { return battle().EnemyManager->GetCurLiveEnemy() != nullptr; });
        placeMarker(scene, marker, *battle().EnemyManager->GetCurLiveEnemy(), 1 / 3.f);
    }
    co_await until(&hasMetEnemy);
    // The clock is stopped before the freeze, so the challenge does not run out during the talk.
    stopBossClock();
    scene.holdBattle(true);
}

Step meetBoss() {
    return onRoad({[](Scene& scene) { return walkUpToBoss(scene, nullptr); }});
}

Step meetFurthestBoss(const char* marker) {
    return onRoad({[marker](Scene& scene) {
        UserMapData& map = game().UserManager()->m_UserMapData;
        // Changes the stage only if the player is not yet at the furthest one.
        if (map.stage != map.maxStage) map.ChangeStage(map.maxStage);
        return walkUpToBoss(scene, marker);
    }});
}

// Must follow meetBoss or meetFurthestBoss: without an enemy already met, the wait below would be
// over at once. Unlike those two it is not marked with onRoad, as it begins inside the boss
// battle.
Step fightBoss() {
    return {[](Scene& scene) -> Routine {
        letFight(scene);
        stopBossClock();
        scene.allowStrikes(true);
        // Ends when the boss is gone or the hero is down; which of the two it was is read from
        // m_bFailedBossChallange later.
        co_await until([] { return !hasMetEnemy() || isHeroDown(); });
        scene.allowStrikes(false);

        // The quest fails only back on the road: it would begin again there at once, before the player can grow.
        co_await until(&isOnRoad);
        if (battle().m_bFailedBossChallange) scene.fail();
        scene.holdBattle(true);
        co_await seconds(1.1f);  // the road fades in
    }};
}

}  // namespace script
