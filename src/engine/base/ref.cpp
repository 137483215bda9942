/*
 * Clears the weak references of a dying object and frees the control block with its last holder;
 * the object itself counts as one.
 */
#include "engine/base/ref.h"

namespace engine {

void Life::release() {
    if (--refs == 0) delete this;
}

Object::~Object() {
    life_->object = nullptr;
    life_->release();
}

}  // namespace engine
