/*
 * Draws an item in layers. Every Setup goes through the plain one, which clears the marks, badge
 * and amount of the item shown before; the others then add an amount or what the owned record
 * holds. Selected and equipped marks, effects and badges therefore have to be set after Setup. Of
 * an owned record only the subid is kept, and later calls look the record up with it.
 */
#include "ui/widgets/ui_item_card.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/utils.h"
#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/feature_calls.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIItemCard);

void UIItemCard::parts(Binder& b) {
    b("RatingBackImage", m_RatingBgImage);
    b("ItemImage", m_iconImage);
    b("Rate", m_ratingText);
    b("ItemCount", m_itemCountText);
    b("ItemTierLevel", m_itemTierLevelPanel);
    b("ItemTierLevel/TierImage", m_TierImage);
    b("ItemTierLevel/Text", m_itemTierLevelText);
    b("EffectPanel", m_EffectPanel);
    b("Transcendance", m_TranscendancePanel);
    b("Transcendance/TranscendanceLevel", m_TranscendanceLevel);
    b("Costume", m_CostumePanel);
    b("", m_infoButton);
    b("SelectedImage", m_SelectedImage);
    b("EquippedPanel", m_EquippedPanel);
}

void UIItemCard::onCreated() {
    m_infoButton->clicked.add(this, [this] { OnClickInfoButton(); });
}

void UIItemCard::OnClickInfoButton() {
    // Runs a copy, so the callback may replace or clear `touched` while it is running.
    if (const auto act = touched) act();
    else if (m_itemData) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(m_itemData);
}

/// A coat that also changes its wearer's large illustration.
static bool hasIllustration(const ItemDataBase* item) {
    // The cast gives null for a null item as well as for anything but a costume, so Setup can pass
    // either.
    const auto* costume = dynamic_cast<const CostumeData*>(item);
    return costume && costume->costume_item_type == ECOSTUME_ITEM_TYPE::CT_COAT &&
           !costume->illustration_initial_skin_name.empty();
}

void UIItemCard::Setup(const ItemDataBase* _itemData) {
    m_itemData = _itemData;
    // Forgets the owned record of the previous item; the overload that takes a record sets it
    // again afterwards.
    ownedSubId_.reset();
    const auto* tiered = dynamic_cast<const TierItemDataBase*>(_itemData);
    for (Node* piece : {&m_iconImage->node(), &m_ratingText->node()}) piece->show(_itemData);
    m_itemTierLevelPanel->show(tiered);
    m_itemCountText->node().hide();
    m_TranscendancePanel->node().hide();
    m_CostumePanel->show(hasIllustration(_itemData));
    for (Node* mark : {m_EffectPanel.get(), m_SelectedImage.get(), m_EquippedPanel.get()}) mark->hide();

    // A null item still gets this far, so an empty card shows the face without a rating.
    showRating(_itemData ? _itemData->rating_type : ERATING_TYPE::RT_NONE);
    if (!_itemData) return;
    m_iconImage->setSprite(iconOf(_itemData->icon_name));
    if (!tiered) return;
    m_itemTierLevelText->setText(twoDigits(tiered->level));
    m_TierImage->setSprite(game().ResourcesManager()->GetAdventurerRatingBackFrameSprite(tiered->level));
}

void UIItemCard::showRating(ERATING_TYPE rating) {
    // Without a rating there is no letter, and so no corner for it.
    if (rating == ERATING_TYPE::RT_NONE) m_RatingBgImage->setSprite("ui/face");
    else m_RatingBgImage->setSprite(game().ResourcesManager()->GetItemCardSprite(rating));
    // Cuts the three characters of the "RT_" prefix, which leaves the rating's letters.
    m_ratingText->setText(rating == ERATING_TYPE::RT_NONE ? "" : std::string(enumName(rating).substr(3)));
}

void UIItemCard::Setup(const ItemDataBase* _itemData, double _count) {
    Setup(_itemData);
    // Other kinds keep the amount hidden, as the plain setup left it, whatever count is passed.
    if (!_itemData || (_itemData->item_type != EITEM_TYPE::IT_ETC && _itemData->item_type != EITEM_TYPE::IT_GOODS))
        return;
    SetItemAmount(_count);
    // Goods replace the whole number just written with the formatted one; etc items keep the whole
    // number.
    if (_itemData->item_type == EITEM_TYPE::IT_GOODS) m_itemCountText->setText(UtilsClass::DoubleToString(_count));
}

void UIItemCard::Setup(const ItemDataBase* _itemData, const UserDetailItemData& owned) {
    using enum EITEM_TYPE;
    Setup(_itemData);
    if (!_itemData) return;
    // Must follow the plain setup, which resets it.
    ownedSubId_ = owned.subid;
    // These two kinds carry a rating of their own in the record, which overrides the one from the
    // item data.
    if (auto* stone = dynamic_cast<const UserDetailMagicStoneData*>(&owned)) showRating(stone->ratingType);
    if (auto* card = dynamic_cast<const UserDetailDemonSoldierCardData*>(&owned)) showRating(card->ratingType);

    const EITEM_TYPE kind = _itemData->item_type;
    // The plain setup shows the tier panel just for tiered items, so its visibility tells here
    // whether the item has a tier.
    if (kind == IT_ETC || kind == IT_COSTUME || kind == IT_FAIRY_RESEARCH || m_itemTierLevelPanel->isShown())
        SetMaterialCount(UtilsClass::DoubleToString(owned.count));
    // The plain setup has rewritten this text for a tiered item, so the "T" does not pile up when
    // a card is reused.
    if (kind == IT_CARAVAN_EQUIPMENT) m_itemTierLevelText->setText("T" + m_itemTierLevelText->text());
    if (kind == IT_FAIRY_RESEARCH) {
        // At level 0 the badge stays hidden, as the plain setup left it.
        if (owned.level > 0) SetTranscendence(twoDigits(owned.level), Colour::hex("FF0095"));
    } else if (auto* gear = dynamic_cast<const UserDetailReinforceableItem*>(&owned)) {
        if (gear->reinforcementlevel > 0) SetTranscendence(twoDigits(gear->reinforcementlevel));
    }
}

void UIItemCard::Setup(const ItemDataBase* _itemData, const UserDetailItemData* owned, bool _bLoadUserData) {
    // Without the flag a record is ignored even if one is passed.
    if (!_bLoadUserData) return Setup(_itemData);
    if (!owned) owned = game().UserManager()->m_UserItemData.GetUserDetailItemData(_itemData);
    if (owned) return Setup(_itemData, *owned);
    Setup(_itemData);
    // The player has none: the item appears with an amount of 0, whatever its kind.
    if (_itemData) SetItemAmount(0);
}

UserDetailItemData* UIItemCard::GetUserDetailItemData() const {
    // Searching by subid instead of keeping a pointer means that a record removed in the meantime
    // gives null, not a dangling pointer.
    return ownedSubId_ ? game().UserManager()->m_UserItemData.GetUserDetailItemData(m_itemData, *ownedSubId_) : nullptr;
}

void UIItemCard::SetupEquipped() {
    const UserDetailItemData* owned = GetUserDetailItemData();
    // The mark is hidden when the card was set up without an owned record, so this belongs after a
    // Setup that has one.
    SetActiveEquipped(owned && WornItems::get().GetUserDetailItemEquippedItem(*owned));
}

void UIItemCard::SetEncyclopediaItemCard(bool _bUnlock) {
    if (Node* lock = node().find("Lock")) lock->show(!_bUnlock);
}

void UIItemCard::SetTranscendence(const std::string& level, Colour colour) {
    m_TranscendancePanel->node().show();
    m_TranscendancePanel->colour = colour;
    m_TranscendanceLevel->setText(level);
}

void UIItemCard::Setup(const DropItemData& item) { Setup(item.itemDataBase, item.count); }

// Drops the fraction: 12.7 is shown as 12.
void UIItemCard::SetItemAmount(double count) { SetMaterialCount(std::to_string(int64_t(count))); }

void UIItemCard::SetMaterialCount(const std::string& _value) {
    m_itemCountText->node().show();
    m_itemCountText->setText(_value);
}
void UIItemCard::SetActiveItemCardButton(bool _bActive) { m_infoButton->enable(_bActive); }
void UIItemCard::ShowHideItemAmountText(bool _bShow) { m_itemCountText->node().show(_bShow); }
void UIItemCard::ShowHideItemTierLevelPanel(bool _bShow) { m_itemTierLevelPanel->show(_bShow); }

void UIItemCard::ShowEffect(ERATING_TYPE rating_type, bool _bLoop) {
    m_EffectPanel->show();
    m_EffectPanel->opacity = _bLoop ? 1 : 0;
    // A pulse still running would go on overwriting the opacity set above.
    highlight_.stop();
    if (!_bLoop && isActive())
        highlight_ = Timeline().ramp(0.6f, [this](float t) { m_EffectPanel->opacity = 4 * t * (1 - t); }).play(*this);
    if (auto* light = m_EffectPanel->get<Image>())
        light->colour = game().ResourcesManager()->GetRatingColor(rating_type);
}
