/*
 * Lets the player pick a language by toggle and applies it on confirmation. Each opening selects
 * the toggle of the current language again, so a choice left unconfirmed is forgotten.
 */
#include "core/language_panel.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(LanguagePanel);

/// In the order of the toggles.
static constexpr E_LANGUAGE_TYPE languages[] = {E_LANGUAGE_TYPE::E_Korean, E_LANGUAGE_TYPE::E_English,
                                                E_LANGUAGE_TYPE::E_Japanese};

void LanguagePanel::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("InnerPanel/List", m_Toggles);
    b("InnerPanel/ConfirmButton", m_ConfirmButton);
}

void LanguagePanel::onCreated() {
    m_TouchPanel->clicked.add(this, [this] { ClosePanel(); });
    m_ConfirmButton->clicked.add(this, [this] { OnClickConfirmButton(); });
}

void LanguagePanel::ShowPanel() {
    node().show();
    Setup();
}

void LanguagePanel::Setup() { OnClickLanguageToggle(true, game().LanguageManager()->m_Language); }

void LanguagePanel::OnClickLanguageToggle(bool isOn, E_LANGUAGE_TYPE languageType) {
    // The position in the table is the index of the toggle: English stands at 1 and selects toggle
    // 1. A language outside the table leaves the selection alone.
    const auto chosen = std::ranges::find(languages, languageType);
    if (isOn && chosen != std::end(languages)) m_Toggles->select(int(chosen - languages));
}

void LanguagePanel::ClosePanel() { node().hide(); }

void LanguagePanel::OnClickConfirmButton() {
    const int chosen = m_Toggles->selected();
    // A negative index must not reach the table. Confirming the current language skips the saving
    // and translating.
    if (chosen >= 0 && languages[chosen] != game().LanguageManager()->m_Language)
        game().LanguageManager()->ChangeLanguage(languages[chosen]);
    ClosePanel();
}
