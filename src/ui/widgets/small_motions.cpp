/*
 * Small components that animate their own node or its children. Most advance a little in `onFrame`
 * from state kept in their fields, while the flip book runs as a routine and the panel switch as a
 * timeline. Settings from the scene give speeds and times, and several have an `auto` switch that
 * decides whether they start by themselves.
 */
#include "ui/widgets/small_motions.h"

#include "engine/base/angle.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIRotateCrtl);
COMPONENT(UISwitchCtrl);
COMPONENT(UITextAlphaCtrl);
COMPONENT(UIPointtoArrow);
COMPONENT(UIScorollText);
COMPONENT(UISwitchPanelCtrl);

void UIRotateCrtl::settings(Settings& s) {
    s("auto", m_bEnableStart);
    s("degrees", m_vec3RotateDir);
    s("speed", m_fRotateSpeed);
}
void UIRotateCrtl::onFrame() {
    // The step is per frame and not scaled by time, so the turning speed follows the frame rate.
    if (m_bRotate) node().setRotation(node().rotation() + m_vec3RotateDir * m_fRotateSpeed);
}

void UISwitchCtrl::settings(Settings& s) {
    s("auto", m_bEnableStart);
    s("loops", m_bLoop);
    s("every", m_fPerSwitchTimeLengt);
}
void UISwitchCtrl::onEnabled() { run(flip()); }
Routine UISwitchCtrl::flip() {
    auto show = [this](size_t shown) {
        for (size_t i = 0; i < node().children().size(); i++) node().children()[i]->show(i == shown);
    };
    // The first round depends on `auto`, each later one on `loops`. The check for children
    // matters: with none, a looping round would never reach `co_await` and would spin forever.
    for (bool again = m_bEnableStart && !node().children().empty(); again; again = m_bLoop) {
        for (size_t i = 0; i < node().children().size(); i++) {
            show(i);
            co_await seconds(m_fPerSwitchTimeLengt);
        }
    }
    // Reached at once without `auto`, or after a single round without `loops`; either way the
    // first child is left showing.
    show(0);
}

void UITextAlphaCtrl::settings(Settings& s) {
    s("auto", m_bStart);
    s("loops", m_bLoop);
    s("to", m_fEndAlphaValue);
    s("speed", m_fSpeed);
}
void UITextAlphaCtrl::parts(Binder& b) { b("", m_Text); }
void UITextAlphaCtrl::onStarted() {
    m_fStartAlphaValue = m_Text->colour.a;
    // The sign points from the start value to the end value: from 1 to 0.2, a speed of 0.8 becomes
    // -0.8.
    m_fSpeed = std::copysign(m_fSpeed, m_fEndAlphaValue - m_fStartAlphaValue);
}
void UITextAlphaCtrl::onFrame() {
    if (!m_bStart) return;
    const auto [least, most] = std::minmax(m_fStartAlphaValue, m_fEndAlphaValue);
    const float alpha = m_Text->colour.a + m_fSpeed * frameTime().step();
    m_Text->colour.a = std::clamp(alpha, least, most);
    // Only a step past a limit turns the fade round. From 0.21, a step of -0.08 gives 0.13, which
    // is shown as 0.2, and the speed changes sign. Without `loops` the fade ends here, after one
    // way.
    if (alpha >= least && alpha <= most) return;
    m_fSpeed = -m_fSpeed;
    m_bStart = m_bLoop;
}

void UIPointtoArrow::settings(Settings& s) {
    s("distance", distance_);
    s("length", m_fCycleTime);
}
void UIPointtoArrow::onFrame() {
    m_fCurCycleTime = std::fmod(m_fCurCycleTime + frameTime().step(), 2 * m_fCycleTime);
    // Rises from 0 to 1 and falls back over two lengths. With a length of 2, the times 1, 2 and 3
    // give 0.5, 1 and 0.5. The length must be above zero.
    const float out = 1 - std::abs(m_fCurCycleTime / m_fCycleTime - 1);
    node().setPosition(defalutPosition + directionOf(node().rotation() - 90) * (distance_ * out));
}

void UIScorollText::settings(Settings& s) {
    s("speed", m_fMoveSpeed);
    s("leftwards", m_bLeftDir);
}
void UIScorollText::parts(Binder& b) {
    b("Text", m_Text);
    b("Start", m_StartRect);
    b("End", m_EndRect);
}
void UIScorollText::ShowScrollText() { m_Text->node().setPosition(m_StartRect->position()); }
void UIScorollText::onFrame() {
    const Vec2 way = m_EndRect->position() - m_Text->node().position();
    const float step = m_fMoveSpeed * frameTime().step();
    // Snapping to the mark when it is within one step prevents overshooting, and also a division
    // by zero once the text has arrived.
    m_Text->node().setPosition(way.length() <= step ? m_EndRect->position()
                                                    : m_Text->node().position() + way * (step / way.length()));
}
void UIScorollText::SetScrollTextValue(const std::string& _value) { m_Text->setText(_value); }
void UIScorollText::SetAlpha(float _alpha) { m_Text->node().opacity = _alpha; }
std::string UIScorollText::ShiftString(std::string t) const {
    if (t.empty()) return t;
    auto startsLetter = [](char byte) { return (byte & 0xC0) != 0x80; };  // in UTF-8
    // The cut is where the new first letter starts, so "abc" becomes "bca" leftwards and "cab"
    // otherwise. It must fall on a lead byte, or a letter of several bytes would be torn apart. A
    // single letter stays as it is.
    const auto cut = m_bLeftDir ? std::find_if(t.begin() + 1, t.end(), startsLetter)
                                : std::find_if(t.rbegin(), t.rend() - 1, startsLetter).base() - 1;
    std::rotate(t.begin(), cut, t.end());
    return t;
}

void UISwitchPanelCtrl::parts(Binder& b) { b("Panels", m_SwitchPanelListTR); }
void UISwitchPanelCtrl::onCreated() {
    // The later child is the one in front. `Panels` needs at least two children.
    auto& panels = m_SwitchPanelListTR->children();
    places_[0] = panels[1]->position();
    places_[1] = panels[0]->position();
    m_FrontPanelName = panels[1]->name;
}
void UISwitchPanelCtrl::SwitchPanel() {
    // Both panels are held by the callback, because `toFront` changes the order of the children
    // half way.
    Part<Node> back = m_SwitchPanelListTR->children()[0], front = m_SwitchPanelListTR->children()[1];
    m_FrontPanelName = back->name;
    auto move = [this, back, front](float t) {
        if (t >= 0.5f) back->toFront();
        front->setPosition(mix(places_[0], places_[1], t));
        back->setPosition(mix(places_[1], places_[0], t));
    };
    switching_.stop();
    switching_ = Timeline().ramp(2.5f, move).play(*this);
}
