/*
 * Turns the right edge of the camera's view into world positions for monsters. The spawn methods
 * start from that edge and from the hero's height, so results follow the camera and must be asked
 * for afresh when it moves. Without a hero the height is 0, without a camera the edge is the
 * origin.
 */
#include "battle/units/spawn_manager.h"

#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/units/character.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/base/random.h"
#include "engine/draw/screen.h"
#include "engine/scene/kinds.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(SpawnManager);

static float heroHeight() {
    const Character* hero = game().InGameManager()->CharacterManager->hero();
    return hero ? hero->node().worldPosition().y : 0;
}

void SpawnManager::SetupFormationToEnermy() {
    const Vec2 edge{GetViewportToWorldPointByInGameCamera().x, 1.5f};
    m_FormationToEnermyDist = (edge - game().InGameManager()->FormationManager->frontLine()).length();
}

Vec2 SpawnManager::GetViewportToWorldPointByInGameCamera(Vec2 viewport) const {
    const Camera* camera = Camera::main();
    const Rect picture = screen().picture();
    return camera ? camera->toWorld({picture.x + viewport.x * picture.w, picture.y + viewport.y * picture.h}) : Vec2{};
}

Vec2 SpawnManager::GetSpawnPosition(const Character& unit, int slot) const {
    return GetSpawnPositionByIdx(slot) + Vec2{unit.GetWidth() / 2, 0};
}

Vec2 SpawnManager::GetSpawnPositionByIdx(int slot) const {
    static constexpr float rows[] = {0, 1.5f, -1.5f};
    if (slot < 0 || slot >= 9) return {};
    const float beyond = GetViewportToWorldPointByInGameCamera().x + 0.1f;
    // Slot 4 is column 4 / 3 = 1 and row 4 % 3 = 1: 3.5 further out than the first column and 1.5
    // above the hero.
    return {beyond + 3.5f * float(slot / 3), heroHeight() + rows[slot % 3]};
}

Vec2 SpawnManager::GetNightBattleSpawnPosition(const Character& unit) const {
    // A random x of -1 shifts by -3, which cancels the 3 added here and leaves the middle half a
    // width beyond the edge.
    const Vec2 middle{GetViewportToWorldPointByInGameCamera().x + unit.GetWidth() / 2 + 3, heroHeight()};
    return middle + dice().insideCircle() * Vec2{3, 1.2f};  // the road is no wider
}
