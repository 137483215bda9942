#include "core/screen_manager.h"
#include "engine/input/touchable.h"
#include "engine/scene/kinds.h"

using namespace engine;

/// Lets the player drag its node about, but not over the edge of the screen.
class Draggable : public Touchable {
  public:
    bool takesDrags() const override { return true; }
    void onDragBegin(Vec2) override { pushIntoScreen(); }
    void onDrag(Vec2, Vec2 moved) override {
        node().setWorldPosition(node().worldPosition() + moved);
        pushIntoScreen();
    }

  private:
    void pushIntoScreen() {
        ScreenManager::Corners corners;
        Vec2 inside;
        if (!ScreenManager::Instance()->CheckUIElementOutScreen(node(), corners, inside)) node().setPosition(inside);
    }
};
COMPONENT(Draggable);
