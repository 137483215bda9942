/*
 * Turns the entries of a vertical list into scroll offsets, or takes the offsets from the
 * settings, and moves the enclosing Scroll to one of them by index.
 */
#include "ui/widgets/ui_scroll_rect_content_move_ctrl.h"

#include <sstream>

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/arrange.h"
#include "engine/widgets/scroll.h"

using namespace engine;

COMPONENT(UIScrollRectContentMoveCtrl);

void UIScrollRectContentMoveCtrl::settings(Settings& s) {
    std::string stops;
    s("vertical", m_bIsVertical);
    s("horizontal", m_bIsHorizontal);
    s("resize", m_bIsResize);
    s("stops", stops);
    std::istringstream numbers(stops);
    for (float stop; numbers >> stop;) m_Positions.push_back(stop);
}

void UIScrollRectContentMoveCtrl::ContentInit() {
    const auto& entries = node().children();
    // A horizontal list keeps the stops read from its settings, and the empty check protects the
    // front() calls below.
    if (!m_bIsVertical || m_bIsHorizontal || entries.empty()) return;
    const float view = node().parent()->size().y, height = node().size().y, spacing = node().get<Line>()->spacing();
    const Node& first = *entries.front();
    // Starts as the gap between the content's top edge and the first entry's, measured in the
    // content's own coordinates.
    float bottom = node().rect().top() - (node().matrix().inverse() * (first.matrix() * Vec2{0, first.rect().top()})).y;
    m_Positions.clear();
    for (const Node* entry : entries) {
        if (!m_bIsResize && height > view + bottom) bottom = view + height;
        bottom += entry->size().y + spacing;
        // With a view of 300, entries of 100, spacing 10 and no gap, the bottoms 110, 220, 330 and
        // 440 give the stops 0, 0, 30 and 140.
        m_Positions.push_back(std::max(0.f, bottom - view));
    }
    m_Positions.front() = 0;
}

void UIScrollRectContentMoveCtrl::MoveContent(int idx) {
    if (idx < 0 || idx >= std::ssize(m_Positions)) return;
    m_iPostionIndex = idx;
    const float stop = m_Positions[size_t(idx)];
    node().above<Scroll>()->setOffset(m_bIsHorizontal ? Vec2{stop, 0} : Vec2{0, stop});
}
