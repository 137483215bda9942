/*
 * Looks through the JSON tables for names and numbers that lead nowhere. The constructor does all
 * the work: it parses the files, gathers the known art and keys, then walks the tables, with
 * object and field calling each other down to single values. There word and number judge by a
 * field's name which of the gathered sets must hold its value. Findings go to mistakes, or to
 * missingArt for figures, skins and clips. figure_ and portrait_ carry the last named figure from
 * field to field, so the order of fields matters. Checks of whole tables come last.
 */
#include "check.h"

#include <filesystem>

#include "data/enums.h"
#include "data/stores.h"
#include "engine/draw/sprite.h"
#include "engine/figure/figure_data.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace {

bool has(const std::string& name, std::string_view part) { return name.find(part) != std::string::npos; }

/// Where figures come from whose row does not say it: what is worn.
std::string wearer(const std::string& path) {
    // The first rule that fits decides: Data/Item/FairyEquipItemData gives the fairy,
    // Data/Item/EquipItemData falls through to the hero. This is a starting value, which a spine
    // name or a costume's wearer in the rows replaces.
    if (has(path, "FairyEquip") || has(path, "FairyResearch")) return "fairy";
    return has(path, "Monster") || has(path, "Raid") ? "lion" : "hero";
}

}  // namespace

// Art and keys must be complete before the walk begins, since a row may name something from a file
// that comes later in path order.
Check::Check(const Files& files, const std::string& assets) {
    for (auto& [path, text] : files) files_[path] = std::make_unique<engine::JsonText>(text, &mistakes);
    readArt(assets);
    readKeys();
    for (auto& [path, text] : files_) {
        if (has(path, "LocalizeData")) continue;
        // Set anew for each file, or the last figure of one file would be held against the skins
        // and clips of the next.
        figure_ = wearer(path);
        object(text->root(), path);
    }
    bands();
    tradePrices();
    packagePictures();
}

void Check::readArt(const std::string& assets) {
    // Hands over the text of the .json files that lie directly in the folder. The error code keeps
    // a missing folder from throwing: the loop then has no turns, and the art wanted from there is
    // reported as missing.
    auto each = [&](const std::string& folder, auto read) {
        std::error_code none;
        for (auto& entry : std::filesystem::directory_iterator(assets + "/" + folder, none))
            if (entry.path().extension() == ".json") read(engine::readFile(entry.path()).value_or(""));
    };
    each("atlas", [&](const std::string& text) {
        engine::AtlasFile atlas;
        engine::readJson(text, atlas);
        for (auto& sprite : atlas.sprites) sprites_.insert(sprite.name);
    });
    each("figures", [&](const std::string& text) {
        engine::FigureData figure;
        engine::readJson(text, figure);
        // Entries go by the figure's own name and not the file's, so several files may add to one
        // figure. One with neither skins nor clips gets no entry and stays unknown.
        for (auto& skin : figure.skins) figures_[figure.name].skins.insert(skin.name);
        for (auto& clip : figure.clips) figures_[figure.name].clips.insert(clip.name);
    });
}

// Throws when the path is not among the files, so the tables that the last three checks ask for
// must be there under exactly these names.
const Check::Value& Check::rows(const std::string& path) const { return files_.at(path)->root()["datas"]; }

void Check::readKeys() {
    for (auto& list : files_.at("Data/Localize/LocalizeData")->root()["LocalizeListDatas"].GetArray())
        for (auto& row : list["Datas"].GetArray())
            texts_.emplace(row["localize_text_type"].GetInt(), row["key"].GetString());
    for (auto& [path, text] : files_) {
        if (!text->root().HasMember("datas")) continue;
        for (auto& row : text->root()["datas"].GetArray()) {
            if (!row.HasMember("id")) continue;
            const int id = row["id"].GetInt();
            // Item ids are shared by all files under Data/Item/, so an id used in two of them is
            // reported for the one later in path order. Character ids are gathered without this
            // test and may repeat.
            if (path.starts_with("Data/Item/") && !items_.insert(id).second)
                mistakes.push_back(path + ": the id " + std::to_string(id) + " is taken");
            if (path.starts_with("Data/Character/")) characters_.insert(id);
            if (row.HasMember("keyword")) quests_.insert(row["keyword"].GetString());
        }
    }
}

void Check::object(const Value& object, const std::string& place) {
    // Done before the fields are walked, so that the figure is known when skin_name comes by,
    // wherever the two stand in the row. The number is an index into wearers, and the remainder
    // brings 9 back to the first entry.
    if (object.HasMember("costume_item_use_type")) {
        const char* wearers[] = {"hero", "fairy", "wizard", "wizard", "warrior", "shooter", "summoner", "hero", "hero"};
        figure_ = wearers[object["costume_item_use_type"].GetInt() % int(std::size(wearers))];
    }
    for (auto& member : object.GetObject()) field(member.name.GetString(), member.value, place);
}

void Check::field(const std::string& name, const Value& value, const std::string& place) {
    // Entries keep the name of their array, so each number in reward_item_id is checked as if it
    // were the field itself. The index goes into the place: the fourth row of a table is datas[3].
    if (value.IsArray()) {
        int index = 0;
        for (auto& entry : value.GetArray()) {
            const std::string inside = place + " " + name + "[" + std::to_string(index++) + "]";
            if (entry.IsObject()) object(entry, inside);
            else field(name, entry, inside);
        }
    } else if (value.IsObject()) {
        object(value, place + " " + name);
    } else if (value.IsString() && value.GetStringLength()) {
        word(name, value.GetString(), place);
    } else if (value.IsInt()) {
        number(name, value.GetInt(), place);
    }
}

/// What a field's name says that its text names.
void Check::word(const std::string& name, const std::string& value, const std::string& place) {
    // The first branch that fits decides, so narrow names must stay above wide ones:
    // illustration_spine_name also contains spine_name, and ui_background_name also contains
    // background_name.
    const std::string told = place + ": " + name + " \"" + value + "\" ";
    if (has(name, "textcode_")) {
        using enum ELOCALIZE_TEXT_YPE;
        const auto kind = has(name, "explain") || has(name, "introduce") ? LTY_EXPLAIN
                          : has(name, "script")                          ? LTY_SCRIPT
                                                                         : LTY_NAME;
        if (!texts_.contains({int(kind), value})) mistakes.push_back(told + "is no text (content/texts/)");
    } else if (has(name, "quest_keyword")) {
        if (!quests_.contains(value)) mistakes.push_back(told + "is no main quest (content/tables/main_quests.cpp)");
    } else if (name == "illustration_spine_name") {
        // Kept apart from figure_, so that a costume's portrait does not change whose skins the
        // next skin_name is compared with.
        portrait_ = value;
        if (!figures_.contains(value)) art("figures", value, place);
    } else if (name == "illustration_initial_skin_name") {
        if (!figures_[portrait_].skins.contains(value)) art("skins of " + portrait_, value, place);
    } else if (has(name, "spine_name") || name == "skeleton_data_asset_name" || name == "object_key_name") {
        // Remembered even when the figure is missing, so that the skins and clips after it are
        // listed under its name and not under the figure before.
        figure_ = value;
        if (!figures_.contains(value)) art("figures", value, place);
    } else if (has(name, "spine_ani")) {
        // The clip of an effect, whose figure a scene file names and not the row.
        if (std::ranges::none_of(figures_, [&](auto& figure) { return figure.second.clips.contains(value); }))
            art("clips of effects", value, place);
    } else if (has(name, "animation_name")) {
        if (!figures_[figure_].clips.contains(value)) art("clips of " + figure_, value, place);
    } else if (has(name, "skin_name") || has(name, "color_skin") || has(name, "weapon_skin")) {
        if (!figures_[figure_].skins.contains(value)) art("skins of " + figure_, value, place);
    } else if (name == "ui_background_name") {
        if (!sprites_.contains(value)) mistakes.push_back(told + "is no picture");
    } else if (name == "material_name" || has(name, "background_name")) {
        // Skies are put together from clouds.
        if (!has(value, "clouds") && !sprites_.contains("land/" + value)) mistakes.push_back(told + "is no scenery");
    } else if (has(name, "icon_name") || has(name, "sprite_name")) {
        if (!sprites_.contains("icon/" + value)) mistakes.push_back(told + "is no icon (content/art/icons/)");
    }
}

/// What a field's name says that its number names; 0 names nothing.
void Check::number(const std::string& name, int value, const std::string& place) {
    if (value == 0) return;
    const std::string told = place + ": " + name + " " + std::to_string(value) + " ";
    const bool item = has(name, "item_id") || has(name, "material_id") || has(name, "reward_id") ||
                      has(name, "ticket_ids") || has(name, "ruby_id") || has(name, "scroll_ids") ||
                      has(name, "item_target_id");
    const bool character =
        has(name, "character_id") || has(name, "party_id") || has(name, "monster_id") || has(name, "talker_id");
    if (item && !items_.contains(value))
        mistakes.push_back(told + "is no item (content/tables/goods.cpp, scrolls.cpp)");
    if (character && !characters_.contains(value)) mistakes.push_back(told + "is no character");
}

void Check::art(const std::string& kind, const std::string& name, const std::string& place) {
    // emplace leaves an existing entry alone, so a skin wanted by many rows is listed once, with
    // the first place that asked.
    missingArt[kind].emplace(name, place);
}

/// The main store shows an item package with a large picture, which is named after its icon.
void Check::packagePictures() {
    for (auto& row : rows("Data/BM/StoreData").GetArray()) {
        const std::string picture = std::string("ui/package-") + row["icon_name"].GetString();
        const bool isCostume = row["store_costume_set_type"].GetInt() != int(ECOSTUME_SET_TYPE::CST_NONE);
        const bool isPass = row["store_type"].GetInt() == int(ESTORE_TYPE::SDT_TRADE_MANAGE);
        if (!isCostume && !isPass && !sprites_.contains(picture))
            mistakes.push_back("Data/BM/StoreData: nobody drew " + picture + " (content/art/screens/packages.cpp)");
    }
}

/// Rows that share a key must touch: where one ends, the next begins.
void Check::bands() {
    struct Band {
        const char *path, *from, *to;
        std::vector<const char*> key;
        int apart;  ///< 1 when both ends are included, 0 when the end belongs to the next
    };
    static const std::vector<const char*> slots = {"item_type", "equip_item_type", "acc_item_type"};
    // An empty key makes the whole table one chain. With a key, each combination of its values has
    // its own chain, so party levels start again for each target_id.
    const Band all[] = {
        {"Data/Character/Player/PlayerLevelData", "min_level", "max_level", {}, 1},
        {"Data/Character/Fairy/FairyLevelData", "min_level", "max_level", {}, 1},
        {"Data/Character/Party/PartyLevelData", "min_level", "max_level", {"target_id"}, 1},
        {"Data/WorldMap/Reference/StageDropTierItemReferenceData", "min_stage", "max_stage", {}, 1},
        {"Data/Item/EquipItemData", "target_eveloution_exp_min", "target_eveloution_exp_max", slots, 0},
        {"Data/Item/FairyEquipItemData",
         "target_eveloution_exp_min",
         "target_eveloution_exp_max",
         {"fairy_equip_item_type"},
         0},
        {"Data/Item/CaravanEquipItemData",
         "target_eveloution_exp_min",
         "target_eveloution_exp_max",
         {"caravan_equip_item_type"},
         0},
        {"Data/Item/BoxItemLevelPerData", "level_exp_min", "level_exp_max", {"box_item_type"}, 0},
        {"Data/Formation/FormationLevelPerData", "level_up_exp_min", "level_up_exp_max", {"target_formation_type"}, 0},
        {"Data/Store/TradeLevelPerData", "min_exp", "max_exp", {}, 0},
    };
    for (const Band& band : all) {
        std::map<std::vector<int>, double> ends;
        for (auto& row : rows(band.path).GetArray()) {
            std::vector<int> key;
            for (const char* part : band.key) key.push_back(row[part].GetInt());
            const double from = row[band.from].GetDouble(), to = row[band.to].GetDouble();
            // The first band of a key starts at apart itself: levels at 1, experience at 0. After
            // levels 1 to 10 the next must begin at 11, after experience 0 to 100 at 100. Rows of
            // one key must therefore stand in rising order.
            const double expected = ends.contains(key) ? ends[key] + band.apart : band.apart;
            if (from != expected || to < from)
                mistakes.push_back(std::string(band.path) + ": a gap or overlap at " + band.from + " " +
                                   std::to_string(from) + ", expected " + std::to_string(expected));
            // Stored after a mistake too, so that one gap is not reported again for the rows
            // behind it.
            ends[key] = to;
        }
    }
}

/// The bonuses of trade level and booster deepen a fall in price: even all at once must leave a price above zero.
void Check::tradePrices() {
    // Finds the largest value of a field, at least 0. Without onlyBoosters the item type is not
    // read, so a table that lacks this field can be asked too.
    auto most = [&](const char* path, const char* field, bool onlyBoosters) {
        double found = 0;
        for (auto& row : rows(path).GetArray())
            if (!onlyBoosters || row["caravan_equip_item_type"].GetInt() == int(ECARAVAN_EQUIP_ITEM_TYPE::CET_BOOSTER))
                found = std::max(found, row[field].GetDouble());
        return found;
    };
    const double bonus = most("Data/Store/TradeLevelPerData", "add_increase_exchange_amount", false) +
                         most("Data/Item/CaravanEquipItemData", "add_price_change_amount", true) +
                         most("Data/Item/Reference/ReinforceableItemLevelPerData", "reinfoce_per_multiply", true);
    const std::string path = "Data/Store/TradeStorePriceReferenceData";
    // Here 1 is the full price and a fall is a negative part of it. With a bonus of 0.6, a fall of
    // -0.5 leaves 1 - 0.5 * 1.6 = 0.2. With a bonus of 1.2 it gives 1 - 0.5 * 2.2 = -0.1, which is
    // reported.
    for (auto& town : rows(path).GetArray())
        for (auto& fall : town["decline_price_amount"].GetArray())
            if (1 + fall.GetDouble() * (1 + bonus) < 0)
                mistakes.push_back(path + ": a price below zero in town " + std::to_string(town["target_id"].GetInt()));
}
