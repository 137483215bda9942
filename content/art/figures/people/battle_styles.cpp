#include <numbers>

#include "../moves.h"

namespace art {

namespace {
constexpr double degree = std::numbers::pi / 180;
constexpr double armLength = 60, handsApart = 33;
constexpr double greatSword = 1.42;  // any sword is this much larger in two hands

/// A bone's angle at a moment of a clip, eased as the game does it.
double turnAt(const Puppet& hero, const Clip& clip, const std::string& bone, double time) {
    for (auto& track : clip.tracks) {
        if (track.bone != bone) continue;
        for (size_t i = 1; i < track.keys.size(); i++) {
            const Key &a = track.keys[i - 1], &b = track.keys[i];
            if (time >= b.time) continue;
            const double t = (time - a.time) / (b.time - a.time);
            const double eased[] = {t * t * (3 - 2 * t), t, 0, t * t, t * (2 - t)};  // by Key::Way
            return std::lerp(a.turn, b.turn, eased[a.way]);
        }
        return track.keys.back().turn;
    }
    return hero.bone(bone).turn;
}

/// Arms have no elbows: one points at its grip, and the shoulder gives way for the rest.
Key reach(const Bone& shoulder, const Point& grip, double time, double turnBefore) {
    const double dx = grip.x - shoulder.x, dy = grip.y - shoulder.y, slide = 1 - armLength / std::hypot(dx, dy);
    const double turn = turnBefore + std::remainder(std::atan2(-dx, dy) / degree - turnBefore, 360);
    return {time, turn, dx * slide, dy * slide, 1, 1, Key::straight};
}

/// The blade swings as in one hand, and both hands follow the hilt: the near one at the pommel, the far one at the
/// guard.
void holdInBothHands(const Puppet& hero, Clip& clip) {
    Track near{"armN"}, far{"armF"}, sword{"handN"};
    const int samples = clip.name.starts_with("attack") ? int(clip.length * 60) : 16;
    double nearTurn = 0, farTurn = 0;
    for (int i = 0; i <= samples; i++) {
        const double time = clip.length * i / samples, swing = turnAt(hero, clip, "armN", time),
                     free = swing + turnAt(hero, clip, "handN", time) + 2;
        const double blade = free < 70 ? free : 70 + (free - 70) * 0.35;  // or it would go into the ground
        const Point pommel{14 - std::sin(swing * degree) * 36, -132 + std::cos(swing * degree) * 42},
            guard{pommel.x + std::sin(blade * degree) * handsApart, pommel.y - std::cos(blade * degree) * handsApart};
        near.keys.push_back(reach(hero.bone("armN"), pommel, time, nearTurn));
        far.keys.push_back(reach(hero.bone("armF"), guard, time, farTurn));
        nearTurn = near.keys.back().turn;
        farTurn = far.keys.back().turn;
        const double turn = blade - nearTurn, ahead = handsApart + 6;
        sword.keys.push_back({time, turn, std::sin(turn * degree) * ahead, -std::cos(turn * degree) * ahead, greatSword,
                              greatSword, Key::straight});
    }
    std::erase_if(clip.tracks, [](auto& track) { return track.bone.starts_with("arm") || track.bone == "handN"; });
    clip.tracks.insert(clip.tracks.end(), {near, far, sword});
    for (const char* slot : {"hilt", "fist"}) clip.slots.push_back({slot, {{0, 1, slot}}});
}
}  // namespace

void addBattleStyles(Puppet& hero) {
    for (Clip clip : std::vector(hero.clips)) {
        alias(hero, clip.name, "SnS/" + clip.name);
        if (clip.name == "victory" || clip.name == "die") {  // one hand lets go
            for (auto& track : clip.tracks)
                for (auto& key : track.keys)
                    if (track.bone == "handN") key.wide = key.high = greatSword;
        } else {
            holdInBothHands(hero, clip);
        }
        if (clip.name == "idle")
            clip.tracks.insert(clip.tracks.end(), {{"legN", {{0, 13}}}, {"legF", {{0, -13}}}, {"hip", {{.y = 3}}}});
        clip.slots.push_back({"shield", {{0, 1, ""}}});
        clip.name = "TH/" + clip.name;
        hero.clips.push_back(clip);
    }
}

}  // namespace art
