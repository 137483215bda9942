/*
 * Small components that add behaviour to the control on their own node. The repeat handlers and
 * the click sound hang on its events, while the press scaling asks it each frame whether it is
 * held. The reminder runs on its own timer, and the grey switch acts only when called.
 */
#include "ui/widgets/button_behaviours.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/toggle.h"

using namespace engine;

COMPONENT(UIButtonCtrl);
COMPONENT(UIButtonAlertCtrl);
COMPONENT(UIButtonSound);
COMPONENT(UIButtonScale);
COMPONENT(UIGrayScale);

void UIButtonCtrl::Setup(Action _pointerDown, Action _pointerUp) {
    Button& button = *node().get<Button>();
    if (_pointerDown) button.repeated.add(this, std::move(_pointerDown));
    if (_pointerUp) button.released.add(this, std::move(_pointerUp));
}

void UIButtonCtrl::ReleaseFuncs() {
    Button& button = *node().get<Button>();
    button.repeated.remove(this);
    button.released.remove(this);
}

void UIButtonAlertCtrl::settings(Settings& s) {
    s("text", m_DefalutExposureAlert);
    s("every", m_fWatingTime);
    s("for", m_fExposureTime);
}
void UIButtonAlertCtrl::parts(Binder& b) { b("UISpeechbubble", m_Speechbubble); }

void UIButtonAlertCtrl::SetCanAlert(bool bCan) {
    m_bCanAlert = bCan;
    if (!bCan) ReleaseAlert();
}

void UIButtonAlertCtrl::ShowAlert(const std::string& _value) {
    if (!m_bCanAlert) return;
    // An alert from a caller restarts the timer too, so it puts off the next reminder.
    m_fCurWatingTime = 0;
    m_Speechbubble->SetSpeech(_value);
}

void UIButtonAlertCtrl::onFrame() {
    if (!m_bCanAlert) return;
    m_fCurWatingTime += frameTime().step();
    // With 180 and 5, the reminder comes just past 180 s and sets the timer back to 0; from 5 s on
    // the bubble is hidden, until the timer passes 180 s again.
    if (m_fCurWatingTime > m_fWatingTime) ShowAlert(ownText(m_DefalutExposureAlert));
    else if (m_fCurWatingTime >= m_fExposureTime) ReleaseAlert();
}

void UIButtonSound::settings(Settings& s) { s("clip", m_ClipName); }
void UIButtonSound::onCreated() {
    auto play = [this] { game().SoundManager()->PlayEffectSound(m_ClipName, false); };
    if (auto* button = node().get<Button>()) button->clicked.add(this, play);
    if (auto* toggle = node().get<Toggle>()) toggle->pressed.add(this, play);
}

void UIButtonScale::onStarted() {
    button_ = node().get<Button>();
    toggle_ = node().get<Toggle>();
}

void UIButtonScale::onFrame() {
    setPressed((button_ && button_->usable && button_->isHeld()) || (toggle_ && toggle_->usable && toggle_->isHeld()));
}

void UIButtonScale::setPressed(bool pressed) {
    // Without this check a held button would take its reduced scale as the default and shrink
    // further each frame: 0.9, then 0.81.
    if (pressed == std::exchange(bIsPress, pressed)) return;
    // Read at the press, so a scale set elsewhere is kept: 1.2 becomes 1.08 and then 1.2 again.
    if (pressed) m_defaultScale = node().scale().x;
    node().setScale(m_defaultScale * (pressed ? 0.9f : 1));
}

void UIGrayScale::settings(Settings& s) { s("amount", m_Amount); }

void UIGrayScale::SetGrayScale() {
    if (auto* image = node().get<Image>()) image->setGrey(m_Amount >= 0.5f);
}
