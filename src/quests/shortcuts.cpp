// Where a main quest leads when the player asks how.
#include <sstream>

#include "quests/quest_manager.h"
#include "ui/navigation.h"

namespace {

/// By the keyword of its quest: a place for each of its tasks. A comma leads on from one place to the next.
struct ShortCut {
    // A null second place means that the quest has one place of its own.
    const char *keyword, *first, *second = nullptr;
};
// Keywords must match the quest data exactly, as a quest without a row gets only the two common
// shortcuts. Numbers after a name belong to the place and reach goTo as part of its text.
const ShortCut shortCuts[] = {
    {"Battle Start", "UICharacterTotalPopup 0 0"},
    {"Reach character level 15", "UICharacterTotalPopup 0 0"},
    {"first boss kill", "UIBossChallengePopup"},
    {"fairy equipment", "UICharacterTotalPopup 1 0", "UICharacterTotalPopup 1 1"},
    {"adventurer rating", "UIAdventurerRatingPopup", "UICharacterTotalPopup 0 0"},
    {"Adventurer's Advancement", "UIAdventurerRatingPopup", "UIBossChallengePopup"},
    {"discovery of town", "town"},
    {"Guild's Call", "town"},
    {"visit to the blacksmith", "town"},
    {"Automata", "UIBuffStorePopup 0"},
    {"Achievements", "UIQuestPopup"},
    {"equipment draw", "UIItemBoxStorePopup"},
    {"library", "town,UIEncyclopediaPopup"},
    {"magic runaway", "UIBuffStorePopup 1"},
    {"Lucky Store", "town,UILuckyStorePopup"},
    {"Character Transcendence", "UIBossChallengePopup", "road,UICharacterTotalPopup 0 0"},
    {"lucky roulette", "town,UILuckyStorePopup"},
    {"second party", "road,UICharacterTotalPopup 3 0"},
    {"party transcendence", "road,UICharacterTotalPopup 3 4"},
    {"rapid battle", "UIRapidBattlePopup"},
    {"fairy skill", "UICharacterTotalPopup 1 4"},
    {"third party", "UICharacterTotalPopup 4 2"},
    {"change formation", "UIFormationPopup"},
    {"backstreet store", "UIBackStreetStorePopup"},
    {"lucky dart", "town,UILuckyStorePopup"},
    {"fourth party", "UICharacterTotalPopup 5 0"},
    {"postion store", "town,UIPotionStorePopup"},
    {"Lion King's Wrath", "UIRapidBattlePopup"},
    {"Demon King Cards and Alchemy", "road,UICharacterTotalPopup 0 3", "UIAlchemyPopup"},
    {"Slot Transcendence", "UIReinforcePopup 0"},
    {"Legendary Magic Stone", "UIDungeonSelectPopup,UIMagicStoneUnderGroundDungeonPopup"},
    {"tower dungeon", "UIDungeonSelectPopup,UITowerDungeonPopup"},
    {"night raid", "UIDungeonSelectPopup,UINightRaidPopup"},
    {"town occupation", "town,UIOccupationMapPopUp"},
};

// Visits the places from left to right: "town,UIPotionStorePopup" calls goTo("town"), then
// goTo("UIPotionStorePopup"). Spaces are not trimmed, so none may follow a comma.
void goAlong(const std::string& way) {
    std::istringstream places(way);
    for (std::string place; std::getline(places, place, ',');) goTo(place);
}

}  // namespace

std::vector<std::function<void()>> QuestManager::GetShortCutFuncList(const MainQuestData* quest) const {
    std::vector<std::function<void()>> all;
    // Skips a null place, so the list has no empty functions. Each function copies only the
    // pointer; that is enough because the places are string literals, which live as long as the
    // program.
    auto add = [&](const char* way) {
        if (way) all.push_back([way] { goAlong(way); });
    };
    // These two come first for each quest, so its own places begin at index 2. "Battle Start"
    // yields three functions and "fairy equipment" four.
    add("UICharacterTotalPopup 0 0");
    add("UIBossChallengePopup");
    for (const ShortCut& row : shortCuts) {
        // A null quest matches no row and keeps just the common two. The loop does not stop at a
        // match, so a second row with the same keyword would add its places too.
        if (!quest || quest->keyword != row.keyword) continue;
        add(row.first);
        add(row.second);
    }
    return all;
}
