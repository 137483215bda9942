#pragma once
#include "engine/tree/node.h"

/// On the content of a scroll view: jumps to one of its stops. A vertical list has a stop for each entry, at which the
/// entry ends at the bottom of the view; a horizontal one has those of its scene file: `horizontal="true" stops="0
/// 300"`.
class UIScrollRectContentMoveCtrl : public engine::Component {
  public:
    /// Measures the stops of a vertical list; again after the entries have changed.
    void ContentInit();
    /// An index without a stop changes nothing.
    void MoveContent(int idx);
    /// To the stop last used.
    void MoveContent() { MoveContent(m_iPostionIndex); }
    /// Jumping never locks the list, so there is nothing to switch.
    void SetRectScrolling(bool /*bSet*/) {}

    void onStarted() override { ContentInit(); }
    void settings(engine::Settings& s) override;

  private:
    std::vector<float> m_Positions;  ///< how far the list is scrolled at each stop
    int m_iPostionIndex = 0;
    bool m_bIsVertical = true, m_bIsHorizontal = false;
    bool m_bIsResize = true;  ///< off: a list that is longer than its view only knows its start and its end
};
