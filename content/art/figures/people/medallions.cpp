#include "looks.h"

namespace art {

/// The heads of the six, cut to the frame they are chosen in.
void drawPortraits(Album& album) {
    struct Portrait {
        const char* name;
        Head head;
        double size = 0.62, x = 0, y = 0;
    };
    const Portrait portraits[] = {
        {"hero", heroLooks()[0].head, 0.62, 12},  {"fairy", fairyLooks()[0].head, 0.6, 0, -2},
        {"wizard", wizardLooks()[0].head},        {"warrior", warriorLooks()[0].head, 0.62, 0, -8},
        {"shooter", shooterLooks()[0].head, 0.6}, {"summoner", summonerLooks()[0].head, 0.6},
    };
    for (auto& p : portraits)
        album.add("ui", {.name = std::string("portrait/") + p.name,
                         .drawing = p.head.all().scaled(p.size * 0.97).moved(61 + p.x, 104 + p.y),
                         .sharp = 1.25,
                         .frame = Box::sized(0, 0, 128, 128),
                         .window = rectangle(0, 0, 128, 128, 33),
                         .greyTwin = true});

    // The skill cut-in shows a bare head where a character has no illustration.
    const std::pair<const char*, int> cutIns[] = {{"pc1", 0},  {"pc2", 0}, {"wiz", 2},
                                                  {"warr", 3}, {"sho", 4}, {"sum", 5}};
    for (auto [name, who] : cutIns)
        album.add("ui", {.name = std::string("ui/chrcut_") + name, .drawing = portraits[who].head.all().scaled(0.6)});
}

}  // namespace art
