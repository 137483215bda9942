/*
 * Lets the player type an amount digit by digit and hands it to a callback. Opening stores the
 * callback and the limit, the number keys rewrite m_iCurAmount through SetupAmount, and the
 * confirm key passes the result on and closes the popup.
 */
#include "ui/shared/ui_calculator_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UICalculatorPopup);

void UICalculatorPopup::parts(Binder& b) {
    b("TouchPanel", m_CloseBtn);
    b("Content/CloseButton", closeButton_);
    b("Content/InputPanel/AmountText", m_AmountText);
    b.each("Content/CalculationPanel/NumBtns", m_NumBtns);
    b.each("Content/CalculationPanel/ActionBtns", m_ActionBtns);
}

void UICalculatorPopup::Init() {
    for (Button* way : {m_CloseBtn.get(), closeButton_.get()}) way->clicked.add(this, [this] { ClosePopup(); });
    for (int i = 0; i < int(m_NumBtns.size()); i++)
        m_NumBtns[size_t(i)]->clicked.add(this, [this, i] { OnClickNumButton(i); });
    for (int i = 0; i < int(m_ActionBtns.size()); i++)
        m_ActionBtns[size_t(i)]->clicked.add(this, [this, i] { OnClickActionButton(i); });
}

void UICalculatorPopup::ShowPopup(int maxCount, std::function<void(int)> _func) {
    OnInputComplate = std::move(_func);
    ShowPopup(maxCount);
}

void UICalculatorPopup::ShowPopup(int maxCount) {
    m_iMaxAmount = maxCount;
    ShowPopup();
    m_NumBtns.back()->node().first<Text>()->setText("MAX(" + std::to_string(maxCount) + ")");
}

void UICalculatorPopup::SetupAmount(int amount) {
    m_iCurAmount = amount;
    m_AmountText->setText(std::to_string(amount));
}

void UICalculatorPopup::OnClickNumButton(int idx) {
    // Indexes 0 to 8 type 1 to 9, index 9 types 0, and the last button jumps to the maximum. With
    // 12 entered and a maximum of 50, index 2 makes 123, which is cut to 50. The product is 64-bit
    // because ten times a large int would overflow.
    const int64_t typed = int64_t(m_iCurAmount) * 10 + (idx + 1) % 10;
    SetupAmount(idx + 1 == int(m_NumBtns.size()) ? m_iMaxAmount : int(std::min<int64_t>(typed, m_iMaxAmount)));
}

void UICalculatorPopup::OnClickActionButton(int idx) {
    if (idx == 0) return ResetAmount();
    if (idx != 1) return;
    // The callback leaves the member before it runs, so one confirmation can't call it twice.
    if (auto tell = std::exchange(OnInputComplate, nullptr)) tell(m_iCurAmount);
    ClosePopup();
}
