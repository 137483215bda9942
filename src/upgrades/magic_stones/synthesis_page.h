#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "save/owned_items.h"

namespace engine {
class Button;
class Toggle;
}  // namespace engine
class UIAnchoredPositionCtrl;
class UIItemCard;
class UIMagicStonePopup_SynthesizePanel;
struct MagicStoneData;

/// The synthesis tab of the magic stone screen: three spare stones of one rating become a new one, by hand or in an
/// automatic run. Stones are remembered by sub id. The run is a routine of this page, so hiding the page ends it.
class SynthesisPage : public engine::Component {
  public:
    static constexpr size_t synthesize_count = 3;

    void OnClickMagicStoneSlot(int stone);
    void OnClickMagicStoneSlotCancelButton(int stone);
    void OnClickRatingBtn(int tab);
    void OnClickSynthesizeBtn();
    void OnClickAutoSynthesizeBtn();
    void OnClickAutoStop();

    /// A result is on display: the screen's menu tabs take no touch meanwhile.
    engine::Event<bool> busyChanged;

    void onCreated() override;
    void onEnabled() override { SetupPanel(); }
    void onDisabled() override { setBusy(false); }
    void parts(engine::Binder& b) override;

  private:
    void SetupPanel();
    void SetupSynthesizePanelItemSlots();
    void slideList(bool in);
    void setBusy(bool busy);
    void ShowDisplayPanel(bool automatic);
    void synthesize(const std::vector<int>& stones, ERATING_TYPE rating);
    void AddDisplay(const MagicStoneData& stone);
    void fadeTopCard();
    void fly(const MagicStoneData& stone, engine::Node& goal);
    void SetupDisplayRatingTab(const std::vector<std::vector<int>>& lists);
    engine::Routine byHand();
    engine::Routine autoRun(std::vector<std::vector<int>> lists);

    engine::Part<UIMagicStonePopup_SynthesizePanel> circle_;
    engine::Part<UIAnchoredPositionCtrl> listPanel_;
    engine::Part<engine::Node> cards_, empty_, display_, results_, remaining_;
    std::vector<engine::Part<engine::Toggle>> tabs_;
    std::vector<engine::Part<UIItemCard>> m_MovingCards;
    engine::Part<engine::Button> synthesizeButton_, autoButton_, stopButton_;
    engine::Running topFade_;
    size_t flights_ = 0;

    std::vector<int> m_CurSynthesizeMagicStones;
    ERATING_TYPE filter_ = ERATING_TYPE::RT_NONE;  ///< of the list, and of the chosen stones while there are any
    std::vector<UserDetailMagicStoneData> m_DisplayQueue;
    bool m_bShownPanel = false, m_bIngSynthesizeDisplay = false, m_bIsAutoSynthesize = false;
};
