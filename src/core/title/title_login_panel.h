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

    /// After every login: reads the account's record into the saved game.
    void ReadAccount(std::function<void()> then);
    /// A rough check of an e-mail address: text before the "@", and the first "." some way after it.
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
