#pragma once
#include <string_view>

#include "engine/draw/sprite.h"

namespace engine {

/// The sprite of that name, or nothing.
const Sprite* findSprite(std::string_view name);
/// The sprite of that name; a missing one is reported once and drawn as a bright square.
const Sprite& sprite(std::string_view name);
/// Every shipped sprite, for tools and tests.
const std::vector<const Sprite*>& allSprites();

/// The pages that sprites lie on, in their order.
const std::vector<AtlasFile>& atlasPages();

}  // namespace engine
