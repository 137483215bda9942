#include "world/caravan/route.h"

#include "core/game_manager.h"
#include "data/data_manager.h"

int GetWorldMoveCost(const OccupationChapterMapData& start, const OccupationChapterMapData& end) {
    static const std::vector<OccupationMapMoveKindomTollFeeData> fallback = {
        {EMONSTER_TRIBE_TYPE::MTT_LION, {0, 60, 50, 80}},
        {EMONSTER_TRIBE_TYPE::MTT_SWEET, {50, 0, 70, 90}},
        {EMONSTER_TRIBE_TYPE::MTT_THORN, {50, 60, 0, 90}},
        {EMONSTER_TRIBE_TYPE::MTT_DARK, {100, 100, 100, 0}},
    };
    const auto& table = game().DataManager()->serializableOccupationMapReferenceData.tollfeedatas;
    const auto from = EMONSTER_TRIBE_TYPE(start.target_world - 1);
    const size_t to = size_t(end.target_world - 1);
    for (const auto* rows : {&table, &fallback})
        if (const auto* row = first(*rows, &OccupationMapMoveKindomTollFeeData::start_type, from))
            return to < row->tollfeeList.size() ? row->tollfeeList[to] : 0;
    return 0;
}

Route GetPath(int start_id, int end_id) {
    const DataManager& tables = *game().DataManager();
    const auto* start = tables.GetOccupationChapterMapData(start_id);
    if (!start || start_id == end_id) return {};

    struct Found : OccupationChapterNode {
        size_t parent;
    };
    std::vector<Found> found{{{start, 0}, 0}};  // closed up to `at`, open behind it
    size_t at = 0;
    for (; at < found.size() && found[at].chapter->id != end_id; at++) {
        const Found here = found[at];
        for (int id : here.chapter->neighboring_town_ids) {
            const auto* town = tables.GetOccupationChapterMapData(id);
            if (!town) continue;
            const float cost =
                here.origincost + town->duration_of_time_amount + float(GetWorldMoveCost(*here.chapter, *town));
            const size_t known = size_t(std::ranges::find(found, town, &Found::chapter) - found.begin());
            if (known == found.size()) found.push_back({{town, cost}, at});
            else if (known > at && cost < found[known].origincost) found[known].parent = at;  // its cost stays
        }
    }
    if (at == found.size()) return {};

    Route route{found[at]};
    while (at != 0) route.insert(route.begin(), found[at = found[at].parent]);
    return route;
}

std::optional<Leg> legAt(const Route& route, float distance) {
    for (size_t i = 0; i + 1 < route.size(); i++) {
        const float from = route[i].origincost, to = route[i + 1].origincost;
        if (from <= distance && distance <= to) return Leg{i, distance > from ? (distance - from) / (to - from) : 0};
    }
    return {};
}
