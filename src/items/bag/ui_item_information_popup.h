#pragma once
#include "save/worn.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemInformationCard;

/// What can be done with an item, in the order of the buttons.
enum class EITEMINFORMATION_POPUP_BUTTON_TYPE : int32_t {
    IPBT_USE = 0,
    IPBT_EQUIP = 1,
    IPBT_UNEQUIP = 2,
    IPBT_CHANGE = 3,
    IPBT_BEST_TIER_EQUIP = 4,
    IPBT_COSTUME_PLAYER_EQUIP = 5,
    IPBT_COSTUME_PARTY_EQUIP = 6,
    IPBT_COSTUME_SET_EQUIP = 7,
    IPBT_EVOLUTION = 8,
    IPBT_REINFORCE = 9,
    IPBT_MAGICSTONE = 10,
    IPBT_CONSTUME_EMPOWERMENT = 11,
    IPBT_SLOT_TRANSCENDANCE = 12,
};

/// An owned item beside the one that is worn in its slot, with a button for each possible action.
class UIItemInformationPopup : public UIPopupBase {
  public:
    using ButtonType = EITEMINFORMATION_POPUP_BUTTON_TYPE;
    using UIPopupBase::ShowPopup;
    /// `wearer` is who would wear a costume. Opened from the bag, it has no button that leads to the bag.
    void ShowPopup(const UserDetailItemData& owned, bool EnterAtInven, int wearer = 0);

    void OnClickActionButton(ButtonType type);
    void MustClickActionButton(ButtonType type) { OnClickActionButton(type); }
    engine::Button* GetActionButton(ButtonType type) const;
    void OnClickCostumePartySelectButton(int member);
    /// Refreshes the bag and the town's figures. The hub and the caravan follow the item manager by themselves.
    void OtherSetup();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    UserDetailItemData* owned() const;
    const UserDetailItemData* wornThere() const;
    std::vector<ButtonType> actions() const;
    int onlyWearer() const;
    void wear(int wearer);
    void setupAgainAfter(UIPopupBase& other);
    void SetupEquippedCard();
    void SetupButtons();
    void SetupCosturmPartyCharacter();

    engine::Part<engine::Button> m_PopupPanelButton, closeButton_;
    engine::Part<engine::Image> m_SlotIconImage;
    engine::Part<engine::Node> m_LeftPanelTR, partyList_;
    engine::Part<UIItemInformationCard> m_LeftItemInformationCard, m_RightItemInformationCard;
    engine::Part<engine::Text> m_SlotTranscendanceText;
    std::vector<engine::Part<engine::Button>> wearingButtons_, growingButtons_, m_CostumePartySelectBtns;

    int id_ = 0, subid_ = 0, wearer_ = 0;
    int m_CostumePartyIndex = -1;
    bool m_bEnterAtInventory = false;
};
