#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
class ToggleGroup;
}  // namespace engine
class LanguagePanel;

/// The settings: account information, sound and notification switches, language, and the ways to other screens.
class UISettingPopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    /// The language panel closes first.
    void ClosePopup() override;
    /// Hides the coupon button on an iPhone.
    void SetupButtons();
    /// After the device was registered for notifications, or taken off.
    void CallBackPutDeviceOrDelete() { SetupAlertSetting(); }

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void OnClickCloseButton();
    void SetupAccountInfo();
    void SetupGameSetting();
    void SetupAlertSetting();
    void link(const char* name, const std::string& address);
    void press(const std::string& name, std::function<void()> action);
    std::string URL_Home, URL_GoogleStore, URL_AppleStore, URL_Instagram;
    engine::Part<engine::Node> buttons_, links_;
    engine::Part<engine::Text> m_AccountIDText, m_AppVersionText, m_LoginTypeText;
    engine::Part<engine::ToggleGroup> m_BGMToggles, m_EffectSoundToggles, m_PushToggles;  ///< on, then off
    engine::Part<LanguagePanel> m_LanguagePanel;
};
