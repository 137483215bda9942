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

const Production piece{"piece of memory", {
    markerAtHero("TutorialLuckyPost"),
    heroine("piece_01"),
    say(cast::theFairy, "piece_02", eSurprised),
    heroine("piece_03", eDifficulty),
    say(cast::theFairy, "piece_04", eSerious),
    releaseMarker(),
    flashback(),
    fade(),
    say(cast::theFairy, "piece_05", eSadness),
    heroine("piece_06", eSerious),
    say(cast::theFairy, "piece_07", eLaugh),
}};

const Production secret{"secret memories", {
    say(cast::theShooter, "엇, 이 보석은??", eSurprised),
    flashback(),
    fade(),
    sayWithoutBlur(cast::heroine, "secret_01"),
    say(cast::theShooter, "쉿! 우리만의 비밀이에요!", eShame),
}};

const Production wind{"memory of the wind", {
    sayWithoutBlur(cast::heroine, "엇, 이 보석은 뭐지?"),
    flashback(),
    fade(),
}};

const Production devil{"the power of the devil", {
    flashback(),
    fade(),
    heroine("devil_01", eSadness),
}};

const Production thorns{"King of Thorns", {
    flashback(),
    heroine("thorns_01", eAbsurd),
    fairy("thorns_02", eSerious),
}};

const Production queen{"sweet queen", {flashback(), fade()}};
const Production lion{"Memories of the Lion King", {flashback(), fade()}};
// clang-format on

}  // namespace
}  // namespace script
