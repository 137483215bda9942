/*
 * Draws the whole gallery into one folder; the exit code is 2 for wrong arguments and 1 for a
 * caught exception.
 */
#include <cstdio>

#include "gallery.h"

int main(int count, char** words) {
    if (count != 2) {
        std::fprintf(stderr, "art FOLDER    draws all sprites and figures into this folder\n");
        return 2;
    }
    try {
        art::gallery().write(words[1]);
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "art: %s\n", problem.what());
        return 1;
    }
}
