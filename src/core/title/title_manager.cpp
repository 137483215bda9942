/*
 * Hides the title while the logos play, then swaps the two and sets up the title from the logos'
 * completion callback.
 */
#include "core/title/title_manager.h"

#include "core/title/ci_scene_manager.h"
#include "core/title/ui_title_popup.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

COMPONENT(TitleManager);

void TitleManager::parts(engine::Binder& b) {
    b("CISceneManager", m_CIManager);
    b("UITitlePopup", m_UITitlePopup);
}

void TitleManager::Setup() {
    m_UITitlePopup->node().hide();
    m_CIManager->node().show();
    m_CIManager->ShowLogo([this] {
        m_CIManager->node().hide();
        m_UITitlePopup->node().show();
        m_UITitlePopup->Setup();
    });
}
