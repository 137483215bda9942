/*
 * Puts a power-saving lock over the game: the frame rate drops to 20 and the world's nodes stop
 * being drawn until a drag closes it. Setup starts a routine that switches nodes off in slices of
 * about 10 ms and keeps each one it changed in m_Renderers. OFF stops the routine and draws those
 * nodes again. Both onDisabled and Release lead to OFF, and a repeated call finds the list already
 * empty.
 */
#include "ui/shared/ui_screen_lock_popup.h"

#include <chrono>

#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "core/touch_event.h"
#include "engine/base/log.h"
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
    touch.OnBeginDragAction.add(this, [this](Vec2 at) { OnBeginDrag(at); });
    touch.OnDragAction.add(this, [this](Vec2, Vec2) { OnDrag(); });
    touch.OnEndDragAction.add(this, [this](Vec2) { OnEndDrag(); });
}

void UIScreenLockPopup::OnBeginDrag(Vec2 at) {
    log("Begin Drag (" + std::to_string(int(at.x)) + ", " + std::to_string(int(at.y)) + ")");
}

void UIScreenLockPopup::ShowPopup() {
    window().framesASecond = 20;
    UIPopupBase::ShowPopup();
}

void UIScreenLockPopup::Setup() {
    // Zero never equals a level that passes the first test in showBatteryLevel, so a known level
    // is written again even if the charge is the same.
    m_fBatteryLevel = 0;  // the language may have changed
    showBatteryLevel();
    ON();
}

void UIScreenLockPopup::onFrame() {
    // Setup has written the level once on every platform; only the others go on asking each frame.
    if (game().BackEndManager()->surroundings().platform->kind() != Platform::Kind::Desktop) showBatteryLevel();
}

void UIScreenLockPopup::onDisabled() {
    window().framesASecond = 60;
    OFF();
}

void UIScreenLockPopup::ON() { rerun(hiding_, hideWorld()); }

void UIScreenLockPopup::OFF() {
    // The routine stops first, or it would go on hiding nodes after the list was emptied.
    hiding_.stop();
    for (const Part<Node>& renderer : std::exchange(m_Renderers, {}))
        if (renderer) renderer->drawn = true;
}

/// Hidden objects are included, so that what comes out of a pool meanwhile is not drawn either.
Routine UIScreenLockPopup::hideWorld() {
    using Stopwatch = std::chrono::steady_clock;
    constexpr std::chrono::milliseconds budget{10};
    std::vector<Node*> nodes;
    GetAllChildren(tree(), nodes);
    // The loop below can last several frames, in which nodes may go away, so it keeps handles that
    // are tested before use and not the raw pointers.
    const std::vector<Part<Node>> objects(nodes.begin(), nodes.end());
    auto started = Stopwatch::now();
    for (const Part<Node>& object : objects) {
        // The exchange gives back the old flag, so a node that was not drawn before is not
        // recorded, and OFF leaves it undrawn.
        if (object && !object->isBox() && std::exchange(object->drawn, false)) m_Renderers.push_back(object);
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
    const float level = GetBatteryLevel();
    // An unknown level leaves the text and the stored level alone. Otherwise the exchange stores
    // the new level while comparing it with the old one.
    if (level <= 0 || level == std::exchange(m_fBatteryLevel, level)) return;
    const int percent = int(level * 100 + 1e-4f);  // 0.57f is a little less than 57 %
    m_BatteryLevelText->setText(ownText("배터리") + ' ' + std::to_string(percent) + '%');
}
