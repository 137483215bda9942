#pragma once
#include "data/enums.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct DropItemData;
struct ItemDataBase;
struct UserDetailItemData;

/// Shows an item: its picture on the colour of its rating, its tier, and how many of it. A touch tells more about it.
class UIItemCard : public engine::Component {
  public:
    void Setup(const ItemDataBase* _itemData);
    /// With the amount, for what is counted: goods and etc items.
    void Setup(const ItemDataBase* _itemData, double _count);
    void Setup(const DropItemData& item);
    /// As the player owns it: with its reinforcement, or the rating that was rolled for it.
    void Setup(const ItemDataBase* _itemData, const UserDetailItemData& _userDetailItemData);
    void SetupEmpty() { Setup(nullptr); }

    void SetItemAmount(double count);
    void SetMaterialCount(const std::string& _value);
    void ShowHideItemAmountText(bool _bShow);
    void ShowHideItemTierLevelPanel(bool _bShow);
    /// At its lower left corner.
    void SetTranscendence(const std::string& level);
    void SetActiveSelected(bool bActive) { m_SelectedImage->show(bActive); }
    void SetActiveEquipped(bool bEquip) { m_EquippedPanel->show(bEquip); }
    /// Light behind the card in the colour of the rating.
    void ShowEffect(ERATING_TYPE rating_type, bool _bLoop = true);
    /// Off: touches pass through to what lies behind the card.
    void SetActiveItemCardButton(bool _bActive);
    engine::Button* GetInfoButton() const { return m_infoButton; }

    const ItemDataBase* m_itemData = nullptr;
    std::function<void()> touched;  ///< replaces the information popup that a touch opens otherwise

    void onCreated() override;
    void parts(engine::Binder& b) override;

  protected:
    void showRating(ERATING_TYPE rating);
    engine::Part<engine::Image> m_RatingBgImage, m_iconImage;
    engine::Part<engine::Text> m_ratingText, m_itemTierLevelText, m_itemCountText, m_TranscendanceLevel;
    engine::Part<engine::Node> m_itemTierLevelPanel, m_EffectPanel, m_SelectedImage, m_EquippedPanel;
    engine::Part<engine::Button> m_infoButton;
    engine::Running highlight_;
};
