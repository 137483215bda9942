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
#include "save/owned_items.h"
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
    b("ItemTierLevel/Text", m_itemTierLevelText);
    b("EffectPanel", m_EffectPanel);
    b("TranscendanceLevel", m_TranscendanceLevel);
    b("", m_infoButton);
    b("SelectedImage", m_SelectedImage);
    b("EquippedPanel", m_EquippedPanel);
}

void UIItemCard::onCreated() {
    m_infoButton->clicked.add(this, [this] {
        if (const auto act = touched) act();
        else if (m_itemData) game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(m_itemData);
    });
}

void UIItemCard::Setup(const ItemDataBase* _itemData) {
    m_itemData = _itemData;
    const auto* tiered = dynamic_cast<const TierItemDataBase*>(_itemData);
    for (Node* piece : {&m_iconImage->node(), &m_ratingText->node()}) piece->show(_itemData);
    m_itemTierLevelPanel->show(tiered);
    m_itemCountText->node().hide();
    m_TranscendanceLevel->node().hide();
    for (Node* mark : {m_EffectPanel.get(), m_SelectedImage.get(), m_EquippedPanel.get()}) mark->hide();

    showRating(_itemData ? _itemData->rating_type : ERATING_TYPE::RT_NONE);
    if (!_itemData) return;
    m_iconImage->setSprite(iconOf(_itemData->icon_name));
    if (tiered) m_itemTierLevelText->setText(twoDigits(tiered->level));
}

void UIItemCard::showRating(ERATING_TYPE rating) {
    // Without a rating there is no letter, and so no corner for it.
    if (rating == ERATING_TYPE::RT_NONE) m_RatingBgImage->setSprite("ui/face");
    else m_RatingBgImage->setSprite(game().ResourcesManager()->GetItemCardSprite(rating));
    m_ratingText->setText(rating == ERATING_TYPE::RT_NONE ? "" : std::string(enumName(rating).substr(3)));
}

void UIItemCard::Setup(const ItemDataBase* _itemData, double _count) {
    Setup(_itemData);
    if (!_itemData || (_itemData->item_type != EITEM_TYPE::IT_ETC && _itemData->item_type != EITEM_TYPE::IT_GOODS))
        return;
    SetItemAmount(_count);
    if (_itemData->item_type == EITEM_TYPE::IT_GOODS) m_itemCountText->setText(UtilsClass::DoubleToString(_count));
}

void UIItemCard::Setup(const ItemDataBase* _itemData, const UserDetailItemData& _userDetailItemData) {
    Setup(_itemData, double(_userDetailItemData.count));
    if (auto* stone = dynamic_cast<const UserDetailMagicStoneData*>(&_userDetailItemData))
        showRating(stone->ratingType);
    if (auto* card = dynamic_cast<const UserDetailDemonSoldierCardData*>(&_userDetailItemData))
        showRating(card->ratingType);
    const bool essence = _userDetailItemData.itemType == EITEM_TYPE::IT_FAIRY_RESEARCH;
    if (essence || _userDetailItemData.itemType == EITEM_TYPE::IT_COSTUME) SetItemAmount(_userDetailItemData.count);
    if (essence && _userDetailItemData.level > 0)
        SetTranscendence("<color=#FF0095>Lv." + std::to_string(_userDetailItemData.level) + "</color>");
    if (_itemData && _itemData->item_type == EITEM_TYPE::IT_CARAVAN_EQUIPMENT)
        m_itemTierLevelText->setText("T" + m_itemTierLevelText->text());
    auto* item = dynamic_cast<const UserDetailReinforceableItem*>(&_userDetailItemData);
    if (item && item->reinforcementlevel > 0) SetTranscendence("+" + std::to_string(item->reinforcementlevel));
}

void UIItemCard::SetTranscendence(const std::string& level) {
    m_TranscendanceLevel->node().show();
    m_TranscendanceLevel->setText(level);
}

void UIItemCard::Setup(const DropItemData& item) { Setup(item.itemDataBase, item.count); }

void UIItemCard::SetItemAmount(double count) { SetMaterialCount("×" + std::to_string(int64_t(count))); }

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
    highlight_.stop();
    if (!_bLoop && isActive())
        highlight_ = Timeline().ramp(0.6f, [this](float t) { m_EffectPanel->opacity = 4 * t * (1 - t); }).play(*this);
    if (auto* light = m_EffectPanel->get<Image>())
        light->colour = game().ResourcesManager()->GetRatingColor(rating_type);
}
