#pragma once
#include "engine/tree/node.h"

/// The backdrop of a flashback: the scenery layers of its land.
class ReminisceMapManager : public engine::Component {
  public:
    /// An unknown key changes nothing.
    void SetupMaps(const std::string& key);
    /// Moves the layer with the buildings and ruins.
    void SetMeshObjPosition(engine::Vec2 at) { m_ObjTR->setPosition(at); }
    void SetMeshObjScale(engine::Vec2 scale) { m_ObjTR->setScale(scale); }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ObjTR;
};
