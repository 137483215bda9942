/*
 * Builds a small card from hidden pieces: the Show methods reveal them and return the card, so
 * calls can be chained. Pieces add up until Release hides them all, so a card that is reused has
 * to be released first, as UIRewardCard does before each reward.
 */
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
    b("Top/TopText", m_TopText);
    b("Center/CenterText", m_CenterText);
    b("Bottom/BottomText", m_BottomText);
    // Optional: a card without it can carry only the picture and the texts, and ShowItemCard must
    // not be given an item there.
    b.maybe("UIItemCard", m_UIItemCard);
}

void UIIconCard::Init() {
    constexpr float fullWidth = 128;
    // The Show methods call this as well, so a card filled before onCreated is not wiped when that
    // runs.
    if (std::exchange(m_bInitialized, true)) return;
    // A top text of size 20 on a card 96 wide becomes 20 * 96 / 128 = 15, and all three texts take
    // that size.
    const float size = std::trunc(m_TopText->size() * node().size().x / fullWidth);
    for (Text* text : {m_TopText.get(), m_CenterText.get(), m_BottomText.get()}) text->setSize(size);
    Release();
}

Button& UIIconCard::Button() { return node().need<engine::Button>(); }

void UIIconCard::Release() {
    for (Text* text : {m_TopText.get(), m_CenterText.get(), m_BottomText.get()}) text->node().hide();
    m_IconImage->node().hide();
    if (m_UIItemCard) m_UIItemCard->node().hide();
}

UIIconCard* UIIconCard::ShowIconImage(E_RESOURCE_TYPE _resourceType, const std::string& _spriteName) {
    Init();
    m_IconImage->node().show();
    m_IconImage->setSprite(game().ResourcesManager()->GetSprite(_resourceType, _spriteName));
    return this;
}

/// A text is as large as its words, and stands inside its parent's box.
UIIconCard* UIIconCard::write(Text& text, const std::string& words, TextAnchor anchor) {
    constexpr Align aligns[] = {Align::Left, Align::Center, Align::Right};
    // MiddleRight is 5, so column 2 and row 1 give the place (1, 0.5); rows count down from the
    // top while y counts up.
    const int column = int(anchor) % 3, row = int(anchor) / 3;
    const Vec2 place{float(column) / 2, 1 - float(row) / 2};
    Init();
    text.node().show();
    text.setText(words);
    text.setAlign(aligns[column]);
    // Has to follow setText, because the size read here depends on the words.
    text.node().setAnchors({place, place, place, text.node().size()});
    text.node().setPosition({});
    return this;
}
UIIconCard* UIIconCard::ShowTopText(const std::string& strText, TextAnchor textAnchor) {
    return write(*m_TopText, strText, textAnchor);
}
UIIconCard* UIIconCard::ShowCenterText(const std::string& strText, TextAnchor textAnchor) {
    return write(*m_CenterText, strText, textAnchor);
}
UIIconCard* UIIconCard::ShowBottomText(const std::string& strText, TextAnchor textAnchor) {
    return write(*m_BottomText, strText, textAnchor);
}

UIIconCard* UIIconCard::ShowItemCard(const ItemDataBase* itemDataBase) {
    if (!itemDataBase) return this;
    Init();
    node().show();
    m_UIItemCard->node().show();
    m_UIItemCard->Setup(itemDataBase);
    return this;
}
UIIconCard* UIIconCard::ShowItemCard(const ItemDataBase* itemDataBase, double count) {
    ShowItemCard(itemDataBase);
    // Has to come second, since the plain setup hides the amount again.
    if (itemDataBase) m_UIItemCard->Setup(itemDataBase, count);
    return this;
}
UIIconCard* UIIconCard::showOwnedItemCard(const ItemDataBase* itemDataBase) {
    ShowItemCard(itemDataBase);
    // No record is passed, so the item card looks up the player's own.
    if (itemDataBase) m_UIItemCard->Setup(itemDataBase, nullptr, true);
    return this;
}

void UIIconCard::SetColor(Colour _color) { m_IconImage->colour = _color; }

void UIRewardCard::parts(Binder& b) {
    b("UIIconCard", m_UIIconCard);
    b("FirstReward", m_FirstRewardTR);
}

void UIRewardCard::SetRewardItem(const ItemDataBase* itemData, bool bFirst) {
    // With a null item the card stays blank after this, because ShowItemCard then returns early.
    m_UIIconCard->Release();
    m_UIIconCard->ShowItemCard(itemData);
    SetActiveFirstReward(bFirst);
}
void UIRewardCard::SetRewardItem(const DropItemData& dropItemData, bool bFirst) {
    m_UIIconCard->Release();
    m_UIIconCard->ShowItemCard(dropItemData.itemDataBase, dropItemData.count);
    SetActiveFirstReward(bFirst);
}
void UIRewardCard::SetRewardSkillPoint(int iPoint, bool bFirst) {
    m_UIIconCard->Release();
    m_UIIconCard->ShowIconImage(E_RESOURCE_TYPE::E_Icon, "icon_skillpoint")
        ->ShowBottomText(std::to_string(iPoint), TextAnchor::MiddleRight);
    SetActiveFirstReward(bFirst);
}
