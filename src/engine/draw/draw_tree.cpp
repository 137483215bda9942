/*
 * Draws the node tree in two passes. With a main camera, the world's components are collected,
 * sorted by order and drawn through its view; then the shown canvases are drawn over them,
 * straight in tree order. Opacity multiplies down the tree in both passes, and a node that is
 * invisible or almost transparent takes its whole subtree with it.
 */
#include "engine/draw/draw_tree.h"

#include "engine/draw/painter.h"
#include "engine/draw/screen.h"
#include "engine/draw/sprites.h"
#include "engine/tree/tree.h"
#include "engine/widgets/canvas.h"
#include "engine/world/camera.h"

namespace engine {

/// Walks the tree on behalf of the nodes.
struct TreeDrawer {
    // A world component waiting to be sorted, with the order and opacity summed up from its
    // ancestors.
    struct Standing {
        int order;
        float opacity;
        Component* component;
    };
    explicit TreeDrawer(Painter& painter) : painter(painter) {}
    Painter& painter;
    // Shared by all drawers and refilled for each picture, which saves allocating it anew. Its raw
    // pointers are meant for that one pass only.
    static inline std::vector<Standing> world;

    static void draw(Painter& painter, Component& component, const Matrix& view, float opacity) {
        painter.matrix = view * component.node().matrix();
        painter.opacity = opacity;
        component.onDraw(painter);
    }

    // Draws a node before its children, so children lie on top. Inside a clip, a box that misses
    // the visible area is skipped along with its children, unless its width is zero.
    void screen(const Node& node, float opacity) {
        opacity *= node.opacity;
        if (!node.isVisible() || opacity <= 0.002f) return;
        // Lists are long and their windows small: what lies outside costs nothing.
        if (node.isBox() && clipped_ && node.size().x > 0 && !node.screenRect().overlaps(painter.seen())) return;
        for (auto& component : node.components())
            if (component->draws()) draw(painter, *component, {}, opacity);
        // Set after the node's own components are drawn, so the clip applies to the children
        // alone.
        if (node.clips) painter.clip(node.screenRect());
        // Counts the enclosing clips; the flag adds 0 or 1, and the same amount is taken off after
        // the children.
        clipped_ += node.clips;
        for (const Node* child : node.children()) screen(*child, opacity);
        clipped_ -= node.clips;
        if (node.clips) painter.unclip();
    }

    // Orders add up along the path: a child with -1 under a parent with 10 stands at 9. A canvas
    // ends the descent, since its subtree belongs to the second pass.
    void collect(const Node& node, int order, float opacity) {
        order += node.order;
        opacity *= node.opacity;
        if (!node.isVisible() || opacity <= 0.002f || node.get<Canvas>()) return;
        // A node with drawn off hides only its own components; its children are still collected.
        for (auto& component : node.components())
            if (node.drawn && component->draws()) world.push_back({order, opacity, component.get()});
        for (const Node* child : node.children()) collect(*child, order, opacity);
    }

    void all() {
        if (const Camera* camera = Camera::main()) {
            world.clear();
            collect(tree(), 0, 1);
            // The sort has to be stable, so that components of equal order keep their tree order
            // and children stay above their parents.
            std::stable_sort(world.begin(), world.end(), [](auto& a, auto& b) { return a.order < b.order; });
            const Matrix view = camera->view();
            for (Standing& s : world) draw(painter, *s.component, view, s.opacity);
        }
        for (Canvas* canvas : Canvas::shown()) screen(canvas->node(), 1);
    }

  private:
    int clipped_ = 0;
};

void drawTree(Painter& painter) {
    const Rect picture = screen().picture();
    painter.begin(screen().pixels());
    // Bars only where the screen is narrower than the picture.
    const bool bars = picture.y > 0;
    if (bars) painter.clip(picture);
    TreeDrawer(painter).all();
    if (bars) painter.unclip();
    // Comes last, once both passes have handed their drawing to the painter and the clip is
    // lifted.
    painter.flush();
}

}  // namespace engine
