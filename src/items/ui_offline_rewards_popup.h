#pragma once
#include "data/items.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// The offline reward popup. It pays exactly once, however it is closed.
class UIOfflineRewardsPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(const std::vector<DropItemData>& rewardItems, float away);
    void ClosePopup() override;

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ItemCards;
    engine::Part<engine::Button> m_ConfirmBtn, m_TouchBtn;
    engine::Part<engine::Text> m_PassedTimeText, limitText_;
    std::vector<DropItemData> m_RewardDropItems;  ///< not yet paid
};
