#pragma once
#include <string>

class SkeletonController;
struct CharacterData;

/// A character's large picture: a figure and its skin.
struct Illustration {
    std::string figure, skin;
    bool operator==(const Illustration&) const = default;

    /// False when there is no such figure; the controller then keeps what it showed.
    bool showOn(SkeletonController& controller) const;
};

/// The illustration of the worn coat costume if it has one, else the character's own.
Illustration illustrationOf(const CharacterData& character);
