/*
 * Keeps the tree of nodes: ownership, visibility, transforms and boxes. Matrices and arrangements
 * are worked out when asked for: `moved` marks a subtree's matrices stale and `matrix` rebuilds
 * them from the parent down; `rearrange` and `resized` mark arrangers stale and `arrangeIfStale`
 * runs them. `refresh` updates the visibility of a subtree before it runs hooks. `destroy` hides,
 * retires and detaches a node, and `Frame::finish` deletes it.
 */
#include "engine/tree/node.h"

#include "engine/base/log.h"
#include "engine/tree/frame.h"

namespace engine {

// Owns its children. `destroy` buries just the top of a subtree, so the rest is freed here.
Node::~Node() {
    components_.clear();
    for (Node* child : children_) delete child;
}

// --- hierarchy ---

Node& Node::addChild(std::string childName) {
    auto* child = new Node(std::move(childName));
    child->parent_ = this;
    children_.push_back(child);
    child->visible_ = visible_;  // it has no components yet, so no hook is missed
    rearrange();
    return *child;
}

// Leaves the visibility as it was: `moveTo` refreshes it afterwards, and `destroy` hides the node
// beforehand.
void Node::detach() {
    if (!parent_) return;
    std::erase(parent_->children_, this);
    parent_->rearrange();
    parent_ = nullptr;
}

void Node::moveTo(Node& newParent, Keep keep) {
    for (const Node* at = &newParent; at; at = at->parent_)
        if (at == this) return complain(path() + " cannot become its own child");
    // Taken before the parent changes, as the old look depends on the old parent.
    const Matrix seen = keep == Keep::Look ? matrix() : Matrix{};
    if (&newParent != parent_) {
        detach();
        parent_ = &newParent;
        newParent.children_.push_back(this);
        newParent.rearrange();
    }
    moved();
    if (keep == Keep::Look) {
        Matrix own = newParent.matrix().inverse() * seen;
        rotation_ = own.degrees();
        scale_ = own.scale();
        setWorldPosition({seen.tx, seen.ty});
    }
    refresh();
}

int Node::siblingIndex() const {
    if (!parent_) return 0;
    auto& all = parent_->children_;
    return int(std::find(all.begin(), all.end(), this) - all.begin());
}

void Node::setSiblingIndex(int index) {
    if (!parent_) return;
    auto& all = parent_->children_;
    std::erase(all, this);
    // The index counts without this node: in A B C, moving A to 1 gives B A C.
    all.insert(all.begin() + std::clamp(index, 0, int(all.size())), this);
    parent_->rearrange();
}

// Takes the first child of that name at each step and does not go back to try a namesake. An empty
// path gives this node itself.
Node* Node::find(std::string_view path) const {
    const Node* at = this;
    while (!path.empty()) {
        size_t cut = path.find('/');
        std::string_view step = path.substr(0, cut);
        path = cut == path.npos ? std::string_view{} : path.substr(cut + 1);
        auto next = std::find_if(at->children_.begin(), at->children_.end(), [&](Node* n) { return n->name == step; });
        if (next == at->children_.end()) return nullptr;
        at = *next;
    }
    return const_cast<Node*>(at);
}

// Leaves out the topmost node, so the result can be given to `find` there.
std::string Node::path() const { return parent_ && parent_->parent_ ? parent_->path() + '/' + name : name; }

// --- visibility ---

void Node::spread(bool visible, std::vector<Component*>& changed) {
    if (visible_ == visible) return;
    visible_ = visible;
    for (auto& c : components_) changed.push_back(c.get());
    for (Node* child : children_)
        if (child->shown_) child->spread(visible, changed);
}

void Node::refresh() {
    // First the whole subtree knows that it is seen, then the hooks run: they may look for each other.
    std::vector<Component*> changed;
    spread(shown_ && parent_ && parent_->visible_, changed);
    // Memory stays until the end of the frame, so the pointers hold even when a hook destroys its neighbours.
    for (Component* c : changed) {
        // An earlier hook may have destroyed the component or changed the visibility again, so the
        // present state decides.
        if (!c->alive()) continue;
        if (c->node_->visible_) c->switchOn();
        else {
            c->switchOff();
            // A component disabled earlier may still have routines, and hiding the node ends those
            // too.
            if (!c->on_) c->stopRoutines();
        }
    }
}

void Node::show(bool on) {
    if (shown_ == on || !alive()) return;
    shown_ = on;
    if (parent_) parent_->rearrange();
    refresh();
}

void Node::buryAll() {
    for (auto& c : components_) {
        if (!c->alive()) continue;
        c->stopRoutines();
        if (c->created_) c->onDestroyed();
        c->retire();
    }
    // By index, as a destroy hook may add children.
    for (size_t i = 0; i < children_.size(); i++) children_[i]->buryAll();
    retire();
}

void Node::destroy() {
    if (!alive()) return;
    show(false);
    // A hook run by `show` may have destroyed this node already; it must not be buried twice.
    if (!alive()) return;
    buryAll();
    detach();
    Frame::bury(this);
}

void Node::dropReferences() {
    nextLap();
    for (auto& c : components_) c->nextLap();
    for (Node* child : children_) child->dropReferences();
}

void Node::adopt(std::unique_ptr<Component> component, uint8_t hooks) {
    Component& c = *component;
    c.node_ = this;
    c.hooks_ |= hooks;
    components_.push_back(std::move(component));
    if (visible_) c.switchOn();
}

// --- transform ---

void Node::moved() {
    if (!placed_) return;  // then nothing below is placed either
    placed_ = false;
    for (Node* child : children_) child->moved();
}

void Node::setPosition(Vec2 at) {
    if (position_ == at) return;
    position_ = at;
    moved();
}

void Node::setRotation(float degrees) {
    if (rotation_ == degrees) return;
    rotation_ = degrees;
    moved();
}

void Node::setScale(Vec2 factor) {
    if (scale_ == factor) return;
    scale_ = factor;
    moved();
}

Matrix Node::local() const {
    Vec2 at = position_;
    if (box_ && parent_ && parent_->box_) {
        Rect frame = parent_->rect();
        // The position counts from this point of the parent: anchors 0 and 1 with a pivot of 0.5
        // give its middle.
        Vec2 anchor = anchors_.min + (anchors_.max - anchors_.min) * anchors_.pivot;
        at += Vec2{frame.x, frame.y} + anchor * frame.size();
    }
    return Matrix::place(at, rotation_, scale_);
}

// The parent's matrix is built first, so a placed node has placed ancestors; `moved` relies on
// this to stop early.
const Matrix& Node::matrix() const {
    if (!placed_) {
        settle();
        matrix_ = parent_ ? parent_->matrix() * local() : local();
        placed_ = true;
    }
    return matrix_;
}

void Node::setWorldPosition(Vec2 at) {
    settle();
    Vec2 inParent = parent_ ? parent_->matrix().inverse() * at : at;
    Matrix now = local();
    // Corrects by the difference, because `local` adds the anchor: at position 5 with a local x of
    // 105, a wanted 125 gives 25.
    setPosition(position_ + inParent - Vec2{now.tx, now.ty});
}

// --- box ---

void Node::setAnchors(const Anchors& anchors) {
    anchors_ = anchors;
    box_ = true;
    moved();
    resized();
    if (parent_) parent_->rearrange();
}

Vec2 Node::size() const {
    if (!box_) return {};
    settle();
    arrangeIfStale();
    Vec2 size = anchors_.size;
    // When stretched, the stored size is a difference: -40 in a parent of 400 gives 360.
    if (parent_ && anchors_.min != anchors_.max) size += parent_->size() * (anchors_.max - anchors_.min);
    return size;
}

void Node::setSize(Vec2 size) {
    // The reverse of `size`: 360 in a parent of 400 is stored as -40.
    if (parent_ && anchors_.min != anchors_.max) size -= parent_->size() * (anchors_.max - anchors_.min);
    if (box_ && anchors_.size == size) return;
    anchors_.size = size;
    box_ = true;
    moved();
    resized();
    if (parent_) parent_->rearrange();
}

void Node::growTo(Vec2 wanted) {
    const Vec2 more = wanted - size();
    // Keeps the anchored side in place: 20 more with a pivot of 0.5 moves by 10 at anchor 0, by
    // -10 at anchor 1 and not at 0.5.
    auto shift = [](float anchor, float pivot, float more) { return more * (pivot - anchor); };
    setSize(wanted);
    setPosition(position_ +
                Vec2{shift(anchors_.min.x, anchors_.pivot.x, more.x), shift(anchors_.min.y, anchors_.pivot.y, more.y)});
}

Rect Node::screenRect() const {
    Rect own = rect();
    const Matrix& m = matrix();
    Vec2 low = m * Vec2{own.x, own.y}, high = low;
    // A turned box needs its four corners: 100 by 20 turned by 90 degrees covers 20 by 100.
    for (Vec2 corner : {Vec2{own.right(), own.y}, Vec2{own.x, own.top()}, Vec2{own.right(), own.top()}}) {
        Vec2 p = m * corner;
        low = {std::min(low.x, p.x), std::min(low.y, p.y)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

void Node::rearrange() {
    // Stops at an arranger that is already stale, or busy, as changes made by `arrange` itself
    // must not mark it again.
    for (Node* at = this; at && at->arranger_ && !at->arranger_->stale && !at->arranger_->busy; at = at->parent_) {
        at->arranger_->stale = true;
        for (Node* child : at->children_) child->moved();
    }
}

void Node::resized() {
    if (arranger_ && !arranger_->busy) arranger_->stale = true;
    // Children whose anchors coincide do not depend on this size and are left out.
    for (Node* child : children_)
        if (child->anchors_.min != child->anchors_.max) child->resized();
}

void Node::arrangeIfStale() const {
    if (!arranger_ || !arranger_->stale || arranger_->busy) return;
    // While this is set, a `size` asked for by `arrange` uses the present values instead of
    // starting it again.
    arranger_->busy = true;
    arranger_->arrange();
    arranger_->busy = false;
    arranger_->stale = false;
}

}  // namespace engine
