#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class Countdown;
class UIStatsInfo;

/// What each number of kills pays in the night raid.
class UINightRaidInformation : public engine::Component {
  public:
    void ShowPanel();
    void ClosePanel() { node().hide(); }
    void Setup();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> rows_;
    engine::Part<engine::Button> background_, close_;
};

/// The night raid's entry screen; it shows a countdown while the raid is closed.
class UINightRaidPopup : public UIPopupBase {
  public:
    void OnClickBattleButton();
    void OnClickInfoButton() { information_->ShowPanel(); }
    void OnClickCloseButton();
    /// While the information panel is open, closes only that.
    void ClosePopup() override;

    void Init() override;
    void Setup() override;
    void onDisabled() override { information_->ClosePanel(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> background_, close_, info_, battle_;
    engine::Part<engine::Node> remainTime_;
    engine::Part<Countdown> countdown_;
    engine::Part<UIStatsInfo> limitTime_;
    engine::Part<UINightRaidInformation> information_;
};
