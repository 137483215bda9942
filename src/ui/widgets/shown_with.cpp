#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

using namespace engine;

/// Makes its node fade in and out with another one, such as a backdrop with the figure in front of it.
/// `<ShownWith node="path"/>`: the path starts at the parent.
class ShownWith : public Component {
  public:
    void settings(Settings& s) override { s("node", path_); }
    void onLateFrame() override {
        const Node* other = node().parent()->find(path_);
        node().opacity = other && other->isVisible() ? other->opacity : 0;
    }

  private:
    std::string path_;
};
COMPONENT(ShownWith);
