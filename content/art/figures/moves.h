#pragma once
#include "../kit/puppet.h"

// How figures move. Angles are the bone's own, clockwise; what a clip doesn't name stays at rest.
namespace art {

/// A bone that swings around its rest all the time, `late` parts of a round behind the others: hair follows the head,
/// the cape follows the back.
Track sway(const Puppet& puppet, const std::string& bone, double length, const Key& reach, double late = 0,
           int rounds = 1);

/// How somebody of the human rig goes about: everything else follows from these.
struct Bearing {
    double facing = 1;               ///< -1: to the left
    double stride = 24;              ///< how far a leg swings, in degrees
    double heavy = 1;                ///< more: slower steps, smaller hops
    std::vector<std::string> loose;  ///< bones that lag behind: hair, cape, tail
    double swing = 5;                ///< how far these swing
};
/// idle, walk, run, hit, die and victory
void addHumanMoves(Puppet& puppet, const Bearing& bearing);

/// The attack of a monster with something heavy in its near hand: up behind it, down in front. `weapon` is its slot; a
/// second one, `weapon` + "Front", lies over the body while it comes down.
void addSlam(Puppet& monster, const std::string& weapon, double length);

/// Body and head give way and spring back, long after the blow.
void wobble(Puppet& monster);

/// Somebody without weight: the whole body rises and sinks while he waits and goes.
void hover(Puppet& monster, double height);
/// Wings that beat through all clips, the second against the first.
void flap(Puppet& monster, const std::vector<std::string>& wings, double reach);

/// A clip under a second name.
void alias(Puppet& puppet, const std::string& clip, const std::string& name);

/// A companion calls a great attack: a crouch, a leap with both arms up, and a sign towards the foe.
void addSpecialAttack(Puppet& companion);

void addHeroMoves(Puppet& hero);
/// The hero's clips once for each battle style: "SnS/idle" with sword and shield, "TH/idle" with both hands on the
/// hilt.
void addBattleStyles(Puppet& hero);

}  // namespace art
