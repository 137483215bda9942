/*
 * Shows one owned item beside whatever is worn in its place, and offers the actions that fit its
 * state. It keeps the item's ids and a wearer, looks the record up anew in owned(), and closes
 * itself when the record is gone. Setup redraws everything: actions() decides which buttons
 * appear, and the companion list depends on those buttons. A pressed button either changes what is
 * worn and closes the popup, or opens another one and hooks its closing to redraw what may have
 * changed. OtherSetup covers the views outside this popup.
 */
#include "items/bag/ui_item_information_popup.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/bag/item_properties.h"
#include "items/bag/item_uses.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_card.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "items/ui_equipment_helper_popup.h"
#include "online/chat/ui_chat_message_popup.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "upgrades/costumes/ui_costume_status_reset_popup.h"
#include "upgrades/forge/ui_blacksmith_popup.h"
#include "world/town_manager.h"

using namespace engine;
using enum EITEMINFORMATION_POPUP_BUTTON_TYPE;
using enum EITEM_TYPE;

COMPONENT(UIItemInformationPopup);

static UserManager& saved() { return *game().UserManager(); }
// The button types fall into two runs, those before IPBT_EVOLUTION in the right panel and the rest
// in the button panel.
constexpr int firstGrowing = int(IPBT_EVOLUTION);

void UIItemInformationPopup::parts(Binder& b) {
    b("TouchPanel", m_PopupPanelButton);
    b("Content/LeftPanel", m_LeftPanelTR);
    b("Content/LeftPanel/Card", m_LeftItemInformationCard);
    b("Content/RightPanel/Card", m_RightItemInformationCard);
    b("Content/RightPanel/PartyList", partyList_);
    b.each("Content/RightPanel/PartyList", m_CostumePartySelectBtns);
    b.each("Content/RightPanel/BottomPanel", wearingButtons_);
    b.each("Content/ButtonPanel", growingButtons_);
    b("Content/ButtonPanel/SlotTranscendanceButton/Face/Level", m_SlotTranscendanceText);
    b("Content/ButtonPanel/SlotTranscendanceButton/Face/Icon", m_SlotIconImage);
    b("Content/RightPanel/CloseButton", closeButton_);
}

void UIItemInformationPopup::Init() {
    for (Button* button : {m_PopupPanelButton.get(), closeButton_.get()})
        button->clicked.add(this, [this] { ClosePopup(); });
    // IPBT_SLOT_TRANSCENDANCE has to stay the last button type, as this loop and the one in
    // SetupButtons end with it.
    for (int i = 0; i <= int(IPBT_SLOT_TRANSCENDANCE); i++)
        GetActionButton(ButtonType(i))->clicked.add(this, [this, i] { OnClickActionButton(ButtonType(i)); });
    for (size_t i = 0; i < m_CostumePartySelectBtns.size(); i++)
        m_CostumePartySelectBtns[i]->clicked.add(this, [this, i] { OnClickCostumePartySelectButton(int(i)); });
}

Button* UIItemInformationPopup::GetActionButton(ButtonType type) const {
    const int i = int(type);
    // The position in the scene is the enum value, counted from the start of its run:
    // IPBT_EVOLUTION is child 0 of the button panel. Reordering either the enum or the scene alone
    // would connect buttons to the wrong actions.
    return i < firstGrowing ? wearingButtons_[size_t(i)].get() : growingButtons_[size_t(i - firstGrowing)].get();
}

void UIItemInformationPopup::ShowPopup(const UserDetailItemData& owned, bool EnterAtInven, int wearer) {
    id_ = owned.id;
    subid_ = owned.subid;
    m_bEnterAtInventory = EnterAtInven;
    wearer_ = wearer;
    // Without a record the popup does not open. `this->` is needed because the parameter hides the
    // method.
    if (!this->owned()) return;
    // A wearer of 0 means the caller did not name one. It stays 0 when no single wearer can be
    // found, and the buttons then ask the player to choose.
    if (!wearer_) wearer_ = onlyWearer();
    ShowPopup();
}

UserDetailItemData* UIItemInformationPopup::owned() const {
    return game().ItemManager()->GetUserDetailItemData(id_, subid_);
}

/// Whoever a costume is made for. Several may wear the others; then the player chooses.
int UIItemInformationPopup::onlyWearer() const {
    using enum ECOSTUME_ITEM_USE_TYPE;
    const auto* costume = dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(id_));
    if (!costume) return 0;
    // The offset from the first member type gives the companion: CUT_PARTY_WIZARD + 2 becomes
    // firstCompanionId + 2. It counts if it lies in 0 to 3 and the save has that companion;
    // otherwise the result is 0.
    const int member = int(costume->costume_item_use_type) - int(CUT_PARTY_WIZARD);
    if (costume->costume_item_use_type == CUT_PLAYER) return heroId;
    return member >= 0 && member < 4 && saved().m_UserPartyData.GetUserDetailPartyData(firstCompanionId + member)
               ? firstCompanionId + member
               : 0;
}

const UserDetailItemData* UIItemInformationPopup::wornThere() const {
    // What is worn in the place this item would take, which may be this item itself. A negative
    // slot means it cannot be worn and gives null. The record must exist, as owned() is
    // dereferenced unchecked.
    return owned()->slot() >= 0 ? game().ItemManager()->GetUserDetailItemEquippedItem(*owned(), wearer_) : nullptr;
}

void UIItemInformationPopup::Setup() {
    const UserDetailItemData* mine = owned();
    if (!mine) return id_ ? ClosePopup() : void();  // it was used up meanwhile
    // The companion choice is reset on each redraw, also after another popup has closed, so it
    // must be made again.
    m_CostumePartyIndex = -1;
    m_RightItemInformationCard->Setup(*mine);
    m_RightItemInformationCard->SetActiveEquipped(game().ItemManager()->GetUserDetailItemEquippedItem(*mine));
    SetupEquippedCard();
    // Buttons come before the companion list, which is shown or hidden by whether the party equip
    // button is visible.
    SetupButtons();
    SetupCosturmPartyCharacter();
}

void UIItemInformationPopup::SetupEquippedCard() {
    const UserDetailItemData* worn = wornThere();
    // Comparing with the worn record of this very item keeps it from being shown beside itself.
    const bool isAnother = worn && worn != game().ItemManager()->GetUserDetailItemEquippedItem(*owned());
    m_LeftPanelTR->show(isAnother);
    if (!isAnother) return;
    m_LeftItemInformationCard->Setup(*worn);
    m_LeftItemInformationCard->SetActiveEquipped(true);
}

void UIItemInformationPopup::SetupButtons() {
    // All buttons are hidden first, so that none is left over from the previous item or state.
    for (int i = 0; i <= int(IPBT_SLOT_TRANSCENDANCE); i++) GetActionButton(ButtonType(i))->node().hide();
    for (ButtonType type : actions()) GetActionButton(type)->node().show();
    // The level is read without a null check below. That holds because actions() offers this
    // button only when the slot's transcendence data exists.
    if (!GetActionButton(IPBT_SLOT_TRANSCENDANCE)->node().isShown()) return;
    const int level = saved().m_UserCharacterData.GetTranscendanceData(slotOfHero(*owned()))->level;
    m_SlotTranscendanceText->setText("+" + std::to_string(level));
    m_SlotIconImage->setSprite(iconOf(outlineOf(ItemManager::placeOf(*owned()))));
}

void UIItemInformationPopup::SetupCosturmPartyCharacter() {
    partyList_->show(GetActionButton(IPBT_COSTUME_PARTY_EQUIP)->node().isShown());
    for (int i = 0; i < int(m_CostumePartySelectBtns.size()); i++) {
        Node& face = m_CostumePartySelectBtns[size_t(i)]->node();
        // Companions the save does not have are hidden but keep their index, so index i still
        // means firstCompanionId + i.
        face.show(saved().m_UserPartyData.GetUserDetailPartyData(firstCompanionId + i));
        face.find("SeletedIamge")->show(i == m_CostumePartyIndex);
    }
}

void UIItemInformationPopup::OnClickCostumePartySelectButton(int member) {
    m_CostumePartyIndex = member;
    SetupCosturmPartyCharacter();
}

// --- buttons ---

std::vector<EITEMINFORMATION_POPUP_BUTTON_TYPE> UIItemInformationPopup::actions() const {
    // The callers make sure the record exists before they come here.
    const UserDetailItemData& mine = *owned();
    const ItemDataBase* item = game().DataManager()->GetItemData(id_);
    const auto* tiered = dynamic_cast<const TierItemDataBase*>(item);
    std::vector<ButtonType> all;
    auto add = [&](std::initializer_list<ButtonType> more) { all.insert(all.end(), more); };
    // There are three cases. With nothing worn there, the given buttons are offered; with another
    // item worn, a change; with this item worn, taking it off, plus a change if the popup was not
    // opened from the bag.
    auto addWearing = [&](std::initializer_list<ButtonType> whileEmpty) {
        if (!wornThere()) return add(whileEmpty);
        if (!game().ItemManager()->GetUserDetailItemEquippedItem(mine)) return add({IPBT_CHANGE});
        add({IPBT_UNEQUIP});
        if (!m_bEnterAtInventory) add({IPBT_CHANGE});
    };

    // An accessory worn by the hero and opened from the bag gets evolution, reinforce, magic stone
    // and unequip, plus slot transcendence if its slot has data. Tiered items of level 0 get none
    // of these.
    if (tiered && tiered->level > 0) {
        add({IPBT_EVOLUTION, IPBT_REINFORCE});
        if (mine.itemType != IT_CARAVAN_EQUIPMENT) add({IPBT_MAGICSTONE});
        addWearing({IPBT_EQUIP, IPBT_BEST_TIER_EQUIP});
        const bool isHeros = mine.itemType == IT_EQUIPMENT || mine.itemType == IT_ACC;
        if (isHeros && saved().m_UserCharacterData.GetTranscendanceData(slotOfHero(mine)))
            add({IPBT_SLOT_TRANSCENDANCE});
    }
    if (auto* costume = dynamic_cast<const CostumeData*>(item)) {
        using enum ECOSTUME_ITEM_USE_TYPE;
        const auto use = costume->costume_item_use_type;
        const auto* set = game().DataManager()->GetCostumeSetEffectData(costume->costume_set_type);
        // A set entry of type CST_NONE counts as no set.
        const bool inSet = set && set->costume_set_type != ECOSTUME_SET_TYPE::CST_NONE;
        add({IPBT_CONSTUME_EMPOWERMENT});
        // With a known wearer the usual wearing buttons apply. Without one, a common costume
        // offers the player and the party, and an all-party costume just the party.
        if (wearer_) {
            addWearing({IPBT_EQUIP});
            if (!wornThere() && inSet) add({IPBT_COSTUME_SET_EQUIP});
        } else {
            if (use == CUT_COMMON) add({IPBT_COSTUME_PLAYER_EQUIP});
            if (use == CUT_COMMON || use == CUT_ALL_PARTY) add({IPBT_COSTUME_PARTY_EQUIP});
        }
    }
    // A null action, as for an item whose quest is not cleared, means no use button.
    if (mine.itemType == IT_ETC && useOf(mine)) add({IPBT_USE});
    return all;
}

void UIItemInformationPopup::wear(int wearer) {
    const UserDetailItemData& mine = *owned();
    // Worked out before EquipItem, since afterwards the place holds this item and would always
    // look changed. For a wearer other than the current one the message says "equipped".
    const bool isCaravans = mine.itemType == IT_CARAVAN_EQUIPMENT, changes = wearer == wearer_ && wornThere();
    // Has to be created before the item is equipped, so that the check after it can compare the
    // power before and after. Caravan gear passes 0 as the wearer.
    const PowerRise rise(isCaravans ? 0 : ItemManager::placeOf(mine, wearer).wearer);
    game().ItemManager()->EquipItem(mine, wearer);
    rise.CheckCombatAndAlertMessage();
    tell(changes ? "아이템이 변경되었습니다." : "아이템이 장착되었습니다.");
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    OtherSetup();
    ClosePopup();
}

/// This popup stays open behind the other one.
void UIItemInformationPopup::setupAgainAfter(UIPopupBase& other) {
    other.m_OnClose.add([this] {
        // This popup may have been closed while the other was open, and is then left alone.
        if (isOpen()) Setup();
    });
}

void UIItemInformationPopup::OnClickActionButton(ButtonType type) {
    const UserDetailItemData* mine = owned();
    if (!mine) return ClosePopup();
    const ItemManager& items = *game().ItemManager();
    // goTo takes the name with the page, as in "UIReinforcePopup 2", while find takes the bare
    // name. The hook is added after goTo, once the popup is there.
    auto visit = [this](const char* popup, const std::string& page = "") {
        goTo(popup + page);
        setupAgainAfter(*game().UIManager()->find(popup));
    };
    switch (type) {
        case IPBT_USE: {
            // The action is fetched while the record is at hand and run after this popup has
            // closed. It holds its own copies, so it does not depend on the popup.
            auto use = useOf(*mine);
            ClosePopup();
            if (use) use();
            break;
        }
        case IPBT_EQUIP:
            // Announced in chat before wear, which closes the popup. Caravan gear is not
            // announced.
            if (mine->itemType != IT_CARAVAN_EQUIPMENT) chat().OnSystemChat_EquippedItem(*items.GetItemData(id_));
            wear(wearer_);
            break;
        case IPBT_CHANGE:
            // If this item is not worn, the change puts it on in place of the other. If it is
            // worn, the bag opens for its slot so that the player can pick a replacement.
            if (!items.GetUserDetailItemEquippedItem(*mine)) return wear(wearer_);
            ClosePopup();
            game().SubPopupPanel()->m_UIInventoryPopup->ShowEquippedItem(ItemManager::placeOf(*mine, wearer_));
            break;
        case IPBT_UNEQUIP:
            game().ItemManager()->UnEquipItem(*mine);
            tell("아이템이 해제되었습니다.");
            OtherSetup();
            ClosePopup();
            break;
        case IPBT_BEST_TIER_EQUIP: visit("UIEquipmentHelperPopup"); break;
        case IPBT_COSTUME_PLAYER_EQUIP: wear(heroId); break;
        case IPBT_COSTUME_PARTY_EQUIP:
            // Refusing leaves the popup open, so a companion can still be chosen. Index 1 then
            // equips firstCompanionId + 1.
            if (m_CostumePartyIndex < 0) return refuse("장착할 파티원을 선택해주세요.");
            wear(firstCompanionId + m_CostumePartyIndex);
            break;
        case IPBT_COSTUME_SET_EQUIP:
            // The unchecked cast relies on actions(), which adds this button for costumes alone.
            // The same holds for the empowerment case below.
            game().SubPopupPanel()->m_UIEquipmentHelperPopup->ShowPopup_CostumeSetEquip(
                static_cast<const CostumeData&>(*items.GetItemData(id_)), wearer_);
            setupAgainAfter(*game().SubPopupPanel()->m_UIEquipmentHelperPopup);
            break;
        case IPBT_EVOLUTION:
        case IPBT_REINFORCE: {
            UIBlacksmithPopup& forge = *game().SubPopupPanel()->m_UIBlacksmithPopup;
            // This popup closes before the forge opens and is not reopened, so closing the forge
            // refreshes only the bag and the town.
            ClosePopup();
            type == IPBT_EVOLUTION ? forge.ShowEvolutionPopup(*mine) : forge.ShowReinforcePopup(*mine);
            forge.m_OnClose.add([this] { OtherSetup(); });
            break;
        }
        case IPBT_MAGICSTONE: visit("UIMagicStonePopup"); break;
        case IPBT_CONSTUME_EMPOWERMENT: {
            UICostumeStatusResetPopup& reroll = *game().SubPopupPanel()->m_UICostumeStatusResetPopup;
            reroll.ShowPopup(static_cast<const CostumeData&>(*items.GetItemData(id_)), *mine);
            // Two hooks, because this popup stays open: one redraws its own cards and buttons, the
            // other the bag and the town characters.
            setupAgainAfter(reroll);
            reroll.m_OnClose.add([this] { OtherSetup(); });
            break;
        }
        // The page is the number of the hero's slot, so the upgrade screen is asked for the slot
        // this item belongs to.
        case IPBT_SLOT_TRANSCENDANCE: visit("UIReinforcePopup", " " + std::to_string(int(slotOfHero(*mine)))); break;
    }
}

void UIItemInformationPopup::OtherSetup() {
    // The bag rebuilds only if it is open; the town characters are set up again either way, so
    // they can show what is now worn.
    refreshBag();
    game().TownManager()->SetupTownCharactersSpine();
}
