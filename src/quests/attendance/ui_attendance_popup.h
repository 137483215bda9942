#pragma once
#include "quests/attendance/attendance_manager.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;

/// A day or a level with its reward: locked, claimable or claimed.
class UIAttendanceCard : public engine::Component {
  public:
    void Setup(const AttendanceTrack::Reward& reward, const std::string& caption, bool open, bool taken);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Text> m_DayText;
    engine::Part<engine::Node> m_CanReceivePanel, m_ReceivedPanel;
};

/// The rewards of one track. Each press claims the oldest claimable one.
class UIAttendancePopup : public UIPopupBase {
  public:
    void OnClickReceiveButton();

    void Init() override;
    void ShowPopup() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  protected:
    /// How this popup reads, advances and claims its track, and how a card labels its step.
    struct Kind {
        AttendanceTrack (AttendanceManager::*track)() const;
        void (AttendanceManager::*setup)();
        std::function<void(AttendanceManager&, int step)> receive;
        const char* caption;
        const char* next;  ///< on the button while nothing can be claimed; {0} is the next step
    };
    explicit UIAttendancePopup(Kind kind) : kind_(std::move(kind)) {}

  private:
    const AttendanceTrack::Reward* firstOpen(const AttendanceTrack& track) const;
    const Kind kind_;
    engine::Part<engine::Node> m_ItemPanels;
    engine::Part<engine::Button> m_ReceiveButton, m_CantReceiveButton;
};

class UIDailyAttendancePopup : public UIAttendancePopup {
  public:
    UIDailyAttendancePopup();
};
class UIFirstAttendancePopup : public UIAttendancePopup {
  public:
    UIFirstAttendancePopup();
};
class UILevelupEventPopup : public UIAttendancePopup {
  public:
    UILevelupEventPopup();
};
