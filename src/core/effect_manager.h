#pragma once
#include <map>

#include "core/pooling_object.h"

/// Holds pooled effects by name. An entry reads as none once its effect is back in the pool.
class EffectManager : public engine::Component {
  public:
    std::map<std::string, engine::Ref<PoolingObject>> m_EffectObjectsDic;
    bool m_bRenderEffect = true, m_bInitialized = false;

    void Init() { m_bRenderEffect = m_bInitialized = true; }
};
