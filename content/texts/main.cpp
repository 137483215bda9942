// Writes what the screens say. The texts of the static tables stand beside their rows.
#include <cstdio>
#include <filesystem>
#include <set>

#include <rapidjson/prettywriter.h>
#include <rapidjson/stringbuffer.h>

#include "engine/platform/files.h"
#include "texts.h"

// Each kind has a list of its own. The array is built on the first call, so static objects of
// other files can fill it before main starts, whatever order the files are initialised in. The
// index is not checked and must stay below Kinds.
std::vector<Text>& texts(Kind kind) {
    static std::vector<Text> all[Kinds];
    return all[kind];
}

int main(int argc, char** argv) {
    if (argc < 2) return std::fprintf(stderr, "texts FOLDER\n"), 2;
    rapidjson::StringBuffer out;
    rapidjson::PrettyWriter<rapidjson::StringBuffer> json(out);
    auto put = [&](const char* name, std::string_view text) {
        json.Key(name);
        // The length goes along because a string_view need not end in a zero byte.
        json.String(text.data(), rapidjson::SizeType(text.size()));
    };
    bool good = true;
    json.StartObject();
    json.Key("LocalizeListDatas");
    json.StartArray();
    for (int kind = 0; kind < Kinds; kind++) {
        json.StartObject();
        json.Key("localize_text_type");
        json.Int(kind);
        json.Key("Datas");
        json.StartArray();
        // A fresh set for each kind: a key may stand in two kinds, but only once in each.
        std::set<std::string_view> known;
        for (const Text& text : texts(Kind(kind))) {
            // The insert comes first, so a key is remembered even if its row lacks a language.
            const bool whole = known.insert(text.key).second && !text.korean.empty() && !text.english.empty() && !text.japanese.empty();
            if (!whole) std::fprintf(stderr, "%s stands twice or lacks a language\n", std::string(text.key).c_str());
            good = good && whole;
            json.StartObject();
            json.Key("localize_text_type");
            json.Int(kind);
            put("key", text.key);
            put("text_kor", text.korean);
            put("text_eng", text.english);
            put("text_jpn", text.japanese);
            json.EndObject();
        }
        json.EndArray();
        json.EndObject();
    }
    json.EndArray();
    json.EndObject();
    const std::string folder = std::string(argv[1]) + "/Data/Localize";
    std::filesystem::create_directories(folder);
    // After a bad row the file is not written and the exit code is 1.
    return good && engine::writeFile(folder + "/ScreenTexts.json", {out.GetString(), out.GetSize()}) ? 0 : 1;
}
