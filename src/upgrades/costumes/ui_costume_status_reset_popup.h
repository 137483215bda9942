#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemInformationCard;
struct CostumeData;
struct UserDetailItemData;

/// Spends a magic cube to reroll a costume's additional stat: its kind, and a grade from 1 to 5.
class UICostumeStatusResetPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(const CostumeData& costumeData, const UserDetailItemData& record);
    void OnClickChangeButton();
    void OnClickCloseButton();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    const UserDetailItemData* record() const;
    void SetupChangeValue();
    bool reroll();

    engine::Part<UIItemInformationCard> m_UIItemInformationCard;
    engine::Part<engine::Node> m_ListPanel, m_EmptyPanel;
    engine::Part<engine::Text> m_MaterialText;
    engine::Part<engine::Button> m_ChangeButton;
    const CostumeData* m_costumeData = nullptr;
};
