#pragma once
#include "data/town.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CaravanMarker;
class PanZoom;
class RealmRoads;
class SafetyPanel;
class SafetyTable;
class UIEventNotice;
class UIMenuButton;
class UIOccupationCard;
class UIOccupationChapterCard;
class UIOccupationMapPopup_Caravan;
class UIOccupationMapPopup_CaravanArrive;
class UIOccupationMapPopup_Challenge;
class UIOccupationMapPopup_ContinuRewardPanel;
class UIOccupationMapPopup_Trade;
class UIOccupationMapPopup_TradeManage;
class UIPopupTopUI;

/// The realm's map, with two panels over it: liberating the towns' sites, and sending the caravan between them.
class UIOccupationMapPopUp : public UIPopupBase {
  public:
    enum Panel { liberation, trade };

    void ShowPopup() override;
    /// The trade panel, with a town in the middle if one is given.
    void ShowTardePanel(const OccupationChapterMapData* town);
    void ShowPage(int page, int tab) override;
    /// Opens it again on its last panel.
    void SetupRefrash() { UIPopupBase::ShowPopup(); }
    /// Rebuilds the present panel.
    void Refrash() { SetupPanel(m_iCurPanelIdx); }

    void OnClickMenuButton(int index);
    void OnClickOccupationCard(const UIOccupationCard& card);
    void OnClickSafeBtn();
    void FocusOneItem(const engine::Node& item);
    UIOccupationChapterCard* GetOccupationChapterCard(int townId) const;

    // --- the trade panel (map_trade_panel.cpp) ---
    void OnClickChapterCardBtn(int index);
    void OnClickTradeBtn();
    void OnClickMoveCountryBtn();
    void OnClickCaravanEquipmentBtn();
    void OnClickTradeManageBtn();
    void OnClickTownStatusButton(bool isCurrent);
    void FocusOneCaravan();
    // Called by the caravan when it arrives.
    void SetArriveCaravan(bool bOffline);
    /// The arrival report waits until the map is opened.
    void SetArriveCaravanResult(bool bOffline);
    void SetRaiseEvent(const std::string& name, const std::string& explanation);

    void Init() override;
    void Setup() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void showOn(Panel panel);
    void setUpTowns();
    void SetupPanel(int index);
    void SetClickMenuButton(int index);
    void SetupWorld();
    void SetupOccupationPanel();
    void SetupStatePanel();
    void SetupReceivedReward();

    void bindTradePanel(engine::Binder& b);
    void initTradePanel();
    void SetupTradePanel();
    void closeTradeScreens();
    void followTrip();
    UIOccupationChapterCard* currentCard() const;

    int m_iCurPanelIdx = liberation;
    engine::Part<UIPopupTopUI> m_UIPopupTopUI;
    engine::Part<PanZoom> view_;
    std::vector<engine::Part<UIMenuButton>> menu_;
    std::vector<engine::Part<engine::Node>> panels_;
    engine::Part<engine::Node> siteHint_;  ///< while there is a site to free
    std::vector<engine::Part<engine::Image>> areas_;
    std::vector<engine::Part<UIOccupationChapterCard>> m_TotalChapterCards;  ///< in the order of the town table
    bool townsSetUp_ = false;
    engine::Part<SafetyPanel> safety_;
    engine::Part<SafetyTable> safetyTable_;
    engine::Part<engine::Button> safeButton_;
    engine::Part<UIOccupationMapPopup_Challenge> challenge_;
    engine::Part<UIOccupationMapPopup_ContinuRewardPanel> dailyReward_;

    engine::Part<CaravanMarker> marker_;
    engine::Part<RealmRoads> roads_;
    engine::Part<UIEventNotice> feed_;
    engine::Part<engine::Button> currentStatus_, nextStatus_, tradeButton_, moveButton_, garageButton_, passButton_;
    engine::Part<engine::Text> currentTown_, nextTown_, duration_;
    engine::Part<engine::Node> arrow_, hint_;
    engine::Part<UIOccupationMapPopup_Trade> tradeScreen_;
    engine::Part<UIOccupationMapPopup_Caravan> garage_;
    engine::Part<UIOccupationMapPopup_CaravanArrive> arrival_;
    engine::Part<UIOccupationMapPopup_TradeManage> passPanel_;
    engine::Part<UIOccupationChapterCard> m_SelectedChapterCard;
    // The destination that was chosen last; it is kept when the selection is cleared.
    int m_iMoveToChapterTargetIdx = 0;
    float m_fMoveDuration = 0;
};
