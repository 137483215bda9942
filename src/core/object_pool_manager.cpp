/*
 * Keeps copies of template objects in one queue per key, to be used again and again. Init builds
 * the templates below a hidden node and fills the queues; take moves the front copy into the
 * active scene, and ReturnObject puts it at the back again. The parked_ flag tells on which side
 * of this cycle an object is.
 */
#include "core/object_pool_manager.h"

#include "core/game_manager.h"
#include "engine/base/log.h"
#include "engine/scene/build.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(PoolingObject);
COMPONENT(ObjectPoolManager);
MANAGER(ObjectPoolManager, "ObjectPoolManager");

void PoolingObject::Release() { game().ObjectPoolManager()->ReturnObject(*this); }

void ObjectPoolManager::Init(int initCount) {
    // A second call does nothing, so the templates are not built twice.
    if (std::exchange(m_bInitialized, true)) return;
    Node& templates = node().addChild("Templates");
    templates.hide();
    buildFile("Pool", templates);
    for (PoolingObject* one : templates.all<PoolingObject>()) PoolingObjectPrefabList.push_back(one);
    if (game().m_UserDataType == eUserDataType::eNone) InitObjects(initCount);
    else run(IEInitObjects(initCount));
}

void ObjectPoolManager::InitObjects(int initCount) {
    for (auto& original : PoolingObjectPrefabList)
        for (int i = 0; original && i < initCount; i++) CreateNewObject(original->Key);
}

Routine ObjectPoolManager::IEInitObjects(int initCount) {
    for (auto& original : PoolingObjectPrefabList) {
        if (!original) continue;
        for (int i = 0; i < initCount; i++) CreateNewObject(original->Key);
        // Spreads the work over frames: with an initCount of 10, three templates make 10 copies in
        // each of three frames.
        co_await nextFrame();
    }
}

PoolingObject* ObjectPoolManager::CreateNewObject(const std::string& key) {
    auto original = std::find_if(PoolingObjectPrefabList.begin(), PoolingObjectPrefabList.end(),
                                 [&](auto& one) { return one && one->Key == key; });
    if (original == PoolingObjectPrefabList.end()) return nullptr;
    // Made below the hidden templates, so that nothing of it begins to work before it is taken.
    Node* copy = copyOf((*original)->node(), *(*original)->node().parent());
    PoolingObject* made = copy ? copy->get<PoolingObject>() : nullptr;
    if (!made) return nullptr;
    // The key comes first because park files the object under it.
    made->Key = key;
    made->Init();
    park(*made);
    return made;
}

void ObjectPoolManager::park(PoolingObject& object) {
    Node* place = node().find(object.Key);
    // The first object of a key makes the hidden node where parked objects of that key wait.
    if (!place) (place = &node().addChild(object.Key))->hide();
    object.node().hide();
    object.node().moveTo(*place);
    object.parked_ = true;
    PoolingObjectsDic[object.Key].push_back(&object);
}

PoolingObject* ObjectPoolManager::take(const std::string& key) {
    auto found = PoolingObjectsDic.find(key);
    // A key gets its queue when its first copy is parked; without a queue nothing is created here.
    if (found == PoolingObjectsDic.end()) {
        log(node().name + "null " + key);
        return nullptr;
    }
    // A new copy is parked in this same queue, so it is taken from there like the others. A queue
    // that is still empty means that no copy could be made.
    if (found->second.empty()) CreateNewObject(key);
    if (found->second.empty()) return nullptr;
    PoolingObject* taken = found->second.front();
    found->second.pop_front();
    taken->parked_ = false;
    taken->node().moveTo(scenes().active());
    taken->node().show();
    return taken;
}

void ObjectPoolManager::ReturnObject(PoolingObject& object) {
    // A second return must not queue the object twice, or two callers would be given the same one.
    if (object.parked_) return;
    park(object);
    object.node().dropReferences();
}
