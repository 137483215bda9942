#pragma once
#include "ui/stack/ui_popup_base.h"
#include "upgrades/forge/forge_work_panel.h"

namespace engine {
class Toggle;
class ToggleGroup;
}  // namespace engine
class UIMenuButton;
class UIOwnedItemList;
class UIPopupTopUI;

/// The forge's window: the menu of its pages and the list of the player's items. It passes every touch on a card to
/// the work panel in the middle.
class UIBlacksmithPopup : public UIPopupBase {
  public:
    engine::Event<UIItemSmityCard&> OnSmityCardClick, OnSmityCardCancelClick;
    /// Once, a frame after the list was filled; at once for an empty list.
    engine::OneShot<> OnComplateSetCardList;

    void ShowPopup() override;
    void ShowPage(int page, int tab) override;
    /// Opens the forge with that item on the anvil, and leaves the battle's sound as it is.
    void ShowEvolutionPopup(const UserDetailItemData& item) { showWith(0, item); }
    void ShowReinforcePopup(const UserDetailItemData& item) { showWith(1, item); }
    bool coversBattle() const override { return mutesBattle_; }

    void OnClickMenuButton(int page);
    void OnClickItemListTabButton(int tab);
    void OnClickItemCardsButton(UIItemSmityCard& card) { OnSmityCardClick(card); }
    void OnClickItemCardsCancelButton(UIItemSmityCard& card) { OnSmityCardCancelClick(card); }

    void SetupPanel(int page);
    /// Refills the list and redraws the empty anvil.
    void SetupItemList();
    void RefrashItemList();
    std::vector<UIItemSmityCard*> ItemSmityCards() const;
    /// Makes this item the anvil's target as soon as the next fill of the list is complete.
    void selectAfterFill(const UserDetailItemData& item);

    void Init() override;
    void Setup() override { SetupPanel(m_iSubLeftPanelIdx); }
    void onFrame() override;
    void onDisabled() override { OnComplateSetCardList.clear(); }
    void parts(engine::Binder& b) override;

  private:
    void showWith(int page, const UserDetailItemData& item);
    engine::Routine completeFill();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::ToggleGroup> tabRow_;
    engine::Part<UIOwnedItemList> list_;
    engine::Part<engine::Node> loadingImage_;
    engine::Part<ForgeWorkPanel> workPanel_;
    std::vector<engine::Part<UIMenuButton>> m_MenuButtons;
    std::vector<engine::Part<engine::Toggle>> m_TabButtons;

    int m_iSubLeftPanelIdx = 0, m_iItemListTabIdx = 0;
    bool mutesBattle_ = true;
    engine::Running filling_;
};
