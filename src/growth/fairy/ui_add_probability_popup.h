#pragma once
#include "growth/toggle_row.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;
struct ItemDataBase;

/// Asks how many items the player adds to the fairy's next transcendence step, for a better chance.
class UIAddProbabilityPopup : public UIPopupBase {
  public:
    using UIPopupBase::Setup;
    using UIPopupBase::ShowPopup;
    void ShowPopup(const ItemDataBase& item);
    void Setup(const ItemDataBase& item);
    /// The index is the number of items.
    void OnClickToggle(bool on, int index);
    void OnClickUseButton();
    void OnClickCloseButton() { ClosePopup(); }
    engine::Event<int> chosen;  ///< with the number of items

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    int ownedCount() const;

    engine::Part<engine::Button> m_CloseButton, background_, m_UseButton;
    engine::Part<engine::Text> m_itemNameText, m_itemDescText;
    engine::Part<UIItemCard> m_itemCard;
    ToggleRow m_toggle;
    const ItemDataBase* m_ItemData = nullptr;
    int m_CurToggleIdx = 0;
};
