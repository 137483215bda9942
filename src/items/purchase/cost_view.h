#pragma once
#include "engine/tree/node.h"
#include "items/purchase/cost.h"

/// Draws a cost and keeps it up to date as the player's goods change. Its node's first child is the template for one
/// part of the cost, with an "Icon" and a "Text": `<cost-list/>` shows "owned/needed", `<button-cost/>` only the price.
/// A part that the player is short of is red.
class CostView : public engine::Component {
  public:
    void Show(const Cost& cost);

    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void draw();
    std::vector<DropItemData> parts_;
    std::vector<double> owned_;  ///< as drawn
    bool showsOwned_ = true;
};
