/*
 * Stands in for a popup with just a title and a close button, which is wired once in Init.
 */
#include "ui/stack/ui_coming_popup.h"

#include "core/language_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIComingPopup);

void UIComingPopup::parts(Binder& b) {
    b("InnerPanel/Title/Text", m_titleText);
    b("InnerPanel/CloseButton", m_CloseButton);
}

// Call this before the popup is shown, because the title is written only in Setup.
void UIComingPopup::standFor(std::string type, const std::string& title) {
    type_ = std::move(type);
    title_ = title;
}

void UIComingPopup::Init() {
    m_CloseButton->clicked.add(this, [this] { ClosePopup(); });
}

void UIComingPopup::Setup() { m_titleText->setText(nameOf(title_)); }
