#pragma once
#include "data/enums.h"
#include "data/items.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Scroll;
class ToggleGroup;
}  // namespace engine
class CostView;
class Countdown;
class UIPopupTopUI;

/// The back-street store, with a shelf for each of the four coins. Opening it after midnight rerolls them, and the
/// player can reroll for rubies.
class UIBackStreetStorePopup : public UIPopupBase {
  public:
    static constexpr EGOODS_TYPE tab_goods_types[] = {EGOODS_TYPE::GT_COIN_TOWN, EGOODS_TYPE::GT_COIN_ARENA,
                                                      EGOODS_TYPE::GT_COIN_OCCUPATION,
                                                      EGOODS_TYPE::GT_COIN_DEMONSOLIDER};

    void ShowPopup() override;
    void OnClickTabButton(int tab);
    void SetupPanel();
    void OnClickResetButton();
    void ResetBackStreetStore(EGOODS_TYPE coin);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    /// Rerolls the shelf; the price is paid already.
    void OnCallBackReset();
    EGOODS_TYPE coin() const { return tab_goods_types[m_iTabIdx]; }

    int m_iTabIdx = 0;
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::ToggleGroup> tabs_;
    engine::Part<engine::Scroll> shelf_;
    engine::Part<engine::Button> m_ResetBtn;
    engine::Part<CostView> resetPrice_;
    engine::Part<Countdown> m_ResetTimeText;
};
