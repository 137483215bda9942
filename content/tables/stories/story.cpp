/*
 * Turns each character's two stories into rows of the favorability table. A line's text is stored
 * once under a numbered key, then a row is pushed for each branch that tells it. The lines have to
 * come in telling order, since the step counts are built up as they are read.
 */
#include "story.h"

using namespace stories;

static void addStory(Content& c, int id, int number, const Story& story) {
    const std::string key = "story_" + std::to_string(id) + "_" + std::to_string(number);
    auto& table = c.tables.serializableFavorabilityStoryData;
    FavorabilityStoryData row;
    row.unlock_level = 3 * number;
    row.story_step = number;
    row.target_character_id = id;
    row.reward_item_id = itemId::ruby;
    row.reward_item_amount = 100 * number;
    row.ui_background_name = "land/" + std::string(story.land) + "/view";
    row.ui_sprite_name = key;
    row.textcode_name = c.texts.name(key, story.title);

    int nextStep[3] = {};  // by branch; 0 is before the choice
    int lines = 0;
    for (const Line& line : story.lines) {
        row.target_talker_id = line.talker == self ? id : id == heroId ? fairyId : heroId;
        row.expression_type = line.face;
        row.is_select = line.kind == choice;
        row.textcode_script = c.texts.script(key + "_" + std::to_string(++lines), line.text);
        const bool hasBranched = nextStep[1] > 0 && !row.is_select;
        for (int branch : hasBranched ? std::vector{1, 2} : std::vector{0}) {
            // `after1` and `after2` have the values 1 and 2, so a kind compares directly with a
            // branch.
            if (hasBranched && line.kind != always && line.kind != branch) continue;
            row.select_step = branch;
            // Choices don't advance the count: after steps 0 to 2, two options both get step 3.
            row.step = row.is_select ? nextStep[0] : nextStep[branch]++;
            (number == 1 ? table.datas_story1 : table.datas_story2).push_back(row);
        }
        // Both branches then go on from step 4. Being above 0, the count also shows that the
        // choice is past.
        if (row.is_select) nextStep[1] = nextStep[2] = nextStep[0] + 1;
    }
}

void addStories(Content& c) {
    for (auto [id, both] : {std::pair{heroId, hero},
                            {fairyId, fairy},
                            {firstCompanionId, wizard},
                            {firstCompanionId + 1, warrior},
                            {firstCompanionId + 2, shooter},
                            {firstCompanionId + 3, summoner}})
        for (int number : {1, 2}) addStory(c, id, number, both[number - 1]);
}
