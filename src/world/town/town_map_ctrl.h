#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Scroll;
}
class UIBulidingCard;

/// The town's street: wider than the screen, with one house for each row of the building table.
class TownMapCtrl : public engine::Component {
  public:
    engine::Part<engine::Node> m_LeftRect, m_RightRect;  ///< the characters walk between them
    engine::OneShot<> OnComplateMoveContent;

    void ShowPopup();
    void ClosePopup() { node().hide(); }
    void SetUp();
    /// Pans from the far end of the street to its beginning; it cannot be dragged meanwhile.
    void MoveContent();
    /// The house that opens that popup, scrolled into view; none when there is no such house.
    UIBulidingCard* GetBulidingCard(const std::string& popupName);

    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    void endPan();
    engine::Part<engine::Scroll> m_ScrollRect;
    engine::Part<engine::Node> houses_;
    engine::Running panning_;
    float m_fMoveTimeLength = 2.5f;
};
