#pragma once
#include "data/enums.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Scroll;
class Text;
class Toggle;
class ToggleGroup;
}  // namespace engine
class SynthesisPage;
class UICharacterSpineControl;
class UIMagicStoneCard;
class UIPopupTopUI;
struct SlotAddress;
struct UserDetailMagicStoneData;

/// Lists the set effects, the active one first.
class UIMagicStoneSetEffectPanel : public UIPopupBase {
  public:
    UIMagicStoneSetEffectPanel() { m_bFixedSiblingIndex = true; }
    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> touchPanel_;
    engine::Part<engine::Node> cards_;
};

/// The magic stone screen: the sockets of the hero and the fairy, the selected stone's stats, and the owned stones.
class UIMagicStonePopup : public UIPopupBase {
  public:
    /// As if that socket, or that card of the list, were touched.
    void MustSetSlotItemCardButton(int socket) { SetSlotItemCardButton(socket); }
    void MustClickMagicStoneCardToIndex(int index);
    void OnClickMagicStoneCard(UIMagicStoneCard& card);
    void OnClickEquipMagicStone();
    void OnClickUnEquipMagicStone();
    void OnClickRatingBtn(int tab);
    void ShowSetEffectPanel();
    void CloseSetEffectPanel() { m_SetEffectPanel->ClosePopup(); }
    /// While the set panel is open, only that closes.
    void ClosePopup() override;
    /// Page 0 is for equipping, 1 for synthesis.
    void ShowPage(int page, int) override;

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    const SlotAddress& socket() const;
    const UserDetailMagicStoneData* chosen() const;
    void openDrawStore();
    void SetSlotItemCardButton(int socket);
    void SetupItemList();
    void SetupRatingTab();
    void SetupEquipPanelItemSlots();
    void SetupCurrentSelctSlotMagicStoneInformation();
    void refresh();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<UIMagicStoneSetEffectPanel> m_SetEffectPanel;
    std::vector<engine::Part<engine::Node>> m_SlotItemCards;
    std::vector<engine::Part<engine::Toggle>> m_RatingTabs, m_MenuToggles;
    engine::Part<UICharacterSpineControl> hero_;
    engine::Part<SynthesisPage> synthesis_;
    engine::Part<engine::ToggleGroup> ratingRow_;
    engine::Part<engine::Scroll> list_;
    engine::Part<engine::Node> cards_, empty_, stone_, noStone_, set_, noSet_, setStats_;
    engine::Part<engine::Text> setName_, explain_;
    engine::Part<UIMagicStoneCard> information_;
    engine::Part<engine::Button> m_EquipButton, m_UnEquipButton, m_MoveButton, synthesisMoveButton_, setButton_;

    int socket_ = 0;                                             ///< among those of the hero and the fairy
    int chosen_ = -1;                                            ///< the stone's sub id
    ERATING_TYPE m_eCurPanelRatingType = ERATING_TYPE::RT_NONE;  ///< none: all are listed
};
