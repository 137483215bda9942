/*
 * Plays one touch animation at a given point. PlayTouchEffect shows the layer, moves the effect
 * there and starts its motion; when that finishes, the effect's node is hidden and the layer stays
 * shown.
 */
#include "ui/shared/ui_system_touch_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/motion.h"

using namespace engine;

COMPONENT(UITouchEffect);
COMPONENT(UISystemTouchPopup);

void UITouchEffect::PlayEffect(Vec2 pixels) {
    node().setWorldPosition(pixels);
    StartAnim();
}

void UITouchEffect::StartAnim() {
    node().show();
    Motion& motion = *node().get<Motion>();
    // Set before play, so the handler is there however soon the motion ends.
    motion.finished = [this] { StopEffect(); };
    motion.play();
}

void UISystemTouchPopup::parts(Binder& b) { b("UITouchEffect", m_UITouchEffect); }

void UISystemTouchPopup::PlayTouchEffect(Vec2 mousePositon) {
    node().show();
    m_UITouchEffect->PlayEffect(mousePositon);
}
