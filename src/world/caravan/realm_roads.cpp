/*
 * Draws the map's roads and the dashes of one route from lines prepared beforehand. Show turns
 * towns and route into pairs of points, and onDraw only reads them. The points are copies, so Show
 * must run again when cards move or the route changes.
 */
#include "world/caravan/realm_roads.h"

#include "engine/base/angle.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "world/occupation/ui_occupation_chapter_card.h"

using namespace engine;

COMPONENT(RealmRoads);

void RealmRoads::Show(const std::vector<Part<UIOccupationChapterCard>>& towns, const Route& route) {
    std::map<int, Vec2> places;
    for (auto& card : towns) places[card->ChapterMapData()->id] = card->node().position();
    // A line is kept only if both its towns are among the cards shown.
    auto join = [&](std::vector<Road>& roads, int from, int to) {
        if (places.contains(from) && places.contains(to)) roads.push_back({places[from], places[to]});
    };
    roads_.clear();
    route_.clear();
    // Two neighbours name each other, so a road is taken only from the lower id: 3 and 5 are
    // joined at 3 and skipped at 5.
    for (auto& card : towns)
        for (int neighbour : card->ChapterMapData()->neighboring_town_ids)
            if (neighbour > card->ChapterMapData()->id) join(roads_, card->ChapterMapData()->id, neighbour);
    for (size_t i = 0; i + 1 < route.size(); i++) join(route_, route[i].chapter->id, route[i + 1].chapter->id);
}

void RealmRoads::onDraw(Painter& painter) {
    constexpr float roadWidth = 1.5f, dashEvery = 62;
    const Sprite &road = sprite("realm/road"), &dash = sprite("realm/road-dash");
    for (auto [from, to] : roads_)
        painter.sprite(
            road, Matrix::place((from + to) / 2, degreesOf(to - from), {(to - from).length() / road.width, roadWidth}));
    // Dashes stay strictly inside a leg: a length of 200 has them at 62, 124 and 186, and one of
    // 62 or less has none.
    for (auto [from, to] : route_)
        for (float along = dashEvery; along < (to - from).length(); along += dashEvery)
            painter.sprite(dash, Matrix::place(from + (to - from).normalized() * along, degreesOf(to - from)),
                           Colour::hex("E0452F"));
}
