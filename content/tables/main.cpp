/*
 * Builds all static tables in memory, checks them and writes them as JSON files below the folder
 * given as the first word. Every theme adds its rows and texts to one shared Content, then the
 * tables become a map from path to text, which is checked before anything is written. Mistakes end
 * the run with 1 and leave the folder's tables as they were; missing art is only reported. Wrong
 * usage returns 2, an exception 1.
 */
#include <cstdio>
#include <filesystem>
#include <stdexcept>

#include "check.h"
#include "content.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"
#include "service.h"

namespace {

// Content comes by value, yet main reads the result from its own Tables afterwards, so Content has
// to refer to the caller's objects and not hold copies.
void fill(Content c) {
    // Skills look at the effects, stores at the costumes; everything else stands alone.
    const auto themes = {
        addScreenTexts,   addHeroes,        addLevels,         addStats,  //
        addMonsters,      addMonsterNames,  addMonsterLines,   addStageBuffs,  addWorlds,     addStrength,
        addStageRewards,  //
        addEquipment,     addReinforcement, addCostumes,       addGoods,       addBoxes,      addScrolls,
        addMagicStones,   addCards,                                                                            //
        addEssences,      addFairyGrowth,   addHeroGrowth,     addPartyGrowth,                                 //
        addStatusEffects, addHeroSkills,    addFairySkills,    addPartySkills, addFormations, addAdventurers,  //
        addMainQuests,    addDailyQuests,   addAchievements,   addAttendance,                                  //
        addFavorability,  addStories,       addCharacterLines,                                                 //
        addTown,          addTrade,         addOccupation,     addStores,      addDungeons,   addRaids,
    };
    for (auto add : themes) add(c);
    // Has to come last: the themes register their texts while they run, and the table takes what
    // is there by now.
    c.tables.serializableLocalizeData = c.texts.table();
}

// Paths may contain folders, which are made on the way. The first file that fails throws, and
// those written before it stay.
void write(const Files& files, const std::string& folder) {
    for (auto& [path, text] : files) {
        const std::string file = folder + "/" + path + ".json";
        std::filesystem::create_directories(std::filesystem::path(file).parent_path());
        if (!engine::writeFile(file, text)) throw std::runtime_error("cannot write " + file);
    }
}

std::string listOf(const Check& check) {
    std::string list;
    for (auto& [kind, names] : check.missingArt) {
        list += "\n## " + kind + " (" + std::to_string(names.size()) + ")\n";
        for (auto& [name, place] : names) list += "- `" + name + "` (" + place + ")\n";
    }
    return list;
}

}  // namespace

int main(int count, char** words) {
    if (count < 2 || count > 3) {
        std::fprintf(stderr,
                     "tables FOLDER [LIST]   writes the static tables; looks of figures that are still missing go into "
                     "the list\n");
        return 2;
    }
    try {
        auto tables = std::make_unique<Tables>();
        Texts texts;
        fill({*tables, texts});
        Files files = filesOf(*tables);
        const Check check(files, words[1]);
        for (auto& mistake : check.mistakes) std::fprintf(stderr, "%s\n", mistake.c_str());
        size_t missing = 0;
        for (auto& kind : check.missingArt) missing += kind.second.size();
        if (missing) std::fprintf(stderr, "tables: %zu looks of figures are still to be drawn\n", missing);
        // Stands before the exit for mistakes, so a failed run still leaves its list.
        if (count == 3) engine::writeFile(words[2], listOf(check));
        if (!check.mistakes.empty()) return 1;
        // Joins the files only after the check, which therefore does not cover it.
        files[service::FirstSetup::asset] = engine::writeJson(firstSetupOf(*tables));
        write(files, words[1]);
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "tables: %s\n", problem.what());
        return 1;
    }
}
