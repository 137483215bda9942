/*
 * Types a text letter by letter by raising the text's `letters` count. `ShowCatpion` resets the
 * state and reveals the first letter at once; `onFrame` then counts down the delay and calls
 * `reveal` for each further one. When no letter is left, `StopCaption` shows everything and runs
 * the end callback.
 */
#include "ui/widgets/ui_caption_text_ctrl.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"

COMPONENT(UICaptionTextCtrl);

void UICaptionTextCtrl::parts(engine::Binder& b) { b("", m_CaptionText); }

void UICaptionTextCtrl::settings(engine::Settings& s) {
    s("delay", m_fDelay);
    s("fast-delay", m_fFastDelay);
    s("text-id", textID);
}

void UICaptionTextCtrl::ShowCatpion(const std::string& text, std::function<void()> OnEnd) {
    SetCaptionText(textID.empty() ? text : nameOf(textID));
    ShowCatpion(std::move(OnEnd));
}

void UICaptionTextCtrl::ShowCatpion(std::function<void()> OnEnd) {
    // Drops the callback of an unfinished text without running it. If the node is inactive, the
    // new `OnEnd` is not kept either.
    ReleaseCaption();
    if (!isActive()) return;
    m_CaptionText->setText(m_strCaption);
    m_CaptionText->letters = 0;
    OnEndCaption = std::move(OnEnd);
    typing_ = true;
    reveal();
}

void UICaptionTextCtrl::ShowCaptionNoAnim(const std::string& text) {
    SetCaptionText(text);
    m_CaptionText->setText(text);
    m_CaptionText->letters = -1;
}

void UICaptionTextCtrl::addEndCallback(std::function<void()> more) {
    OnEndCaption = [first = std::move(OnEndCaption), more = std::move(more)] {
        if (first) first();
        if (more) more();
    };
}

void UICaptionTextCtrl::reveal() {
    // The end comes one delay after the last letter. An empty text ends at once, inside
    // `ShowCatpion`.
    if (m_CaptionText->letters >= m_CaptionText->letterCount()) return StopCaption();
    m_CaptionText->letters++;
    game().SoundManager()->PlayEffectSound("Bexa_dialog_Type_C", false);
    left_ = m_bFastCaption ? m_fFastDelay : m_fDelay;
}

void UICaptionTextCtrl::onFrame() {
    const float step = engine::frameTime().step();
    if (!typing_ || step == 0) return;
    // The next letter comes one frame after the delay has run out.
    if (left_ > 0) left_ -= step;
    else reveal();
}

void UICaptionTextCtrl::StopCaption() {
    if (!typing_) return;
    m_CaptionText->letters = -1;
    // The callback is taken out and typing is switched off before it runs, so it can start another
    // caption without having that one's state wiped.
    auto end = std::exchange(OnEndCaption, nullptr);
    typing_ = false;
    if (end) end();
}

void UICaptionTextCtrl::ReleaseCaption() {
    typing_ = false;
    OnEndCaption = nullptr;
}
