/*
 * Turns the heads of the cast into icons along two paths. For plain icons a head is centred and
 * sized by fitted, gathered in a list and handed to addIcons in one go. For speakers, addSpeaker
 * sets the head before a coloured disc and adds it to the "ui" page with its own frame and window.
 * Heads come either from the looks functions or from puppets already in the album, so those
 * figures must have been added before drawFaceIcons runs.
 */
#include "faces.h"

#include <stdexcept>

namespace art {

// The middle is brought to zero first, so the scaling afterwards leaves it there. A box of 40 by
// 80 with size 94 is scaled by 94 / 80 = 1.175 and ends up 47 by 94. The longer side is the
// divisor, so the drawing must have some extent.
Drawing fitted(const Drawing& drawing, double size) {
    const Box box = drawing.box;
    return drawing.moved(-(box.x0 + box.x1) / 2, -(box.y0 + box.y1) / 2)
        .scaled(size / std::max(box.width(), box.height()));
}

// Searches the puppets in album order and takes the first match. An unknown name throws and so
// ends the whole drawing run instead of leaving a blank icon.
Drawing headOf(const Album& cast, const std::string& name, const std::string& skin) {
    for (auto& figure : cast.puppets())
        if (figure.name == name) return figure.atRest("head", skin);
    throw std::runtime_error("Nobody is called " + name);
}

namespace {
/// Who speaks: the head reaches over the upper edge of a round window.
void addSpeaker(Album& album, const std::string& name, const Drawing& head, const Ink& wall, double size = 1) {
    const Box box = head.box;
    const double k = 0.49 * size;
    // Below y = 4 the disc bounds the window, while the rectangle opens it above, up to -70, which
    // lets hair and hats rise past the rim.
    Shape window = disc(0, 4, 42) | rectangle(-56, -70, 112, 74);
    Drawing back = lit(disc(0, 4, 44), gold, smallPart) + fill(disc(0, 4, 40), downwards(bright(wall, 0.35), wall));
    // Only six tenths of the sideways offset is taken back, so a lopsided head stays a little off
    // centre. The height is not corrected at all: the head's own zero lands on y = 36.
    album.add("ui", {.name = "icon/" + name,
                     .drawing = back + head.scaled(k).moved(-(box.x0 + box.x1) / 2 * k * 0.6, 36),
                     .sharp = 1.5,
                     .frame = Box::sized(-48, -48, 96, 96),
                     .window = window});
}

/// Somebody in the dark: hardly more than the eyes can be seen.
Drawing hidden(const Head& head) { return head.all().faded(0.16) + eyesOf(head.features, Mood::open); }
}  // namespace

void drawFaceIcons(Album& album) {
    const std::pair<const char*, Drawing> heads[] = {
        {"fairy", fairyLooks()[0].head.all()},       {"wizard", wizardLooks()[0].head.all()},
        {"warrior", warriorLooks()[0].head.all()},   {"shooter", shooterLooks()[0].head.all()},
        {"summoner", summonerLooks()[0].head.all()},
    };
    std::vector<Icon> icons;
    for (auto& [name, head] : heads) icons.push_back({name, fitted(head, 94), 1.1875});
    // Whoever fights is known by his head, and a cactus is all head. The lion's is drawn for its own sake.
    for (auto& figure : album.puppets())
        if ((figure.page.starts_with("foes") || figure.page.starts_with("king") || figure.name == "pig") &&
            figure.name != "lion")
            icons.push_back({figure.name, fitted(figure.atRest(figure.name == "cactus" ? "chest" : "head"), 94), 1});
    // Up to here the loop over the puppets has only filled the list; the album itself is changed
    // after the loop has ended.
    addIcons(album, icons);

    const Ink blue = "#3F6AB8", red = "#B8443F", green = "#3F8A7A", violet = "#5B3FA0", amber = "#C98A3E",
              slate = "#4F5F86", night = "#2A1E5E";
    addSpeaker(album, "pc1_cut00", heroLooks()[0].head.all(), blue);
    addSpeaker(album, "pc2_cut00", heroLooks()[0].head.all(), amber);
    addSpeaker(album, "pc_cut01", heroLooks()[0].head.all(), red);
    addSpeaker(album, "fa_cut01", fairyLooks()[0].head.all(), green, 0.92);
    addSpeaker(album, "fa_cut00_1", hidden(fairyLooks()[0].head), night, 0.92);
    addSpeaker(album, "wiz_cut00", wizardLooks()[0].head.all(), "#8A2E5E", 0.9);
    addSpeaker(album, "war_cut00", warriorLooks()[0].head.all(), amber);
    addSpeaker(album, "gun_cut00", shooterLooks()[0].head.all(), slate);
    addSpeaker(album, "cum_cut00", summonerLooks()[0].head.all(), violet, 0.95);
    addSpeaker(album, "blacksmith_cut00", blacksmith(), "#8A4B32");
    addSpeaker(album, "alc_cut00", alchemist(), violet, 0.9);
    addSpeaker(album, "guildmov_cut00", clerk(), green);
    addSpeaker(album, "mov01_cut00", adventurer(), slate);
    // The lift of 50 survives because addSpeaker corrects sideways only; at 0.49 * 0.72 it raises
    // the head by about 17.6 in the icon.
    addSpeaker(album, "lion_cut01", headOf(album, "lion-king").moved(0, -50), "#E98A3E", 0.72);
    addSpeaker(album, "sweet_cut01", headOf(album, "sweet-queen"), "#E87AA8", 0.8);
    addSpeaker(album, "thorn_cut01", headOf(album, "thorn-king"), "#5F8A5A", 0.85);
    addSpeaker(album, "dark_cut01", headOf(album, "dark-king"), "#6A4CB0", 0.85);
}

}  // namespace art
