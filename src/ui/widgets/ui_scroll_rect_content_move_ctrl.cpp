#include "ui/widgets/ui_scroll_rect_content_move_ctrl.h"

#include "engine/scene/kinds.h"
#include "engine/widgets/scroll.h"

using namespace engine;

COMPONENT(UIScrollRectContentMoveCtrl);

void UIScrollRectContentMoveCtrl::ContentInit() {
    const Rect content = node().rect();
    const Vec2 view = node().parent()->size();
    m_Positions.clear();
    for (const Node* entry : node().children()) {
        const Rect box = entry->rect();
        const Vec2 corner = node().matrix().inverse() * (entry->matrix() * Vec2{box.x + box.w, box.y});
        const Vec2 end = corner - Vec2{content.x, content.top()};
        m_Positions.push_back({std::max(0.f, end.x - view.x), std::max(0.f, -end.y - view.y)});
    }
    if (!m_Positions.empty()) m_Positions.front() = {};
}

void UIScrollRectContentMoveCtrl::MoveContent(int idx) {
    if (idx < 0 || idx >= std::ssize(m_Positions)) return;
    m_iPostionIndex = idx;
    node().above<Scroll>()->setOffset(m_Positions[size_t(idx)]);
}
