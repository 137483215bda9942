// The flashbacks in which the party appears.
#include "story/flashback/flashback.h"

using engine::Colour;
using engine::Vec2;

namespace beat {
namespace {

// Same height as `left`, far outside the picture.
constexpr Vec2 wings{-14, -3.2f};  ///< where somebody waits who walks in
constexpr Vec2 heroPlace{-1.4f, -3.3f}, fairyPlace{-2.6f, -1.2f}, demonPlace{2.4f, -3.7f};
constexpr float alone = 1.25f;  ///< a companion's scale in that companion's own memory

/// A stroke of the heroine with the fairy's sword.
Beat FairySwordAttack(const char* clip, const char* sword, float speed = 2) {
    // Effect, sparks and sound take no time, so they begin together with the stroke, and only
    // `plays` holds up the next beat. Placed before them, it would delay them until the stroke was
    // over. `speed` changes the heroine's clip alone; the sword runs at 2.
    return all({effect("fairy-sword", sword, heroPlace, 2), sparks(Side::Kings, 2), sound("InGame_Girl_Sword_Skill"),
                plays("hero", clip, speed)});
}

/// Six doubles of the fairy, in rows of two, fly at the demon king.
Beat IEFeverAttack_Fairy() {
    Beats beats;
    for (int i = 0; i < 6; i++) {
        // Odd doubles start 1 behind the fairy and even ones 3, and the integer division lowers
        // each pair by 1: number 0 starts at (-5.6, 0.8), number 1 at (-3.6, 0.8), number 5 at
        // (-3.6, -1.2).
        const Vec2 from = fairyPlace + Vec2{i % 2 ? -1.f : -3.f, float(2 - i / 2)};
        const Vec2 way = demonPlace + Vec2{0, 2.5f} - from;
        // The factor 57.3 turns radians into the degrees that `effect` takes. Number 0 has the way
        // (8, -2) to a point 2.5 above the demon king's feet, hence about -14 degrees; number 5
        // flies level.
        beats.push_back(effect("fairy-volley", "fairy_fever", from, 1, std::atan2(way.y, way.x) * 57.3f));
        // Without a pause after number 0, the first two leave together; the others follow 0.05
        // seconds apart.
        if (i > 0) beats.push_back(pause(0.05f));
    }
    // Run on the side, so that the pauses between the doubles do not hold back the shout and the
    // fairy's own clip.
    return meanwhile(all(beats));
}

Beat FeverAttack_Fairy() {
    return all({IEFeverAttack_Fairy(), shouts("fairy", "FEVER"), sparks(Side::Kings, 2), sound("UI_Electro_Attack"),
                plays("fairy", "fever_attack")});
}

Beat SpecialAttack_Wizard(Vec2 target) {
    // No beat of a show may take time, or `casts` would start the companion's clip late. The wait
    // of 0.95 seconds before the hit and the quake is therefore wrapped in `meanwhile`.
    return specialAttack("wizard", {sound("InGame_Magician_Skill_1-1"), effect("special-wizard", "meteo3", target),
                                    meanwhile(all({pause(0.95f), effect("meteor-hit", "hit3", target), quake(0.3f)}))});
}

Beat SpecialAttack_Warrior() {
    // The effect starts 4.37 to the left of the demon king, at (-1.97, -3.7), and moves with
    // `demonPlace` if that is changed.
    return specialAttack("warrior", {sound("Boss_Tiger_Skill_Tiger"),
                                     effect("special-warrior", "attack2-3", demonPlace - Vec2{4.37f, 0})});
}

Beat SpecialAttack_Shooter(Vec2 target) {
    return specialAttack("shooter",
                         {sound("InGame_Gunner_Skill_1"), effect("special-shooter", "shooter_special3", target)});
}

Beat SpecialAttack_Summoner() {
    return specialAttack("summoner",
                         {sound("InGame_Summoner_Skill_1"), effect("special-summoner", "attack3", {leftEdge, -3.4f})});
}

/// The companion's own movement goes with the attack, and the next beat waits for it.
Beat casts(const char* companion, Beat attack) { return all({std::move(attack), plays(companion, "special_attack")}); }

/// The purple storm that follows the demon king's flick. It is slowed to last until the flash has begun to clear.
Beat MawangFlickerAttack() {
    // The awaited effect stands last and alone decides how long the storm lasts; at speed 0.8 it
    // takes 1.25 times its normal length. `flash` would also be waited for, so it needs
    // `meanwhile`, or the storm would begin only after the screen had cleared.
    return all({sparks(Side::Party, 4), quake(2), meanwhile(flash(Colour::hex("BE8DFF"), 0.5f)),
                awaitedEffect("Mawang_Skill", "play", {-4, -3.4f}, 0.8f)});
}

/// When the storm is over, the party falls.
Beat MawangSkillHandleComplete() {
    Beats beats;
    // Without a clip to follow, each keeps the last pose of "die"; the default would stand them up
    // again in "idle".
    for (const char* one : {"fairy", "wizard", "warrior", "shooter", "summoner"})
        beats.push_back(meanwhile(plays(one, "die", 1, nullptr)));
    // The heroine falls at the same moment as the others, but her clip is awaited, so the demon
    // king's closing words wait for her fall.
    beats.push_back(plays("hero", "die", 1, nullptr));
    return all(beats);
}

// clang-format off
/// The party attacks, one after the other.
Beat OnStartBattle() { return all({
    FairySwordAttack("attack_1", "l_Skill_1", 1),
    FairySwordAttack("attack_2", "l_Skill_2"),
    FairySwordAttack("attack_3", "l_Skill_4"),
    FairySwordAttack("attack_4", "l_Skill_3"),
    loops("hero", "idle", 2),
    FeverAttack_Fairy(),
    casts("wizard", SpecialAttack_Wizard(demonPlace)),
    casts("warrior", SpecialAttack_Warrior()),
    casts("shooter", SpecialAttack_Shooter(demonPlace)),
    casts("summoner", SpecialAttack_Summoner()),
}); }

// The four lesser kings stand behind their master at scale 0.62. As all five are in the cast,
// sparks on the kings' side strike each of them, not only the demon king. The fairy loops
// "attack_01" until her fever attack leaves her in "idle".
const Flashback lastBattle{"piece of memory", "dark-court", {
    {"hero", heroPlace},
    {"fairy", fairyPlace, "attack_01"},
    {"wizard", {-4.2f, -2.4f}},
    {"warrior", {-4, -4.1f}},
    {"shooter", {-6.4f, -2.6f}},
    {"summoner", {-6.6f, -4}},
    {"lion-king", {5.8f, -1.9f}, "idle_2", 0.62f},
    {"sweet-queen", {7.8f, -2.1f}, "idle", 0.62f},
    {"thorn-king", {7.6f, -4.2f}, "idle", 0.62f},
    {"dark-king", {5.5f, -4.4f}, "idle", 0.62f},
    {"demon-king", demonPlace, "idle_fly"},
}, {
    says("hero", "드디어, 여기서 만났구나\n 마왕!!"),
    says("demon-king", "last_battle_01", Speech::Dark),
    says("demon-king", "last_battle_02", Speech::Dark),
    OnStartBattle(),
    says("hero", "last_battle_03"),
    says("demon-king", "last_battle_04", Speech::Dark),
    says("demon-king", "그렇다면 사라져라!\n데스핸드!!", Speech::Dark),
    plays("demon-king", "flick"),
    MawangFlickerAttack(),
    MawangSkillHandleComplete(),
    saysLast("demon-king", "last_battle_05", Speech::Dark),
}};

// The tower is a member of the cast, not of the backdrop; standing higher than the speakers, it is
// drawn behind them. The meteor's target must stay the place of the dark king, `right`.
const Flashback fire{"memory of fire", "night", {
    {"fallen-tower", {0.4f, -2.1f}},
    {"wizard", wings, "idle", alone},
    {"dark-king", right},
}, {
    walksIn("wizard", "walk"),
    says("wizard", "어떻게 된 일이지..\n마탑이 무너졌다니.."),
    says("dark-king", "tower_falls_01", Speech::Dark),
    says("wizard", "tower_falls_02", Speech::Dark),
    says("dark-king", "tower_falls_03"),
    says("wizard", "가만두지 않겠어!!\n메테오!!"),
    casts("wizard", SpecialAttack_Wizard(right)),
    saysLast("dark-king", "tower_falls_04"),
}};

const Flashback pact{"ancient memory", "night", {
    {"summoner", wings, "idle", alone},
    {"demon-king", right, "idle_fly"},
}, {
    walksIn("summoner"),
    says("summoner", "어쩌자고 그런것이지?"),
    says("demon-king", "pact_01"),
    says("summoner", "pact_02"),
    saysLast("demon-king", "pact_03"),
}};

// The shooter waits above the picture at y = 9. Her attack takes no time, so the flash follows at
// once and sets her down at (0, -3.2) while the screen is covered; the place must match the
// attack's target.
const Flashback arrival{"secret memories", "town", {
    {"shooter", {0, 9}, "idle", alone},
}, {
    SpecialAttack_Shooter({0, left.y}),
    flash(Colour{}, 0.25f, "shooter", {0, left.y}),
    saysLast("shooter", "이곳인가..."),
}};

// The stone breaks only when the warrior's blow has ended, and then together with the quake. It
// keeps the last pose of its breaking clip, so it stays broken while the crowd calls.
const Flashback arena{"memory of the wind", "town", {
    {"warrior", wings, "idle", alone},
    {"shield-stone", {-0.6f, -3.1f}, "magic_stone_night", 1.3f},
}, {
    walksIn("warrior"),
    says("warrior", "arena_falls_01"),
    plays("warrior", "attack"),
    meanwhile(plays("shield-stone", "magic_stone_night_break", 1, nullptr)),
    quake(0.5f),
    crowdCalls({"다들 도망쳐!\n아레나가 무너진다.", "arena_falls_02", "arena_falls_03"}),
    saysLast("warrior", "arena_falls_04"),
}};
// clang-format on

}  // namespace
}  // namespace beat
