#pragma once
#include <algorithm>
#include <vector>

#include "engine/base/ref.h"

namespace engine {

/// A lock with several holders: it is free when the last one has released it or is destroyed.
class Lock {
  public:
    void hold(Object* owner, bool on) {
        std::erase_if(owners_, [&](auto& o) { return !o.get() || o.get() == owner; });
        if (on) owners_.push_back(owner);
    }
    bool held() const {
        return std::any_of(owners_.begin(), owners_.end(), [](auto& o) { return o.get() != nullptr; });
    }

  private:
    std::vector<Part<Object>> owners_;
};

}  // namespace engine
