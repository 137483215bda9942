#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "engine/widgets/button.h"
#include "engine/widgets/input_field.h"

/// The login panel, shown when there is no valid token.
class TitleLoginPanel : public engine::Component {
  public:
    engine::Part<engine::Button> m_PrevButton, m_SignUpButton, m_LoginButton;
    engine::Part<engine::Node> m_SelectLoginPanelTR, m_CustomLoginPanelTR;
    std::vector<engine::Part<engine::Button>> m_SelectLoginButtons;  ///< as in `LoginButton`
    engine::Part<engine::InputField> m_InputFiled_ID, m_InputFiled_PW;
    engine::OneShot<> m_OnSuccessLogin;

    void ShowPanel(std::function<void()> OnSuccessLogin);
    void Setup() { ShowSelectLoginPanel(); }
    void Release() { m_OnSuccessLogin.clear(); }
    void ClosePanel();
    void ShowSelectLoginPanel();
    void ShowCustomLoginPanel();
    void CloseCustomLoginPanel();

    /// After every login: the saved game learns who is playing.
    void ReadAccount(std::function<void()> then);
    /// Something before the at sign, and the first full stop some way behind it.
    static bool CheckCorrectEmailID(const std::string& strEMail);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    enum LoginButton { Apple, Google, Address, Guest };
    void OnClickLoginButtons(int idx);
    void OnClickCustomSignUpButton();
    void OnClickCustomLoginButton();
    bool HasCorrectEmail() const;
    void FinishLogin();
};
