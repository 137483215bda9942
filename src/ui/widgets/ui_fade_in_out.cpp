/*
 * Flashes the node's own picture once: ShowFadeInOut shows the node, runs the start callback and
 * hands a Fade its two callbacks; the handle it keeps lets Release stop the flash.
 */
#include "ui/widgets/ui_fade_in_out.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(UIFadeInOut);

void UIFadeInOut::settings(Settings& s) {
    s("colour", m_TargetColor);
    s("length", m_fFadeInOutTimeLength);
}

void UIFadeInOut::ShowFadeInOut() {
    node().show();
    if (OnStartFadeInOut) OnStartFadeInOut();
    // Ends an earlier flash first, so that two never drive the picture together.
    flashing_.stop();
    Fade flash{.colour = m_TargetColor, .delay = 0.2f, .rise = m_fFadeInOutTimeLength, .fall = m_fFadeInOutTimeLength};
    flash.atPeak = [this] { OnFadeOutFinishedFunc(); };
    flash.atEnd = [this] {
        OnFadeInFinishedFunc();
        if (OnEndFadeInOut) OnEndFadeInOut();
    };
    auto& picture = *node().get<Image>();
    picture.colour = m_TargetColor.withAlpha(0);
    flashing_ = flash.play(*this, picture);
}
