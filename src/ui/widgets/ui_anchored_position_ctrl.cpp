/*
 * Slides a node by handing the movement to `ScreenManager`, with `m_bIsMoveRect` as the lock that
 * refuses a second slide until the first completes or is stopped.
 */
#include "ui/widgets/ui_anchored_position_ctrl.h"

#include "core/screen_manager.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(UIAnchoredPositionCtrl);

void UIAnchoredPositionCtrl::DoAnchoredPos(Vec2 _from, Vec2 _to, float _duration, Action _CompleteAction) {
    // Checked before the node is placed, or a refused slide would still make it jump to `_from`.
    if (m_bIsMoveRect) return;
    node().setPosition(_from);
    DoAnchoredPos(_to, _duration, std::move(_CompleteAction));
}

void UIAnchoredPositionCtrl::DoAnchoredPos(Vec2 _to, float _duration, Action _CompleteAction) {
    if (m_bIsMoveRect) return;
    m_bIsMoveRect = true;
    auto* way = ScreenManager::Instance()->DoAnchoredPos(&node(), node().position(), _to, _duration);
    way->OnComplete([self = Part(this), done = std::move(_CompleteAction)] {
        // The lock is released before `done` runs, so that `done` can start the next slide.
        if (self) self->m_bIsMoveRect = false;
        if (done) done();
    });
}

void UIAnchoredPositionCtrl::stopSlide() {
    ScreenManager::Instance()->m_RectCallbacks.remove_if([this](auto& way) { return way.TargetRect.get() == &node(); });
    m_bIsMoveRect = false;
}

void UIAnchoredPositionCtrl::slide(Vec2 sizes, float duration, Action done) {
    // `sizes` counts in the node's own size: {-1, 0} moves a panel 400 wide by 400 to the left.
    DoAnchoredPos(node().position() + node().size() * sizes, duration, std::move(done));
}
