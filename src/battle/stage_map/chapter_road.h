#pragma once
#include "engine/tree/component.h"

/// A dotted path from each child of its node to the next one, golden as far as the player has come.
class ChapterRoad : public engine::Component {
  public:
    int reached = 0;  ///< index of the last child that the player has reached

    void onDraw(engine::Painter& painter) override;
};
