#pragma once
#include "engine/tree/node.h"
#include "world/caravan/route.h"

class UIOccupationChapterCard;

/// Draws the roads between neighbouring towns of the map, and dashes along one route.
class RealmRoads : public engine::Component {
  public:
    void Show(const std::vector<engine::Part<UIOccupationChapterCard>>& towns, const Route& route);
    void onDraw(engine::Painter& painter) override;

  private:
    struct Road {
        engine::Vec2 from, to;
    };
    std::vector<Road> roads_, route_;
};
