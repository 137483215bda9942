#pragma once
#include "engine/scene/settings.h"
#include "engine/tree/component.h"

/// A pooled battle object. Its template is in `scenes/Pool.xml`.
class PoolingObject : public engine::Component {
  public:
    std::string Key;
    bool m_bInitalized = false;

    /// Called once when a copy is created, not each time it is taken from the pool.
    virtual void Init() {}
    /// Returns it to the pool. Every `Ref` to it becomes null.
    virtual void Release();

    void settings(engine::Settings& s) override { s("key", Key); }

  private:
    friend class ObjectPoolManager;
    bool parked_ = false;
};
