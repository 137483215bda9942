/*
 * Runs a dialog whose buttons are handed out one at a time. ShowPopup opens it and sets the words,
 * then the chained calls each show a button and store its action under the same index. A click
 * looks the action up by that index and passes it to answer, which decides whether the notice also
 * closes. Release takes all buttons back and forgets their actions.
 */
#include "ui/shared/notice.h"

#include "core/language_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"

using namespace engine;

void Notice::parts(Binder& b) {
    b("InnerPanel/Title/Text", m_titleText);
    b("InnerPanel/Desc/DescText", m_descText);
    b.each("InnerPanel/Buttons", m_ConfirmButtons);
    if (m_ConfirmButtons.empty()) return;
    // The first child is the cancel button. Taking it out moves the others down: of three
    // children, two confirm buttons remain, with indices 0 and 1.
    m_CancelButton = m_ConfirmButtons.front();
    m_ConfirmButtons.erase(m_ConfirmButtons.begin());
}

void Notice::Init() {
    m_ConfirmFuncs.resize(m_ConfirmButtons.size());
    // The handlers are added here and hold only the index. The action is read at the click, so
    // each question can store new ones without touching the handlers.
    for (size_t i = 0; i < m_ConfirmButtons.size(); i++)
        m_ConfirmButtons[i]->clicked.add(this, [this, i] { OnClickConfirmButton(int(i)); });
    m_CancelButton->clicked.add(this, [this] { OnClickCancelButton(); });
    m_bCantClosePopup = waits_;
    Release();
}

void Notice::Release() {
    for (auto& button : m_ConfirmButtons) button->node().hide();
    m_CancelButton->node().hide();
    std::fill(m_ConfirmFuncs.begin(), m_ConfirmFuncs.end(), nullptr);
    m_CancelFunc = nullptr;
    m_iCurConfirmIdx = 0;
}

Notice* Notice::ShowPopup(const std::string& _text, const std::string& _titleText,
                          const std::vector<std::string>& _explainParam) {
    // Lets answer notice that an action has opened this notice again.
    showings_++;
    open();
    const std::string usual = "name_notice";
    const std::string title = literal_ ? _titleText.empty() ? "" : usual : _titleText.empty() ? usual : _titleText;
    m_titleText->setText(nameOf(title));
    m_titleText->node().parent()->show(!title.empty());
    m_descText->setText(literal_ ? ownText(_text) : notificationOf(_text, _explainParam));
    return this;
}

void Notice::offer(Button& button, const std::string& caption) {
    button.node().show();
    if (Text* words = button.node().first<Text>()) words->setText(nameOf(caption));
}

Notice* Notice::ShowOKButton(Action _func, const std::string& _buttonText) {
    const auto i = size_t(m_iCurConfirmIdx);
    // When all buttons are handed out, a further call changes nothing and its action is dropped.
    if (i >= m_ConfirmButtons.size()) return this;
    offer(*m_ConfirmButtons[i], _buttonText.empty() ? "name_confirm" : _buttonText);
    // The default closes the notice itself, which a notice that `waits` depends on, as answer does
    // not close it.
    m_ConfirmFuncs[i] = _func ? std::move(_func) : [this] { ClosePopup(); };
    m_iCurConfirmIdx++;
    return this;
}

Notice* Notice::ShowCancelButton(Action _func, const std::string& _buttonText) {
    offer(*m_CancelButton, _buttonText.empty() ? "name_cancel" : _buttonText);
    m_CancelFunc = _func ? std::move(_func) : [this] { ClosePopup(); };
    return this;
}

void Notice::OnClickConfirmButton(int idx) {
    // An index beyond the buttons is ignored.
    if (idx >= 0 && idx < int(m_ConfirmFuncs.size())) answer(m_ConfirmFuncs[size_t(idx)]);
}

// The action is taken by value: Release empties the stored functions, and a reference to one of
// them would be empty before it ran.
void Notice::answer(Action action) {
    if (waits_) {
        // The buttons and their actions stay in place here, so the player can press again until an
        // action closes the notice.
        if (action) action();
        return;
    }
    // The buttons are free again before the action runs: it may ask the next question with this very notice.
    Release();
    const int showing = showings_;
    if (action) action();
    // If the action showed the notice again, the count went from, say, 3 to 4 and the new question
    // stays open. If it closed the notice itself, isOpen prevents a second closing.
    if (showing == showings_ && isOpen()) ClosePopup();
}
