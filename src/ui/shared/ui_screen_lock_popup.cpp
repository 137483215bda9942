#include "ui/shared/ui_screen_lock_popup.h"

#include <chrono>

#include "core/texts.h"
#include "core/touch_event.h"
#include "engine/base/log.h"
#include "engine/draw/draw_tree.h"
#include "engine/platform/battery.h"
#include "engine/platform/window.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/tree.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIScreenLockPopup);

void UIScreenLockPopup::parts(Binder& b) { b("Content/BatteryLevelText", m_BatteryLevelText); }

void UIScreenLockPopup::Init() {
    m_bFixedSiblingIndex = m_bCantClosePopup = true;
    TouchEvent& touch = *node().get<TouchEvent>();
    touch.OnBeginDragAction.add(this, [](Vec2 at) {
        log("Begin Drag (" + std::to_string(int(at.x)) + ", " + std::to_string(int(at.y)) + ")");
    });
    touch.OnDragAction.add(this, [this](Vec2, Vec2) { ClosePopup(); });
}

void UIScreenLockPopup::ShowPopup() {
    window().framesASecond = 20;
    UIPopupBase::ShowPopup();
}

void UIScreenLockPopup::Setup() {
    showBatteryLevel();
    ON();
}

void UIScreenLockPopup::onDisabled() {
    window().framesASecond = 60;
    OFF();
}

void UIScreenLockPopup::ON() { rerun(hiding_, hideWorld()); }

void UIScreenLockPopup::OFF() {
    hiding_.stop();
    for (const Node* renderer : std::exchange(m_Renderers, {})) undrawn.erase(renderer);
}

/// Hidden objects are included, so that what comes out of a pool meanwhile is not drawn either.
Routine UIScreenLockPopup::hideWorld() {
    using Stopwatch = std::chrono::steady_clock;
    constexpr std::chrono::milliseconds budget{10};
    std::vector<Node*> nodes;
    GetAllChildren(tree(), nodes);
    const std::vector<Part<Node>> objects(nodes.begin(), nodes.end());
    auto started = Stopwatch::now();
    for (const Part<Node>& object : objects) {
        if (object && !object->isBox() && undrawn.insert(object.get()).second) m_Renderers.push_back(object.get());
        if (Stopwatch::now() - started <= budget) continue;
        co_await nextFrame();
        started = Stopwatch::now();
        log("yield return null");
    }
}

float UIScreenLockPopup::GetBatteryLevel() { return batteryLevel(); }

void UIScreenLockPopup::GetAllChildren(Node& current, std::vector<Node*>& arrayToFill) {
    arrayToFill.push_back(&current);
    for (Node* child : current.children()) GetAllChildren(*child, arrayToFill);
}

void UIScreenLockPopup::showBatteryLevel() {
    const int percent = int(GetBatteryLevel() * 100 + 1e-4f);
    if (percent <= 0 || percent == std::exchange(shown_, percent)) return;
    m_BatteryLevelText->setText(ownText("배터리") + ' ' + std::to_string(percent) + '%');
}
