/*
 * Runs the night raid around a stone at the left edge of the view. A change of mode resets
 * everything and places the stone; startWaves then lets onFrame send monsters until the fight
 * clock stops. Waves advance by kills or by elapsed time, whichever is sooner, and the breaking of
 * the stone loses the raid.
 */
#include "battle/raids/night_raid.h"

#include "battle/battle_mode.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/raids/shield_stone.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/spawn_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(NightRaid);

constexpr float waveTime = 10;

static InGameManager& battle() { return *game().InGameManager(); }
static bool isNight() { return game().m_GameType == EGAME_TYPE::GT_INGAME_RAID && battleMode().isWonByTime; }

void NightRaid::onCreated() {
    battle().modeChanged.add(this, [this] {
        // Cleared for every mode, so waves cannot run on into the next one.
        wavesRun_ = false;
        if (isNight()) begin();
    });
    battle().killed.add(this, [this](Enemy&) {
        // Those who fall at sunrise are nobody's kills.
        killCount += wavesRun_ && battle().InGameTimeManager->m_bCheckBossChallengeTime;
    });
}

void NightRaid::begin() {
    killCount = wave_ = 0;
    more_ = 0;
    // Forgets the last raid's row, since turnTo keeps the old one when it finds none.
    m_NightRaidMonsterSpawnData = nullptr;
    turnTo(1);
    battle().CharacterManager->ChangeAllCharacterState(eState::Idle, false);
    const Vec2 edge = battle().SpawnManager->GetViewportToWorldPointByInGameCamera({0, 0.5f});
    const float height = battle().CharacterManager->hero()->node().worldPosition().y;
    auto* stone =
        battle().InGameObjectManager->spawn<InGameObject_ShieldStone>("InGameObject_ShieldStone", {edge.x, height});
    if (!stone) return;
    // The width is known only once the stone exists, so it is spawned on the edge and then moved
    // in by half its width.
    stone->node().setWorldPosition({edge.x + stone->GetWidth() / 2, height});
    stone->Setup();
    stone->m_OnDieAction = [this] { stoneBroken(); };
}

/// Nobody of the party can stand any longer, and so the fight is lost.
void NightRaid::stoneBroken() {
    auto& sides = *battle().CharacterManager;
    // Stops the clock first: the deaths that follow are not counted as kills, and the next frame
    // ends the waves.
    battle().InGameTimeManager->m_bCheckBossChallengeTime = false;
    sides.ChangeAllCharacterState(eState::Die, false);
    sides.ChangeAllMonstersState(eState::Idle);
    sides.SetupTargetCharacterToEnemies(nullptr);
    sides.SetupTargetMonsterToPlayers(nullptr, true);
    battle().InGameObjectManager->Release();
}

// --- the waves ---

void NightRaid::startWaves() {
    wavesRun_ = true;
    if (auto* stone = dynamic_cast<InGameObject_ShieldStone*>(battle().InGameObjectManager->guarded()))
        stone->ShowShield();
}

/// Those who have not come yet cry out behind the edge of the view.
void NightRaid::endWaves() {
    wavesRun_ = false;
    // Five bubbles, at heights from 0.3 to 0.7 of the view.
    for (int k = 0; k < 5; k++) {
        const Vec2 edge = battle().SpawnManager->GetViewportToWorldPointByInGameCamera({1, 0.3f + 0.1f * float(k)});
        InGameEffectCanvas::Instance()->ShowSpeechBubble_Top_NoAnim(edge - Vec2{1, 0}, "!!", Speech::White, 0.5f);
    }
}

void NightRaid::turnTo(int wave) {
    wave_ = wave;
    const auto* next = first(game().DataManager()->serializableNightRaidMonsterSpawnData.datas,
                             &NightRaidMonsterSpawnData::target_wave_step, wave);
    // Without a row for this wave the previous one stays in force, though the wave number moves
    // on.
    if (next) m_NightRaidMonsterSpawnData = next;
}

void NightRaid::onFrame() {
    const auto& clock = *battle().InGameTimeManager;
    if (!wavesRun_ || !isNight()) return;
    if (!clock.m_bCheckBossChallengeTime || !m_NightRaidMonsterSpawnData) return endWaves();
    const NightRaidMonsterSpawnData& now = *m_NightRaidMonsterSpawnData;
    // With 5 monsters required and 2 extra, a new one may come while fewer than 7 are listed.
    const bool room = battle().EnemyManager->m_EnemyList.size() < size_t(now.required_wave_monster_count) + more_;
    // With a limit of 60 seconds and 35 left, 25 have passed, which makes it wave 3.
    const int byTheClock = int((battleMode().seconds - clock.m_BossChallengeTime) / waveTime) + 1;
    // Who kills quickly meets the next wave sooner; who does not meets more at once.
    if (killCount > now.kill_count && wave_ < now.end_of_wave_step) turnTo(wave_ + 1);
    // The clock has overtaken the kills, so the crowd grows by one. From the final step on the row
    // stays, but wave_ still follows the clock, so this happens once per wave and not in every
    // frame.
    if (wave_ < byTheClock) {
        more_++;
        if (byTheClock < m_NightRaidMonsterSpawnData->end_of_wave_step) turnTo(byTheClock);
        wave_ = byTheClock;
    }
    if (const Enemy* comer =
            room ? battle().EnemyManager->SpawnNightRaidMonster(*m_NightRaidMonsterSpawnData) : nullptr)
        InGameEffectCanvas::Instance()->ShowSpeechBubble(*comer, "!!!", Speech::White, 0.5f);
}
