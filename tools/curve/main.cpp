// Prints how fast somebody gets ahead who plays without a break.
#include <cstdio>

#include "engine/base/random.h"
#include "walk.h"

int main(int count, char** words) {
    const double hours = count > 1 ? std::atof(words[1]) : 48;
    // A fixed seed gives these dice the same sequence in every run, so that changes to the data
    // can be compared.
    engine::dice().reseed(1);
    DataManager data;
    data.Init(eUserDataType::eNone);
    Walk walk(data);
    std::printf("stage   hours  minutes  level  kill s\n");
    // The time is checked only between stages, so the last one may end beyond the limit.
    while (walk.seconds < hours * 3600) {
        const double before = walk.seconds;
        walk.clearStage();
        const int done = walk.stage - 1;
        // Prints each of the first 20 stages, then every tenth.
        if (done <= 20 || done % 10 == 0)
            std::printf("%5d %7.2f %8.1f %6d %7.1f %6.1f\n", done, walk.seconds / 3600, (walk.seconds - before) / 60,
                        walk.level(), walk.killSeconds, walk.help());
    }
}
