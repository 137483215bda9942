#include "core/texts.h"

#include "data/enums.h"

std::function<std::string(ELOCALIZE_TEXT_YPE, const std::string&)> localizedText = [](auto, auto&) { return ""; };

std::string ownText(const std::string& text) {
    std::string translated = localizedText(ELOCALIZE_TEXT_YPE::LTY_NAME, text);
    return translated.empty() ? text : translated;
}
