/*
 * Turns a king's strokes into one clip of eased tracks with a "fire" event at the blow, and draws
 * rings that thin and fade outwards.
 */
#include "kings.h"

namespace art {

Clip royalClip(const Puppet& king, const std::string& name, double length, const std::vector<Stroke>& strokes) {
    // The blow follows the wind-up by a fixed 0.1, so a length under about 0.3 would put it after
    // `held`; 1.3 gives 0.494, 0.594 and 0.936.
    const double back = length * 0.38, blow = back + 0.1, held = length * 0.72;
    Clip clip{.name = name, .length = length, .events = {{float(blow), "fire"}}};
    for (auto& stroke : strokes) {
        const double rest = king.bone(stroke.bone).turn;
        // `more` scales turn and shift but leaves wide and high as given.
        auto at = [&](double time, Key key, double more = 1) {
            key.time = time;
            key.turn = rest + key.turn * more;
            key.x *= more;
            key.y *= more;
            return key;
        };
        clip.tracks.push_back({stroke.bone,
                               {at(0, {}), slowEnd(at(back * 0.7, stroke.back)), slowStart(at(back, stroke.back, 1.06)),
                                at(blow, stroke.blow), at(held, stroke.blow, 1.04), at(length, {})}});
    }
    return clip;
}

Drawing shockwave(const Ink& ink, double facing) {
    Drawing waves;
    for (int i = 0; i < 4; i++) {
        const double r = 50 + i * 34, wide = 15 - i * 2.4;
        // The wedge keeps only the part of the ring on the `facing` side.
        Shape arc =
            hoop(0, 0, r, r - wide) & polygon({{0, 0}, {facing * 400, -170 + i * 8.}, {facing * 400, 170 - i * 8.}});
        waves += fill(arc, i % 2 ? ink : Ink("#FFFDF0"), 0.95 - i * 0.17);
    }
    return waves;
}

}  // namespace art
