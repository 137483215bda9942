#pragma once
#include <functional>

#include "engine/base/ref.h"

/// A callback for a reply, tied to its owner: `{this, [this] { ... }}`. It is skipped if the owner is destroyed by
/// then.
template <class... Args> class Then {
  public:
    Then() = default;
    Then(engine::Object* owner, std::function<void(Args...)> call) : owner_(owner), call_(std::move(call)) {}

    void operator()(Args... args) const {
        if (call_ && owner_) call_(args...);
    }

  private:
    engine::Ref<engine::Object> owner_;
    std::function<void(Args...)> call_;
};
