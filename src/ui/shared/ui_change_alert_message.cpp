/*
 * Slides in an alert with a new value and its gain, then hides it after a given time. The slide,
 * the counting gain and the hiding are separate timelines, each with its own handle, so one can be
 * stopped or restarted without the others.
 */
#include "ui/shared/ui_change_alert_message.h"

#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIChangeAlertMessage);

void UIChangeAlertMessage::parts(Binder& b) {
    b("ChangeValue/IconImage", m_IconImage);
    b("ChangeValue/MainText", m_MainText);
    b("ChangeValue/SubText", m_SubText);
}

void UIChangeAlertMessage::ShowChangeValueAlertText(const std::string& iconName, double dMainValue, double dSubValue,
                                                    float fShowTime, bool isRefrash) {
    const bool stands = node().isShown();
    if (stands && !isRefrash) {
        // A value no higher than the stored one changes nothing, not even the time left.
        if (dMainValue <= m_dMainValue) return;
        stayFor(fShowTime);
        return countUpTo(dMainValue);
    }
    const float height = node().size().y, from = stands ? 0 : -height;
    node().show();
    if (!stands) m_IconImage->setSprite(iconOf(iconName));
    m_dMainValue = dMainValue;
    m_dSubValue = dSubValue;
    m_MainText->setText(numberText(m_dMainValue, Measure::Amount));
    writeGain();
    // A count left from the earlier alert would go on overwriting the gain just written.
    counting_.stop();
    stayFor(fShowTime);

    rising_.stop();
    auto rise = [this, from, height](float t) {
        // For a fresh alert 100 high, y runs from -100 to 0. Opacity is 0.5 at t = 0.25 and full
        // from about t = 0.35, well before the slide ends.
        node().setPosition({0, from + height * t});
        node().opacity = std::min(1.f, 8 * t * t);
    };
    rising_ = Timeline().ramp(0.5f, rise).play(*this);
}

void UIChangeAlertMessage::writeGain() { m_SubText->setText("(+" + numberText(m_dSubValue, Measure::Amount) + ")"); }

void UIChangeAlertMessage::countUpTo(double value) {
    const double from = m_dSubValue, to = value - m_dMainValue;
    auto count = [this, from, to](float t) {
        m_dSubValue = from + (to - from) * double(t);
        writeGain();
    };
    counting_.stop();
    counting_ = Timeline().ramp(1 / 6.f, count).play(*this);
}

void UIChangeAlertMessage::stayFor(float seconds) {
    // Restarting the wait counts the time from the latest call, so repeated gains keep the alert
    // up.
    staying_.stop();
    staying_ = Timeline().wait(seconds).call([this] { Release(); }).play(*this);
}

void UIChangeAlertMessage::Release() { node().hide(); }
