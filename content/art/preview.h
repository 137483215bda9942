#pragma once
#include <string>

namespace art {

/// Draws moments of a clip side by side from the written figure and its sprites, to judge a movement without the game.
void drawStrip(const std::string& folder, const std::string& figure, const std::string& clip,
               const std::string& picture);

}  // namespace art
