#pragma once
#include "engine/tree/component.h"

/// A dotted way from each child of its node to the next one: golden as far as the player has come.
class ChapterRoad : public engine::Component {
  public:
    int reached = 0;  ///< the last place that she has been to

    void onDraw(engine::Painter& painter) override;
};
