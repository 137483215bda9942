#pragma once
#include "faces.h"

namespace art {

/// A head in layers, from back to front. `tail` is hair that swings, `plume` what is stuck in it, `mask` what is worn
/// on the face.
struct Head {
    Drawing tail, back, skull, mask, front, plume, hat;
    Features features;

    /// The face at rest, without its eyes.
    Drawing face() const;
    Drawing all() const;
};

/// Everything somebody wears, drawn around the bones. The first look is their own, the others are costumes, which are
/// collected piece by piece: "helmet/beach", "coat/beach", ...
struct Look {
    const char* set = "default";
    Head head;
    Drawing cape, torso, collar, armN, armF, pauldron, legN, legF, weapon, shield;
};

std::vector<Look> heroLooks();
std::vector<Look> fairyLooks();
std::vector<Look> wizardLooks();
std::vector<Look> warriorLooks();
std::vector<Look> shooterLooks();
std::vector<Look> summonerLooks();

/// The six as they stand in the field, with all their clothes and clips.
Puppet heroFigure();
Puppet fairyFigure();
Puppet wizardFigure();
Puppet warriorFigure();
Puppet shooterFigure();
Puppet summonerFigure();
void drawSummonerWeapons(Album& album);

enum class Carries { inFront, behind, apart };
/// Puts the looks on a puppet. What is carried behind the body comes in front of it as "weaponFront".
void dress(Puppet& puppet, const std::vector<Look>& looks, Carries carries);
/// A part that hides what would be worn there otherwise.
Drawing bare();

// Summer clothes that several have.
Drawing bareArm(const Ink& sleeve, const Ink& skin, const Ink& shade, double sleeveLength = 24);
Drawing bareLeg(const Ink& shorts, const Ink& skin, const Ink& shade, const Ink& sandal);
Drawing straw(const Ink& ribbon);
/// Glasses on both eyes.
Drawing glasses(const Features& face, const Ink& frame, const Ink& lens, double opacity, double size = 1.9);

}  // namespace art
