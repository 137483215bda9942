#pragma once
#include <string>
#include <vector>

/// Samples of both ears. What is added beyond the end goes on at the beginning, so every wave loops without a seam.
struct Wave {
    static constexpr int rate = 44100;
    explicit Wave(double seconds) : left(size_t(seconds * rate)), right(left.size()) {}
    std::vector<float> left, right;

    /// The small hall around the stage; `wet` says how much of it is heard.
    void addRoom(float wet);
    /// Brings the loudest sample to `peak`, and the whole no louder than `rms` on average.
    void level(float peak, float rms = 1);
    /// Cuts off the silence at the end.
    void trim();
};

void writeWav(const Wave& wave, const std::string& path);  ///< both ears in one
void writeOgg(const Wave& wave, const std::string& path);
