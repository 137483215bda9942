#include "engine/scene/binder.h"

#include "engine/base/log.h"

namespace engine {

void Binder::missing(std::string_view path, bool nodeIsThere) {
    complain(who_ + " expects " + (nodeIsThere ? "another kind of thing at '" : "something at '") + std::string(path) +
             "'");
}

}  // namespace engine
