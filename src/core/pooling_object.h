#pragma once
#include "engine/scene/settings.h"
#include "engine/tree/component.h"

/// A pooled battle object. Its template is in `scenes/Pool.xml`.
class PoolingObject : public engine::Component {
  public:
    std::string Key;
    bool m_bInitalized = false;

    /// Once for each copy, when it is made; not when it is taken.
    virtual void Init() {}
    /// Back into the pool. Whoever still refers to it finds nothing from here on.
    virtual void Release();

    void settings(engine::Settings& s) override { s("key", Key); }

  private:
    friend class ObjectPoolManager;
    bool parked_ = false;
};
