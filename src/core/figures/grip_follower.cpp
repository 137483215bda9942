#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

using namespace engine;

/// For what a figure holds: a child of the figure that takes a bone's angle and scale as well as its place.
class GripFollower : public Component {
  public:
    void settings(Settings& s) override { s("bone", bone_); }

    void onLateFrame() override {
        const Node& holder = *node().parent();
        const Matrix grip = holder.get<Figure>()->matrixOf(bone_), local = holder.matrix().inverse() * grip;
        node().setWorldPosition({grip.tx, grip.ty});
        node().setRotation(local.degrees());
        node().setScale(local.scale());
    }

  private:
    std::string bone_;
};

COMPONENT(GripFollower);
