#pragma once
#include "save/worn.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/content_lock.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIEquippableItemSlot;
class UIItemCard;
struct CostumeData;

/// One place of the equipment helper: what is worn there, and what could be.
class UIEquipmentHelperCard : public engine::Component {
  public:
    void Setup(const SlotAddress& place);
    /// A piece of a set, whatever is worn there.
    void Setup(const CostumeData& costume);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIEquippableItemSlot> m_EquippedItemCard;
    engine::Part<UIItemCard> m_EquipableItemCard;
};

/// Puts many things on with one touch: everything better that the player owns, or a whole costume set.
class UIEquipmentHelperPopup : public UIPopupBase {
  public:
    void ShowPopup() override { ShowPopup_AutoEquip(); }
    void ShowPopup_AutoEquip();
    void ShowPopup_CostumeSetEquip(const CostumeData& costume, int wearer);
    void OnClickAutoEquipButton();
    void OnClickEquipCostumSetButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void finish(const std::string& message);
    engine::Part<engine::Node> m_EquipmentPanelCards;
    engine::Part<engine::Text> m_EquipmentPanelNoticeText, m_TitleText;
    engine::Part<engine::Button> m_AutoEquipButton, m_CloseButton, m_TouchPanel;
    const CostumeData* m_CostumeData = nullptr;  ///< whose set it is
    int wearer_ = 0;
};

/// Shows its child "Content", the way to the helper, while it is unlocked and there is something better to wear.
class UIAutoEquipButton : public UIContentButtonWithMainQuest {
  public:
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    void OnAutoEquipItem();
    engine::Part<engine::Node> m_ContentButton;
};
