#pragma once
#include "engine/tree/component.h"

/// A flip-book: shows its children one after the other.
class UnitRunnerEffect : public engine::Component {
  public:
    float m_ChangeTimeLength = 0.25f;

    void onStarted() override { turnTo(0); }
    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void turnTo(size_t page);
    float m_CurChangeTimeLength = 0;
    size_t m_iCurIdx = 0;
};
