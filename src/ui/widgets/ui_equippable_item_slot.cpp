/*
 * Shows one place where an item can be worn: the card of the worn item, or an outline of what
 * belongs there. `Setup` stores the place and first draws it as empty, then looks up the worn item
 * and swaps the panels if there is one. The getters read the save afresh through the stored
 * `place_`, so they answer for the place that was set up last.
 */
#include "ui/widgets/ui_equippable_item_slot.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIEquippableItemSlot);

void UIEquippableItemSlot::parts(Binder& b) {
    b("EquippedItemPanel", m_EquippedItemPanel);
    b("EquippedItemPanel/UIItemCard", m_UIItemCard);
    b("UIRedDot", m_RedDotTR);
    b("NonEquippedItemPanel", m_NonEquippedItemPanel);
    b("NonEquippedItemPanel/MainIconImage", m_NonEquippedMainIconImage);
}

/// A touch is meant for the place, not for the card on it.
void UIEquippableItemSlot::onCreated() { m_UIItemCard->GetInfoButton()->enable(false); }

// The node itself must carry a `Button`, since the result is dereferenced unchecked.
Button& UIEquippableItemSlot::GetButton() const { return *node().get<Button>(); }

std::string outlineOf(const SlotAddress& place) {
    // A magic stone of the hero counts equipment slots first and accessories after them. If
    // `ET_NONE` were 6, slot 2 would be equipment 2 and slot 7 accessory 1. Each inner call passes
    // another kind, so the recursion is one level deep.
    constexpr int equipment = int(EEQUIP_ITEM_TYPE::ET_NONE);
    switch (place.kind) {
        case EITEM_TYPE::IT_MAGIC_STONE:  // each belongs to a piece that is worn
            if (place.wearer != heroId) return outlineOf({place.wearer, EITEM_TYPE::IT_FAIRY_EQUIPMENT, place.slot});
            if (place.slot < equipment) return outlineOf({heroId, EITEM_TYPE::IT_EQUIPMENT, place.slot});
            return outlineOf({heroId, EITEM_TYPE::IT_ACC, place.slot - equipment});
        case EITEM_TYPE::IT_EQUIPMENT: return DataManager::GetEquipItemMainIconName(EEQUIP_ITEM_TYPE(place.slot));
        case EITEM_TYPE::IT_ACC: return DataManager::GetAccItemMainIconName(EACC_ITEM_TYPE(place.slot));
        case EITEM_TYPE::IT_FAIRY_EQUIPMENT:
            return DataManager::GetFairyEquipItemMainIconName(EFAIRY_EQUIP_ITEM_TYPE(place.slot));
        case EITEM_TYPE::IT_COSTUME: return DataManager::GetCoustumeItemMainIcon(ECOSTUME_ITEM_TYPE(place.slot));
        case EITEM_TYPE::IT_FAIRY_RESEARCH: return DataManager::GetFairyResearchItemMainIconName();
        case EITEM_TYPE::IT_CARAVAN_EQUIPMENT:
            return DataManager::GetCaravanEquipItemMainIconName(ECARAVAN_EQUIP_ITEM_TYPE(place.slot));
        default: return "";
    }
}

void UIEquippableItemSlot::SetupEmpty(const SlotAddress& place) {
    place_ = place;
    m_NonEquippedMainIconImage->setSprite(iconOf(outlineOf(place)));
    SetNonEquipped();
}

// Changes just what is seen. `place_` stays, so the getters can still return a worn item.
void UIEquippableItemSlot::SetNonEquipped() {
    for (Node* piece : {m_EquippedItemPanel.get(), m_RedDotTR.get()}) piece->hide();
    m_NonEquippedItemPanel->show();
}

void UIEquippableItemSlot::Setup(const SlotAddress& place) {
    // Must come first, because the lookups below depend on `place_`.
    SetupEmpty(place);
    const UserDetailItemData* worn = GetUserDetailItemData();
    const ItemDataBase* item = GetItemData();
    // The choice hangs on the item's table row, not on the save: a worn id without a row is shown
    // as empty.
    m_EquippedItemPanel->show(item);
    m_NonEquippedItemPanel->show(!item);
    if (item) {
        m_UIItemCard->Setup(item, *worn);
        if (worn->count == 1) m_UIItemCard->ShowHideItemAmountText(false);
        m_UIItemCard->ShowEffect(item->rating_type, false);
    }

    // The dot marks a better choice: any candidate for an empty place, otherwise one of a strictly
    // higher level. A best of level 5 over a worn 5 shows nothing.
    const UserDetailItemData* best = game().UserManager()->best(place);
    m_RedDotTR->show(best && (!worn || best->level > worn->level));
}

void UIEquippableItemSlot::SetupTranscendance(int level) {
    // At level 0 or below the card's text is left untouched.
    if (level > 0) m_UIItemCard->SetTranscendence("+" + std::to_string(level));
}

void UIEquippableItemSlot::SetupFairyTranscendance(EFAIRY_TRANSCENDANCE_TYPE line) {
    SetupTranscendance(game().UserManager()->m_UserFairyData.GetFairyTransendanceData(line).level);
}

const UserDetailItemData* UIEquippableItemSlot::GetUserDetailItemData() const {
    return game().UserManager()->worn(place_);
}

// Null when nothing is worn, so callers must check before they use the item.
const ItemDataBase* UIEquippableItemSlot::GetItemData() const {
    const UserDetailItemData* worn = GetUserDetailItemData();
    return worn ? game().DataManager()->GetItemData(worn->id) : nullptr;
}

const UserDetailTranscendanceData* UIEquippableItemSlot::GetUserDetailTranscendanceData() const {
    if (place_.kind != EITEM_TYPE::IT_EQUIPMENT && place_.kind != EITEM_TYPE::IT_ACC) return nullptr;
    // Equipment and accessories share one enum, in which the accessories begin at `TT_EARRING`.
    // Equipment slot 2 is value 2, while accessory slot 0 is `TT_EARRING` itself. Other kinds have
    // returned null above.
    const int first = place_.kind == EITEM_TYPE::IT_ACC ? int(ETRANSCENDANCE_TYPE::TT_EARRING) : 0;
    return game().UserManager()->m_UserCharacterData.GetTranscendanceData(ETRANSCENDANCE_TYPE(first + place_.slot));
}
