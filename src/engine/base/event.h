#pragma once
#include <algorithm>
#include <functional>
#include <memory>
#include <vector>

#include "engine/base/ref.h"

namespace engine {

/// A list of callbacks (a signal). Subscribers may be added and removed while it is raised, and a subscription ends
/// when its owner is destroyed.
template <class... Args> class Event {
  public:
    using Handler = std::function<void(Args...)>;

    /// Subscribes until the owner is destroyed; the owner is also the key for `remove`.
    void add(Object* owner, Handler handler) {
        list().push_back({owner, std::make_shared<Handler>(std::move(handler)), true, ++lastId_});
    }
    void remove(const Object* owner) {
        for (Entry& e : list())
            if (e.owner.get() == owner) e.on = false;
        tidy();
    }
    void clear() {
        for (Entry& e : list()) e.on = false;
        tidy();
    }
    size_t count() const {
        return entries_
                   ? size_t(std::count_if(entries_->begin(), entries_->end(), [](auto& e) { return e.on && e.owner; }))
                   : 0;
    }
    bool empty() const { return !count(); }

    /// Raises the event. A subscriber added during the call is first called the next time.
    void operator()(Args... args) {
        if (!entries_) return;
        auto entries = entries_;  // the event itself may be destroyed by a handler
        const uint64_t newest = lastId_;
        depth(entries) += 1;
        for (size_t i = 0; i < entries->size(); i++) {
            Entry& e = (*entries)[i];
            if (e.id > newest) break;
            if (!e.on || !e.owner) continue;
            auto handler = e.handler;  // the list may grow, and a handler may remove itself
            (*handler)(args...);
        }
        if (--depth(entries) == 0) std::erase_if(*entries, [](const Entry& e) { return !e.on || !e.owner; });
    }

  private:
    struct Entry {
        Part<Object> owner;
        std::shared_ptr<Handler> handler;
        bool on;
        uint64_t id;
    };
    struct Entries : std::vector<Entry> {
        int running = 0;
    };
    Entries& list() {
        if (!entries_) entries_ = std::make_shared<Entries>();
        return *entries_;
    }
    static int& depth(const std::shared_ptr<Entries>& entries) { return entries->running; }
    void tidy() {
        if (!entries_->running) std::erase_if(*entries_, [](const Entry& e) { return !e.on; });
    }
    std::shared_ptr<Entries> entries_;
    uint64_t lastId_ = 0;
};

/// Callbacks that run once and are then dropped. One added during the call waits for the next call.
template <class... Args> class OneShot {
  public:
    using Handler = std::function<void(Args...)>;

    void add(Handler handler) {
        if (handler) calls_.push_back(std::move(handler));
    }
    OneShot& operator=(Handler handler) {
        calls_.clear();
        add(std::move(handler));
        return *this;
    }
    void clear() { calls_.clear(); }
    explicit operator bool() const { return !calls_.empty(); }

    void operator()(Args... args) {
        auto calls = std::exchange(calls_, {});
        for (auto& call : calls) call(args...);
    }

  private:
    std::vector<Handler> calls_;
};

}  // namespace engine
