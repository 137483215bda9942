#include "ui/widgets/ui_icon_card.h"

#include "core/game_manager.h"
#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIIconCard);
COMPONENT(UIRewardCard);

void UIIconCard::parts(Binder& b) {
    b("IconImage", m_IconImage);
    b("TopText", m_TopText);
    b("CenterText", m_CenterText);
    b("BottomText", m_BottomText);
    b.maybe("UIItemCard", m_UIItemCard);
}

Button& UIIconCard::Button() { return node().need<engine::Button>(); }

void UIIconCard::Release() {
    for (Node* piece : node().children()) piece->hide();
}

UIIconCard* UIIconCard::ShowIconImage(E_RESOURCE_TYPE _resourceType, const std::string& _spriteName) {
    m_IconImage->node().show();
    m_IconImage->setSprite(game().ResourcesManager()->GetSprite(_resourceType, _spriteName));
    return this;
}

static void write(Text& text, const std::string& words, Align align) {
    text.node().show();
    text.setText(words);
    text.setAlign(align);
}
UIIconCard* UIIconCard::ShowTopText(const std::string& strText, Align align) {
    return write(*m_TopText, strText, align), this;
}
UIIconCard* UIIconCard::ShowCenterText(const std::string& strText, Align align) {
    return write(*m_CenterText, strText, align), this;
}
UIIconCard* UIIconCard::ShowBottomText(const std::string& strText, Align align) {
    return write(*m_BottomText, strText, align), this;
}

UIIconCard* UIIconCard::ShowItemCard(const ItemDataBase* itemDataBase) {
    if (!itemDataBase) return this;
    node().show();
    m_UIItemCard->node().show();
    m_UIItemCard->Setup(itemDataBase);
    return this;
}
UIIconCard* UIIconCard::ShowItemCard(const ItemDataBase* itemDataBase, double count) {
    ShowItemCard(itemDataBase);
    if (itemDataBase) m_UIItemCard->Setup(itemDataBase, count);
    return this;
}
UIIconCard* UIIconCard::showOwnedItemCard(const ItemDataBase* itemDataBase) {
    ShowItemCard(itemDataBase);
    if (itemDataBase) m_UIItemCard->Setup(itemDataBase, nullptr, true);
    return this;
}

void UIIconCard::SetColor(Colour _color) { m_IconImage->colour = _color; }

void UIRewardCard::parts(Binder& b) {
    b("UIIconCard", m_UIIconCard);
    b("FirstReward", m_FirstRewardTR);
}

void UIRewardCard::SetRewardItem(const ItemDataBase* itemData, bool bFirst) {
    m_UIIconCard->ShowItemCard(itemData);
    SetActiveFirstReward(bFirst);
}
void UIRewardCard::SetRewardItem(const DropItemData& dropItemData, bool bFirst) {
    m_UIIconCard->ShowItemCard(dropItemData.itemDataBase, dropItemData.count);
    SetActiveFirstReward(bFirst);
}
void UIRewardCard::SetRewardSkillPoint(int iPoint, bool bFirst) {
    m_UIIconCard->ShowIconImage(E_RESOURCE_TYPE::E_Icon, "icon_skillpoint")
        ->ShowBottomText(std::to_string(iPoint), Align::Right);
    SetActiveFirstReward(bFirst);
}
