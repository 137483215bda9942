#pragma once
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

/// The road, with the hero on it and the first monster on its way.
struct BattleField : RunningBattle {
    InGameManager& battle = *game().InGameManager();
    Vesperin& hero = *battle.CharacterManager->hero();
    UserManager& saved = *game().UserManager();

    BattleField() { engine::dice().reseed(1); }

    Enemy& monster() { return *battle.EnemyManager->GetCurLiveEnemy(); }
    /// Plays until it is so, or for a minute.
    bool until(const std::function<bool()>& so) {
        for (float t = 0; t < 60 && !so(); t += engine::steadyStep) engine::playFrame(engine::steadyStep);
        return so();
    }
    void meet() {
        ASSERT_TRUE(until([&] { return hero.hasLiveTarget(); }));
    }
    /// The hero strikes once with so much.
    void strikeDown(Enemy& enemy) {
        hero.status.hitRate = 1000;
        enemy.TakeDamage(1e100, eDamageType::eUtil, &hero);
    }
    void enterBoss() {
        ASSERT_TRUE(battle.MoveInGameBossBattle({}));
        ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS && hero.hasLiveTarget(); }));
    }
};
