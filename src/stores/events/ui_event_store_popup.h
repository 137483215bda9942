#pragma once
#include "stores/store_window.h"

namespace engine {
class Scroll;
}

/// Packages that renew by the day, the week or the month: a tab for each.
class UIEventStorePopup : public StoreWindow {
  public:
    void OnClickTabButton(int tab) override;
    void SetupPanel();

    void Init() override;
    void Setup() override { SetupPanel(); }
    void parts(engine::Binder& b) override;

  private:
    int m_iTabIdx = 0;
    std::vector<engine::Part<engine::Node>> banners_;
    engine::Part<engine::Scroll> cards_;
};
