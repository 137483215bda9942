/*
 * Runs the per-frame hooks from lists that components join when switched on and leave when
 * switched off. A hook may change the lists while they are walked: removal leaves a gap, additions
 * go to the end, and the gaps are closed after the walk. `finish` runs the deferred actions before
 * it frees the buried nodes, so pointers to destroyed nodes hold until then.
 */
#include "engine/tree/frame.h"

#include "engine/tree/node.h"

namespace engine {
namespace {

/// Components in the order in which they were switched on. Each knows its slot, so that leaving costs nothing.
struct CallList {
    std::vector<Component*> items;
    int32_t gaps = 0;

    void add(Component* component, int32_t& slot) {
        slot = int32_t(items.size());
        items.push_back(component);
    }
    void remove(int32_t& slot) {
        if (slot < 0) return;
        items[size_t(slot)] = nullptr;
        slot = -1;
        gaps++;
    }
    template <class Call> void each(Call call) {
        // The length is fixed beforehand, so a component that joins during the walk is first
        // called in the next one.
        for (size_t i = 0, n = items.size(); i < n; i++)
            if (items[i]) call(*items[i]);
    }
    void close(int32_t& (*slotOf)(Component&)) {
        if (!gaps) return;
        std::erase(items, nullptr);
        // Items have moved up, so their slots are renewed: of slots 0 to 2 with a gap at 1, the
        // last becomes 1.
        for (size_t i = 0; i < items.size(); i++) slotOf(*items[i]) = int32_t(i);
        gaps = 0;
    }
};

CallList frameList, lateList;
std::vector<Part<Component>> starting;
std::vector<std::function<void()>> atEndList;
std::vector<Node*> graves;

}  // namespace

void Frame::enter(Component& c) {
    if (c.hooks_ & Component::kFrame) frameList.add(&c, c.frameSlot_);
    if (c.hooks_ & Component::kLate) lateList.add(&c, c.lateSlot_);
    if ((c.hooks_ & Component::kStart) && !c.started_) starting.push_back(&c);
}

void Frame::leave(Component& c) {
    frameList.remove(c.frameSlot_);
    lateList.remove(c.lateSlot_);
}

void Frame::callFrameHooks() {
    // Start hooks may switch on more components; those join this list and start in the same pass.
    for (size_t i = 0; i < starting.size(); i++) {
        Part<Component> c = starting[i];
        // One that was switched off meanwhile is dropped; `enter` lists it again, since `started_`
        // is still false. One listed twice starts once.
        if (!c || !c->on_ || c->started_) continue;
        c->started_ = true;
        c->onStarted();
    }
    starting.clear();
    frameList.each([](Component& c) { c.onFrame(); });
    frameList.close([](Component& c) -> int32_t& { return c.frameSlot_; });
}

void Frame::callLateHooks() {
    lateList.each([](Component& c) { c.onLateFrame(); });
    lateList.close([](Component& c) -> int32_t& { return c.lateSlot_; });
}

void Frame::atEnd(std::function<void()> action) { atEndList.push_back(std::move(action)); }
void Frame::bury(Node* node) { graves.push_back(node); }

void Frame::finish() {
    for (size_t i = 0; i < atEndList.size(); i++) {
        auto action = std::move(atEndList[i]);  // it may defer another one
        action();
    }
    atEndList.clear();
    // Deleting a node may bury others, so batches are taken until none is left.
    while (!graves.empty()) {
        auto dead = std::exchange(graves, {});
        for (Node* node : dead) delete node;
    }
}

}  // namespace engine
