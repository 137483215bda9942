#pragma once
#include "save/worn.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/content_lock.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UICharacterSpineControl;
class UIEquippableItemSlot;
class UIItemCard;
struct CostumeData;

/// One slot of the equipment helper: the worn item and the suggested one.
class UIEquipmentHelperCard : public engine::Component {
  public:
    void Setup(const SlotAddress& place);
    /// Suggests a piece of a costume set, whatever is worn there.
    void Setup(const CostumeData& costume);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIEquippableItemSlot> m_EquippedItemCard;
    engine::Part<UIItemCard> m_EquipableItemCard;
};

/// Equips many items with one touch: every better item that the player owns, or a whole costume set.
class UIEquipmentHelperPopup : public UIPopupBase {
  public:
    void ShowPopup() override { ShowPopup_AutoEquip(); }
    void ShowPopup_AutoEquip();
    void ShowPopup_CostumeSetEquip(const CostumeData& costume, int wearer);
    void OnClickAutoEquipButton();
    void OnClickEquipCostumSetButton();
    void OnClickCloseButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void finish(const std::string& message);
    engine::Part<engine::Node> m_EquipmentPanelCards;
    engine::Part<UICharacterSpineControl> figure_;
    engine::Part<engine::Text> m_EquipmentPanelNoticeText, m_TitleText;
    engine::Part<engine::Button> m_AutoEquipButton, m_CloseButton, m_TouchPanel;
    const CostumeData* m_CostumeData = nullptr;  ///< the costume whose set is offered
    int wearer_ = 0;
};

/// The button that opens the helper. Its child "Content" shows while it is unlocked and there is a better item to wear.
class UIAutoEquipButton : public UIContentButtonWithMainQuest {
  public:
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    void OnAutoEquipItem();
    engine::Part<engine::Node> m_ContentButton;
};
