// The scenes around the nine flashbacks.
#include "story/production/vocabulary.h"

namespace script {
namespace {

// clang-format off
const Production fire{"memory of fire", {
    heroine("fire_01"),
    wizard("fire_02", eSadness),
    heroine("fire_03", eSurprised),
    flashback(),
    fade(),
    wizard("fire_04", eSadness),
    heroine("fire_05", eSerious),
    fairy("fire_06", eLaugh),
}};

const Production ancient{"ancient memory", {
    heroine("ancient_01"),
    fairy("ancient_02", eSurprised),
    flashback(),
    fade(),
    heroine("ancient_03", eSurprised),
    fairy("ancient_04", eSerious),
}};

// The marker stays at the hero during the talk and is released before the flashback starts.
const Production piece{"piece of memory", {
    markerAtHero("TutorialLuckyPost"),
    heroine("piece_01"),
    ShowCenterFairyNarration("piece_02", eSurprised, "name_fairy"),
    heroine("piece_03", eDifficulty),
    ShowCenterFairyNarration("piece_04", eSerious, "name_fairy"),
    releaseMarker(),
    flashback(),
    fade(),
    ShowCenterFairyNarration("piece_05", eSadness, "name_fairy"),
    heroine("piece_06", eSerious),
    ShowCenterFairyNarration("piece_07", eLaugh, "name_fairy"),
}};

// The first and last lines are written out in place, while the player's line is a text key. Both
// forms go through the same kind of step.
const Production secret{"secret memories", {
    ShowCenterShooterNarration("엇, 이 보석은??", eSurprised, "name_shooter"),
    flashback(),
    fade(),
    ShowCenterPlayerNarration("secret_01", eNormal, Blur::Off),
    ShowCenterShooterNarration("쉿! 우리만의 비밀이에요!", eShame, "name_shooter"),
}};

// Ends with the fade, so no line is spoken after the flashback.
const Production wind{"memory of the wind", {
    ShowCenterPlayerNarration("엇, 이 보석은 뭐지?", eNormal, Blur::Off),
    flashback(),
    fade(),
}};

// Starts with the flashback itself; the talk comes afterwards.
const Production devil{"the power of the devil", {
    flashback(),
    fade(),
    heroine("devil_01", eSadness),
}};

// The one scene here without a fade: the heroine speaks directly after the flashback.
const Production thorns{"King of Thorns", {
    flashback(),
    heroine("thorns_01", eAbsurd),
    fairy("thorns_02", eSerious),
}};

// flashback takes no argument, so the steps don't say which memory plays. This scene and the next
// differ in nothing but their titles, which therefore have to stay distinct.
const Production queen{"sweet queen", {flashback(), fade()}};
const Production lion{"Memories of the Lion King", {flashback(), fade()}};
// clang-format on

}  // namespace
}  // namespace script
