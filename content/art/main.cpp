#include <cstdio>

#include "gallery.h"
#include "preview.h"

int main(int count, char** words) {
    std::vector<std::string> word(words, words + count);
    bool strip = count == 6 && word[2] == "--strip";
    if (count != 2 && !strip) {
        std::fprintf(stderr,
                     "art FOLDER                               draws all sprites and figures into this folder\n"
                     "art FOLDER --strip FIGURE CLIP out.png   draws moments of a clip from what lies there\n");
        return 2;
    }
    try {
        if (strip)
            art::drawStrip(word[1], word[3], word[4], word[5]);
        else
            art::gallery().write(word[1]);
    } catch (const std::exception& problem) {
        std::fprintf(stderr, "art: %s\n", problem.what());
        return 1;
    }
}
