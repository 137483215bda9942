/*
 * Gives the buff icons their common parts and one call that sets ring and label together; a
 * derived icon that overrides parts() must call this one too, or these stay unbound.
 */
#include "battle/hud/buffs/ui_buff.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

COMPONENT(UIBuffCard);
COMPONENT(UIGameSpeed);

void UIBuff::parts(engine::Binder& b) {
    b("", m_Button);
    b("IconImage", m_IconImage);
    b("BackImage", m_BackImage);
    b("TimeText", m_timeText);
}

void UIBuff::show(float ring, const std::string& words) {
    m_BackImage->amount = ring;
    m_timeText->setText(words);
}
