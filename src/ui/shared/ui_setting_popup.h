#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
class ToggleGroup;
}  // namespace engine
class LanguagePanel;

/// The player's account, what he wants to hear, and his language.
class UISettingPopup : public UIPopupBase {
  public:
    void Init() override;
    void Setup() override;
    /// The language panel closes first.
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupAccountInfo();
    void press(const std::string& name, std::function<void()> action);
    engine::Part<engine::Node> buttons_;
    engine::Part<engine::Text> m_AccountIDText, m_AppVersionText, m_LoginTypeText;
    engine::Part<engine::ToggleGroup> m_BGMToggles, m_EffectSoundToggles, m_PushToggles;  ///< on, then off
    engine::Part<LanguagePanel> m_LanguagePanel;
};
