/*
 * Keeps the count of hits and passes each change of it through Setup, so that number, visibility
 * and motion stay in step.
 */
#pragma once
#include "engine/tree/node.h"

namespace engine {
class Motion;
class Text;
}  // namespace engine

/// The combo counter: how many hits have landed in a row.
class UICombo : public engine::Component {
  public:
    void AddCombo() { Setup(m_iCurCombo + 1, true); }
    void OnClickAddCombo() { AddCombo(); }
    void ReleaseCombo() { Setup(0, false); }
    void Setup(int ComboValue, bool jumps);
    static void SetSizeDelta(engine::Node& rect, float width, float height) { rect.setSize({width, height}); }

    // A count of zero hides the counter, so it stays out of sight until the first hit.
    void onCreated() override { ReleaseCombo(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_RootRect;
    engine::Part<engine::Text> m_ComboText;
    engine::Part<engine::Motion> jump_;
    int m_iCurCombo = 0;
};
