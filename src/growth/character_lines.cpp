/*
 * Picks a random script line for a character and an occasion, out of the default lines and those
 * the player owns.
 */
#include "growth/character_lines.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "items/item_manager.h"

std::string randomLineOf(int characterId, ECHARACTER_SCRIPT_TYPE occasion) {
    using Line = CharacterScriptItemData;
    auto lines = all(game().DataManager()->serializableCharacterScriptItemData.datas, &Line::target_id, characterId,
                     &Line::character_script_type, occasion);
    std::erase_if(
        lines, [](auto* line) { return !line->is_default && !game().ItemManager()->GetUserDetailItemData(line->id); });
    if (lines.empty()) return "";
    // The index runs from 0 to size - 1, so the list must not be empty here and the upper bound
    // must be exclusive.
    const Line& line = *lines[size_t(engine::visualRandom().whole(0, int(lines.size())))];
    return localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, line.textcode_script);
}
