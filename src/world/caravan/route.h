#pragma once
// The caravan's way from town to town. Costs are seconds at speed 1.
#include <optional>
#include <vector>

#include "data/town.h"

struct OccupationChapterNode {
    const OccupationChapterMapData* chapter = nullptr;
    float origincost = 0;  ///< from the start of the route up to this town
};
using Route = std::vector<OccupationChapterNode>;

/// The start first. Empty when both are the same town or no road joins them.
///
/// A breadth-first search: the route has the fewest towns found first, and is not always the cheapest.
Route GetPath(int start_id, int end_id);
/// The extra cost of crossing from one town's kingdom into the other's.
int GetWorldMoveCost(const OccupationChapterMapData& start, const OccupationChapterMapData& end);

/// A position on a route: the progress (0 to 1) from its town `from` to the next.
struct Leg {
    size_t from;
    float progress;
};
/// None beyond either end.
std::optional<Leg> legAt(const Route& route, float distance);
