/*
 * Shows a short text that rises for a moment and then hides. The overloads set a colour or build
 * the text from a status value, then all go through the plain `PlayAnim`, which restarts the
 * movement.
 */
#include "ui/widgets/ui_change_stat_anim.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIChangeStatAnim);

void UIChangeStatAnim::settings(Settings& s) {
    s("speed", m_MoveSpeed);
    s("time", m_AnimTime);
}
void UIChangeStatAnim::parts(Binder& b) {
    b("Content", m_ContentTR);
    b("Content/Text", m_valueText);
}

void UIChangeStatAnim::PlayAnim(const std::string& _strValue) {
    m_valueText->setText(_strValue);
    m_ContentTR->show();
    // Stops an earlier run, whose final step would otherwise hide the new text too soon.
    rising_.stop();
    // The height is speed times time: 60 and 0.1 make a rise of 6.
    auto rise = [this](float t) { m_ContentTR->setPosition({0, m_MoveSpeed * m_AnimTime * t}); };
    rising_ = Timeline().ramp(m_AnimTime, rise).call([this] { m_ContentTR->hide(); }).play(*this);
}

void UIChangeStatAnim::PlayAnim(const std::string& _strValue, Colour colour) {
    // The colour stays for later calls that give none.
    m_valueText->colour = colour;
    PlayAnim(_strValue);
}

void UIChangeStatAnim::PlayAnim(ESTATUS_TYPE _statusType, double _dValue) {
    const Measure measure = measureOf(_statusType);
    PlayAnim((measure == Measure::Seconds ? "-" : "+") + numberText(_dValue, measure));
}

void UIChangeStatAnim::Release() {
    rising_.stop();
    m_ContentTR->hide();
}
