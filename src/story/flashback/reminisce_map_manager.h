#pragma once
#include "engine/tree/node.h"

class BackgroundController;

/// The backdrop of a flashback: the scenery layers of its land.
class ReminisceMapManager : public engine::Component {
  public:
    /// An unknown key changes nothing.
    void SetupMaps(const std::string& key);
    /// Colours the sky as that land's.
    void GenerateMeshColor(const std::string& land);
    /// Moves the layer with the buildings and ruins.
    void SetMeshObjPosition(engine::Vec2 at) { m_ObjTR->setPosition(at); }
    void SetMeshObjScale(engine::Vec2 scale) { m_ObjTR->setScale(scale); }

    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<BackgroundController>> heaven_, land_;
    engine::Part<engine::Node> m_ObjTR, m_FrontTR;
};
