/*
 * Only registers the component; its behaviour is inline in the class.
 */
#include "battle/units/character_spine.h"

#include "engine/scene/kinds.h"

COMPONENT(CharacterSpine);
