/*
 * Finishes a rendered wave and writes it to disk. The methods change both ears in place: one adds
 * echoes, one scales the loudness, one shortens the end. The two writers leave the wave as it is,
 * build the whole file in memory and hand it over in one go; WAV mixes the ears into one channel,
 * Ogg Vorbis keeps both. A failed write throws, which main catches and reports under the name of
 * the sound.
 */
#include "wave.h"

#include <stdexcept>

#include <vorbis/vorbisenc.h>

#include "engine/platform/files.h"

void Wave::addRoom(float wet) {
    // Four echoes that feed each other. The first lap only fills the room, so that the end rings into the beginning.
    constexpr std::array<size_t, 4> lengths{1499, 1889, 2381, 2999};
    // At 44100 samples a second the four delays last from 34 to 68 milliseconds. Their lengths are
    // primes, so their repeats seldom fall together and do not ring as one tone.
    std::array<std::vector<float>, 4> echoes;
    for (size_t i = 0; i < 4; i++) echoes[i].resize(lengths[i]);
    std::array<float, 4> dull{};
    std::array<size_t, 4> at{};
    for (int lap = 0; lap < 2; lap++) {
        for (size_t n = 0; n < left.size(); n++) {
            std::array<float, 4> out;
            float sum = 0;
            for (size_t i = 0; i < 4; i++) {
                dull[i] += 0.45f * (echoes[i][at[i]] - dull[i]);  // cloth and paper swallow the highs
                out[i] = dull[i];
                sum += out[i];
            }
            for (size_t i = 0; i < 4; i++) {
                // Taking half the sum from each output mixes the four without changing their
                // energy: 1, 0, 0, 0 becomes 0.5, -0.5, -0.5, -0.5. The 0.8 alone then makes the
                // loop die away; at 1 or more it would not fade by itself.
                echoes[i][at[i]] = (i % 2 ? right[n] : left[n]) * 0.5f + 0.8f * (out[i] - sum * 0.5f);
                at[i] = (at[i] + 1) % lengths[i];
            }
            // The samples stay dry in the first lap, so the second feeds the echoes the same music
            // again.
            if (lap == 0) continue;
            // Each ear hears one echo fed from the left and one fed from the right.
            left[n] += wet * (out[0] + out[3]);
            right[n] += wet * (out[1] + out[2]);
        }
    }
}

void Wave::level(float peak, float rms) {
    // Not zero, so that a silent wave does not divide by zero.
    float highest = 1e-9f;
    double power = 0;
    for (size_t n = 0; n < left.size(); n++) {
        highest = std::max({highest, std::abs(left[n]), std::abs(right[n])});
        power += (left[n] * left[n] + right[n] * right[n]) / 2;
    }
    const float factor = std::min(peak / highest, rms / float(std::sqrt(power / double(left.size())) + 1e-9));
    for (auto* ear : {&left, &right})
        for (float& sample : *ear) sample *= factor;
}

void Wave::trim() {
    size_t end = left.size();
    while (end > 1 && std::abs(left[end - 1]) < 0.0005f && std::abs(right[end - 1]) < 0.0005f) end--;
    // The last 400 samples, about 9 milliseconds, sink to exactly zero, so that the cut does not
    // click. A shorter sound fades over its whole length.
    const size_t fade = std::min<size_t>(end, 400);
    for (size_t i = 0; i < fade; i++) {
        left[end - 1 - i] *= float(i) / float(fade);
        right[end - 1 - i] *= float(i) / float(fade);
    }
    left.resize(end);
    right.resize(end);
}

static void write(const std::string& path, const std::string& content) {
    if (!engine::writeFile(path, content)) throw std::runtime_error("cannot write " + path);
}

void writeWav(const Wave& wave, const std::string& path) {
    std::string out;
    // Lowest byte first, as WAV wants it.
    auto number = [&](uint32_t value, int bytes) {
        for (int i = 0; i < bytes; i++) out += char(value >> (8 * i));
    };
    const auto size = uint32_t(wave.left.size() * 2);
    // 36 is what follows this number before the samples: 4 bytes of "WAVE", 24 of format and 8 of
    // the data heading.
    out += "RIFF", number(36 + size, 4), out += "WAVEfmt ";
    number(16, 4), number(1, 2), number(1, 2);  // plain samples of one channel
    number(Wave::rate, 4), number(Wave::rate * 2, 4), number(2, 2), number(16, 2);
    out += "data", number(size, 4);
    // Clamping comes before the conversion, since a value beyond 16 bits would wrap round into a
    // loud crack.
    for (size_t n = 0; n < wave.left.size(); n++)
        number(uint32_t(std::lround(std::clamp((wave.left[n] + wave.right[n]) / 2, -1.f, 1.f) * 32767)), 2);
    write(path, out);
}

void writeOgg(const Wave& wave, const std::string& path) {
    std::string out;
    vorbis_info info;
    vorbis_comment comment;
    vorbis_dsp_state state;
    vorbis_block block;
    ogg_stream_state stream;
    vorbis_info_init(&info);
    if (vorbis_encode_init_vbr(&info, 2, Wave::rate, 0.3f)) throw std::runtime_error("cannot encode " + path);
    vorbis_comment_init(&comment);
    vorbis_analysis_init(&state, &info);
    vorbis_block_init(&state, &block);
    ogg_stream_init(&stream, 1);  // a fixed number: the same music gives the same file

    ogg_page page;
    // Without `flush` only full pages come out, and the rest waits for more packets.
    auto put = [&](bool flush) {
        while (flush ? ogg_stream_flush(&stream, &page) : ogg_stream_pageout(&stream, &page)) {
            out.append(reinterpret_cast<char*>(page.header), size_t(page.header_len));
            out.append(reinterpret_cast<char*>(page.body), size_t(page.body_len));
        }
    };
    ogg_packet packets[3];
    vorbis_analysis_headerout(&state, &comment, &packets[0], &packets[1], &packets[2]);
    for (auto& packet : packets) ogg_stream_packetin(&stream, &packet);
    // Vorbis wants the sound to begin on a fresh page, so the headers are pushed out first.
    put(true);

    // The `<=` allows one last round with a count of 0, which tells the encoder to finish: 10000
    // samples go in as 4096, 4096, 1808 and 0.
    for (size_t from = 0; from <= wave.left.size();) {
        const size_t count = std::min<size_t>(4096, wave.left.size() - from);
        if (count) {
            float** ears = vorbis_analysis_buffer(&state, int(count));
            std::copy_n(&wave.left[from], count, ears[0]);
            std::copy_n(&wave.right[from], count, ears[1]);
        }
        vorbis_analysis_wrote(&state, int(count));  // 0 ends the music
        while (vorbis_analysis_blockout(&state, &block) == 1) {
            vorbis_analysis(&block, nullptr);
            vorbis_bitrate_addblock(&block);
            while (vorbis_bitrate_flushpacket(&state, &packets[0])) ogg_stream_packetin(&stream, &packets[0]);
        }
        put(false);
        if (!count) break;
        from += count;
    }
    put(true);
    ogg_stream_clear(&stream);
    vorbis_block_clear(&block);
    vorbis_dsp_clear(&state);
    vorbis_comment_clear(&comment);
    // The info is cleared last, because the encoder's state still points to it.
    vorbis_info_clear(&info);
    write(path, out);
}
