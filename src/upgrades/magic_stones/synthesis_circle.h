#pragma once
#include "engine/tree/node.h"
#include "save/owned_items.h"

/// The circle of the synthesis tab: three places for stones. The more are filled, the more lights pulse and the faster
/// its two rings turn.
class UIMagicStonePopup_SynthesizePanel : public engine::Component {
  public:
    void show(const std::vector<UserDetailMagicStoneData>& stones);
    /// The flash when three have become one.
    void flash();

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<engine::Node>> slots_, centres_;
    engine::Part<engine::Node> centreRing_, backRing_, flash_;
    int m_iCurSlot = 0;
    float pulse_ = 0;
};
