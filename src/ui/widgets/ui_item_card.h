#pragma once
#include <optional>

#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct DropItemData;
struct ItemDataBase;
struct UserDetailItemData;

/// Shows an item: its icon on the colour of its rating, its tier and its amount. A touch opens its tooltip.
class UIItemCard : public engine::Component {
  public:
    void Setup(const ItemDataBase* _itemData);
    /// With the amount, for what is counted: goods and etc items.
    void Setup(const ItemDataBase* _itemData, double _count);
    void Setup(const DropItemData& item);
    /// As the player owns it: with its enhancement, or the rating that was rolled for it.
    void Setup(const ItemDataBase* _itemData, const UserDetailItemData& _userDetailItemData);
    /// The same; without a record, the player's first of that item. Without `_bLoadUserData` only the item.
    void Setup(const ItemDataBase* _itemData, const UserDetailItemData* _userDetailItemData, bool _bLoadUserData);
    void SetupEmpty() { Setup(nullptr); }

    void SetItemAmount(double count);
    void SetItemAmount(const std::string& strCount) { SetMaterialCount(strCount); }
    void SetMaterialCount(const std::string& _value);
    void ShowHideItemAmountText(bool _bShow);
    void ShowHideItemTierLevelPanel(bool _bShow);
    /// The level badge in the lower left corner.
    void SetTranscendence(const std::string& level, engine::Colour colour = engine::Colour::hex("008AFF"));
    void SetActiveSelected(bool bActive) { m_SelectedImage->show(bActive); }
    void SetActiveEquipped(bool bEquip) { m_EquippedPanel->show(bEquip); }
    /// Shows the mark if somebody wears the record that the card shows.
    void SetupEquipped();
    /// Shows the child "Lock", where the card has one, while the item is not in the collection.
    void SetEncyclopediaItemCard(bool _bUnlock);
    void SetEffectPanel(bool _bActive) { m_EffectPanel->show(_bActive); }
    /// Light behind the card in the colour of the rating.
    void ShowEffect(ERATING_TYPE rating_type, bool _bLoop = true);
    /// Off: touches pass through to what lies behind the card.
    void SetActiveItemCardButton(bool _bActive);
    void OnClickInfoButton();
    engine::Button* GetInfoButton() const { return m_infoButton; }
    engine::Image& GetIconImage() const { return *m_iconImage; }
    const ItemDataBase* GetItemDataBase() const { return m_itemData; }
    /// Looked up each time; none when the card shows no owned record, or that is gone.
    UserDetailItemData* GetUserDetailItemData() const;

    const ItemDataBase* m_itemData = nullptr;
    std::function<void()> touched;  ///< replaces the information popup that a touch opens otherwise

    void onCreated() override;
    void parts(engine::Binder& b) override;

  protected:
    void showRating(ERATING_TYPE rating);
    engine::Part<engine::Image> m_RatingBgImage, m_iconImage, m_TierImage, m_TranscendancePanel;
    engine::Part<engine::Text> m_ratingText, m_itemTierLevelText, m_itemCountText, m_TranscendanceLevel;
    engine::Part<engine::Node> m_itemTierLevelPanel, m_CostumePanel, m_EffectPanel, m_SelectedImage, m_EquippedPanel;
    engine::Part<engine::Button> m_infoButton;
    engine::Running highlight_;
    std::optional<int> ownedSubId_;
};
