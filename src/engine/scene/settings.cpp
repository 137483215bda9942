/*
 * Parses attribute text into typed values. The readers here check the whole text before they write
 * to the target, so a bad attribute leaves the field's default in place.
 */
#include "engine/scene/settings.h"

#include <charconv>

namespace engine {

void Settings::wrong(const char* name, const std::string& expected, const std::string& text) {
    from_.complain(name + (" expects " + expected) + ", not '" + text + "'");
}

// `from_chars` stops at the first character it cannot use, so the end is compared too: `12px`
// fails, and so does `1.5` for an int.
template <class T> static bool number(const std::string& text, T& to) {
    T value;
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc{} || end != text.data() + text.size()) return false;
    to = value;
    return true;
}

bool Settings::read(const std::string& text, bool& to) {
    if (text != "true" && text != "false") return false;
    to = text == "true";
    return true;
}
bool Settings::read(const std::string& text, int& to) { return number(text, to); }
bool Settings::read(const std::string& text, float& to) { return number(text, to); }
bool Settings::read(const std::string& text, double& to) { return number(text, to); }

bool Settings::read(const std::string& text, Colour& to) {
    // "gold" or "#FFD368", and either with an opacity: "gold 0.5".
    const size_t space = text.find(' ');
    const std::string name = text.substr(0, space);
    // A negative value stands for no opacity given.
    float opacity = -1;
    if (space != text.npos && !number(text.substr(space + 1), opacity)) return false;
    Colour colour;
    // A name known to the style wins; other text goes to the colour parser as it is.
    if (!Colour::parse(style::colour(name).value_or(name), colour)) return false;
    to = opacity < 0 ? colour : colour.withAlpha(opacity);
    return true;
}

bool Settings::read(const std::string& text, Vec2& to) {
    const size_t space = text.find(' ');
    Vec2 value;
    // The second number takes the rest of the text, so `1 2 3` fails, as do two spaces between the
    // numbers.
    if (space == text.npos || !number(text.substr(0, space), value.x) || !number(text.substr(space + 1), value.y))
        return false;
    to = value;
    return true;
}

}  // namespace engine
