#pragma once
#include "quests/attendance/attendance_manager.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Scroll;
class Text;
}  // namespace engine
class UIItemCard;
struct AttendanceData;

/// A day with its reward: locked, claimable or claimed.
class UIAttendanceCard : public engine::Component {
  public:
    void Setup(const AttendanceTrack::Reward& reward, const AttendanceTrack& track);
    void SetupDailyAttendance(const AttendanceData& day);
    void SetupFirstAttendance(const AttendanceData& day);
    void SetCanReceive() { mark(true, false); }
    void SetCantReceive() { mark(false, false); }
    void SetReceived() { mark(false, true); }
    int AttendanceDay() const { return reward_.step; }
    const DropItemData& AttendanceRewardItemData() const { return reward_.item; }

    void parts(engine::Binder& b) override;

  private:
    virtual const char* caption() const { return "{0}"; }
    void mark(bool open, bool taken);

    AttendanceTrack::Reward reward_;
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Text> m_DayText;
    engine::Part<engine::Node> m_CanReceivePanel, m_ReceivedPanel;
};

/// The same for a level of the hero.
class UILevelupEventCard : public UIAttendanceCard {
  public:
    int LevelupEventLevel() const { return AttendanceDay(); }
    int LevelupEventIndex() const { return node().siblingIndex(); }
    const DropItemData& LevelupEventRewardItemData() const { return AttendanceRewardItemData(); }

  private:
    const char* caption() const override { return "Lv {0}"; }
};

/// The rewards of one track. Each press claims the oldest claimable one.
class UIAttendancePopup : public UIPopupBase {
  public:
    void OnClickReceiveButton();
    void OnClickCantReceiveButton();
    void OnClickCloseButton();

    void Init() override;
    void ShowPopup() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  protected:
    /// How this popup's track is read, moved on and marked.
    struct Kind {
        AttendanceTrack (AttendanceManager::*track)() const;
        void (AttendanceManager::*setup)();
        std::function<void(AttendanceManager&, int step)> receive;
        const char* next;  ///< on the button while nothing can be claimed; {0} is the next step
    };
    explicit UIAttendancePopup(Kind kind) : kind_(std::move(kind)) {}

  private:
    const AttendanceTrack::Reward* firstOpen(const AttendanceTrack& track) const;
    const Kind kind_;
    engine::Part<engine::Scroll> list_;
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
