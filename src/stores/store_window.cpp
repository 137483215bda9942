/*
 * Connects the window's closing controls and side tabs, leaving what a tab does to the subclass
 * through OnClickTabButton().
 */
#include "stores/store_window.h"

#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/widgets/button.h"
#include "ui/widgets/ui_menu_button.h"

void StoreWindow::parts(engine::Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("Content/CloseButton", m_CloseButton);
    b.each("Content/Tabs", m_TabButtons);
}

void StoreWindow::Init() {
    m_TouchPanel->clicked.add(this, [this] { ClosePopup(); });
    // The close button plays the cancel sound first, while a touch on the panel closes directly.
    m_CloseButton->clicked.add(this, [this] { OnClickCloseButton(); });
    for (size_t i = 0; i < m_TabButtons.size(); i++)
        m_TabButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickTabButton(int(i)); });
}

void StoreWindow::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

// Marks one tab and unmarks the others; a number without a tab unmarks them all.
void StoreWindow::markTab(int tab) {
    for (size_t i = 0; i < m_TabButtons.size(); i++) m_TabButtons[i]->OnClickMenuButton(int(i) == tab);
}
