/*
 * Eases a node towards a fixed offset from its target late in each frame, and its camera, if it
 * has one, towards a set distance.
 */
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/world/camera.h"

using namespace engine;

/// Keeps a camera above and to the right of a sibling node, smoothly: `<FollowCamera target="Hero"/>`.
class FollowCamera : public Component {
  public:
    void onLateFrame() override {
        const Node* target = targetPath_.empty() ? nullptr : node().parent()->find(targetPath_);
        if (!target) return;
        // At damping 20, a frame of 0.01 s covers a fifth of the remaining way; from 0.05 s on the
        // clamp gives 1, so the camera cannot overshoot.
        const float way = clamp01(frameTime().step() * dampTrace);
        node().setWorldPosition(mix(node().worldPosition(), target->worldPosition() + Vec2{3, height}, way));
        if (auto* camera = node().get<Camera>()) camera->distance += (dist - camera->distance) * way;
    }
    void settings(Settings& s) override {
        s("target", targetPath_);
        s("distance", dist);
        s("height", height);
        s("damping", dampTrace);
    }

  private:
    std::string targetPath_;
    float dist = 10, height = 3, dampTrace = 20;
};
COMPONENT(FollowCamera);
