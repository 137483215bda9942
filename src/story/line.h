#pragma once
#include <string>
#include <vector>

#include "data/enums.h"

/// A speaker in the stories. The name is a text key or a literal.
struct Speaker {
    const char* name = "";          ///< the narrator has none
    const char* picture = "";       ///< a small one beside the words, while no illustration is shown
    const char* illustration = "";  ///< a figure
    bool right = false;             ///< the side of the stage on which the illustration stands
    bool isNickname = false;        ///< the name is the player's own and is not translated

    /// The same speaker before the heroine knows the name.
    constexpr Speaker called(const char* title) const { return {title, picture, illustration, right}; }
};

namespace cast {
inline constexpr Speaker narrator;
inline constexpr Speaker heroine{"name_town_girl", "portrait/hero", "Character_Illustration_Hero"};
inline constexpr Speaker fairy{"name_fairy_name", "portrait/fairy", "Character_Illustration_Fairy", true};
inline constexpr Speaker wizard{"name_party_wizard", "portrait/wizard", "Character_Illustration_Wizard", true};
inline constexpr Speaker warrior{"name_party_warrior", "portrait/warrior", "Character_Illustration_Warrior", true};
inline constexpr Speaker shooter{"name_party_shooter", "portrait/shooter", "Character_Illustration_Shooter", true};
inline constexpr Speaker summoner{"name_party_summoner", "portrait/summoner", "Character_Illustration_Summoner", true};

// In the prologue, which plays on the stage behind the words.
inline constexpr Speaker townGirl{"name_town_girl", "icon/pc_cut01"};
inline constexpr Speaker theFairy{"name_fairy", "icon/fa_cut01"};
inline constexpr Speaker mysteryVoice{"???", "icon/fa_cut00_1"};
inline constexpr Speaker demons{"마왕군"};

// Without an illustration.
inline constexpr Speaker lionKing{"사자왕", "icon/lion_cut01", "", true};
inline constexpr Speaker adventurer{"1등급 모험가", "icon/mov01_cut00", "", true};
inline constexpr Speaker clerk{"길드직원", "icon/guildmov_cut00", "", true};
inline constexpr Speaker guide = clerk.called("길드안내원");
inline constexpr Speaker smith{"대장장이", "icon/blacksmith_cut00", "", true};
inline constexpr Speaker merchant = smith.called("비밀상인");
inline constexpr Speaker stallKeeper = smith.called("뒷골목직원");
inline constexpr Speaker alchemist{"멘탈의 연금술사", "icon/alc_cut00", "", true};
}  // namespace cast

/// A row of a story: who says what, and with which face. The text is the key of a script or a Korean literal.
struct Line {
    const Speaker* who = &cast::narrator;
    std::string text;
    eExpressionType face = eExpressionType::eNormal;
    bool centred = false;  ///< the speaker stands alone in the middle, not on the usual side
};

/// The text of a line in the player's language, with "{0}" to "{9}" filled in.
std::string wordsOf(const std::string& text, const std::vector<std::string>& params = {});
