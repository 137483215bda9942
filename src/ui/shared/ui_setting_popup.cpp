/*
 * Runs the settings window. Init wires the buttons, links and toggles; Setup fills in the account
 * texts and sets the toggles from the stored preferences, where a missing value counts as on. A
 * toggle's choice goes to the sound manager or straight to the preferences, and a change of
 * language writes the account texts again. Closing can take two steps, because an open language
 * panel uses up the first request.
 */
#include "ui/shared/ui_setting_popup.h"

#include "backend/back_end_federation_auth.h"
#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/language_panel.h"
#include "core/popups.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/platform/preferences.h"
#include "engine/platform/window.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UISettingPopup);

void UISettingPopup::parts(Binder& b) {
    b("InnerPanel/LeftPanel/AccountInfo/AccountID", m_AccountIDText);
    b("InnerPanel/LeftPanel/AccountInfo/AppVersion", m_AppVersionText);
    b("InnerPanel/LeftPanel/AccountInfo/LoginType", m_LoginTypeText);
    b("InnerPanel/LeftPanel/Buttons", buttons_);
    b("SubPanel/LanguagePanel", m_LanguagePanel);
    b("InnerPanel/RightPanel/BGM/OnOFF", m_BGMToggles);
    b("InnerPanel/RightPanel/EffectSound/OnOFF", m_EffectSoundToggles);
    b("InnerPanel/RightPanel/Push/OnOFF", m_PushToggles);
    b("InnerPanel/RightPanel/Social/List", links_);
}

void UISettingPopup::settings(Settings& s) {
    s("home", URL_Home);
    s("google-store", URL_GoogleStore);
    s("apple-store", URL_AppleStore);
    s("instagram", URL_Instagram);
}

// A button without an address is hidden. The Fairy node beside the list is hidden as soon as one
// address is set, so it can remain only when there are no links at all. The handler keeps its own
// copy of the address, so the settings must be loaded before Init calls this.
void UISettingPopup::link(const char* name, const std::string& address) {
    Node& button = *links_->find(name);
    button.show(!address.empty());
    if (!address.empty()) links_->parent()->find("Fairy")->hide();
    button.need<Button>().clicked.add(this, [address] { openAddress(address); });
}

// Wires a button below Buttons so that the select sound comes before its action. The name must be
// that of an existing node there.
void UISettingPopup::press(const std::string& name, std::function<void()> action) {
    buttons_->find(name)->need<Button>().clicked.add(this, [action = std::move(action)] {
        playSelectSound();
        action();
    });
}

/// Calls `then` when either toggle of an on/off pair is selected.
static void onSwitch(Component& owner, ToggleGroup& pair, std::function<void(bool on)> then) {
    const auto toggles = pair.toggles();
    for (size_t i = 0; i < toggles.size(); i++)
        toggles[i]->changed.add(&owner, [then, i](bool chosen) {
            // A toggle that is switched off reports false and is ignored, so only the newly chosen
            // one acts: index 0 passes true and index 1 passes false.
            if (chosen) then(i == 0);
        });
}

void UISettingPopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UISettingPopup::Init() {
    // These texts are put together in code, so they have to be built again when the language
    // changes.
    Text::languageChanged().add(this, [this] { SetupAccountInfo(); });
    press("MyInfoButton", [] { goTo("UIUserInfoPopup"); });
    press("CouponButton", [] { goTo("UICouponPopup"); });
    press("PowerSavingModeButton", [] { popups().lockScreen(); });
    press("DPSButton", [] { goTo("UIDPSChecker"); });
    // Wired without press, so this handler plays no select sound itself.
    buttons_->find("LanguageButton")->need<Button>().clicked.add(this, [this] { m_LanguagePanel->ShowPanel(); });
    link("HomeBtn", URL_Home);
    link("GoogleStoreBtn", URL_GoogleStore);
    link("AppleStoreBtn", URL_AppleStore);
    link("InstagramBtn", URL_Instagram);
    node().find("InnerPanel/CloseButton")->need<Button>().clicked.add(this, [this] { OnClickCloseButton(); });
    // Closes without the cancel sound that OnClickCloseButton plays.
    node().find("TouchPanel")->need<Button>().clicked.add(this, [this] { ClosePopup(); });
    onSwitch(*this, *m_BGMToggles, [](bool on) {
        game().SoundManager()->TurnSwitchBGM(on);
        playSelectSound();
    });
    onSwitch(*this, *m_EffectSoundToggles, [](bool on) {
        game().SoundManager()->TurnSwitchSoundEffect(on);
        playSelectSound();
    });
    // Stored as 1 or 0, the form in which restore reads it back.
    onSwitch(*this, *m_PushToggles, [](bool on) { preferences().setNumber("Push", on); });
}

void UISettingPopup::Setup() {
    SetupAccountInfo();
    SetupGameSetting();
    SetupAlertSetting();
}

static void restore(ToggleGroup& pair, const char* preference) {
    // A preference that was never saved reads as 1 and selects toggle 0, which is on. Any value
    // other than 1 selects toggle 1, which is off.
    pair.select(preferences().number(preference, 1) == 1 ? 0 : 1);
}

void UISettingPopup::SetupGameSetting() {
    restore(*m_BGMToggles, "TurnSoundBGM");
    restore(*m_EffectSoundToggles, "TurnSoundEffect");
}

void UISettingPopup::SetupAlertSetting() { restore(*m_PushToggles, "Push"); }

void UISettingPopup::SetupButtons() {
    buttons_->find("CouponButton")
        ->show(game().BackEndManager()->surroundings().platform->kind() != Platform::Kind::iOS);
}

static std::string GetLoginType(eLoginType login) {
    static constexpr const char* federations[] = {"Google Login", "Facebook Login", "Apple Login"};
    switch (login) {
        case eLoginType::eLoginType_Guest: return "Guest Login";
        case eLoginType::eLoginType_CustomSignUp: return "Custom Login";
        case eLoginType::eLoginType_Federation:
            // The enum value is the index, so 0 gives Google, 1 Facebook and 2 Apple. The table
            // must keep the order of the enum and grow with it.
            return federations[int(game().BackEndManager()->BackEndFederation->FederationType)];
    }
    return "";
}

void UISettingPopup::SetupAccountInfo() {
    m_AccountIDText->setText(ownText("회원 번호 : {0}", {"-"}));
    m_AppVersionText->setText(ownText("Ver : {0}", {GameManager::version}));
    m_LoginTypeText->setText(ownText(GetLoginType(game().UserManager()->m_UserInfoData.loginType)));
}

void UISettingPopup::ClosePopup() {
    // While the language panel is shown, only that closes and the popup stays; the next call
    // closes the popup. The close button and the touch panel both come through here.
    if (m_LanguagePanel->node().isShown()) m_LanguagePanel->ClosePanel();
    else UIPopupBase::ClosePopup();
}
