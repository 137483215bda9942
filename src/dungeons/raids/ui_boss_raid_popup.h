#pragma once
#include "data/dungeons.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class BossRaidRankPanel;
class SkeletonGraphicController;
class UIPopupTopUI;
class UISpeechbubble;
class UITopEtcItem;

/// The four kings: when each can be fought, what he pays, and the way in while his raid is the open one. The menu's
/// buttons are named "King0" to "King3".
class UIBossRaidPopup : public UIPopupBase {
  public:
    void OnClickMenuButton(EBOSS_RAID_TYPE raid_type);
    void OnClickRankTabButton(int a);
    void OnClickEntranceButton();
    EBOSS_RAID_TYPE m_CurRaidType = EBOSS_RAID_TYPE::RT_BOSS_RAID_LION;

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupInnerPanel();
    void SetupMenuPanel();
    void SetupBGImage();
    void SetupSpine();
    void SetupDailyPanel(const BossRaidData& raid);
    void SetupWeeklyPanel();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UITopEtcItem> tickets_;
    engine::Part<engine::Image> background_;
    engine::Part<SkeletonGraphicController> king_;
    engine::Part<UISpeechbubble> bubble_;
    engine::Part<engine::Node> menu_, dailyPanel_, rewardCards_, closed_;
    engine::Part<engine::Text> nameText_, explainText_, hoursText_;
    engine::Part<BossRaidRankPanel> weeklyPanel_;
    engine::Part<engine::Button> entrance_;
    bool m_bCurrentRaidOpened = false;
};
