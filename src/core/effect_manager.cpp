/*
 * Registers the component with the engine; its code is inline elsewhere.
 */
#include "core/effect_manager.h"

#include "engine/scene/kinds.h"

COMPONENT(EffectManager);
