// Writes every sound of the game: `sounds OUTPUT_FOLDER`. Effects are rows in effects.cpp, music in songs.cpp.
#include <atomic>
#include <cstdio>
#include <filesystem>
#include <thread>

#include "effects.h"
#include "music.h"

int main(int argc, char** argv) {
    if (argc != 2) return std::fprintf(stderr, "usage: sounds OUTPUT_FOLDER\n"), 2;
    const std::string folder = std::string(argv[1]) + "/sounds/";
    std::filesystem::create_directories(folder);

    struct Job {
        const char* name;
        std::function<void()> make;
    };
    std::vector<Job> jobs;
    // The jobs run long after this loop, but `one` refers to an element of the global vector, so
    // what the lambda holds stays valid.
    for (auto& one : music) jobs.push_back({one.name, [&] { writeOgg(render(one), folder + one.name + ".ogg"); }});
    for (auto& one : effects) jobs.push_back({one.name, [&] { writeWav(render(one), folder + one.name + ".wav"); }});

    std::atomic<size_t> next = 0;
    std::atomic<bool> failed = false;
    auto work = [&] {
        // Taking the number and counting on is one atomic step, so no two threads get the same
        // job. A thread that draws a number past the end stops.
        for (size_t i; (i = next++) < jobs.size();) {
            try {
                jobs[i].make();
            } catch (const std::exception& problem) {
                std::fprintf(stderr, "%s: %s\n", jobs[i].name, problem.what());
                failed = true;
            }
        }
    };
    std::vector<std::jthread> hands;
    for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); i++) hands.emplace_back(work);
    // Destroying a jthread joins it, so `failed` is final before it becomes the exit code: 1 if a
    // job threw, though the others were still made.
    hands.clear();
    return failed;
}
