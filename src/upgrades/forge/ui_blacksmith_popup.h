#pragma once
#include "ui/stack/ui_popup_base.h"
#include "upgrades/forge/forge_work.h"

namespace engine {
class Button;
class Image;
class Text;
class Toggle;
class ToggleGroup;
}  // namespace engine
class StoneMakingPanel;
class UIInvenItemCard;
class UIItemCard;
class CaptionedGauge;
class UIMenuButton;
class UIOwnedItemList;
class UIPopupTopUI;

using UIItemSmityCard = UIInvenItemCard;  ///< the forge lists the same cards as the bag

/// The forge. The player's items are listed on the right; a touch puts one onto the anvil in the middle, which previews
/// the result. Each page's rules are a `ForgeWork`; the table of pages is in the .cpp.
class UIBlacksmithPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPage(int page, int tab) override;
    /// Opens the forge with that item on the anvil.
    void ShowEvolutionPopup(const UserDetailItemData& item) { ShowWith(0, item); }
    void ShowReinforcePopup(const UserDetailItemData& item) { ShowWith(1, item); }

    void OnClickMenuButton(int page);
    void OnClickItemListTabButton(int tab);
    void OnClickItemCardsButton(UIItemSmityCard& card);
    void OnClickItemCardsCancelButton(UIItemSmityCard& card);

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    struct Page;
    static const std::vector<Page>& pages();
    const ForgeWork& work() const;
    void ShowWith(int page, const UserDetailItemData& item);
    void SetupPanel();
    /// Rebuilds the list and clears the anvil.
    void SetupItemList();
    void RefrashItemList();
    void SetupWorkPanel();
    void showTarget(const UserDetailItemData* target);
    void showMaterials(int slots);
    void SetupProducts();
    Bench bench() const;
    /// Clears the anvil if what lay on it was used up elsewhere meanwhile, and says so.
    bool dropLostTarget();
    void fillUp();
    void begin();
    void finish();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::ToggleGroup> tabRow_;
    engine::Part<engine::Node> rows_, products_, slots_, smith_;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<engine::Text> notice_, explanation_, nameText_, noteText_, targetName_, targetKind_;
    engine::Part<UIItemCard> before_, after_;
    engine::Part<engine::Node> arrow_, plus_, targetPanel_;
    engine::Part<engine::Button> workButton_, fillButton_, releaseButton_;
    engine::Part<UIOwnedItemList> list_;
    engine::Part<StoneMakingPanel> stones_;
    std::vector<engine::Part<UIMenuButton>> m_MenuButtons;
    std::vector<engine::Part<engine::Toggle>> m_TabButtons;

    int page_ = 0, tab_ = 0;
    UIItemSmityCard* target_ = nullptr;
    std::vector<std::pair<UIItemSmityCard*, int>> m_SeletedCards;  ///< and how many of each
    const ItemDataBase* product_ = nullptr;
    std::optional<double> expBeforeFill_;
};
