#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// The pass on the map: the time to its next stop while it runs, and what it achieved when it pauses, stops or ends.
class UIOccupationMapPopup_TradeManage : public engine::Component {
  public:
    enum Action { pause, close, resume };

    /// From here on it follows the pass, also while the map is closed.
    void Init();
    void ShowState();
    void ShowResult();
    void OnClickActionButton(int idx);

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void showView(bool result);
    std::vector<engine::Part<engine::Button>> buttons_;  ///< by Action
    engine::Part<engine::Node> state_, result_;
    engine::Part<engine::Text> time_;
};
