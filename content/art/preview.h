#pragma once
#include <string>

namespace art {

/// Draws moments of a clip side by side from the written figure and its sprites, to judge a movement without the game.
/// Skins may follow the figure's name: "hero+helmet/3+weapon/5".
void drawStrip(const std::string& folder, const std::string& figureAndSkins, const std::string& clip,
               const std::string& picture);

}  // namespace art
