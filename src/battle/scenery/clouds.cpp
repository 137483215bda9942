/*
 * Looks up fixed cloud layouts by the sky's name; the sprite names leave out the land, which the
 * caller puts in front.
 */
#include "battle/scenery/clouds.h"

#include <map>

// The table is built on the first call and stays, so callers may keep the pointer but must not
// delete it.
const std::vector<Cloud>* cloudsOf(const std::string& sky) {
    static const std::map<std::string, std::vector<Cloud>> skies = {
        {"clouds-1",
         {{"cloud-far", {800, 182}, 0.95f},
          {"cloud-far", {1290, 252}, 1.1f},
          {"cloud", {420, 372}, 1},
          {"cloud", {1900, 410}, 0.9f}}},
        {"clouds-2",
         {{"cloud-far", {300, 210}, 1},
          {"cloud-far", {1500, 170}, 0.9f},
          {"cloud", {1020, 330}, 0.9f},
          {"cloud", {1740, 350}, 1}}},
        {"clouds-3", {{"cloud-far", {1040, 200}, 1.1f}, {"cloud", {240, 300}, 0.9f}, {"cloud", {1420, 330}, 1.05f}}},
        {"clouds-near", {{"cloud", {520, 130}, 1.5f}, {"cloud", {1010, 90}, 1.2f}, {"cloud", {1620, 170}, 1.8f}}},
    };
    auto found = skies.find(sky);
    return found == skies.end() ? nullptr : &found->second;
}
