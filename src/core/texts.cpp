#include "core/texts.h"

#include "data/enums.h"
#include "engine/base/log.h"
#include "engine/widgets/text.h"

using engine::complain;

std::function<std::string(ELOCALIZE_TEXT_YPE, const std::string&)> localizedText = [](auto, auto&) { return ""; };

namespace {

/// A key of a scene file may be a name, an explanation or a notification.
struct KeyTranslator final : engine::Translator {
    std::string translate(const std::string& key) const override {
        using enum ELOCALIZE_TEXT_YPE;
        for (auto kind : {LTY_NAME, LTY_EXPLAIN, LTY_NOTIFICATION})
            if (std::string found = localizedText(kind, key); !found.empty()) return found;
        return key;
    }
} translator;

}  // namespace

std::string filledIn(std::string text, const std::vector<std::string>& param) {
    for (size_t at = text.find('{'); at != std::string::npos; at = text.find('{', at)) {
        if (at + 2 >= text.size() || text[at + 2] != '}' || !std::isdigit(uint8_t(text[at + 1]))) {
            at++;
            continue;
        }
        const size_t number = size_t(text[at + 1] - '0');
        if (number < param.size()) {
            text.replace(at, 3, param[number]);
            at += param[number].size();
        } else {
            complain("nothing is given for {" + std::to_string(number) + "} in: " + text);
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
