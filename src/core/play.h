#pragma once
#include "core/options.h"

/// Runs the game until it ends, in a window or without one. The result is the program's exit code.
int play(const Options& options);
