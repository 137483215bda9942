#include "ui/shared/ui_screen_lock_popup.h"

#include "core/texts.h"
#include "core/touch_event.h"
#include "engine/draw/draw_tree.h"
#include "engine/platform/battery.h"
#include "engine/platform/window.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIScreenLockPopup);

void UIScreenLockPopup::parts(Binder& b) { b("Content/BatteryLevelText", m_BatteryLevelText); }

void UIScreenLockPopup::Init() {
    m_bFixedSiblingIndex = m_bCantClosePopup = true;
    node().get<TouchEvent>()->OnDragAction.add(this, [this](Vec2, Vec2) { ClosePopup(); });
}

void UIScreenLockPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    window().framesASecond = 20;
    ON();
}

void UIScreenLockPopup::onDisabled() {
    window().framesASecond = 60;
    OFF();
}

void UIScreenLockPopup::ON() { drawsWorld = false; }
void UIScreenLockPopup::OFF() { drawsWorld = true; }
float UIScreenLockPopup::GetBatteryLevel() { return batteryLevel(); }

void UIScreenLockPopup::GetAllChildren(Node& current, std::vector<Node*>& arrayToFill) {
    arrayToFill.push_back(&current);
    for (Node* child : current.children()) GetAllChildren(*child, arrayToFill);
}

void UIScreenLockPopup::Setup() {
    const int percent = int(GetBatteryLevel() * 100 + 1e-4f);
    if (percent <= 0 || percent == std::exchange(shown_, percent)) return;
    m_BatteryLevelText->setText(ownText("배터리") + ' ' + std::to_string(percent) + '%');
}
