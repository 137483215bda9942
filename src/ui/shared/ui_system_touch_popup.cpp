#include "ui/shared/ui_system_touch_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/motion.h"

using namespace engine;

COMPONENT(UISystemTouchPopup);

void UISystemTouchPopup::parts(Binder& b) { b("UITouchEffect", m_UITouchEffect); }

void UISystemTouchPopup::PlayTouchEffect(Vec2 mousePositon) {
    node().show();
    Node& effect = m_UITouchEffect->node();
    effect.show();
    effect.setWorldPosition(mousePositon);
    m_UITouchEffect->finished = [&effect] { effect.hide(); };
    m_UITouchEffect->play();
}
