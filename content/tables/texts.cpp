/*
 * Collects the game's texts by kind and key, checks them, and writes them out as the localization
 * table, one group a kind. Table builders get their key back from `add` and put it in their rows.
 * Mistakes in the content throw, so they stop the build of the tables.
 */
#include "../texts/texts.h"

#include <set>
#include <stdexcept>

#include "content.h"

std::string Texts::add(ELOCALIZE_TEXT_YPE kind, const std::string& key, const Text& text) {
    auto [place, fresh] = texts_.try_emplace({kind, key}, text);
    if (text.kor.empty() || text.eng.empty() || text.jpn.empty())
        throw std::runtime_error("the text \"" + key + "\" lacks a language");
    // A key may be added again with the same Korean; the first entry stays.
    if (!fresh && place->second.kor != text.kor) throw std::runtime_error("the text \"" + key + "\" is written twice");
    return key;
}

SerializableLocalizeData Texts::table() const {
    SerializableLocalizeData table;
    for (auto& [at, text] : texts_) {
        auto& [kind, key] = at;
        // Only the last group is compared, so texts of a kind have to be adjacent in `texts_`.
        if (table.LocalizeListDatas.empty() || table.LocalizeListDatas.back().localize_text_type != kind)
            table.LocalizeListDatas.emplace_back().localize_text_type = kind;
        LocalizeData& row = table.LocalizeListDatas.back().Datas.emplace_back();
        row.localize_text_type = kind;
        row.key = key;
        row.text_kor = text.kor;
        row.text_eng = text.eng;
        row.text_jpn = text.jpn;
    }
    return table;
}

void addScreenTexts(Content& c) {
    // `add` accepts a repeated text, so repeats are caught here and reported together.
    std::set<std::pair<TextKind, std::string_view>> known;
    std::string twice;
    for (auto& [kind, text] : screenTexts()) {
        const std::string key(text.key);
        if (!known.emplace(kind, text.key).second) twice += " \"" + key + "\"";
        else
            c.texts.add(ELOCALIZE_TEXT_YPE(kind), key,
                        {std::string(text.korean), std::string(text.english), std::string(text.japanese)});
    }
    if (!twice.empty()) throw std::runtime_error("these keys stand twice in content/texts:" + twice);
}

double roundPrice(double price) {
    if (price < 10) return std::ceil(price);
    // Keeps two digits: 1234 has the unit 100 and becomes 1200.
    const double unit = std::pow(10, std::floor(std::log10(price)) - 1);
    return std::round(price / unit) * unit;
}
