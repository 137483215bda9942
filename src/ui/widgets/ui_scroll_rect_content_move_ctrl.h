#pragma once
#include "engine/tree/node.h"

/// On the content of a scroll view: jumps just far enough for one of its entries to be wholly in view.
class UIScrollRectContentMoveCtrl : public engine::Component {
  public:
    /// Measures a stop for each entry; again after the entries have changed.
    void ContentInit();
    /// An index without a stop changes nothing.
    void MoveContent(int idx);
    /// To the stop last used.
    void MoveContent() { MoveContent(m_iPostionIndex); }

    void onStarted() override { ContentInit(); }

  private:
    std::vector<engine::Vec2> m_Positions;
    int m_iPostionIndex = 0;
};
