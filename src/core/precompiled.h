#pragma once
// The precompiled header of the game and its tests: what nearly every file from the core upwards includes. Changing one
// of these headers rebuilds everything, so no header of `ui/` or of a feature belongs here.
//
// Keep functions that use templates (`Records::find`, the standard containers) out of line in them. The compiler
// does not precompile what an inline function instantiates, but repeats it for each of the game's 500 files.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/common.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/timeline.h"
#include "save/user_manager.h"
