#pragma once
// The favorability stories, a file a character. A story has one choice; the lines marked `after1` or `after2` answer
// it, and the lines that follow are told on both branches.
#include "../content.h"

namespace stories {

using enum eExpressionType;
/// The partner is the heroine, and in her own stories the fairy.
enum Talker { self, partner };
enum Kind { always, after1, after2, choice };

struct Line {
    Talker talker;
    eExpressionType face;
    Text text;
    Kind kind = always;
};
struct Story {
    const char* land;
    Text title;
    std::vector<Line> lines;
};

extern const Story hero[2], fairy[2], wizard[2], warrior[2], shooter[2], summoner[2];

}  // namespace stories
