#pragma once
#include <string>

#include "data/enums.h"

/// Somebody who has a voice in the stories. Names are keys, or stand as they are.
struct Speaker {
    const char* name = "";          ///< the narrator has none
    const char* picture = "";       ///< a small one beside the words, while there is no illustration
    const char* illustration = "";  ///< a figure
    bool right = false;             ///< where on the stage he stands when he speaks
    bool isFieldFigure = false;     ///< a monster's own figure: smaller than an illustration, and facing left already
};

namespace cast {
inline constexpr Speaker narrator;
inline constexpr Speaker heroine{"name_town_girl", "portrait/hero", "Character_Illustration_Hero"};
inline constexpr Speaker fairy{"name_fairy_name", "portrait/fairy", "Character_Illustration_Fairy", true};
inline constexpr Speaker wizard{"name_party_wizard", "portrait/wizard", "Character_Illustration_Wizard", true};
inline constexpr Speaker warrior{"name_party_warrior", "portrait/warrior", "Character_Illustration_Warrior", true};
inline constexpr Speaker shooter{"name_party_shooter", "portrait/shooter", "Character_Illustration_Shooter", true};
inline constexpr Speaker summoner{"name_party_summoner", "portrait/summoner", "Character_Illustration_Summoner", true};
/// Before she tells her name.
inline constexpr Speaker guest{"name_summoner", "portrait/summoner", "Character_Illustration_Summoner", true};
inline constexpr Speaker stranger{"???"};
inline constexpr Speaker demons{"마왕군", "icon/boss", "", true};
}  // namespace cast

/// A row of a story: who says what, and with which face. The text is the key of a script, or stands as it is.
struct Line {
    const Speaker* who = &cast::narrator;
    std::string text;
    eExpressionType face = eExpressionType::eNormal;
};
