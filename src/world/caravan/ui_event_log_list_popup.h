#pragma once
#include "ui/stack/ui_popup_base.h"
#include "world/caravan/event_log.h"

namespace engine {
class Button;
}

/// Lists a log with its times, the newest line on top.
class UIEventLogListPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    /// An empty log opens nothing.
    void ShowPopup(const std::vector<EventLog>& log);

    void Init() override;
    void Setup() override;
    void Release() override { m_EventLogList.clear(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_TochPanelBtn, close_;
    engine::Part<engine::Node> m_LogList;
    std::vector<EventLog> m_EventLogList;
};
