#pragma once
#include <set>

#include "engine/json/reader.h"
#include "files.h"

/// Follows every name and number that a row gives to what it names. Reads the files as the game will: by the names of
/// their fields.
class Check {
  public:
    /// `assets` is where the pictures and figures lie.
    Check(const Files& files, const std::string& assets);

    std::vector<std::string> mistakes;  ///< each with the place it stands at
    /// Figures, skins and clips that nobody has drawn yet, by kind, with the first place that wants them.
    std::map<std::string, std::map<std::string, std::string>> missingArt;

  private:
    using Value = rapidjson::Value;
    struct Figure {
        std::set<std::string> skins, clips;
    };

    void readArt(const std::string& assets);
    void readKeys();
    void object(const Value& object, const std::string& place);
    void field(const std::string& name, const Value& value, const std::string& place);
    void word(const std::string& name, const std::string& value, const std::string& place);
    void number(const std::string& name, int value, const std::string& place);
    void bands();
    void tradePrices();
    void packagePictures();

    void art(const std::string& kind, const std::string& name, const std::string& place);
    const Value& rows(const std::string& path) const;

    std::map<std::string, std::unique_ptr<engine::JsonText>> files_;
    std::set<std::pair<int, std::string>> texts_;  ///< kind and key
    std::set<int> items_, characters_;
    std::set<std::string> quests_, sprites_;
    std::map<std::string, Figure> figures_;
    std::string figure_, portrait_;  ///< whose skins and clips the fields that follow name
};
