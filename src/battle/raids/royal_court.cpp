#include "battle/raids/royal_court.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/spawn_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;
using enum EBOSS_RAID_TYPE;

COMPONENT(RoyalCourt);

constexpr float lionsEvery = 6;
constexpr int perRow = 12, together = 3;  // the thorn king's soldiers

static InGameManager& battle() { return *game().InGameManager(); }
static InGameObjectManager& field() { return *battle().InGameObjectManager; }
static Vec2 view(float x, float y) { return battle().SpawnManager->GetViewportToWorldPointByInGameCamera({x, y}); }

/// A place beside a king who stands at the edge of the view: it comes into sight with him.
static Vec2 behind(const Enemy& king, float away, float up) { return king.node().worldPosition() + Vec2{away, up}; }

/// The king whose raid it is, or none.
static EBOSS_RAID_TYPE host() {
    return game().m_GameType == EGAME_TYPE::GT_INGAME_RAID ? battle().CurrentFight().king : RT_NONE;
}

void RoyalCourt::onCreated() {
    battle().modeChanged.add(this, [this] {
        sinceLion_ = lionsEvery;
        crowd_.clear();
        chants_ = false;
        if (host() == RT_BOSS_RAID_THORN) lineUpCrowd();
    });
    battle().EnemyManager->OnSpawnEnemy.add(this, [this](Enemy& king) {
        switch (host()) {
            case RT_BOSS_RAID_SWEET: return inviteGuests(king);
            case RT_BOSS_RAID_DARK: field().spawn<InGameObject>("InGameObj_MoveTower", behind(king, 3, 0.3f)); return;
            default: return;
        }
    });
}

/// A row is as wide as the view, and a little more, so that nobody is seen to come or go.
static float rowWidth() { return view(1.04f, 0).x - view(-0.04f, 0).x; }

/// In two rows across the view, one on each side of the road.
void RoyalCourt::lineUpCrowd() {
    const float road = battle().SpawnManager->GetSpawnPosition(*battle().CharacterManager->hero(), 0).y;
    for (int i = 0; i < 2 * perRow; i++) {
        const int row = i / perRow, place = i % perRow;
        const Vec2 at{view(-0.04f, 0).x + rowWidth() * (float(place) + 0.5f * float(row)) / perRow,
                      road + (row ? -2.3f : 1.5f)};
        auto* soldier = field().spawn<InGameObject>("InGameObject_ThornKingMonster", at);
        if (!soldier) return;
        crowd_.push_back(soldier);
    }
}

/// The rows pass by while the party runs; whoever leaves on the left joins them again on the right.
void RoyalCourt::keepCrowdInView() {
    for (const Ref<InGameObject>& soldier : crowd_)
        if (soldier && soldier->node().worldPosition().x < view(-0.04f, 0).x)
            soldier->node().setWorldPosition(soldier->node().worldPosition() + Vec2{rowWidth(), 0});
}

/// Behind the hero or the king, a soldier's call would look like theirs and cover their faces.
static bool isHidden(const InGameObject& soldier) {
    auto hides = [at = soldier.node().worldPosition()](const Character* unit) {
        return unit && at.y > unit->node().worldPosition().y && std::abs(at.x - unit->node().worldPosition().x) < 1.5f;
    };
    return hides(battle().CharacterManager->hero()) || hides(battle().EnemyManager->GetCurLiveEnemy());
}

/// Half of them call, the other half answers.
void RoyalCourt::startChant() {
    if (std::exchange(chants_, true)) return;
    int i = 0;
    for (const Ref<InGameObject>& soldier : crowd_) {
        const bool calls = (i % perRow / together + i / perRow) % 2 == 0;
        if (soldier && !isHidden(*soldier)) soldier->PlaySpeechBubble(calls ? "Woo!" : "Ah!", calls ? 0.f : 3.f);
        i++;
    }
}

void RoyalCourt::inviteGuests(Enemy& king) {
    static constexpr const char* guests[5][4] = {{"GummyBear", "IceBear", "GummyBear", "IceBear"},
                                                 {"IceBear", "GummyBear", "IceBear", "GummyBear"},
                                                 {"GummyBear", "IceBear", "GummyBear", "GummyBear"},
                                                 {"IceBear", "GummyBear", "GummyBear", "IceBear"},
                                                 {"GummyBear", "GummyBear", "IceBear", "GummyBear"}};
    static constexpr int weapons[5][4] = {{5, 4, 5, 4}, {4, 5, 5, 4}, {5, 4, 5, 5}, {4, 5, 4, 5}, {5, 5, 4, 5}};
    for (int column = 0; column < 4; column++)
        for (int row = 0; row < 5; row++) {
            // Those behind look over the shoulders of those in front.
            const Vec2 at =
                behind(king, 2.8f + 1.7f * float(column) + 0.85f * float(row % 2), 1.4f - 0.7f * float(row));
            auto* guest = field().spawn<InGameObject>("InGameObject_SweetQueenMonster", at);
            if (!guest) return;
            const std::string kind = guests[row][column];
            const int helmet = 1 + (3 * row + column) % 5;
            guest->Setup(kind);
            guest->node().find(kind)->get<Figure>()->setSkins({"default", kind == "IceBear" ? "color/4" : "",
                                                               "helmet/" + std::to_string(helmet),
                                                               "weapon/" + std::to_string(weapons[row][column])});
        }
}

void RoyalCourt::onFrame() {
    keepCrowdInView();
    if (!battle().InGameTimeManager->m_bCheckBossChallengeTime) return;
    startChant();
    if (host() != RT_BOSS_RAID_LION) return;
    sinceLion_ += battleTime().step();
    if (sinceLion_ >= lionsEvery) sendLion();
}

void RoyalCourt::sendLion() {
    sinceLion_ = 0;
    auto* lion = field().spawn<InGameObject>("InGameObject_ChandelierLion", view(-0.1f, 0.04f));
    if (lion) lion->Move(view(1.1f, 0.04f));
}
