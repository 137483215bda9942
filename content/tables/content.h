#pragma once
// What the files of this program share. Each fills the tables of one theme, with the texts beside the rows.
#include "data/item_ids.h"
#include "data/tables.h"

/// A text as it is written beside its row.
struct Text {
    std::string kor, eng, jpn;
};

/// Keeps the texts and gives each a key that rows can name.
class Texts {
  public:
    /// What something is called, what is told about it, what the game asks or reports, what somebody says.
    std::string name(const std::string& key, const Text& text) { return add(ELOCALIZE_TEXT_YPE::LTY_NAME, key, text); }
    std::string explain(const std::string& key, const Text& text) {
        return add(ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, key, text);
    }
    std::string notice(const std::string& key, const Text& text) {
        return add(ELOCALIZE_TEXT_YPE::LTY_NOTIFICATION, key, text);
    }
    std::string script(const std::string& key, const Text& text) {
        return add(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, key, text);
    }

    /// Returns the key. Throws when a language is missing or the key already has another Korean text.
    std::string add(ELOCALIZE_TEXT_YPE kind, const std::string& key, const Text& text);

    /// The table that the game loads.
    SerializableLocalizeData table() const;

  private:
    std::map<std::pair<ELOCALIZE_TEXT_YPE, std::string>, Text> texts_;
};

struct Content {
    Tables& tables;
    Texts& texts;
};

/// A new row at the end of a table.
template <class Row> Row& add(Serializable<Row>& table) { return table.datas.emplace_back(); }

/// A new row for something that can be owned. Its texts get keys made from its id.
template <class Row>
Row& addItem(Content& c, Serializable<Row>& table, int id, EITEM_TYPE kind, ERATING_TYPE rating,
             const std::string& icon, const Text& name, const Text& explain) {
    Row& row = add(table);
    row.id = id;
    row.item_type = kind;
    row.rating_type = rating;
    row.icon_name = icon;
    row.textcode_name = c.texts.name("item_" + std::to_string(id), name);
    row.textcode_explain = c.texts.explain("item_" + std::to_string(id), explain);
    return row;
}

/// A new quest, with what it pays.
template <class Row>
Row& addQuest(Content& c, Serializable<Row>& table, int id, EQUEST_TYPE kind, const Text& name, const Text& task,
              int reward, double amount) {
    Row& row = add(table);
    row.id = id;
    row.quest_type = kind;
    row.textcode_name = c.texts.name("quest_" + std::to_string(id), name);
    row.textcode_explain = c.texts.explain("quest_" + std::to_string(id), task);
    row.reward_item_id = {reward};
    row.reward_item_amount = {amount};
    return row;
}

/// Gives somebody a body and the clips that every figure has.
void setFigure(CharacterData& row, const std::string& figure, const char* walk);

/// "1.50" to a price that reads well: two leading digits.
double roundPrice(double price);

// --- the themes, one file each ---

void addScreenTexts(Content&);
void addHeroes(Content&);
void addLevels(Content&);
void addStats(Content&);
void addMonsters(Content&);
void addMonsterNames(Content&);
void addMonsterLines(Content&);
void addStageBuffs(Content&);
void addWorlds(Content&);
void addStrength(Content&);
void addStageRewards(Content&);
void addEquipment(Content&);
void addReinforcement(Content&);
void addCostumes(Content&);
void addGoods(Content&);
void addBoxes(Content&);
void addScrolls(Content&);
void addMagicStones(Content&);
void addCards(Content&);
void addEssences(Content&);
void addFairyGrowth(Content&);
void addHeroGrowth(Content&);
void addPartyGrowth(Content&);
void addHeroSkills(Content&);
void addFairySkills(Content&);
void addPartySkills(Content&);
void addStatusEffects(Content&);
void addFormations(Content&);
void addAdventurers(Content&);
void addMainQuests(Content&);
void addDailyQuests(Content&);
void addAchievements(Content&);
void addAttendance(Content&);
void addFavorability(Content&);
void addStories(Content&);
void addCharacterLines(Content&);
void addTown(Content&);
void addTrade(Content&);
void addOccupation(Content&);
void addStores(Content&);
void addDungeons(Content&);
void addRaids(Content&);
