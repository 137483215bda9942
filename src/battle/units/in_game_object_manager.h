#pragma once
#include "core/pooling_object.h"
#include "engine/base/vec.h"

class Character;

/// Tracks the props on the battlefield, so that all of them can be cleared at once.
class InGameObjectManager : public engine::Component {
  public:
    std::vector<engine::Ref<PoolingObject>> m_InGameObjects;  ///< in the order in which they came

    void SpawnObject(PoolingObject& inGameObject, engine::Vec2 position);
    /// From the pool, at a place; none for a key that no template has.
    template <class T> T* spawn(const std::string& key, engine::Vec2 position) {
        PoolingObject* taken = take(key);
        if (taken) SpawnObject(*taken, position);
        return dynamic_cast<T*>(taken);
    }
    void Release();
    void Release(PoolingObject& _inGameObject);

    /// The object that the monsters attack instead of the hero, if any.
    Character* guarded() const;

  private:
    PoolingObject* take(const std::string& key);
};
