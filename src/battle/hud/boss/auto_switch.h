#pragma once
#include "engine/tree/node.h"

namespace engine {
class Toggle;
}

/// The toggle for auto-challenge or for repeating one boss; only one of the two can be on.
class AutoSwitch : public engine::Component {
  public:
    /// Switching either mode on switches the other off.
    static void OnClickAutoBattleToggle(bool isOn);
    static void OnClickContinuousBattleToggle(bool isOn);
    /// Lets every switch on a panel show the current mode.
    static void refreshAll(engine::Node& panel);

    void onCreated() override;
    void onEnabled() override { refresh(); }
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    bool isOn() const;
    void refresh();
    engine::Part<engine::Node> m_ContentTR;
    engine::Part<engine::Toggle> toggle_;
    bool repeats_ = false;   ///< this toggle repeats the same boss
    bool onlyEnds_ = false;  ///< only shown while on, to switch it off
};
