/*
 * Blocks input while something loads. Showing it takes a hold on the touch lock in its own name
 * and starts the dot counter; closing it gives the hold back, so a shown popup must be closed
 * through ClosePopup.
 */
#include "ui/shared/ui_system_loading_popup.h"

#include "core/input_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UISystemLoadingPopup);

void UISystemLoadingPopup::parts(Binder& b) { b("LoadingText", m_LoadingText); }

void UISystemLoadingPopup::Init() { m_bFixedSiblingIndex = m_bCantClosePopup = true; }

void UISystemLoadingPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    InputManager::Instance()->m_bTouchLock.hold(this, true);
    rerun(counting_, countDots());
}

void UISystemLoadingPopup::ClosePopup() {
    UIPopupBase::ClosePopup();
    InputManager::Instance()->m_bTouchLock.hold(this, false);
}

Routine UISystemLoadingPopup::countDots() {
    // Counts 0, 1, 2, 3, 4 and then 1 again, so the bare word appears only at the start.
    for (size_t dots = 0;; dots = dots % 4 + 1) {
        m_LoadingText->setText("Loading" + std::string(dots, '.'));
        co_await seconds(1);
    }
}
