/*
 * Parses JSON text and converts its plain values, leniently: quoted numbers and quoted truth
 * values are accepted. A value that does not fit leaves the target as it was and adds a line with
 * its path to the problems, if a list was given.
 */
#include "engine/json/reader.h"

#include <strings.h>
#include <charconv>
#include <cstring>
#include <limits>

#include <rapidjson/error/en.h>

namespace engine {

/// Reads a number that is written as a text, such as "7".
template <class Number> static bool readQuoted(const rapidjson::Value& from, Number& to) {
    // The whole text must be the number: "7" passes, "7a" does not, nor does "7.5" for a whole
    // number. The finite test turns away "inf" and "nan", which from_chars accepts for a double.
    if (!from.IsString()) return false;
    const char* last = from.GetString() + from.GetStringLength();
    Number number{};
    const auto [end, error] = std::from_chars(from.GetString(), last, number);
    if (error != std::errc{} || end != last || !std::isfinite(double(number))) return false;
    to = number;
    return true;
}

JsonText::JsonText(std::string_view text, std::vector<std::string>* problems) {
    if (text.starts_with("\xEF\xBB\xBF")) text.remove_prefix(3);  // a byte-order mark
    // After an error the root stays null, so isObject is false. The reported offset counts from
    // behind a byte-order mark.
    document_.Parse<rapidjson::kParseFullPrecisionFlag>(text.data(), text.size());
    if (document_.HasParseError() && problems)
        problems->push_back("at byte " + std::to_string(document_.GetErrorOffset()) + ": " +
                            rapidjson::GetParseError_En(document_.GetParseError()));
}

// Searches in a circle from behind the last hit, so fields in file order take one comparison each.
// A miss goes round once and leaves the cursor where it was.
const JsonReader::Value* JsonReader::find(const char* name) {
    auto end = object_.MemberEnd();
    for (rapidjson::SizeType i = 0; i < object_.MemberCount(); i++) {
        if (next_ == end) next_ = object_.MemberBegin();
        auto& member = *next_++;
        if (!std::strcmp(member.name.GetString(), name)) return &member.value;
    }
    return nullptr;
}

// Builds a path such as "skins[0].attachments[2]", where the part before the dot comes from the
// outer reader.
std::string JsonReader::place() const {
    std::string text = where_;
    if (!text.empty()) text += '.';
    text += name_;
    if (index_ >= 0) text += '[' + std::to_string(index_) + ']';
    return text;
}

void JsonReader::wrong(const char* expected) {
    if (problems_) problems_->push_back(place() + ": expected " + expected);
}

void JsonReader::read(const Value& from, bool& to) {
    auto says = [&](const char* word) { return from.IsString() && !strcasecmp(from.GetString(), word); };
    if (from.IsBool()) to = from.GetBool();
    else if (says("true") || says("false")) to = says("true");
    else wrong("true or false");
}

void JsonReader::read(const Value& from, int64_t& to) {
    // Fractions are cut off, 7.9 becoming 7. The bound keeps the cast within the range of int64_t,
    // beyond which it is undefined.
    if (from.IsInt64()) to = from.GetInt64();
    else if (from.IsDouble() && std::abs(from.GetDouble()) < 9e18) to = int64_t(from.GetDouble());
    else if (!readQuoted(from, to)) wrong("a whole number");
}

void JsonReader::read(const Value& from, int32_t& to) {
    // Starts from the old value, so a failed read passes the range test unchanged and gives one
    // complaint, not two.
    int64_t wide = to;
    read(from, wide);
    if (wide == int32_t(wide)) to = int32_t(wide);
    else wrong("a smaller number");
}

void JsonReader::read(const Value& from, double& to) {
    if (from.IsNumber()) to = from.GetDouble();
    else if (!readQuoted(from, to)) wrong("a number");
}

void JsonReader::read(const Value& from, float& to) {
    double wide = to;
    read(from, wide);
    to = float(wide);
}

void JsonReader::read(const Value& from, std::string& to) {
    // Takes the length along, so a zero character inside the text does not end it.
    if (from.IsString()) to.assign(from.GetString(), from.GetStringLength());
    else wrong("a text");
}

}  // namespace engine
