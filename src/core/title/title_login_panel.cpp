/*
 * Offers the ways to log in and leads each successful one to the same end: the account record is
 * read, the success callback runs and the panel hides. ShowPanel has to come first, because it
 * stores the callback that ClosePanel later calls. Until then the panel switches between a list of
 * login buttons and a form for address and password. The title screen also calls ReadAccount by
 * itself after a token login, without showing the panel.
 */
#include "core/title/title_login_panel.h"

#include "backend/back_end_authentication.h"
#include "backend/back_end_federation_auth.h"
#include "backend/back_end_manager.h"
#include "backend/back_end_user_infomation.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "engine/base/log.h"
#include "engine/draw/font.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(TitleLoginPanel);

static BackEndAuthentication& logins() { return *game().BackEndManager()->BackEndAuth; }

void TitleLoginPanel::parts(Binder& b) {
    b("Content/PrevButton", m_PrevButton);
    b("Content/SelectLoginPanel", m_SelectLoginPanelTR);
    b.each("Content/SelectLoginPanel/LoginList", m_SelectLoginButtons);
    b("Content/CustomLoginPanel", m_CustomLoginPanelTR);
    b("Content/CustomLoginPanel/InnerPanel/InputField/InputField_Id", m_InputFiled_ID);
    b("Content/CustomLoginPanel/InnerPanel/InputField/InputField_Password", m_InputFiled_PW);
    b("Content/CustomLoginPanel/InnerPanel/Buttons/SignUpButton", m_SignUpButton);
    b("Content/CustomLoginPanel/InnerPanel/Buttons/LoginButton", m_LoginButton);
}

void TitleLoginPanel::onCreated() {
    m_PrevButton->clicked.add(this, [this] { CloseCustomLoginPanel(); });
    m_SignUpButton->clicked.add(this, [this] { OnClickCustomSignUpButton(); });
    m_LoginButton->clicked.add(this, [this] { OnClickCustomLoginButton(); });
    // A button's position in the list is its LoginButton value, so the order under LoginList in
    // the scene has to match Apple, Google, Address, Guest. The index is captured by value because
    // the loop variable is gone when a click arrives.
    for (size_t i = 0; i < m_SelectLoginButtons.size(); i++)
        m_SelectLoginButtons[i]->clicked.add(this, [this, i] { OnClickLoginButtons(int(i)); });
}

// --- display ---

void TitleLoginPanel::ShowPanel(std::function<void()> OnSuccessLogin) {
    m_OnSuccessLogin = std::move(OnSuccessLogin);
    Setup();
    node().show();
}

void TitleLoginPanel::ClosePanel() {
    // Closing also means success: the caller's next step starts here, before the node is hidden.
    // It is not a way to cancel.
    m_OnSuccessLogin();
    node().hide();
}

void TitleLoginPanel::ShowSelectLoginPanel() {
    m_SelectLoginPanelTR->show();
    m_CustomLoginPanelTR->hide();
    m_PrevButton->node().hide();
    const Platform::Kind device = game().BackEndManager()->surroundings().platform->kind();
    // Apple's button shows only on iOS and Google's only on Android; on other platforms both are
    // hidden. The list needs at least these first two entries.
    m_SelectLoginButtons[Apple]->node().show(device == Platform::Kind::iOS);
    m_SelectLoginButtons[Google]->node().show(device == Platform::Kind::Android);
}

void TitleLoginPanel::ShowCustomLoginPanel() {
    m_SelectLoginPanelTR->hide();
    m_CustomLoginPanelTR->show();
    m_PrevButton->node().show();
    m_InputFiled_ID->focus();
}

void TitleLoginPanel::CloseCustomLoginPanel() {
    // Both fields are emptied on the way back, so a typed password does not wait in the form when
    // it is opened again.
    m_InputFiled_ID->setText("");
    m_InputFiled_PW->setText("");
    ShowSelectLoginPanel();
}

// --- logging in ---

void TitleLoginPanel::ReadAccount(std::function<void()> then) {
    BackEndUserInfomation& info = *game().BackEndManager()->BackEndUserInfo;
    info.GetMyUserInfo({this, [&info, then = std::move(then)] {
                            // The account goes into the save before the next step runs. With no
                            // saved game the record is not stored, but the next step still runs.
                            if (SavedGame* saved = game().SavedGame()) saved->setAccount(info.m_MyInfoData);
                            then();
                        }});
}

void TitleLoginPanel::FinishLogin() {
    ReadAccount([this] {
        m_SelectLoginPanelTR->hide();
        ClosePanel();
    });
}

void TitleLoginPanel::OnClickLoginButtons(int idx) {
    if (idx == Address) return ShowCustomLoginPanel();
    if (idx == Google)
        return game().BackEndManager()->BackEndFederation->GoogleAuthorizeFederation({this, [this](bool loggedIn) {
                                                                                          // A failed authorization changes nothing here, so
                                                                                          // the player stays on the list and can choose again.
                                                                                          if (loggedIn) FinishLogin();
                                                                                      }});
    if (idx != Guest) return;
    Popups::Notice notice{notificationOf("notice_guest_login")};
    // The guest login starts only from the notice's OK button; cancelling leaves the player on the
    // list.
    notice.ok.action = [this] {
        logins().GuestLogin({this, [this] { FinishLogin(); }});
        popups().closeNotice();
    };
    notice.canCancel = true;
    popups().showNotice(notice);
}

bool TitleLoginPanel::CheckCorrectEmailID(const std::string& strEMail) {
    const size_t at = strEMail.find('@'), stop = strEMail.find('.');
    return at != std::string::npos && stop != std::string::npos && at > 0 && at + 1 < stop &&
           stop + 1 < strEMail.size();
}

bool TitleLoginPanel::HasCorrectEmail() const {
    // Tells the player about a bad address itself, so callers only have to stop when this returns
    // false.
    if (CheckCorrectEmailID(m_InputFiled_ID->text())) return true;
    log("올바르지 않은 이메일 형식입니다.");
    popups().showNotice(Popups::Notice{notificationOf("notice_not_correct_email")});
    return false;
}

void TitleLoginPanel::OnClickCustomSignUpButton() {
    if (!HasCorrectEmail()) return;
    const std::string address = m_InputFiled_ID->text(), password = m_InputFiled_PW->text();
    // The length is counted on the decoded text: 7 is refused and 8 passes.
    if (decode(password).size() < 8) {
        const std::string tooShort = "비밀번호가 8자리 이하입니다.";
        log(tooShort);
        return popups().showNotice(Popups::Notice{tooShort});
    }
    // Signing up takes two calls in a row: the account is created, then its e-mail is set to the
    // same address, and only then does the login finish. The callback holds its own copy of the
    // address, because the local one ends with this function.
    auto keepAddress = [this, address] { logins().UpdateCustomEmail(address, {this, [this] { FinishLogin(); }}); };
    logins().CustomSignUp(address, password, {this, keepAddress});
}

void TitleLoginPanel::OnClickCustomLoginButton() {
    if (HasCorrectEmail())
        logins().CustomLogin(m_InputFiled_ID->text(), m_InputFiled_PW->text(), {this, [this] { FinishLogin(); }});
}
