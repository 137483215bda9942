// The flashbacks among the demon king and his four kings.
#include "story/flashback/flashback.h"

namespace beat {
namespace {

// clang-format off
const Flashback plea{"sweet queen", "sweet-court", {
    {"sweet-queen", left, "idle", -1},
    {"demon-king", right, "idle_fly"},
}, {
    says("sweet-queen", "안됩니다. 마왕님, 더이상 무리하시면..."),
    says("demon-king", "plea_01"),
    says("demon-king", "plea_02"),
    says("sweet-queen", "plea_03"),
    says("demon-king", "plea_04"),
    says("sweet-queen", "plea_05"),
    saysLast("sweet-queen", "plea_06"),
}};

// The constructor enters this object in a registry by its address, so nothing here calls it by
// name; a beat reaches its actors only through the figure names in the cast, which must match
// exactly.
const Flashback weakness{"the power of the devil", "night", {
    {"sweet-queen", left, "idle", -1},
    {"demon-king", right, "idle_fly"},
}, {
    says("demon-king", "weakness_01"),
    says("sweet-queen", "마왕님, 괜찮으신건가요?"),
    says("sweet-queen", "weakness_02"),
    saysLast("demon-king", "weakness_03"),
}};

// Thornlings and toadstools come in pairs under one name, and a lookup by figure finds the first,
// so a beat could not address the second. The whip stroke comes after the last bubble and takes no
// time: the flashback ends at once, and the stroke runs on while the screen fades.
const Flashback war{"King of Thorns", "thorn-court", {
    {"thorn-king", right},
    {"stag", {-2.2f, -3.3f}, "idle", -1.2f},
    {"thornling", {-4.4f, -2.4f}, "idle", -1},
    {"thornling", {-4.8f, -4.2f}, "idle", -1},
    {"toadstool", {-6.6f, -2.6f}, "idle", -1},
    {"toadstool", {-7.1f, -4}, "idle", -1},
}, {
    says("thorn-king", "절대자님이 요즘 계속 울적하시다!"),
    says("thorn-king", "war_01"),
    says("thorn-king", "war_02"),
    saysLast("thorn-king", "war_03"),
    meanwhile(plays("thorn-king", "whipAttack")),
}};

// Opening clips loop, and no beat gives the lion king another, so he stays stunned throughout. The
// retinue needs no beats.
const Flashback surrender{"Memories of the Lion King", "lion-court", {
    {"demon-king", {-5.2f, -3.3f}, "idle_fly", -1},
    {"lion-king", {0.2f, -3.4f}, "stun"},
    {"centurion", {3.4f, -2.3f}, "idle", 0.85f},
    {"lion", {4.7f, -4.1f}, "idle", 0.72f},
    {"lion", {7.3f, -4.1f}, "idle", 0.72f},
    {"lion", {6.7f, -1.9f}, "idle", 0.72f},
}, {
    says("lion-king", "이럴수가...\n이렇게 강력한 힘이라니.."),
    says("demon-king", "surrender_01"),
    says("demon-king", "surrender_02"),
    says("demon-king", "surrender_03"),
    says("demon-king", "surrender_04"),
    says("lion-king", "surrender_05"),
    says("lion-king", "surrender_06"),
    saysLast("demon-king", "surrender_07"),
}};
// clang-format on

}  // namespace
}  // namespace beat
