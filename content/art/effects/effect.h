#pragma once
#include "../figures/moves.h"
#include "../gallery.h"

namespace art {

/// A key that only says where and how large.
inline Key sized(double time, double size, double turn = 0, double x = 0, double y = 0) {
    return {time, turn, x, y, size, size};
}
inline Key straight(Key key) { return key.way = Key::straight, key; }

/// How an effect shows a picture.
struct Showing {
    Point at;
    std::string on = "root";  ///< the bone it rides on; `at` is seen from there
    double fadeIn = 0;        ///< parts of the time that it is seen
    double fadeOut = 0.4;
    double coarse = 1;  ///< soft light needs fewer points
};

/// How pieces fly apart. Angles are clockwise from the right.
struct Spray {
    Point at;
    double start = 0, lasts = 0.5, reach = 260, fall = 80, lean = -90, spread = 360;
};

/// A figure that is nothing at rest. Each clip is told as the pictures that appear in it, from back to front.
class Effect {
  public:
    Effect(const std::string& name, const std::string& page, double size = 1, double sharp = 1);

    /// What is shown from now on belongs to this clip.
    void clip(const std::string& name, double length, const std::vector<engine::EventKey>& events = {});
    /// What is shown from now on is seen only in this skin.
    void skin(const std::string& name) { skin_ = name; }
    /// The clip that was told last, under a second name.
    void alias(const std::string& name);

    /// A bone without a picture, to carry others. Returns its name.
    std::string carrier(const std::vector<Key>& keys, const Point& at = {}, const std::string& on = "root");
    /// A picture that is seen from its first key to its last. Returns its bone.
    std::string show(const Drawing& drawing, const std::vector<Key>& keys, const Showing& how = {});
    /// A picture that grows at once to this size, and fades.
    void burst(const Drawing& drawing, double start, double stays, double size, const Showing& how = {},
               double turn = 0);
    /// So many pieces, taken from these drawings in turn.
    void scatter(const std::vector<Drawing>& pieces, int count, const Spray& spray);

    const Puppet& puppet() const { return puppet_; }

  private:
    Puppet puppet_;
    std::string skin_ = "default";
};

/// The colours of one kind of magic, from its edge to its heart.
struct Magic {
    Ink deep, main, pale, core;
};
inline const Magic fireMagic{"#F0552E", "#FF9A3C", "#FFE28A", "#FFFDF0"},
    lightMagic{"#F9A233", "#FFD368", "#FFF0B8", "#FFFFFF"}, darkMagic{"#2A1460", "#7A3FE0", "#C79BFF", "#FBE9FF"},
    fairyMagic{"#1FA39C", "#5FE0D0", "#BFFFE8", "#FFFFFF"};

// Pictures that many effects share, drawn around zero.
Drawing glow(const Ink& ink, double radius, double strength = 0.9);
Drawing explosion(const Magic& magic, int points = 11);
/// A ring that lies on the ground.
Drawing groundRing(const Ink& ink, double radius);
/// A magic circle on the ground.
Drawing seal(const Magic& magic, double radius);
/// A column of light that stands on zero.
Drawing pillar(const Magic& magic, double width, double height);
/// The way a blade took, open to the left.
Drawing crescent(const Magic& magic, double radius);
/// The way of something that flies to the right; its tip is on zero.
Drawing streak(const Magic& magic, double length, double width);
/// A bolt from above down to zero.
Drawing lightning(const Magic& magic, double height);
std::vector<Drawing> sparkles(const Magic& magic);

}  // namespace art
