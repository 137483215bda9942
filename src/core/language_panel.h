#pragma once
#include "core/language_manager.h"
#include "engine/widgets/button.h"
#include "engine/widgets/toggle.h"

/// The language selection; a choice takes effect when the player confirms it.
class LanguagePanel : public engine::Component {
  public:
    void ShowPanel();
    void Setup();
    void OnClickLanguageToggle(bool isOn, E_LANGUAGE_TYPE languageType);
    void ClosePanel();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void OnClickConfirmButton();
    engine::Part<engine::Button> m_TouchPanel, m_ConfirmButton;
    engine::Part<engine::ToggleGroup> m_Toggles;
};
