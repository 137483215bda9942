#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// A dialog with a title, a message and buttons that are added one by one.
///
///     notice->ShowPopup("explain_reset")->ShowOKButton([] { reset(); })->ShowCancelButton();
class Notice : public UIPopupBase {
  public:
    using Action = std::function<void()>;
    using UIPopupBase::ShowPopup;

    /// An empty title shows the default one, or none if the notice is `literal`.
    Notice* ShowPopup(const std::string& _text, const std::string& _titleText = "",
                      const std::vector<std::string>& _explainParam = {});
    /// Shows the next free button. Without an action it only closes the notice; the caption is a text key.
    Notice* ShowOKButton(Action _func = nullptr, const std::string& _buttonText = "");
    Notice* ShowCancelButton(Action _func = nullptr, const std::string& _buttonText = "");

    void OnClickConfirmButton(int idx);
    void OnClickCancelButton() { answer(m_CancelFunc); }

    void Init() override;
    void Release() override;
    void parts(engine::Binder& b) override;

  protected:
    /// `literal`: the message is a finished text, not a key. `waits`: a button's action has to close the notice itself.
    Notice(bool literal, bool waits) : literal_(literal), waits_(waits) {}

    engine::Part<engine::Text> m_titleText, m_descText;
    std::vector<engine::Part<engine::Button>> m_ConfirmButtons;
    engine::Part<engine::Button> m_CancelButton;
    std::vector<Action> m_ConfirmFuncs;
    Action m_CancelFunc;
    int m_iCurConfirmIdx = 0;  ///< the next button to hand out

  private:
    void offer(engine::Button& button, const std::string& caption);
    void answer(Action action);
    const bool literal_, waits_;
    int showings_ = 0;
};
