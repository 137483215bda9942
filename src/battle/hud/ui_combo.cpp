/*
 * Writes the hit counter: Setup stores the count, hides the counter at zero and plays the jump on
 * request.
 */
#include "battle/hud/ui_combo.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UICombo);

void UICombo::parts(Binder& b) {
    b("Content", m_RootRect);
    b("Content/Combo/Text", m_ComboText);
    b("Content", jump_);
}

void UICombo::Setup(int ComboValue, bool jumps) {
    m_iCurCombo = ComboValue;
    m_RootRect->show(ComboValue > 0);
    // 9999 still shows as a number; from 10000 on only the text stops.
    m_ComboText->setText(ComboValue > 9999 ? "MAX" : std::to_string(ComboValue));
    if (jumps) jump_->play();
}
