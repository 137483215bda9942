/*
 * Keeps a number on screen in step with amount() by comparing the two each frame, so nobody has to
 * report a change. A difference rewrites the text, restarts the pulse and, where the row has the
 * part for it, plays the change.
 */
#include "ui/widgets/value_counter.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "engine/base/curve.h"
#include "engine/scene/binder.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_change_stat_anim.h"

using namespace engine;

void ValueCounter::parts(Binder& b) {
    b("IconImage", m_iconImage);
    b("Value/Text", m_valueText);
    b.maybe("UIChangeStatAnim", m_UIChangeStatAnim);
}

// Changes made while it was hidden are taken over silently, without pulse or floating text.
void ValueCounter::onEnabled() { SetupValue(); }

void ValueCounter::SetupValue() {
    dCurValue = amount();
    m_valueText->setText(words(dCurValue));
    m_valueText->node().parent()->setScale(1);  // hiding ends a pulse midway
}

void ValueCounter::onFrame() {
    // Taken before SetupValue, which overwrites dCurValue: 120 after 100 gives 20.
    const double change = amount() - dCurValue;
    if (change == 0) return;
    SetupValue();
    static const Curve swell("0:1 0.4:1.25 1:1");
    // Ends a pulse still under way, so that two do not set the same scale.
    pulsing_.stop();
    pulsing_ =
        Timeline().ramp(0.3f, [this](float t) { m_valueText->node().parent()->setScale(swell.at(t)); }).play(*this);
    const std::string text = changeText(change, Measure::Amount);
    if (!m_UIChangeStatAnim || text.empty()) return;
    const auto* colours = game().ResourcesManager();
    m_UIChangeStatAnim->PlayAnim(text, change > 0 ? colours->RiseColor : colours->SystemColor);
}
