/*
 * Looks up texts through a replaceable function and fills in their parameters. `ownText`
 * translates first and then calls `filledIn`, which replaces each placeholder and lets
 * `fitParticle` correct the Korean particle behind it, judged by the last letter of the inserted
 * word. `KeyTranslator` offers the same look-up for the keys of scene files.
 */
#include "core/texts.h"

#include "data/enums.h"
#include "engine/base/log.h"
#include "engine/draw/font.h"
#include "engine/widgets/text.h"

using engine::complain;

// Until another function is installed every look-up comes back empty, which callers take as "no
// translation" and show the key itself.
std::function<std::string(ELOCALIZE_TEXT_YPE, const std::string&)> localizedText = [](auto, auto&) { return ""; };

namespace {

/// A key of a scene file may be a name, an explanation or a notification.
struct KeyTranslator final : engine::Translator {
    std::string translate(const std::string& key) const override {
        using enum ELOCALIZE_TEXT_YPE;
        // The order matters: a key with both a name and an explanation gives its name.
        for (auto kind : {LTY_NAME, LTY_EXPLAIN, LTY_NOTIFICATION})
            if (std::string found = localizedText(kind, key); !found.empty()) return found;
        return key;
    }
} translator;

/// How a Korean word ends, which decides the particle behind it.
enum class Ending { Unknown, Vowel, Rieul, Consonant };

Ending endingOf(const std::string& word) {
    const std::u32string letters = engine::decode(word);
    const char32_t last = letters.empty() ? U' ' : letters.back();
    if (last >= U'0' && last <= U'9') {
        using enum Ending;
        // Digits count by how they are read in Korean: 1 is "일" and ends in rieul, 2 is "이" and
        // ends in a vowel, 3 is "삼" and ends in another consonant.
        static constexpr Ending digits[] = {Consonant, Rieul,     Vowel, Consonant, Vowel,
                                            Vowel,     Consonant, Rieul, Rieul,     Vowel};
        return digits[last - U'0'];
    }
    if (last < U'가' || last > U'힣') return Ending::Unknown;
    constexpr char32_t finals = 28, rieul = 8;
    // Unicode orders Hangul syllables so that each run of 28 differs only in the final consonant,
    // the first having none. "패" gives 0, "칼" gives 8 and "검" gives 16.
    const char32_t final = (last - U'가') % finals;
    return final == 0 ? Ending::Vowel : final == rieul ? Ending::Rieul : Ending::Consonant;
}

/// Puts the particle at that place into the form that its word needs: "검을", but "방패를".
void fitParticle(std::string& text, size_t at, const std::string& word) {
    // The first match wins, so "을(를)" must stand before "을"; otherwise "(를)" would be left in the
    // text.
    static constexpr struct {
        std::string_view either, afterConsonant, afterVowel;
    } particles[] = {{"을(를)", "을", "를"}, {"이(가)", "이", "가"}, {"(으)로", "으로", "로"}, {"으로", "으로", "로"},
                     {"로", "으로", "로"},   {"을", "을", "를"},     {"를", "을", "를"},       {"이", "이", "가"},
                     {"가", "이", "가"},     {"은", "은", "는"},     {"는", "은", "는"},       {"과", "과", "와"},
                     {"와", "과", "와"}};
    const Ending ending = endingOf(word);
    // After a Latin letter or a sign, for example, the particle stays as written, even a double
    // form such as "을(를)".
    if (ending == Ending::Unknown) return;
    for (auto& [either, afterConsonant, afterVowel] : particles) {
        if (text.compare(at, either.size(), either) != 0) continue;
        const size_t next = at + either.size();
        if (next < text.size() && uint8_t(text[next]) >= 0x80) return;  // the word goes on: "이상"
        // Rieul counts as a vowel only before "로": "칼로", but "칼을".
        const bool asAfterVowel = ending == Ending::Vowel || (ending == Ending::Rieul && afterVowel == "로");
        text.replace(at, either.size(), asAfterVowel ? afterVowel : afterConsonant);
        return;
    }
}

}  // namespace

std::string filledIn(std::string text, const std::vector<std::string>& param) {
    for (size_t at = text.find('{'); at != std::string::npos; at = text.find('{', at)) {
        // Only a single digit in braces is a placeholder; "{10}" and "{a}" stay in the text.
        if (at + 2 >= text.size() || text[at + 2] != '}' || !std::isdigit(uint8_t(text[at + 1]))) {
            at++;
            continue;
        }
        const size_t number = size_t(text[at + 1] - '0');
        if (number < param.size()) {
            text.replace(at, 3, param[number]);
            // Moving behind the inserted word keeps braces inside a parameter from being expanded,
            // and it is where the particle begins: "{0}을(를)" with "검" becomes "검을(를)", then "검을".
            at += param[number].size();
            fitParticle(text, at, param[number]);
        } else {
            complain("nothing is given for {" + std::to_string(number) + "} in: " + text);
            // The placeholder stays visible and is stepped over, or the loop would find it again
            // forever.
            at += 3;
        }
    }
    return text;
}

std::string ownText(const std::string& text, const std::vector<std::string>& param) {
    const std::string translated = localizedText(ELOCALIZE_TEXT_YPE::LTY_NAME, text);
    const std::string& words = translated.empty() ? text : translated;
    return param.empty() ? words : filledIn(words, param);
}
