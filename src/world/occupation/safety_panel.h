#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}
class CaptionedGauge;

/// The safety level on the map: how many sites are freed, and what that is worth.
class SafetyPanel : public engine::Component {
  public:
    void Setup();
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> level_, food_, monsters_;
    engine::Part<CaptionedGauge> progress_;
};

/// The table of all safety levels, with the present one marked. A touch closes it.
class SafetyTable : public engine::Component {
  public:
    void Show();
    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> rows_;
};

/// The most caravan food that the daily reward leaves; 0 without a safety level.
int foodLimit();
