/*
 * Shows a skill's icon at a point and runs one timeline that moves it along the offset, fades it
 * out and hides it at the end, which makes it free again.
 */
#include "battle/hud/ui_active_skill_icon_effect.h"

#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(UIActiveSkillIconEffect);

void UIActiveSkillIconEffect::parts(Binder& b) { b("IconImage", m_IconImage); }

void UIActiveSkillIconEffect::SetMoveInfo(float speed, Vec2 offset) {
    m_fMoveSpeed = speed;
    m_EffectOffset = offset;
}

void UIActiveSkillIconEffect::ShowEffect(const std::string& iconName, Vec2 at) {
    node().show();
    m_IconImage->setSprite(iconOf(iconName));
    // At the defaults the icon covers 60 of its 100 units before it is gone. A zero offset takes
    // the second branch, so nothing is divided by zero.
    auto rise = [this, at](float t) {
        const float way = m_EffectOffset.length(), gone = m_fMoveSpeed * m_fAlphaSpreadDelayTime * t;
        node().setPosition(at + m_EffectOffset * (gone < way ? gone / way : 1));
        node().opacity = 1 - t;
    };
    // An earlier run would go on moving the icon and hide it too soon.
    rising_.stop();
    rising_ = Timeline().ramp(m_fAlphaSpreadDelayTime, rise).call([this] { EffectComplate(); }).play(*this);
}
