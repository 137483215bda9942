#pragma once
#include <deque>

#include "core/pooling_object.h"
#include "engine/base/manager.h"
#include "engine/tree/node.h"

/// The pools of battle objects, by key.
class ObjectPoolManager : public engine::Component, public Manager {
  public:
    /// Fills the pool, one template a frame; in developer mode at once.
    void Init() override { Init(10); }
    void Init(int initCount);
    void InitObjects(int initCount);

    /// Takes a copy from the pool into the active scene; null for an unknown key.
    template <class T> T* GetObject(const std::string& key) {
        PoolingObject* taken = take(key);
        return taken ? taken->node().get<T>() : nullptr;
    }
    void ReturnObject(PoolingObject& object);
    PoolingObject* CreateNewObject(const std::string& key);

    std::vector<engine::Part<PoolingObject>> PoolingObjectPrefabList;
    std::unordered_map<std::string, std::deque<engine::Part<PoolingObject>>> PoolingObjectsDic;

  private:
    PoolingObject* take(const std::string& key);
    void park(PoolingObject& object);
    engine::Routine IEInitObjects(int initCount);
    bool m_bInitialized = false;
};
