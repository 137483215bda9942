#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class UIRapidBattleCard;
class UIScaleCtrl;

/// The rapid-battle scrolls, a card each, named "RapidBattleCard0" and so on.
class UIRapidBattlePopup : public UIPopupBase {
  public:
    /// For the tutorial scene: the first card's free use, also when the day's is used up. False without cards.
    bool MustClickRapidBattleCardInFreeUse();
    engine::OneShot<> OnComplateScale;  ///< the opening animation is over

    void Init() override;
    void Setup() override;
    void ShowPopup() override;
    void parts(engine::Binder& b) override;

  private:
    void OnStartScaleCtrl();
    void OnComplateScaleCtrl();

    std::vector<engine::Part<UIRapidBattleCard>> m_RapidBattleCards;
    engine::Part<engine::Node> m_ItemScrollListTR;
    engine::Part<engine::Button> m_CloseBtn, background_;
    engine::Part<UIScaleCtrl> opening_;
};
