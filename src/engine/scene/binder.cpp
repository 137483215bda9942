/*
 * Words the report for a path that could not be bound, placing it by file and line if the node has
 * a blueprint, otherwise by its path in the tree.
 */
#include "engine/scene/binder.h"

#include "engine/base/log.h"
#include "engine/scene/build.h"

namespace engine {

void Binder::missing(std::string_view path, bool nodeIsThere) {
    const std::string who = from_.blueprint ? from_.blueprint->markup.where() + ": " + from_.name : from_.path();
    complain(who + " expects " + (nodeIsThere ? "another kind of thing at '" : "something at '") + std::string(path) +
             "'");
}

}  // namespace engine
