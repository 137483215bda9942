#include "faces.h"

namespace art {

namespace {
/// What a piece of a costume looks like off its wearer, in the order of the pieces' numbers.
std::vector<Drawing> piecesOf(const Look& look) {
    const Head& head = look.head;
    return {head.hat + head.plume,
            head.tail + head.back + head.front,
            head.tail + head.back + head.face() + eyesOf(head.features, Mood::open) + head.mask + head.front,
            look.cape + look.armF.moved(30, -72) + look.torso + look.collar + look.armN.moved(-30, -72),
            look.legF.moved(17, -6) + look.legN.moved(-17, 0),
            look.weapon.turned(40),
            look.shield};
}
}  // namespace

/// Costumes are shown as they are worn: "costume-SET-1" is the hat. Only the hero carries a shield.
void drawCostumeIcons(Album& album) {
    auto add = [&](const Look& look, size_t from, size_t to) {
        const auto pieces = piecesOf(look);
        for (size_t i = from; i <= to; i++)
            addIcons(album,
                     {{std::string("costume-") + look.set + "-" + std::to_string(i), fitted(pieces[i - 1], 92), 1}});
    };
    for (auto& look : heroLooks()) {
        const std::string set = look.set;
        if (set == "traveller") add(look, 4, 4);  // just a coat
        else if (set != "default") add(look, 1, 7);
    }
    for (auto& wardrobe : {wizardLooks(), warriorLooks(), shooterLooks(), summonerLooks()})
        for (size_t i = 1; i < wardrobe.size(); i++) add(wardrobe[i], 1, 6);
}

}  // namespace art
