#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;

/// A flip-book of nodes: shows one child after the other, each for a quarter of a second.
class UnitRunnerEffect : public Component {
  public:
    void onStarted() override { showCurrent(); }
    void onFrame() override {
        constexpr float m_ChangeTimeLength = 0.25f;
        m_CurChangeTimeLength += frameTime().step();
        if (m_CurChangeTimeLength < m_ChangeTimeLength || node().children().empty()) return;
        m_CurChangeTimeLength = 0;
        m_iCurIdx = (m_iCurIdx + 1) % int(node().children().size());
        showCurrent();
    }

  private:
    void showCurrent() {
        for (Node* child : node().children()) child->show(child->siblingIndex() == m_iCurIdx);
    }
    float m_CurChangeTimeLength = 0;
    int m_iCurIdx = 0;
};
COMPONENT(UnitRunnerEffect);
