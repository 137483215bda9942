/*
 * Shows a message in its lane, waits, then moves it away while it fades, and hides it. A new
 * message may interrupt one that is still running: the old timeline stops, the new text and
 * callback are set up, and then the callback of the replaced message is called. Release ends a
 * message without calling back.
 */
#include "ui/shared/ui_system_alert_message.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UISystemAlertMessage);

/// A long message gets smaller and takes two lines, to stay in its lane and off the counters beside it.
static void fitInto(Text& text, float width) {
    constexpr float usualSize = 32;
    text.setWidth(width);
    // Tries 32, 30, 28 and so on, and keeps the first size at which the text fits on one line.
    for (float size = usualSize; size >= Text::leastSize; size -= 2) {
        text.setSize(size);
        if (text.lineCount() == 1) return;
    }
    constexpr int wideningSteps = 10;
    // At the last size tried two lines are accepted; a longer text gets 100 more width a step, up
    // to 1000 beyond the lane.
    for (int i = 1; i <= wideningSteps && text.lineCount() > 2; i++) text.setWidth(width + 100.f * float(i));
}

void UISystemAlertMessage::parts(Binder& b) { b("Text", m_AlertText); }

void UISystemAlertMessage::ShowAlertMessage(const std::string& _strText, Colour _color, float _fShowTime,
                                            std::function<void()> _endFunc) {
    auto before = std::exchange(OnEndFunc, {});
    floating_.stop();
    node().show();
    m_AlertText->setText(_strText);
    constexpr float padding = 72;
    fitInto(*m_AlertText, node().parent()->size().x - padding);
    m_AlertText->colour = _color;
    OnEndFunc = std::move(_endFunc);

    const float height = node().size().y;
    auto rise = [this, height](float t) {
        constexpr float length = 0.5f;
        node().setPosition({0, height + 10 + 3 * height * t});
        // With a length of 0.5 this is 1 - 7.5 t²: 0.7 at t = 0.2, and zero from about t = 0.37,
        // before the movement ends.
        node().opacity = std::max(0.f, 1 - 30 * t * t * length * length);  // slowly first, then all at once
    };
    // Undoes the shift and fading an earlier message may have left, since the ramp starts only
    // after the wait.
    rise(0);
    auto end = [this] {
        node().hide();
        OnEndFunc();
    };
    floating_ = Timeline().wait(_fShowTime).ramp(0.5f, rise).call(end).play(*this);
    // Comes last, so that a callback which shows another message replaces a finished setup and is
    // not overwritten by this one.
    before();
}

void UISystemAlertMessage::Release() {
    floating_.stop();
    node().hide();
    OnEndFunc.clear();
}
