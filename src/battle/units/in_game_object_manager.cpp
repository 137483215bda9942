/*
 * Takes props from the pool, hangs them under its own node and lists them until they are released.
 * The list also answers which object the monsters should attack.
 */
#include "battle/units/in_game_object_manager.h"

#include "battle/units/character.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(InGameObjectManager);

PoolingObject* InGameObjectManager::take(const std::string& key) {
    return game().ObjectPoolManager()->GetObject<PoolingObject>(key);
}

void InGameObjectManager::SpawnObject(PoolingObject& inGameObject, Vec2 position) {
    inGameObject.node().moveTo(node());
    inGameObject.node().setWorldPosition(position);
    m_InGameObjects.push_back(&inGameObject);
}

void InGameObjectManager::Release() {
    // The list is emptied before the loop, so a release that touches it cannot disturb the
    // iteration.
    for (auto& object : std::exchange(m_InGameObjects, {}))
        if (object) object->Release();
}

void InGameObjectManager::Release(PoolingObject& _inGameObject) {
    // Only a listed object is released, so a second call for it does nothing.
    if (std::erase_if(m_InGameObjects, [&](auto& o) { return o.get() == &_inGameObject; })) _inGameObject.Release();
}

Character* InGameObjectManager::guarded() const {
    // The earliest arrival that is a Character wins.
    for (auto& object : m_InGameObjects)
        if (auto* one = dynamic_cast<Character*>(object.get())) return one;
    return nullptr;
}
