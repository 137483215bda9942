#pragma once
// A flashback is a backdrop ("land"), a cast and a list of steps ("beats"). All nine are in `party_memories.cpp` and
// `courts.cpp`.
#include <functional>
#include <string>
#include <vector>

#include "engine/base/colour.h"
#include "engine/base/vec.h"
#include "engine/tree/routine.h"
#include "ui/widgets/ui_speechbubble.h"

class ReminisceManager;

/// Beats refer to an actor by the name of its figure.
struct Actor {
    const char* figure;
    engine::Vec2 at;
    const char* clip = "idle";
    float scale = 1;  ///< below 0: mirrored
};

using Beat = std::function<engine::Routine(ReminisceManager&)>;
using Beats = std::vector<Beat>;

/// A static one registers itself under the keyword of its main quest.
struct Flashback {
    Flashback(const char* key, const char* land, std::vector<Actor> cast, Beats beats);
    const char* land;
    std::vector<Actor> cast;
    Beats beats;
};
const Flashback* flashbackOf(const std::string& key);

namespace beat {

/// Where the two sides of a conversation stand.
inline constexpr engine::Vec2 left{-3.8f, -3.2f}, right{4.2f, -3.3f};
/// As the x of an effect: the left edge of the screen, however wide that is.
inline constexpr float leftEdge = -100;

// --- beats that the next one waits for ---

/// A typed bubble. The text is the key of a script or a Korean literal.
Beat says(const char* actor, const char* text, Speech look = Speech::White);
/// The same, held for longer.
Beat saysLast(const char* actor, const char* text, Speech look = Speech::White);
/// Voices from beyond the right edge, all at once.
Beat crowdCalls(std::vector<const char*> texts);
/// The actor walks in from beyond the left edge, and then loops `then`.
Beat walksIn(const char* actor, const char* then = "idle");
/// Plays a clip once; afterwards the actor loops `then`, or keeps the last pose without it.
Beat plays(const char* actor, const char* clip, float speed = 1, const char* then = "idle");
/// The screen fills with a colour and clears again; while it is covered, an actor may move.
Beat flash(engine::Colour colour, float delay, const char* actor = nullptr, engine::Vec2 to = {});
/// A figure that plays one clip and is gone; at its event "fire", sparks fly on the kings.
Beat awaitedEffect(const char* figure, const char* clip, engine::Vec2 at, float speed = 1, float degrees = 0);
Beat pause(float seconds);
Beat all(Beats beats);

// --- beats that take no time ---

Beat meanwhile(Beat beat);
Beat loops(const char* actor, const char* clip, float speed = 1);
/// `awaitedEffect` without the wait.
Beat effect(const char* figure, const char* clip, engine::Vec2 at, float speed = 1, float degrees = 0);
/// On everybody of that side.
enum class Side { Party, Kings };
Beat sparks(Side side, int passes);
/// A bubble in the look of a special attack.
Beat shouts(const char* actor, const char* text);
/// Shouts the name of the companion's special attack and plays `show`; nothing if the companion has none.
Beat specialAttack(const char* companion, Beats show);
Beat sound(const char* clip);
Beat quake(float seconds);

}  // namespace beat
