#include "core/game_manager.h"

#include "engine/scene/kinds.h"

COMPONENT(GameManager);
