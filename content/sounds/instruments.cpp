/*
 * Makes notes from sine waves and noise, after a table of instruments. play hands each overtone to
 * add as a Sine and at last the rustle as a Hush; add asks them for samples, shapes the rise and
 * fall and mixes the result into both sides of the wave. No state outlives a note, and the random
 * numbers are seeded from its time and pitch, so the same note sounds the same each time. In the
 * table a fade of 0 means a held tone, and a pitch of 0 leaves the pitch to the note.
 */
#include "instruments.h"

#include <stdexcept>

#include "engine/base/random.h"

// The orchestra of a paper theatre: strings to pluck, felt and wood to strike, small bells, a few soft players behind.
static const Instrument instruments[] = {
    // name      attack release chorus vibrato pitch  overtones {ratio, loudness, fade}                        rustle {loudness, ratio, width, fade}
    {"harp",     .003f, .10f, 0, 0, 0,    {{1, 1, 2.6f}, {2, .42f, 1.7f}, {3, .2f, 1.0f}, {4, .09f, .6f}, {5, .05f, .4f}}, {.05f, 2.5f, 1, .03f}},
    {"guitar",   .003f, .08f, 4, 0, 0,    {{1, .8f, 1.3f}, {2, .5f, 1.0f}, {3, .3f, .7f}, {4, .16f, .45f}, {5, .08f, .3f}}, {.08f, 3, 1, .03f}},
    {"marimba",  .002f, .10f, 0, 0, 0,    {{1, 1, .9f}, {3.93f, .13f, .2f}, {9.2f, .03f, .06f}},               {.12f, 1.6f, 1, .025f}},
    {"celesta",  .002f, .10f, 3, 0, 0,    {{1, 1, 2.0f}, {2, .1f, .9f}, {4.02f, .12f, .5f}},                   {.03f, 2, 1, .02f}},
    {"bell",     .002f, .10f, 2, 0, 0,    {{1, 1, 2.2f}, {2.76f, .2f, .9f}, {5.4f, .05f, .3f}},                {}},
    {"pad",      .60f,  .90f, 7, 0, 0,    {{1, 1, 0}, {2, .35f, 0}, {3, .16f, 0}, {4, .06f, 0}},               {}},
    {"strings",  .11f,  .28f, 8, 6, 0,    {{1, 1, 0}, {2, .6f, 0}, {3, .38f, 0}, {4, .22f, 0}, {5, .13f, 0}, {6, .07f, 0}}, {}},
    {"low",      .02f,  .10f, 7, 0, 0,    {{1, 1, .5f}, {2, .7f, .4f}, {3, .45f, .3f}, {4, .26f, .22f}, {5, .14f, .18f}}, {.05f, 4, 1, .04f}},
    {"flute",    .06f,  .14f, 0, 12, 0,   {{1, 1, 0}, {2, .16f, 0}, {3, .07f, 0}},                             {.10f, 2, .8f, .12f}},
    {"reed",     .05f,  .12f, 6, 5, 0,    {{1, .9f, 0}, {2, .35f, 0}, {3, .38f, 0}, {4, .12f, 0}, {5, .12f, 0}}, {}},
    {"bass",     .006f, .08f, 0, 0, 0,    {{1, 1, 1.6f}, {2, .45f, 1.0f}, {3, .16f, .5f}},                     {.05f, 5, 1, .03f}},

    {"felt",     .004f, .05f, 0, 0, 0,    {{1, 1, .20f}, {2.4f, .12f, .07f}},                                  {.10f, 1.5f, 1, .03f}},
    {"wood",     .001f, .05f, 0, 0, 0,    {{1, 1, .09f}, {2.57f, .3f, .05f}},                                  {.15f, 2, 1, .02f}},
    {"paper",    .008f, .05f, 0, 0, 0,    {},                                                                  {1, 1, 1.2f, .09f}},
    {"sheet",    .050f, .05f, 0, 0, 0,    {},                                                                  {1, 1, .9f, .30f}},
    {"wind",     .250f, .30f, 0, 0, 0,    {},                                                                  {1, 1, .7f, .90f}},
    {"drum",     .002f, .05f, 0, 0, 0,    {{1, 1, .40f}, {1.6f, .3f, .2f}},                                    {.15f, 3, 1.2f, .05f}},

    {"kick",     .003f, .05f, 0, 0, 62,   {{1, 1.6f, .30f}, {2, .5f, .1f}},                                    {.10f, 6, 1, .03f}},
    {"brush",    .012f, .05f, 0, 0, 2600, {},                                                                  {3, 1, 1.5f, .11f}},
    {"shaker",   .015f, .05f, 0, 0, 4200, {},                                                                  {3, 1, 1, .05f}},
    {"block",    .001f, .05f, 0, 0, 620,  {{1, 3, .08f}, {2.57f, .8f, .04f}},                                  {}},
    {"tom",      .003f, .05f, 0, 0, 98,   {{1, 1, .45f}, {1.6f, .25f, .2f}},                                   {.08f, 4, 1.2f, .05f}},
};

// The reference points into the static table and stays valid. An unknown name throws, so a slip in
// a score cannot pass as silence.
const Instrument& instrument(std::string_view name) {
    for (auto& one : instruments)
        if (one.name == name) return one;
    throw std::runtime_error("there is no instrument " + std::string(name));
}

float pitchOf(float semitone) { return 440 * std::exp2((semitone - 69) / 12); }

int semitone(std::string_view name) {
    constexpr int steps[] = {9, 11, 0, 2, 4, 5, 7};  // from A on
    if (name.size() < 2 || name[0] < 'A' || name[0] > 'G' || name.back() < '0' || name.back() > '8' || name.size() > 3)
        throw std::runtime_error("no note: " + std::string(name));
    // A4 gives 12 * 5 + 9 = 69 and Bb3 gives 12 * 4 + 11 - 1 = 58; a middle character other than #
    // counts as a flat.
    const int change = name.size() == 2 ? 0 : name[1] == '#' ? 1 : -1;
    return 12 * (name.back() - '0' + 1) + steps[name[0] - 'A'] + change;
}

namespace {

constexpr float turn = 6.2831853f;
constexpr int stretch = 32;  ///< samples between two looks at loudness and pitch

/// Rises and falls like a breath, without a corner.
float rounded(float part) { return part >= 1 ? 1 : part <= 0 ? 0 : 0.5f - 0.5f * std::cos(part * turn / 2); }

/// Adds `seconds` of what `next` gives, with rounded ends.
template <class Next>
void add(Wave& wave, const Instrument& sound, const Note& note, float seconds, float loudness, Next next) {
    // The squares of the two add up to 1, so a note keeps its power wherever it stands. The side
    // must lie between -1 and 1, or a root is taken of a negative number.
    const float right = std::sqrt((1 + note.side) / 2), left = std::sqrt((1 - note.side) / 2);
    const size_t size = wave.left.size();
    size_t at = size_t(std::max(0.0, note.at) * Wave::rate) % size;
    auto shape = [&](float t) {
        // The release takes at most half the length, so that a short tone still has time to rise:
        // at 0.025 seconds a release of 0.05 becomes 0.0125.
        return loudness * rounded(t / sound.attack) * rounded((seconds - t) / std::min(sound.release, seconds / 2));
    };
    float from = 0;
    // Stretches are written whole, so the last may pass the end by up to 31 samples; shape is 0
    // there, and the ramp closes without a click.
    for (int n = 0; n < int(seconds * Wave::rate); n += stretch) {
        const float to = shape(float(n + stretch) / Wave::rate), step = (to - from) / stretch;
        // This has to come before the first sample: a Hush is mute until turnTo has set g and a.
        next.turnTo(float(n) / Wave::rate);
        for (int i = 0; i < stretch; i++) {
            from += step;
            const float sample = next() * from;
            wave.left[at] += sample * left;
            wave.right[at] += sample * right;
            if (++at == size) at = 0;
        }
    }
}

/// The pitch of a note while it sounds, as a factor.
struct Motion {
    float bend, seconds, vibrato, phase;
    bool moves() const { return bend != 0 || vibrato != 0; }
    float at(float t) const {
        // Vibrato counts in hundredths of a semitone, swings five times a second and takes 0.4
        // seconds to reach its full width.
        const float swing = vibrato / 100 * std::min(1.f, t * 2.5f) * std::sin(phase + t * turn * 5);
        // The bend is complete after the given seconds and then stays: 12 ends at twice the pitch,
        // -12 at half. Overtones that fade sooner also glide faster, as each brings its own
        // seconds.
        return std::exp2((bend * std::min(1.f, t / seconds) + swing) / 12);
    }
};

/// A sine wave as a hand that turns round a circle and grows shorter.
struct Sine {
    Sine(float pitch, float fade, float phase, Motion motion)
        : pitch(pitch), x(std::cos(phase)), y(std::sin(phase)), shrink(fade ? std::exp(-6.9f / (fade * Wave::rate)) : 1),
          motion(motion) {
        // With a fade, about a thousandth of the tone is left when its time is up, since exp(-6.9)
        // is near 0.001; without one the hand keeps its length. A tone that does not move needs no
        // other aim than this.
        aim(1);
    }
    void aim(float factor) {
        const float angle = turn * pitch * factor / Wave::rate;
        c = shrink * std::cos(angle), s = shrink * std::sin(angle);
    }
    void turnTo(float t) {
        if (motion.moves()) aim(motion.at(t));
    }
    float operator()() {
        const float old = x;
        x = c * x - s * y;
        y = s * old + c * y;
        return y;
    }
    float pitch, x, y, shrink, c = 1, s = 0;
    Motion motion;
};

/// Noise through two band filters in a row.
struct Hush {
    Hush(float pitch, float width, float fade, uint64_t seed, Motion motion)
        : pitch(pitch), damping(width), shrink(std::exp(-6.9f / (fade * Wave::rate))), motion(motion), random(seed) {}
    void turnTo(float t) {
        // The tangent grows without bound towards half the sample rate, so the pitch, bend
        // included, is held at 9000.
        g = std::tan(turn / 2 * std::min(pitch * motion.at(t), 9000.f) / Wave::rate);
        a = 1 / (1 + g * (g + damping));
    }
    float operator()() {
        float v = float(random.unit() * 2 - 1) * strength;
        strength *= shrink;
        // The filters share g and a, but each keeps its own low and band, and v passes from the
        // first into the second. The factor damping gives the middle of the band the same height,
        // be it wide or narrow.
        for (auto& [low, band] : filters) {
            const float b = a * (band + g * (v - low)), l = low + g * b;
            band = 2 * b - band;
            low = 2 * l - low;
            v = b * damping;
        }
        return v * 7;
    }
    float pitch, damping, shrink, g = 0, a = 0, strength = 1;
    std::array<std::pair<float, float>, 2> filters{};
    Motion motion;
    engine::Random random;
};

}  // namespace

void play(Wave& wave, const Instrument& sound, const Note& note) {
    const float pitch = sound.pitch ? sound.pitch : note.pitch;
    engine::Random random(uint64_t(note.at * 1000) * 131 + uint64_t(pitch));
    // For tones without a fade: strings with a hold of 0.5 sound for 0.78 seconds. The others last
    // as long as their fade, whatever the hold.
    const float held = note.hold + sound.release;
    // The factor is 1 at 330 Hz, 0.5 from 1320 up and 1.6 below about 129, so the harp's first
    // tone of 2.6 seconds lasts 1.3 at 1320 Hz.
    const float shorter = std::clamp(std::sqrt(330 / pitch), 0.5f, 1.6f);  // high notes die away sooner
    for (auto& tone : sound.overtones) {
        const float hz = pitch * tone.ratio;
        if (hz > 10000) continue;
        const float mild = 1 / (1 + (hz / 5500) * (hz / 5500));
        const float fade = sound.pitch ? tone.fade : tone.fade * shorter;
        const float seconds = fade ? fade : held;
        for (int player = 0; player < (sound.chorus ? 2 : 1); player++) {
            // Chorus is the distance between two players in hundredths of a semitone: 8 puts one 4
            // below and one 4 above, about 2 Hz apart at 440.
            const float apart = sound.chorus ? std::exp2((player ? 0.5f : -0.5f) * sound.chorus / 1200) : 1;
            const float phase = fade ? 0 : random.between(0, turn);
            add(wave, sound, note, seconds, note.loudness * tone.loudness * mild * (sound.chorus ? 0.6f : 1),
                Sine(hz * apart, fade, phase, {note.bend, seconds, sound.vibrato, phase}));
        }
    }
    // An empty rustle has loudness 0 and is passed over. The seed is drawn after the phases of the
    // held tones, so another order of draws would change the noise.
    if (const Rustle& r = sound.rustle; r.loudness)
        add(wave, sound, note, r.fade + sound.attack, note.loudness * r.loudness,
            Hush(pitch * r.ratio, r.width, r.fade + sound.attack, random.next(), {note.bend, r.fade, 0, 0}));
}
