#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
struct DropItemData;
struct ItemDataBase;

/// Shows what the player received, card by card; holding a finger down speeds it up. The caller has granted the items.
class UIDisplayReceivedItemPopup : public UIPopupBase {
  public:
    engine::OneShot<> m_OnComplete;  ///< once, when the last card has been seen

    void Setup(const std::string& title, const std::vector<const ItemDataBase*>& itemList, bool bHideTouchText = false);
    void SetupDropItem(const std::string& title, const std::vector<DropItemData>& _items);
    void SetActiveTouchText(bool bActive);
    void OnClickOk();
    void OnPointerDown();
    void OnPointerUp();
    /// As high as its rows of cards; a long list scrolls.
    float GetInnerPanelHeight() const;
    /// Sets the opacity of the backdrop, until the popup is next shown.
    void setShade(float opacity);

    void Setup() override {}
    void Init() override;
    void Release() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void begin(const std::string& title, const std::vector<DropItemData>& items, bool counted);
    engine::Routine StartDisplay(int cards);

    engine::Part<engine::Button> m_TouchPanel;
    engine::Part<engine::Text> m_TitleText;
    engine::Part<engine::Node> m_InnerPanelRect, m_DisplayItemsListPanelRect, m_TouchTextRect, m_TouchText,
        m_RotationImage, cards_;
    bool m_bHideTouchText = false;  ///< until it closes
    bool m_bPointerEnter = false;   ///< a finger is held on it
    engine::Running display_;

    static constexpr int m_iDisplayMaxCount = 50;
    static constexpr float m_fPerDisplayTimeDelay = 0.25f, m_fDisplayTimeDelayMultiply = 0.5f, m_fShowTimeLength = 0.4f,
                           highestPanel = 545;
};
