#include "faces.h"

#include <stdexcept>

namespace art {

Drawing fitted(const Drawing& drawing, double size) {
    const Box box = drawing.box;
    return drawing.moved(-(box.x0 + box.x1) / 2, -(box.y0 + box.y1) / 2)
        .scaled(size / std::max(box.width(), box.height()));
}

Drawing headOf(const Album& cast, const std::string& name, const std::string& skin) {
    for (auto& figure : cast.puppets())
        if (figure.name == name) return figure.atRest("head", skin);
    throw std::runtime_error("Nobody is called " + name);
}

namespace {
/// A coin box that ran away.
Drawing pig() {
    const Ink hide = "#FFCB4A";
    return lit(lock(-20, -18, -36, -44, 26, 6) | lock(20, -18, 36, -44, 26, -6), dark(hide, 0.2), smallPart) +
           lit(smooth({{0, -35}, {36, -20}, {38, 14}, {18, 36}, {-18, 36}, {-38, 14}, {-36, -20}}), hide,
               {.shade = {7, 8}}) +
           fill(rectangle(-10, -29, 20, 5, 2.4), "#7A4A1E") + fill(oval(-17, -4, 4, 5.4) | oval(17, -4, 4, 5.4), ink) +
           fill(disc(-18.4, -6, 1.7) | disc(15.6, -6, 1.7), "#FFFFFF") +
           lit(oval(0, 13, 16, 11.5), "#FF9E6E", smallPart) +
           fill(oval(-5.6, 13, 2.6, 4) | oval(5.6, 13, 2.6, 4), "#8A3A3A") + blush(-27, 10, 6) + blush(27, 10, 6);
}

/// Who speaks: the head reaches over the upper edge of a round window.
void addSpeaker(Album& album, const std::string& name, const Drawing& head, const Ink& wall, double size = 1) {
    const Box box = head.box;
    const double k = 0.49 * size;
    Shape window = disc(0, 4, 42) | rectangle(-56, -70, 112, 74);
    Drawing back = lit(disc(0, 4, 44), gold, smallPart) + fill(disc(0, 4, 40), downwards(bright(wall, 0.35), wall));
    album.add("ui", {.name = "icon/" + name,
                     .drawing = back + head.scaled(k).moved(-(box.x0 + box.x1) / 2 * k * 0.6, 36),
                     .sharp = 1.5,
                     .frame = Box::sized(-48, -48, 96, 96),
                     .window = window});
}

Drawing angry(const Head& head) {
    return head.all() + brow(7, -58, 19, 20, "#0E4A50", 6) + brow(42, -58, 16, -20, "#0E4A50", 6) +
           fill(ribbon({{52, -118}, {62, -112, 1}, {60, -102}}, 5) |
                    ribbon({{82, -118}, {72, -112, 1}, {74, -102}}, 5) |
                    ribbon({{52, -84}, {62, -90, 1}, {60, -98}}, 5) | ribbon({{82, -84}, {72, -90, 1}, {74, -98}}, 5),
                alert);
}
}  // namespace

void drawFaceIcons(Album& album) {
    const std::pair<const char*, Drawing> heads[] = {
        {"fairy", fairyHead().all()},
        {"wizard", wizardHead().all()},
        {"warrior", warriorHead().all()},
        {"shooter", shooterHead().all()},
        {"summoner", summonerHead().all()},
        {"cookie", headOf(album, "cookie")},
        {"thornling", headOf(album, "thornling")},
        {"ghoul", headOf(album, "ghoul")},
    };
    std::vector<Icon> icons{{"pig", pig(), 1}};
    for (auto& [name, head] : heads) icons.push_back({name, fitted(head, 94), 1.1875});
    addIcons(album, icons);

    const Ink blue = "#3F6AB8", red = "#B8443F", green = "#3F8A7A", violet = "#5B3FA0", amber = "#C98A3E",
              slate = "#4F5F86", night = "#2A1E5E";
    addSpeaker(album, "pc1_cut00", heroHead().all(), blue);
    addSpeaker(album, "pc_cut01", heroHead().all(), red);
    addSpeaker(album, "fa_cut01", fairyHead().all(), green, 0.92);
    addSpeaker(album, "fa_cut00_1", angry(fairyHead()), night, 0.92);
    addSpeaker(album, "wiz_cut00", wizardHead().all(), "#8A2E5E", 0.9);
    addSpeaker(album, "war_cut00", warriorHead().all(), amber);
    addSpeaker(album, "gun_cut00", shooterHead().all(), slate);
    addSpeaker(album, "cum_cut00", summonerHead().all(), violet, 0.95);
    addSpeaker(album, "blacksmith_cut00", blacksmithHead().all(), "#8A4B32");
    addSpeaker(album, "alc_cut00", alchemistHead().all(), violet, 0.9);
    addSpeaker(album, "guildmov_cut00", clerkHead().all(), green);
    addSpeaker(album, "mov01_cut00", adventurerHead().all(), slate);
    addSpeaker(album, "lion_cut01", headOf(album, "lion", "king").moved(0, -50), "#E98A3E", 0.72);
    addSpeaker(album, "sweet_cut01", headOf(album, "cookie", "king"), "#E87AA8", 0.8);
    addSpeaker(album, "thorn_cut01", headOf(album, "thornling", "king"), "#5F8A5A", 0.85);
    addSpeaker(album, "dark_cut01", headOf(album, "ghoul", "king"), "#6A4CB0", 0.85);
}

}  // namespace art
