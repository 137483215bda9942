/*
 * Finds a way between two towns and tells where on it a travelled distance lies. GetPath searches
 * outwards from the start over neighbouring towns, adding up each town's own duration and the toll
 * between worlds. Every node of the route carries its running total, and legAt compares the
 * distance with these totals. Distance is therefore measured in cost.
 */
#include "world/caravan/route.h"

#include <deque>

#include "core/game_manager.h"
#include "data/data_manager.h"

int GetWorldMoveCost(const OccupationChapterMapData& start, const OccupationChapterMapData& end) {
    // Used only when the loaded table has no row for the starting world. A row that is found but
    // too short gives 0 without a look at these.
    static const std::vector<OccupationMapMoveKindomTollFeeData> fallback = {
        {EMONSTER_TRIBE_TYPE::MTT_LION, {0, 60, 50, 80}},
        {EMONSTER_TRIBE_TYPE::MTT_SWEET, {50, 0, 70, 90}},
        {EMONSTER_TRIBE_TYPE::MTT_THORN, {50, 60, 0, 90}},
        {EMONSTER_TRIBE_TYPE::MTT_DARK, {100, 100, 100, 0}},
    };
    const auto& table = game().DataManager()->serializableOccupationMapReferenceData.tollfeedatas;
    // Worlds count from 1, rows and columns from 0: in the lion row above, a target_world of 4
    // reads index 3, which is 80. A target_world of 0 wraps to a huge column and fails the size
    // check, giving 0.
    const auto from = EMONSTER_TRIBE_TYPE(start.target_world - 1);
    const size_t to = size_t(end.target_world - 1);
    for (const auto* rows : {&table, &fallback})
        if (const auto* row = first(*rows, &OccupationMapMoveKindomTollFeeData::start_type, from))
            return to < row->tollfeeList.size() ? row->tollfeeList[to] : 0;
    return 0;
}

namespace {

class RouteSearch {
  public:
    Route find(const OccupationChapterMapData& start, int end_id) {
        // Towns are taken in the order they were found. Each moves to the closed list before its
        // neighbours are looked at, because they keep a pointer to it as their parent, and adding
        // to the end of a deque leaves existing nodes in place.
        for (m_OpenNodeList = {{{&start, 0}}}; !m_OpenNodeList.empty();) {
            const Node& node = m_CloseNodeList.emplace_back(m_OpenNodeList.front());
            m_OpenNodeList.pop_front();
            if (node.chapter->id == end_id) return MakeNodeToList(node);
            CheckOccupationChapterNode(node);
        }
        return {};
    }

  private:
    struct Node : OccupationChapterNode {
        const Node* parent = nullptr;  ///< in the closed list, whose nodes never move
    };

    static Node* nodeOf(std::deque<Node>& list, int id) {
        const auto found = std::ranges::find_if(list, [id](const Node& node) { return node.chapter->id == id; });
        return found == list.end() ? nullptr : &*found;
    }
    Node* GetOccupationChapterNodeInOpenList(int id) { return nodeOf(m_OpenNodeList, id); }
    Node* GetOccupationChapterNodeInCloseList(int id) { return nodeOf(m_CloseNodeList, id); }

    /// Adds the node's neighbours to the open list.
    void CheckOccupationChapterNode(const Node& from) {
        for (int id : from.chapter->neighboring_town_ids) {
            const auto* town = game().DataManager()->GetOccupationChapterMapData(id);
            // Skipping closed towns makes the search end and keeps the parent links free of loops.
            if (!town || GetOccupationChapterNodeInCloseList(id)) continue;
            // From a town at 100, a neighbour with a duration of 30 behind a toll of 60 costs 190.
            const float cost =
                from.origincost + town->duration_of_time_amount + float(GetWorldMoveCost(*from.chapter, *town));
            Node* known = GetOccupationChapterNodeInOpenList(id);
            if (!known) m_OpenNodeList.push_back({{town, cost}, &from});
            else if (cost < known->origincost) known->parent = &from;  // its cost stays
        }
    }

    static Route MakeNodeToList(const Node& end) {
        Route route;
        // The links lead from the end back to the start, so each node is put in front of the
        // previous ones.
        for (const Node* node = &end; node; node = node->parent) route.insert(route.begin(), *node);
        return route;
    }

    std::deque<Node> m_OpenNodeList, m_CloseNodeList;
};

}  // namespace

// Empty for an unknown start, for a trip to the same town, and where no way leads. A route that is
// found has at least two towns.
Route GetPath(int start_id, int end_id) {
    const auto* start = game().DataManager()->GetOccupationChapterMapData(start_id);
    return start && start_id != end_id ? RouteSearch().find(*start, end_id) : Route();
}

// With totals of 0, 100 and 250, a distance of 175 is leg 1 at 0.5. Exactly 100 still belongs to
// leg 0, at 1. Nothing is returned outside the totals or for fewer than two towns.
std::optional<Leg> legAt(const Route& route, float distance) {
    for (size_t i = 0; i + 1 < route.size(); i++) {
        const float from = route[i].origincost, to = route[i + 1].origincost;
        // At the very start of a leg the progress is 0 without dividing, which also covers a leg
        // that costs nothing.
        if (from <= distance && distance <= to) return Leg{i, distance > from ? (distance - from) / (to - from) : 0};
    }
    return {};
}
