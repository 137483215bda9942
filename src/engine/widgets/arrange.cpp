/*
 * Places a node's shown box children in a line or a grid. settings() registers the layout as the
 * node's arranger; arrange() then measures the children, may resize the node to fit them, and
 * hangs each child by its upper left corner. Offsets count to the right and down, and hang() turns
 * them into positions whose y points up.
 */
#include "engine/widgets/arrange.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

namespace engine {

COMPONENT(Row);
COMPONENT(Column);
COMPONENT(Grid);

/// Hangs a child on the parent's upper left corner.
static void hang(Node& child, Vec2 size, Vec2 corner) {
    const Vec2 pivot = child.anchors().pivot;
    if (child.anchors().min != Vec2{0, 1} || child.anchors().max != Vec2{0, 1} || child.anchors().size != size)
        child.setAnchors({{0, 1}, {0, 1}, pivot, size});
    // The position is that of the pivot: a child of 100 x 40 with a centred pivot and its corner
    // at (10, 20) goes to (60, -40).
    child.setPosition({corner.x + size.x * pivot.x, -corner.y - size.y * (1 - pivot.y)});
}

static std::vector<Node*> shownChildren(const Node& node) {
    std::vector<Node*> all;
    for (Node* child : node.children())
        if (child->isShown() && child->isBox()) all.push_back(child);
    return all;
}

void Line::settings(Settings& s) {
    s("spacing", spacing_);
    s("before", before_);
    s("after", after_);
    s("lead", lead_);
    s("cross", cross_);
    const Markup& m = s.markup();
    // A row fits its content unless the markup gives a width, or both left and right; a column
    // likewise with height, or top and bottom.
    hugs_ = !m.get(down_ ? "height" : "width") && !(m.get(down_ ? "top" : "left") && m.get(down_ ? "bottom" : "right"));
    node().setArranger(this);
}

void Line::arrange() {
    auto along = [this](Vec2 v) { return down_ ? v.y : v.x; };
    auto make = [this](float main, float side) { return down_ ? Vec2{side, main} : Vec2{main, side}; };
    const auto all = shownChildren(node());
    // Spacing lies only between children, and the max keeps an empty line from subtracting one.
    // Three children of 50 with spacing 10 and 5 at either end need 180.
    float length = before_ + after_ + spacing_ * std::max(0.f, float(all.size()) - 1), widest = 0;
    for (Node* child : all) {
        length += along(child->size());
        widest = std::max(widest, down_ ? child->size().x : child->size().y);
    }
    Vec2 own = node().size();
    if (hugs_ && along(own) != length) {
        own = make(length, down_ ? own.x : own.y);
        node().growTo(own);
    }
    const float room = down_ ? own.x : own.y;
    // Free length is shared out by `lead_`: 200 for a content of 180 at 0.5 starts 10 further on.
    float at = before_ + (along(own) - length) * lead_;
    for (Node* child : all) {
        Vec2 size = child->size();
        float side = down_ ? size.x : size.y;
        if (cross_ == Cross::Stretch) size = make(along(size), side = room);
        const float start = cross_ == Cross::Middle ? (room - side) / 2 : cross_ == Cross::End ? room - side : 0;
        hang(*child, size, make(at, start));
        at += along(size) + spacing_;
    }
}

void Grid::settings(Settings& s) {
    s("cell", cell_);
    s("spacing", spacing_);
    s("margin", margin_);
    s("columns", columns_);
    s("lead", lead_);
    node().setArranger(this);
}

void Grid::arrange() {
    const auto all = shownChildren(node());
    const Vec2 cell = cell_ == Vec2{} && !all.empty() ? all.front()->size() : cell_;
    const float width = node().size().x - 2 * margin_.x;
    int columns = columns_;
    // The last cell has no spacing after it, so one is added to the width: 320 with cells of 100
    // and spacing 10 gives 330 / 110, three columns.
    if (!columns) columns = std::max(1, int((width + spacing_.x + 0.5f) / std::max(1.f, cell.x + spacing_.x)));
    const int rows = (int(all.size()) + columns - 1) / columns;
    for (int i = 0; i < int(all.size()); i++) {
        const int row = i / columns, inRow = std::min(columns, int(all.size()) - row * columns);
        // Counted per row, so that a last row with fewer cells is aligned by itself.
        const float spare = width - float(inRow) * (cell.x + spacing_.x) + spacing_.x;
        hang(*all[size_t(i)], cell,
             margin_ + Vec2{lead_ * spare, 0} + (cell + spacing_) * Vec2{float(i % columns), float(row)});
    }
    // Only a node that is not stretched vertically takes its height from the rows.
    if (node().anchors().min.y == node().anchors().max.y)
        node().growTo({node().size().x, std::max(0.f, rows * (cell.y + spacing_.y) - spacing_.y) + 2 * margin_.y});
}

}  // namespace engine
