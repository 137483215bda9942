/*
 * Switches a tab between its selected and unselected look, and shows its red dot when the
 * ContentLock on the same node, if there is one, reports its quest complete.
 */
#include "ui/widgets/ui_menu_button.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "ui/widgets/content_lock.h"

using namespace engine;

COMPONENT(UIMenuButton);

void UIMenuButton::parts(Binder& b) {
    b("OnLabel", m_onLabel);
    b("OffLabel", m_offLabel);
    b("UIRedDot", m_RedDot);
}

Button& UIMenuButton::MenuButton() const { return *node().get<Button>(); }

void UIMenuButton::onCreated() {
    if (auto* lock = node().get<ContentLock>()) lock->OnComplateMainQuest.add(this, [this] { OnComplateMainQuest(); });
}

void UIMenuButton::OnClickMenuButton(bool isOn) {
    // A child named "On" takes precedence; the tab's own picture changes its sprite just where
    // that child is missing.
    if (Node* chosen = node().find("On")) chosen->show(isOn);
    else if (auto* face = node().get<Image>()) face->setSprite(isOn ? "ui/tab:on" : "ui/tab");
    m_onLabel->show(isOn);
    m_offLabel->show(!isOn);
}
