/*
 * Narrows the lines the player owns to one character and occasion, and gives the first match as a
 * text code or a random one as translated text.
 */
#include "story/illustration/character_lines.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "engine/base/random.h"

std::vector<const CharacterScriptItemData*> linesOf(int characterId) {
    // This is a copy, so the erasing below leaves the manager's list whole.
    auto lines = game().InGameManager()->CharacterManager->m_AvailableCharacterScriptItemData;
    std::erase_if(lines, [=](auto* line) { return line->target_id != characterId; });
    return lines;
}

std::string firstLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion) {
    for (auto* line : linesOf(characterId))
        if (line->character_script_type == occasion) return line->textcode_script;
    return "";
}

std::string randomLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion) {
    auto lines = linesOf(characterId);
    std::erase_if(lines, [=](auto* line) { return line->character_script_type != occasion; });
    if (lines.empty()) return "";
    // The upper bound is excluded: three lines give index 0, 1 or 2. An empty list has already
    // returned.
    const auto* line = lines[size_t(engine::visualRandom().whole(0, int(lines.size())))];
    return localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, line->textcode_script);
}
