#pragma once
#include "body.h"
#include "moves.h"

namespace art {

/// What a regiment looks like: its hide, its cloth, its ornaments and its leather.
struct Uniform {
    Ink hide, cloth, trim, deep;
};

/// What arms are made of: poor ones of wood and bone, the best of gold.
struct Metal {
    Ink shaft, blade, mount;
};
constexpr int bestGrade = 5;
extern const Metal metals[bestGrade + 1];

/// The soldiers of a kingdom share a page of the atlas, five uniforms, and weapons and helmets in five grades.
struct Army {
    const char* page;
    Uniform uniforms[5];
    Drawing (*weapon)(int grade);
    Drawing (*helmet)(int grade);
};

/// Paints a puppet in every uniform ("color/1" to "color/4"). Its slots "weapon", "weaponFront" and "helmet" get all
/// grades ("weapon/3", "helmet/5"); an empty one stays empty until it has a grade.
void enlist(Puppet& soldier, const Army& army, const std::function<std::vector<Part>(const Uniform&)>& paint);

/// How a soldier who walks like a person is built. Angles are at rest.
struct Build {
    double hip = -80, shoulder = 44, armpit = -146, wrist = -84, legs = 20;
    double nearArm = -36, nearHand = 52, farArm = 26;
    double head = 0.92, brow = 1;  ///< sizes
};
std::vector<Bone> soldierBones(const Build& build, const Point& head, const Point& brow);

/// A long thing to strike with, held in the middle; the head is drawn around its own end.
Drawing polearm(const Drawing& head, const Metal& metal, double length = 186);
/// A bowl for any head: zero is the forehead, a hundred units are as wide as the head.
Drawing bowl(const Metal& metal, const Drawing& crest);

}  // namespace art
