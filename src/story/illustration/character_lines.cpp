#include "story/illustration/character_lines.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"

std::vector<const CharacterScriptItemData*> linesOf(int characterId) {
    auto lines = game().InGameManager()->CharacterManager->m_AvailableCharacterScriptItemData;
    std::erase_if(lines, [=](auto* line) { return line->target_id != characterId; });
    return lines;
}

std::string firstLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion) {
    for (auto* line : linesOf(characterId))
        if (line->character_script_type == occasion) return line->textcode_script;
    return "";
}
