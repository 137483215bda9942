/*
 * Formats numbers, times and colours as text, draws random picks and reads comma-separated files.
 * The functions keep no state of their own; they take the language and the random numbers from the
 * game and the engine. Large numbers pass through Digits, which rounds once in decimal, so that
 * the letter format and the Korean or Japanese format cut their output from the same digits.
 */
#include "core/utils.h"

#include <array>
#include <cstdio>
#include <numeric>
#include <sstream>

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"

namespace {

/// A number as people round it: its first seven digits and the power of ten of the first one.
struct Digits {
    int64_t seven = 0;
    int power = 0;

    explicit Digits(double value) {
        char text[40];
        // Prints 15 significant digits and reads them back as an integer, which avoids errors from
        // dividing by powers of ten. 12345678.9 gives 123456789000000 and power 7, and rounding
        // off eight digits leaves 1234568.
        std::snprintf(text, sizeof text, "%.14e", std::abs(value));
        int64_t all = 0;
        const char* at = text;
        for (; *at != 'e'; at++)
            if (*at >= '0' && *at <= '9') all = all * 10 + (*at - '0');
        power = std::atoi(at + 1);
        seven = (all + 50'000'000) / 100'000'000;
        // Rounding can carry into an eighth digit: 9999.9999 becomes 10000000, which is stored as
        // 1000000 with the power raised from 3 to 4.
        if (seven == 10'000'000) {
            seven /= 10;
            power++;
        }
    }

    /// In units of 10 to the power `unit`, with so many decimals behind an imagined point.
    int64_t in(int unit, int decimals) const {
        // The table allows the first digit to stand 0 to 3 places above the unit; both callers
        // keep to this by dividing the power by 3 or 4.
        static constexpr int64_t tens[] = {1, 10, 100, 1000};
        const int64_t part = decimals == 3 ? 1000 : 100;
        // Adding half the divisor rounds to nearest. 1234568 with power 7, in units of 10^6 with
        // three decimals, is (12345680 + 500) / 1000 = 12346, read as 12.346.
        return (seven * tens[power - unit] + part / 2) / part;
    }
};

bool hasText(double value) { return std::isfinite(value) && (value == 0 || std::abs(value) >= 1); }

std::string padded(int64_t number, size_t length) {
    // The sign goes in front of the zeros and does not count towards the length: -5 padded to 2 is
    // "-05".
    if (number < 0) return '-' + padded(-number, length);
    std::string text = std::to_string(number);
    return text.size() < length ? std::string(length - text.size(), '0') + text : text;
}

E_LANGUAGE_TYPE language() {
    // Korean is the fallback while there is no game manager or language manager.
    const LanguageManager* manager = GameManager::IsNull() ? nullptr : game().LanguageManager();
    return manager ? manager->m_Language : E_LANGUAGE_TYPE::E_Korean;
}

std::string letters(int unit) {
    const std::string_view name = engine::enumName(UNIT_TYPE(unit));
    // A unit without a letter is written as its number.
    return name.empty() ? std::to_string(unit) : std::string(name);
}

}  // namespace

std::string UtilsClass::DoubleToString(double value) {
    if (!hasText(value)) return "";
    const Digits digits(value);
    // Below 1000 the fraction is cut off, not rounded: 12.7 gives "12".
    if (digits.power < 3) return std::to_string(int64_t(value));
    int unit = digits.power / 3;
    int64_t thousandths = digits.in(unit * 3, 3);
    if (thousandths == 1'000'000) {  // 999.9996 A is 1.000 B
        thousandths = 1000;
        unit++;
    }
    std::string text =
        (value < 0 ? "-" : "") + std::to_string(thousandths / 1000) + '.' + padded(thousandths % 1000, 3);
    // Cuts to five characters without rounding again: "12.346" becomes "12.34". The text has at
    // least five already, since the number is never below 1.000. For -123.456 the cut leaves
    // "-123.", so the point goes too.
    text.resize(5);
    if (text.back() == '.') text.pop_back();  // the sign took the last decimal's place
    return text + ' ' + letters(unit);
}

std::string UtilsClass::DoubleToUnitString(double value) {
    if (language() == E_LANGUAGE_TYPE::E_English) return DoubleToString(value);
    if (!hasText(value)) return "";
    const Digits digits(value);
    if (digits.power < 4) return std::to_string(int64_t(value));
    const int unit = digits.power / 4;
    // The value in ten-thousandths of the higher unit: 123456789 gives 12346, so 1 of the higher
    // unit and 2346 of the next one down.
    const int64_t parts = digits.in(unit * 4, 4);
    return (value < 0 ? "-" : "") + std::to_string(parts / 10000) + UnitToString(unit) + ' ' +
           padded(parts % 10000, 4) + UnitToString(unit - 1);
}

std::string UtilsClass::UnitToString(int k) {
    static constexpr std::array units = {"",   "만", "억", "조", "경",     "해",     "자",     "양",       "구",
                                         "간", "정", "재", "극", "항하사", "아승기", "나유타", "불가사의", "무량대수"};
    static constexpr std::array japanese = {"",   "万",     "億",     "兆",     "京",       "垓",
                                            "秭", "穣",     "溝",     "澗",     "正",       "載",
                                            "極", "恒河沙", "阿僧祇", "那由他", "不可思議", "無量大数"};
    // The number format asks for unit 0 when the value is below 10^8 and gets the empty first
    // entry; units outside the table have no text either.
    if (k < 0 || k >= int(units.size())) return "";
    return (language() == E_LANGUAGE_TYPE::E_Japanese ? japanese : units)[size_t(k)];
}

std::string UtilsClass::ConvertFloatToTime(float seconds, int unitCount, bool onlyHighest) {
    const std::array<std::pair<int, char>, 4> parts = {{
        {int(seconds / 60 / 60 / 24), 'd'},
        {int(std::fmod(seconds / 60 / 60, 24.f)), 'h'},
        {int(std::fmod(seconds / 60, 60.f)), 'm'},
        {int(std::fmod(seconds, 60.f)), 's'},
    }};
    // When no part reaches 1, as for half a second, this falls through to the clock text below.
    if (onlyHighest)
        for (auto [count, letter] : parts)
            if (count >= 1) return padded(count, 2) + letter;
    // The first part to show: 1 starts at the seconds, 2 at the minutes, and the rest at the
    // hours. Four parts need at least one full day, otherwise the days are left out. 100 seconds
    // with two parts give "01:40".
    size_t from = unitCount == 1 ? 3 : unitCount == 2 ? 2 : unitCount == 4 && parts[0].first >= 1 ? 0 : 1;
    std::string text = padded(parts[from].first, 2);
    while (++from < parts.size()) text += ':' + padded(parts[from].first, 2);
    return text;
}

double UtilsClass::RoundDown(double value, int digits) {
    const double power = std::pow(10, digits);
    // Floor goes towards minus infinity: with one digit 1.25 gives 1.2, but -1.25 gives -1.3.
    return std::floor(value * power) / power;
}

engine::Colour UtilsClass::GetColorByHexCode(const std::string& code) {
    engine::Colour colour;
    engine::Colour::parse(code, colour);
    return colour;
}

std::string UtilsClass::GetHexCodeByColor(const engine::Colour& colour) {
    char alpha[3];
    // Clamping keeps the value within two hex digits, which with the terminator fill the buffer.
    // An alpha of 0.5 is 127.5, rounded to 128, or "80".
    std::snprintf(alpha, sizeof alpha, "%02X", int(std::lround(engine::clamp01(colour.a) * 255)));
    return colour.toHex() + alpha;
}

bool UtilsClass::GetRandomResult(float percent) { return engine::dice().unit() * 100 < percent; }

int UtilsClass::GetRandomIndex(const std::vector<float>& weights, float offset) {
    const double total = std::accumulate(weights.begin(), weights.end(), 0.);
    // With weights 1 and 3, an offset of 25 and a draw of 0.5, the target is 4 * 0.75 = 3. It is
    // not below 1, so 2 remains, which is below 3: index 1.
    double target = total * (offset / 100 + engine::dice().unit());
    for (size_t i = 0; i < weights.size(); i++) {
        if (target < weights[i]) return int(i);
        target -= weights[i];
    }
    // An offset can push the target past the total; the last index then takes it.
    return int(weights.size()) - 1;
}

std::vector<int> UtilsClass::GetRandIdxList(int amount, int length) {
    std::vector<int> all(size_t(std::max(length, 0)));
    std::iota(all.begin(), all.end(), 0);
    amount = std::clamp(amount, 0, int(all.size()));
    // Each step swaps a random entry from the part not yet fixed into place i, so no index comes
    // twice and only the needed places are shuffled.
    for (int i = 0; i < amount; i++) std::swap(all[size_t(i)], all[size_t(engine::dice().whole(i, int(all.size())))]);
    all.resize(size_t(amount));
    return all;
}

std::string UtilsClass::GetUniqueID(int language, int platform, int64_t unixSeconds, float playedSeconds) {
    char text[80];
    std::snprintf(text, sizeof text, "%d-%d-%llX-%lX-%X", language, platform,
                  static_cast<unsigned long long>(unixSeconds - 8 * 3600), std::lround(playedSeconds * 10),
                  unsigned(GetRandomIndex(10000)));
    // The cut falls on the end of the text, so a long id loses digits of its random part first.
    std::string id = std::string(text).substr(0, 20);
    engine::log("Generated Unique ID: " + id);
    return id;
}

std::array<float, 3> UtilsClass::GetRandomInsiceUnitSphere(std::array<float, 3> around, float radius,
                                                           engine::Random& random) {
    while (true) {
        const float x = random.between(-1, 1), y = random.between(-1, 1), z = random.between(-1, 1);
        // Points of the cube outside the sphere are drawn again, which keeps the spread even.
        // About half the draws fit, so it takes two tries on average.
        if (x * x + y * y + z * z <= 1) return {around[0] + x * radius, around[1] + y * radius, around[2] + z * radius};
    }
}

std::string UtilsClass::ConvertThousandUnit(int number) {
    if (number == 0) return "";
    std::string text = std::to_string(number);
    // For a negative number the limit is 1 instead of 0, so -123456 becomes "-123,456" with no
    // comma right after the sign.
    for (int at = int(text.size()) - 3; at > (number < 0); at -= 3) text.insert(size_t(at), ",");
    return text;
}

std::string UtilsClass::GetString(const std::vector<std::string>& param, const std::string& split) {
    std::string joined;
    for (size_t i = 0; i < param.size(); i++) joined += (i ? split : "") + param[i];
    return joined;
}

std::string UtilsClass::unquoted(std::string text) {
    std::erase(text, '"');
    // The longer sequence goes first; otherwise replacing its "\\n" would leave a stray "\\r" in
    // the text.
    for (std::string_view escaped : {"\\r\\n", "\\n"})
        for (size_t at = 0; (at = text.find(escaped, at)) != std::string::npos;) text.replace(at, escaped.size(), "\n");
    return text;
}

std::vector<std::map<std::string, std::string>> UtilsClass::ConvertCsvFileToJsonObject(const std::string& filePath,
                                                                                       const std::string& fileName) {
    auto split = [](const std::string& text, char at) {
        std::vector<std::string> pieces;
        std::istringstream stream(text);
        // A separator at the very end yields no empty last piece: "a,b," gives two pieces.
        for (std::string piece; std::getline(stream, piece, at);) pieces.push_back(piece);
        return pieces;
    };
    std::string text = engine::readAsset(filePath + fileName).value_or("");
    std::erase(text, '\r');
    const std::vector<std::string> lines = split(text, '\n');
    // A file that is empty or cannot be read ends here; the row count below would otherwise wrap
    // around from 0 - 1.
    if (lines.empty()) return {};
    const std::vector<std::string> names = split(lines[0], ',');
    std::vector<std::map<std::string, std::string>> rows(lines.size() - 1);
    for (size_t i = 0; i < rows.size(); i++) {
        std::vector<std::string> fields = split(lines[i + 1], ',');
        // Short lines are filled up with empty fields and extra fields are dropped, so each row
        // has every column name.
        fields.resize(names.size());
        for (size_t k = 0; k < names.size(); k++) rows[i][names[k]] = fields[k];
    }
    return rows;
}
