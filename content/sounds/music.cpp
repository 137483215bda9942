/*
 * Turns a piece written as text into a finished stereo wave. The chord names are read first, and
 * their number fixes the length. Each player's bars are then laid over them as timed steps, and a
 * step that sounds becomes notes through the chord of its bar, played into the one wave the
 * players share. Room and loudness come last, over the whole mix. Text that cannot be read throws,
 * so no file is written for that piece.
 */
#include "music.h"

#include <sstream>
#include <stdexcept>

#include "engine/base/random.h"
#include "instruments.h"

namespace {

struct Chord {
    int bass;                ///< 0 is C
    std::vector<int> notes;  ///< 0 is C, from the root on
};

Chord chordOf(const std::string& name) {
    static const std::map<std::string, std::vector<int>> kinds = {
        {"", {0, 4, 7}},    {"m", {0, 3, 7}},    {"7", {0, 4, 7, 10}}, {"m7", {0, 3, 7, 10}}, {"maj7", {0, 4, 7, 11}},
        {"sus", {0, 5, 7}}, {"6", {0, 4, 7, 9}}, {"m6", {0, 3, 7, 9}}, {"dim", {0, 3, 6}},    {"m7b5", {0, 3, 6, 10}},
    };
    // The root takes two characters when a sharp or flat follows it: "Bbmaj7" splits into "Bb" and
    // "maj7", "Dm7" into "D" and "m7".
    const size_t slash = name.find('/'), letters = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
    const int root = semitone(name.substr(0, letters) + "4") % 12;
    // Without a slash the length is npos, which takes the rest of the name. "C/E" leaves an empty
    // kind, the major chord, with 4 (E) as its bass.
    auto kind = kinds.find(name.substr(letters, slash == name.npos ? slash : slash - letters));
    if (kind == kinds.end()) throw std::runtime_error("no chord: " + name);
    Chord chord{slash == name.npos ? root : semitone(name.substr(slash + 1) + "4") % 12, {}};
    for (int step : kind->second) chord.notes.push_back((root + step) % 12);
    return chord;
}

std::vector<std::string> words(const std::string& text) {
    std::istringstream in(text);
    std::vector<std::string> all;
    for (std::string word; in >> word;) all.push_back(word);
    return all;
}

std::vector<std::vector<std::string>> barsOf(const std::string& text) {
    std::vector<std::vector<std::string>> bars;
    std::istringstream in(text);
    for (std::string bar; std::getline(in, bar, '|');) {
        auto steps = words(bar);
        // A lone word is cut into characters, so "r..rq..." gives eight steps. One that starts
        // with a capital is a note name and stays whole, and a single "-" is one step that fills
        // the bar.
        if (steps.size() == 1 && steps[0].size() > 1 && !std::isupper(steps[0][0])) {
            const std::string tight = steps[0];
            steps.clear();
            for (char c : tight) steps.emplace_back(1, c);
        }
        if (steps.empty()) throw std::runtime_error("an empty bar in: " + text);
        bars.push_back(std::move(steps));
    }
    return bars;
}

/// The lowest note of a name (0 is C) that is not below `lowest`.
int above(int lowest, int note) { return lowest + ((note - lowest) % 12 + 12) % 12; }

/// What a step means in a chord, in semitones.
std::vector<int> notesOf(const std::string& step, const Chord& chord, int lowest) {
    // A written note ignores both the chord and `lowest`.
    if (std::isupper(step[0])) return {semitone(step)};
    if (step == "x" || step == "o") return {lowest};
    const int bass = above(lowest, chord.bass);
    if (step == "r") return {bass};
    // In each kind of chord the third entry is the fifth, lowered in "dim" and "m7b5". A new kind
    // must keep it there.
    if (step == "q") return {above(bass, chord.notes[2])};
    std::vector<int> notes;
    for (int note : chord.notes) notes.push_back(above(lowest, note));
    // Folding above `lowest` can reorder the chord: F from C4 (60) up gives 65, 69, 60, so after
    // sorting step 1 is the C, not the root.
    std::sort(notes.begin(), notes.end());
    if (step == "*") return notes;
    const int index = step[0] - '1', count = int(notes.size());
    if (step.size() != 1 || index < 0 || index > 8) throw std::runtime_error("no step: " + step);
    // Counting past the chord goes on an octave higher. For C from C4, sorted 60, 64, 67, step 5
    // has index 4 and gives 64 + 12 = 76.
    return {notes[index % count] + 12 * (index / count)};
}

}  // namespace

Wave render(const Music& music) {
    std::vector<Chord> chords;
    for (auto& name : words(music.chords)) chords.push_back(chordOf(name));
    Wave wave(music.bar * float(chords.size()));
    // Begun anew with the same number for each piece, so the order in which threads take the
    // pieces does not touch its unevenness.
    engine::Random hand(7);

    for (auto& player : music.players) {
        const auto text = barsOf(player.text);
        const auto& sound = instrument(player.instrument);
        const int lowest = semitone(player.lowest);
        const std::string when = player.when;

        struct Step {
            double at;
            size_t bar;
            std::string what;
            bool first;
        };
        std::vector<Step> steps;
        for (size_t bar = 0; bar < chords.size(); bar++) {
            // One sign covers eight bars, and the signs repeat: "-++" rests in bars 0 to 7 and
            // plays in 8 to 23.
            const bool plays = when[bar / 8 % when.size()] == '+';
            const auto& line = text[bar % text.size()];
            for (size_t i = 0; i < line.size(); i++) {
                // With a swing of 0.3 and eight steps in a 2 second bar, the second step falls at
                // 1.3 / 8 * 2 = 0.325 seconds instead of 0.25.
                const double late = i % 2 ? music.swing : 0;
                // Resting bars still get their steps, as silence, because a "-" is what ends a
                // note held over from the bar before.
                steps.push_back({(double(bar) + (double(i) + late) / double(line.size())) * music.bar, bar,
                                 plays ? line[i] : "-", i == 0});
            }
        }
        for (size_t i = 0; i < steps.size(); i++) {
            const Step& step = steps[i];
            if (step.what == "." || step.what == "-") continue;
            // The steps of the whole piece lie in one row, so a "." at the start of a bar prolongs
            // the note across the bar line.
            size_t end = i + 1;
            while (end < steps.size() && steps[end].what == ".") end++;
            const double until = end < steps.size() ? steps[end].at : music.bar * double(chords.size());
            // Nobody plays like a clock: a little late, a little softer, and the first of a bar leads.
            const float touch = (step.first ? 1.f : 0.86f) * hand.between(0.9f, 1) * (step.what == "o" ? 0.5f : 1);
            const double at = step.at + hand.between(0, 0.008f);
            double roll = 0;
            // The notes of a chord come lowest first, 12 milliseconds apart, like a strum.
            for (int note : notesOf(step.what, chords[step.bar], lowest)) {
                play(wave, sound,
                     {at + roll, pitchOf(float(note)), float(until - step.at), player.loudness * touch, player.side});
                roll += 0.012;
            }
        }
    }
    // The echoes add loudness, so the level is set after them.
    wave.addRoom(0.22f);
    wave.level(0.5f, 0.055f);
    return wave;
}
