#include "army.h"

namespace art {

const Metal metals[] = {
    {"#6B3A3A", "#DCE9F7", "#F2BE4E"}, {"#8A5A3C", "#E9DFC8", "#B98A5A"}, {"#6E4632", "#B9C6DC", "#8A97B8"},
    {"#5A3A5E", "#F0B35A", "#C4692E"}, {"#2F3358", "#8FA8F0", "#5BC8D8"}, {"#8A2F3E", "#FFE08A", "#FFC247"},
};

void enlist(Puppet& soldier, const Army& army, const std::function<std::vector<Part>(const Uniform&)>& paint) {
    if (soldier.page.empty()) soldier.page = army.page;
    const auto own = paint(army.uniforms[0]);
    for (auto& part : own) {
        if (!part.drawing.svg.empty()) soldier.parts.push_back(part);
        const bool weapon = part.slot.starts_with("weapon");
        if (!weapon && part.slot != "helmet") continue;
        for (int grade = 1; grade <= bestGrade; grade++) {
            Part better = part;
            better.drawing = weapon ? army.weapon(grade) : army.helmet(grade);
            better.skin = (weapon ? "weapon/" : "helmet/") + std::to_string(grade);
            soldier.parts.push_back(better);
        }
    }
    for (int i = 1; i < int(std::size(army.uniforms)); i++) {
        auto parts = paint(army.uniforms[i]);
        for (size_t p = 0; p < parts.size(); p++) {
            if (parts[p].drawing.svg == own[p].drawing.svg) continue;
            parts[p].skin = "color/" + std::to_string(i);
            soldier.parts.push_back(parts[p]);
        }
    }
}

std::vector<Bone> soldierBones(const Build& b, const Point& head, const Point& brow) {
    const double far = 2 - b.shoulder;
    return {{"root"},
            {"hip", "root", 0, b.hip},
            {"chest", "hip", 0, b.hip},
            {"head", "chest", head.x, head.y, 0, b.head},
            {"brow", "head", brow.x, brow.y, 0, b.brow},
            {"armN", "chest", b.shoulder, b.armpit, b.nearArm},
            {"handN", "armN", b.shoulder, b.wrist, b.nearHand},
            {"armF", "chest", far, b.armpit, b.farArm},
            {"handF", "armF", far, b.wrist},
            {"legN", "hip", b.legs, -82},
            {"legF", "hip", -b.legs, -82}};
}

Drawing polearm(const Drawing& head, const Metal& metal, double length) {
    return lit(rectangle(-7, 20 - length, 14, length + 74, 7), metal.shaft, {.shade = {5, 0}}) +
           head.moved(0, -length) + lit(rectangle(-13, 36 - length, 26, 13, 6), metal.mount, smallPart);
}

Drawing bowl(const Metal& metal, const Drawing& crest) {
    Shape dome = smooth({{-50, 8, 1}, {-50, -22}, {-28, -48}, {2, -54}, {32, -48}, {52, -22}, {50, 8, 1}, {0, -6}});
    Shape rim = ribbon({{-52, 8}, {0, -7}, {52, 8}}, 13);
    return crest + lit(dome, metal.blade, {.shade = {9, 10}}) + lit(rim, metal.mount, smallPart) +
           fill(disc(-30, -1, 3) | disc(0, -7, 3) | disc(30, -1, 3), dark(metal.mount));
}

}  // namespace art
