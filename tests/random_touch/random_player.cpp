/*
 * Plays the game at random through the same input calls a real finger or keyboard would use. act()
 * rolls one action, carries it out and lets a short pause pass; touches and drags get their target
 * from choose(), which favours widgets touched less often. wait() plays the frames and keeps the
 * player's clock, and every choice is drawn from the seeded generator.
 */
#include "random_touch/random_player.h"

#include "engine/draw/screen.h"
#include "engine/input/input.h"
#include "engine/platform/loop.h"
#include "engine/platform/window.h"
#include "engine/widgets/canvas.h"
#include "engine/widgets/input_field.h"

using namespace engine;

namespace {

constexpr int finger = 3;
constexpr int spotsCompared = 16;

void collectUsable(const Node& node, std::vector<Touchable*>& found) {
    // A hidden node hides its whole branch, so the search stops here.
    if (!node.isVisible()) return;
    if (auto* widget = node.get<Touchable>(); widget && widget->usable) found.push_back(widget);
    for (const Node* child : node.children()) collectUsable(*child, found);
}

}  // namespace

void RandomPlayer::act() {
    // The roll runs from 0 to 199. Without a focused field 168 of 200 are taps, 6 long touches, 14
    // drags, 8 back, 3 waits and 1 leaves the game. With one, the first 140 type instead.
    const int roll = random_.whole(0, 200);
    if (InputField::focused() && roll < 140) type();
    else if (roll < 168) touch(0);
    else if (roll < 174) touch(random_.between(0.2f, 2));
    else if (roll < 188) drag();
    else if (roll < 196) pressBack();
    else if (roll < 199) wait(random_.between(2, 20));
    else leaveAndReturn();
    // Faults hide in transitions, so the next touch often comes before anything has settled.
    constexpr float pauses[] = {0, 0, 0.1f, 0.3f, 0.5f, 1.2f};
    wait(anyOf(pauses));
}

void RandomPlayer::wait(float seconds) {
    const double end = played + seconds;
    // At least one frame is played even for 0 seconds; drag() relies on this to show the game each
    // step.
    do {
        playFrame(steadyStep);
        played += steadyStep;
    } while (played < end);
}

Vec2 RandomPlayer::pointIn(const Rect& area) {
    return {area.x + random_.between(0, area.w), area.y + random_.between(0, area.h)};
}

/// Aims at a few widgets, and of what a finger would really meet there prefers the least touched. Always taking it
/// would end in a cycle, such as one that cancels the same question for ever.
RandomPlayer::Spot RandomPlayer::choose() {
    std::vector<Touchable*> widgets, compared;
    for (const Canvas* canvas : Canvas::shown()) collectUsable(canvas->node(), widgets);
    // If no widget is met, the touch goes to a random point of the picture.
    Spot best{nullptr, pointIn(screen().picture())};
    int* chosen = nullptr;
    double lowest = INFINITY;
    for (int i = 0; i < spotsCompared && !widgets.empty(); i++) {
        const Vec2 at = pointIn(anyOf(widgets)->node().screenRect());
        // Something else may cover the chosen widget, so what counts is the one that a touch at
        // this point would meet.
        Touchable* met = screen().picture().contains(at) ? touchableAt(at) : nullptr;
        if (!met) continue;
        // References into an unordered_map survive later insertions, so the pointer kept in chosen
        // stays valid.
        int& count = touches_[met->node().path()];
        if (std::ranges::count(compared, met)) continue;
        compared.push_back(met);
        // An untouched widget scores between 0 and 1, one touched nine times between 0 and 10, so
        // the second seldom wins but can. Without the + 1 untouched ones would always score 0.
        const double score = (count + 1) * random_.unit();
        if (score < lowest) best = {met, at}, chosen = &count, lowest = score;
    }
    if (chosen) ++*chosen;
    return best;
}

void RandomPlayer::touch(float holdSeconds) {
    const Spot spot = choose();
    onAction("touch " + (spot.widget ? spot.widget->node().path() : "nothing"));
    input().press(finger, spot.at);
    if (holdSeconds > 0) wait(holdSeconds);
    input().release(finger, spot.at);
}

void RandomPlayer::drag() {
    const Spot spot = choose();
    onAction("drag " + (spot.widget ? spot.widget->node().path() : "nothing"));
    const Vec2 to = pointIn(screen().picture());
    input().press(finger, spot.at);
    for (int step = 1; step <= 6; step++) {
        wait(0);
        input().drag(finger, mix(spot.at, to, float(step) / 6));
    }
    wait(0);
    input().release(finger, to);
}

void RandomPlayer::type() {
    // Besides plain names there are a negative number, markup with format signs, bytes that are
    // not valid UTF-8 and a very long text.
    const std::string texts[] = {"Ann",      "베스페린",           "7", "-99999999999", "<b>{0}%s'\"",
                                 "\xE2\x28", std::string(300, 'w')};
    const std::string& text = anyOf(texts);
    onAction("type " + text);
    input().type(text);
    if (random_.whole(0, 4) == 0) input().key(Input::Key::Erase);
    if (random_.whole(0, 2) == 0) input().key(Input::Key::Enter);
}

void RandomPlayer::pressBack() {
    onAction("back");
    input().back();
    wait(0);
}

void RandomPlayer::leaveAndReturn() {
    onAction("leave the game and return");
    window().paused(true);
    // Up to ten minutes pass on the player's clock while paused, without a single frame being
    // played.
    played += random_.between(0, 600);
    window().paused(false);
}
