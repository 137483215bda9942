#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/vec.h"
#include "engine/tree/component.h"

namespace engine {

struct Blueprint;

/// How a box is anchored in its parent's box. Anchors are fractions of the parent; where they differ, the box stretches
/// and `size` is added to the distance between them.
struct Anchors {
    Vec2 min{0.5f, 0.5f}, max{0.5f, 0.5f}, pivot{0.5f, 0.5f}, size{100, 100};
};

/// A named node of the scene tree: a world object with a position, or a UI element with a box. Its behaviour comes from
/// its components.
class Node final : public Object {
  public:
    explicit Node(std::string name) : name(std::move(name)) {}
    ~Node() override;

    std::string name;
    float opacity = 1;   ///< for itself and everything below
    int order = 0;       ///< draw order in the world, added to the parent's; higher is in front
    bool clips = false;  ///< clips its children to this box
    bool drawn = true;   ///< off: a world node keeps working, and its children are drawn, but it is not

    // --- hierarchy ---
    Node* parent() const { return parent_; }
    const std::vector<Node*>& children() const { return children_; }
    Node& addChild(std::string childName);
    enum class Keep { Place, Look };  ///< keep the local position, or the position on the screen
    void moveTo(Node& newParent, Keep keep = Keep::Place);
    int siblingIndex() const;
    void setSiblingIndex(int index);
    void toFront() { setSiblingIndex(1 << 30); }
    void toBack() { setSiblingIndex(0); }

    /// By path below this node, hidden ones included: "Content/Title".
    Node* find(std::string_view path) const;
    std::string path() const;

    // --- visibility ---
    void show(bool on = true);
    void hide() { show(false); }
    bool isShown() const { return shown_; }
    /// Shown, and so is everything above it.
    bool isVisible() const { return visible_; }
    /// Removes the node at once; its memory is freed at the end of the frame.
    void destroy();
    /// Makes every `Ref` to this node and its components null; called when it returns to its pool.
    void dropReferences();

    // --- components ---
    template <class T, class... Args> T& add(Args&&... args) {
        auto component = std::make_unique<T>(std::forward<Args>(args)...);
        T& result = *component;
        adopt(std::move(component), Component::hooksOf<T>());
        return result;
    }
    template <class T> T* get() const {
        for (auto& c : components_)
            if (auto* found = dynamic_cast<T*>(c.get())) return found;
        return nullptr;
    }
    template <class T> T& need() {
        T* found = get<T>();
        return found ? *found : add<T>();
    }
    /// Every component of a type from here down, hidden ones included, in child order.
    template <class T> std::vector<T*> all() const {
        std::vector<T*> found;
        collect(found);
        return found;
    }
    template <class T> T* first() const {
        if (T* own = get<T>()) return own;
        for (Node* child : children_)
            if (T* found = child->first<T>()) return found;
        return nullptr;
    }
    template <class T> T* above() const {
        for (const Node* at = this; at; at = at->parent_)
            if (T* found = at->get<T>()) return found;
        return nullptr;
    }
    const std::vector<std::unique_ptr<Component>>& components() const { return components_; }

    // --- transform ---
    Vec2 position() const { return position_; }
    void setPosition(Vec2 at);
    float rotation() const { return rotation_; }
    void setRotation(float degrees);
    Vec2 scale() const { return scale_; }
    void setScale(Vec2 factor);
    void setScale(float factor) { setScale({factor, factor}); }
    /// In the world, or for a widget in screen pixels.
    Vec2 worldPosition() const { return {matrix().tx, matrix().ty}; }
    void setWorldPosition(Vec2 at);
    /// From this node's own coordinates to the world or the screen.
    const Matrix& matrix() const;

    // --- box ---
    bool isBox() const { return box_; }
    const Anchors& anchors() const { return anchors_; }
    void setAnchors(const Anchors& anchors);
    Vec2 size() const;
    void setSize(Vec2 size);
    /// The same, but the anchored side stays where it is; for boxes that follow their content.
    void growTo(Vec2 size);
    /// In its own coordinates, whose zero is the pivot.
    Rect rect() const {
        Vec2 s = size();
        return {-anchors_.pivot.x * s.x, -anchors_.pivot.y * s.y, s.x, s.y};
    }
    /// The bounding box on the screen, in pixels.
    Rect screenRect() const;

    /// A layout that positions this node's children; it runs before a position or size is read.
    struct Arranger {
        virtual void arrange() = 0;
        bool stale = true, busy = false;

      protected:
        ~Arranger() = default;
    };
    void setArranger(Arranger* arranger) { arranger_ = arranger; }
    Arranger* arranger() const { return arranger_; }
    /// Marks the layout as out of date, after the size or the set of children changed.
    void rearrange();

    /// The place in a scene file that this node was made from.
    std::shared_ptr<const Blueprint> blueprint;

  private:
    friend class Component;
    friend class Frame;
    friend class Tree;
    template <class T> void collect(std::vector<T*>& found) const {
        for (auto& c : components_)
            if (auto* one = dynamic_cast<T*>(c.get())) found.push_back(one);
        for (Node* child : children_) child->collect(found);
    }
    void adopt(std::unique_ptr<Component> component, uint8_t hooks);
    void spread(bool visible, std::vector<Component*>& changed);
    void refresh();
    void detach();
    void buryAll();
    void moved();
    void resized();
    void settle() const {
        if (parent_) parent_->arrangeIfStale();
    }
    void arrangeIfStale() const;
    Matrix local() const;

    Node* parent_ = nullptr;
    std::vector<Node*> children_;
    std::vector<std::unique_ptr<Component>> components_;
    Arranger* arranger_ = nullptr;
    Vec2 position_, scale_{1, 1};
    float rotation_ = 0;
    Anchors anchors_;
    mutable Matrix matrix_;
    mutable bool placed_ = false;  ///< the matrix is up to date
    bool box_ = false, shown_ = true, visible_ = false;
};

}  // namespace engine
