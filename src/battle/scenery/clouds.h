#pragma once
#include <string>
#include <vector>

#include "engine/base/vec.h"

/// A cloud's place in a lap of 2040 x 1080 units, from the upper left.
struct Cloud {
    const char* sprite;
    engine::Vec2 at;
    float size;
};

/// The clouds of a named sky; null for an unknown name.
const std::vector<Cloud>* cloudsOf(const std::string& sky);
