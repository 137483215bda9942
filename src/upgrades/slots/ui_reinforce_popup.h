#pragma once
#include "data/enums.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
class Toggle;
}  // namespace engine

/// The icon and the transcendence level of one equipment slot.
class UITranscendanceSlot : public engine::Component {
  public:
    void Setup(ETRANSCENDANCE_TYPE slot);
};

/// Slot transcendence: the ten slots, the chosen one's level now and next, its price and its chance.
class UIReinforcePopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(ETRANSCENDANCE_TYPE slot);
    void ShowPage(int slot, int) override { ShowPopup(ETRANSCENDANCE_TYPE(slot)); }
    void OnClickTranscendanceSlot(bool on, int index);
    void OnClickTranscendanceButton();
    void OnClickCloseButton();

    void Init() override;
    void Setup() override { SetupTranscendanceSlots(); }
    void parts(engine::Binder& b) override;

  private:
    void SetupTranscendanceSlots();
    void SetupDisplayedTranscendanceSlot();
    void attempt();

    std::vector<engine::Part<engine::Toggle>> toggles_;
    engine::Part<UITranscendanceSlot> centre_;
    engine::Part<engine::Text> nameText_, levelText_, probabilityText_;
    engine::Part<engine::Node> now_, next_, arrow_, materials_, probability_, maxLevel_;
    engine::Part<engine::Button> button_;
    int m_curItemSlotIdx = 0;
};
