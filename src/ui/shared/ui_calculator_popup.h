#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// A number pad that asks for an amount, from 0 to a maximum.
class UICalculatorPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    /// Gets the amount when the player confirms it; closing the popup drops it.
    std::function<void(int)> OnInputComplate;
    void ShowPopup(int maxCount);
    void ShowPopup(int maxCount, std::function<void(int)> _func);

    void OnClickNumButton(int idx);
    void OnClickActionButton(int idx);
    void ResetAmount() { SetupAmount(0); }

    void Init() override;
    void Setup() override { ResetAmount(); }
    void Release() override { OnInputComplate = nullptr; }
    void parts(engine::Binder& b) override;

  private:
    void SetupAmount(int amount);
    engine::Part<engine::Button> m_CloseBtn, closeButton_;
    std::vector<engine::Part<engine::Button>> m_NumBtns, m_ActionBtns;  ///< 1 to 9, 0, the maximum; clear, confirm
    engine::Part<engine::Text> m_AmountText;
    int m_iCurAmount = 0, m_iMaxAmount = 0;
};
