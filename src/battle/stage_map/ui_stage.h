#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UIStatsInfo;

/// The HUD's stage bar: the current stage, and how many kills are left until the boss.
class UIStage : public engine::Component {
  public:
    void Setup();
    /// Opens the stage selection, also while the automatic challenge runs.
    void OnClickButton();

    void parts(engine::Binder& b) override;
    void onEnabled() override { Setup(); }
    void onStarted() override;
    void onFrame() override;

  private:
    engine::Part<engine::Text> m_WorldInfoText;
    engine::Part<UIStatsInfo> m_StageInfo;
    engine::Part<engine::Node> m_InfinityImage;  ///< shown once the boss can be challenged
    std::vector<engine::Part<engine::Image>> kills_;
    int m_curStage = 0;
};
