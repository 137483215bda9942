/*
 * Rewrites the finished table texts in place, swapping the names of icons without art for those of
 * more general pictures. The check must have run before, because its list of missing icons decides
 * what is replaced; with no such list the texts stay untouched. Each text is searched for keys
 * that name an icon or sprite, and a value found in the list goes through standIn, which picks a
 * picture by the ending or beginning of the name. The search works on plain characters, so it
 * needs each value to follow its colon without a blank.
 */
#include "stand_ins.h"

namespace {

/// How a name begins, and what is shown for it. The first that fits counts.
// clang-format off
const std::pair<const char*, const char*> families[] = {
    {"ancient", "summon-scroll"}, {"automata", "settings"}, {"awakening", "book"}, {"bag", "bag"}, {"blessing", "star"},
    {"boost", "up"}, {"box", "chest"}, {"breakthrough", "breakthrough-scroll"}, {"buff", "power"}, {"debuff", "sleep"},
    {"caravan-booster", "booster"}, {"caravan-handle", "handle"}, {"caravan-suspension", "spring"},
    {"caravan-wheel", "wheel"},
    {"card", "card"}, {"coin", "coin-soldier"}, {"costume-1", "helmet"}, {"costume-2", "hair"}, {"costume-3", "mask"},
    {"costume-4", "coat"}, {"costume-5", "shoes"}, {"costume-6", "sword"}, {"costume-7", "shield"}, {"dart", "gift"},
    {"dungeon", "dungeon"}, {"effect", "fever"}, {"essence", "dew"}, {"fairy-body", "fairy-dress"},
    {"fairy-dew", "dew"},
    {"fairy-ether", "ether"}, {"feather", "wing"}, {"formation", "formation"}, {"gods-bag", "bag"}, {"good", "trade"},
    {"house-forge", "anvil"}, {"house-library", "book"}, {"house-labyrinth", "dungeon"}, {"house-alchemy", "potion"},
    {"house-lucky", "star"}, {"house-backstreet", "shop"}, {"house-potion", "potion"}, {"house-caravan", "caravan"},
    {"house-arena", "arena"}, {"house", "town"}, {"line", "wing"}, {"memory", "heart"}, {"place", "map"},
    {"potion", "potion"},
    {"rapid", "rapid-scroll"}, {"rating", "ranking"}, {"reinforcement", "strength-stone"}, {"runaway", "fever"},
    {"skill", "star"},
    {"spark", "star"}, {"special", "power"}, {"stone-piece", "piece"}, {"stone", "stone"}, {"story", "book"},
    {"ticket", "ticket"},
    {"transcendental", "star"}, {"vow", "heart"}, {"wagon", "caravan"}, {"world", "map"}, {"icon_chr_light", "star"},
    {"icon_chr_dark", "sleep"}, {"icon_chr_sns", "shield"}, {"icon_chr_th", "sword"}, {"icon_type_S1", "lion"},
    {"symbol", "power"},
    {"bracelet", "bracelet"}, {"earring", "earring"}, {"necklace", "necklace"}, {"ring", "ring"}, {"wing", "wing"},
    {"fairy", "hero"}, {"wizard", "hero"}, {"warrior", "hero"}, {"shooter", "hero"}, {"summoner", "hero"},
    {"", "material"},
};
// clang-format on

std::string standIn(const std::string& icon) {
    // The endings are tried before the families, or "ring-piece" would be shown as a whole ring.
    // Among the families a longer beginning has to stand before a shorter one, as "house-forge"
    // does before "house".
    if (icon.ends_with("-piece")) return "piece";
    if (icon.ends_with("_cut01")) return "boss";
    for (auto& [start, picture] : families)
        if (icon.starts_with(start)) return picture;
    return icon;
}

}  // namespace

void putStandIns(Files& files, const Check& check) {
    auto list = check.missingArt.find(Check::icons);
    if (list == check.missingArt.end()) return;
    auto& missing = list->second;
    for (auto& [path, text] : files) {
        // The new text is gathered here, and done marks how far the old one has been copied or
        // replaced.
        std::string fresh;
        size_t done = 0;
        for (size_t at; (at = text.find("_name", done)) != std::string::npos;) {
            // From the "_name" that was found, the key reaches back to its opening quote and on to
            // the quote before the colon. In "icon_name":"bag-food" that gives icon_name, and
            // value then points at the quote before bag.
            const size_t key = text.rfind('"', at) + 1, colon = text.find("\":", at);
            const std::string_view name(text.data() + key, colon - key);
            size_t value = colon + 2;
            const bool icon =
                text[value] == '"' && (name.find("icon") != name.npos || name.find("sprite") != name.npos);
            if (icon) {
                // Stepping over the opening quote leaves value at the first letter, so the copies
                // below include that quote.
                const size_t end = text.find('"', ++value);
                auto found = missing.find(text.substr(value, end - value));
                if (found != missing.end()) {
                    fresh.append(text, done, value - done).append(standIn(found->first));
                    // The closing quote is not copied yet; it comes along with the next stretch.
                    done = end;
                    continue;
                }
            }
            // Anything else is copied unchanged up to the value, and the search goes on from
            // there, past the key just seen.
            fresh.append(text, done, value - done);
            done = value;
        }
        // The stretch after the last key still has to be added, which is the whole text if nothing
        // was found.
        text = fresh.append(text, done);
    }
}
