#include "battle/raids/royal_court.h"

#include "battle/enemy.h"
#include "battle/enemy_manager.h"
#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_object.h"
#include "battle/in_game_object_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/spawn_manager.h"
#include "battle/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;
using enum EBOSS_RAID_TYPE;

COMPONENT(RoyalCourt);

constexpr float lionsEvery = 6;

static InGameManager& battle() { return *game().InGameManager(); }
static InGameObjectManager& field() { return *battle().InGameObjectManager; }
static Vec2 view(float x, float y) { return battle().SpawnManager->GetViewportToWorldPointByInGameCamera({x, y}); }

/// The king whose raid it is, or none.
static EBOSS_RAID_TYPE host() {
    return game().m_GameType == EGAME_TYPE::GT_INGAME_RAID ? battle().CurrentFight().king : RT_NONE;
}

void RoyalCourt::onCreated() {
    battle().modeChanged.add(this, [this] {
        sinceLion_ = lionsEvery;
        if (host() == RT_BOSS_RAID_THORN) lineUpCrowd();
    });
    battle().EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& king) { accompany(king); });
}

/// Two rows along the road. Half of them call, the other half answers.
void RoyalCourt::lineUpCrowd() {
    constexpr int perRow = 12, together = 3;
    const float left = view(0, 0).x, width = view(1, 0).x - left;
    const float road = battle().CharacterManager->hero()->node().worldPosition().y;
    for (int i = 0; i < 2 * perRow; i++) {
        const int row = i / perRow, place = i % perRow;
        const Vec2 at{left + width * (float(place) + 0.5f) / perRow, road + (row ? -1.9f : 1.7f)};
        auto* soldier = field().spawn<InGameObject>("InGameObject_ThornKingMonster", at);
        if (!soldier) return;
        const bool calls = (place / together + row) % 2 == 0;
        soldier->PlaySpeechBubble(calls ? "Woo!" : "Ah!", calls ? 0.f : 3.f);
    }
}

void RoyalCourt::accompany(Enemy& king) {
    const Vec2 at = king.node().worldPosition();
    if (host() == RT_BOSS_RAID_DARK) field().spawn<InGameObject>("InGameObj_MoveTower", at - Vec2{king.GetWidth() / 2, 0});
    if (host() != RT_BOSS_RAID_SWEET) return;
    static constexpr const char* guests[5][4] = {{"GummyBear", "IceBear", "GummyBear", "IceBear"},
                                                 {"IceBear", "GummyBear", "IceBear", "GummyBear"},
                                                 {"GummyBear", "IceBear", "GummyBear", "GummyBear"},
                                                 {"IceBear", "GummyBear", "GummyBear", "IceBear"},
                                                 {"GummyBear", "GummyBear", "IceBear", "GummyBear"}};
    for (int column = 0; column < 4; column++)
        for (int row = 0; row < 5; row++)
            if (auto* guest = field().spawn<InGameObject>("InGameObject_SweetQueenMonster",
                                                          at + Vec2{3 + 1.6f * float(column), 1.4f - 0.7f * float(row)}))
                guest->Setup(guests[row][column], {"helmet/" + std::to_string(1 + (row + column) % 5),
                                                   "weapon/" + std::to_string(1 + (row + column) % 2)});
}

void RoyalCourt::onFrame() {
    if (host() != RT_BOSS_RAID_LION || !battle().InGameTimeManager->m_bCheckBossChallengeTime) return;
    sinceLion_ += battleTime().step();
    if (sinceLion_ >= lionsEvery) sendLion();
}

void RoyalCourt::sendLion() {
    sinceLion_ = 0;
    auto* lion = field().spawn<InGameObject>("InGameObject_ChandelierLion", view(-0.1f, 0.04f));
    if (lion) lion->Move(view(1.1f, 0.04f));
}
