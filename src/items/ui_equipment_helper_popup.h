#pragma once
#include "save/worn.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIEquippableItemSlot;
class UIItemCard;

/// One place of the equipment helper: what is worn there, and what could be.
class UIEquipmentHelperCard : public engine::Component {
  public:
    void Setup(const SlotAddress& place);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIEquippableItemSlot> m_EquippedItemCard;
    engine::Part<UIItemCard> m_EquipableItemCard;
};

/// Lists everything better that the player owns, and puts it all on with one touch.
class UIEquipmentHelperPopup : public UIPopupBase {
  public:
    void OnClickAutoEquipButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_EquipmentPanelCards;
    engine::Part<engine::Text> m_EquipmentPanelNoticeText;
    engine::Part<engine::Button> m_AutoEquipButton, m_CloseButton, m_TouchPanel;
};

/// Shows its child "Content", the way to the helper, while there is something better to wear.
class UIAutoEquipButton : public engine::Component {
  public:
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    void OnAutoEquipItem();
    engine::Part<engine::Node> m_ContentButton;
};
