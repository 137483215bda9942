#pragma once
#include "../gallery.h"

/// Flat marks that tell what a ticket, a stone or a spell is about. Each fits into a circle of 18 around zero and is
/// read at a glance: one idea, no inner lines that a small screen swallows.
namespace art::sign {

Shape sword();
Shape brokenSword();
Shape swords();
Shape shield();
Shape brokenShield();
Shape heart();
Shape bolt();
Shape up();
Shape down();
Shape star();
Shape flower();
Shape leaf();
Shape wing();
Shape feather();
Shape wheel();
Shape gem();
Shape ring();
Shape flame();
Shape drop();
Shape snow();
Shape eye();
Shape shutEye();
Shape target();
Shape moon();
Shape sun();
Shape skull();
Shape ghost();
Shape horns();
Shape crown();
Shape anvil();
Shape boot();
Shape footprints();
Shape hourglass();
Shape flask();
Shape coins();
Shape cards();
Shape book();
Shape scroll();
Shape house();
Shape drum();
Shape horn();
Shape note();
Shape maze();
Shape dice();
Shape sevens();
Shape spiral();
Shape sleep();
Shape chain();
Shape hand();
Shape fist();
Shape claw();
Shape thorn();
Shape bow();
Shape mask();
Shape cup();
Shape plus();
Shape people();
Shape speech();
Shape mute();
Shape arrows();  ///< one to each side
Shape burst();
Shape crack();
Shape stones();
Shape apple();
Shape kiss();

}  // namespace art::sign
