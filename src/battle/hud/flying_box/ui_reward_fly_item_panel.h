#pragma once
#include "data/stores.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// The flying box's reward popup. The reward is granted only when it is claimed.
class UIRewardFlyItemPanel : public UIPopupBase {
  public:
    void show(const FlyItemBoxRewardData& reward);
    void OnClickReceiveButton() { claim(false); }
    /// Twice the amount. The popup shows no button for it.
    void OnClickADReceiveButton() { claim(true); }
    engine::Button& NoticeTouchPanelButton() const { return *m_NoticeTouchPanelBtn; }
    engine::OneShot<> OnCloseDisplayReward;  ///< when the popup with the received item has closed
    void OnCloseDisplayReward_RewardFlyItemPanel() { OnCloseDisplayReward(); }

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void claim(bool isAds);
    void GiveRewardItem(const FlyItemBoxRewardData& reward, bool isAds);
    engine::Part<engine::Button> m_ReceiveBtn, m_NoticeTouchPanelBtn;
    engine::Part<engine::Text> m_RewardNameText;
    engine::Part<engine::Image> m_RewardIconImage;
    const FlyItemBoxRewardData* m_SeletedFlyItemBoxRewardData = nullptr;
};
