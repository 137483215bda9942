/*
 * Shows rewards and short messages as cards that fade away by themselves. `UIEventNotice` owns no
 * queue: the order of the child nodes is the queue, and `next` takes the card whose turn it is.
 * Both kinds of `ShowCard` go through `begin`, which fills the texts, sizes the plate and starts
 * the fade.
 */
#include "battle/hud/main/ui_event_notice.h"

#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIEventNotice);
COMPONENT(UIEventNoticeCard);

void UIEventNoticeCard::parts(Binder& b) {
    b("Content", m_contentTR);
    b("Content/UIItemCard", m_UIItemCard);
    b("Content/Text/NameText", m_nameText);
    b("Content/Text/ExplainText", m_explainText);
    b("Content/Text/CountText", m_CountText);
}

void UIEventNoticeCard::begin(const std::string& name, const std::string& explanation, const std::string& count) {
    m_nameText->setText(name);
    m_explainText->setText(explanation);
    m_CountText->setText(count);
    // A sentence needs more room than an amount: its plate reaches out to the right.
    Anchors plate = m_contentTR->anchors();
    plate.size.x = explanation.empty() ? 0 : 300;
    // Has to come before `showAndFade`, which derives the card's position from this width.
    m_contentTR->setAnchors(plate);
    showAndFade();
}

void UIEventNoticeCard::showAndFade() {
    node().show();
    // `t` runs from 0 to 1. Half the plate's width moves it to the right, so 300 gives 150;
    // halfway through, the card is half transparent and has risen by 12.5.
    auto fade = [this](float t) {
        m_contentTR->opacity = 1 - t;
        m_contentTR->setPosition({m_contentTR->anchors().size.x / 2, 25 * t});
    };
    // A reused card may be caught in mid-fade, so it is put back to full opacity and its starting
    // place. Its old timeline is stopped as well, or that would close the card too early.
    fade(0);
    showing_.stop();
    showing_ = Timeline().wait(1).ramp(0.25f, fade).call([this] { CloseCard(); }).play(*this);
}

void UIEventNoticeCard::ShowCard(const DropItemData& _dropItemData) {
    // The card has already been taken from the queue here, so without an item it is hidden rather
    // than left with its old content.
    if (!_dropItemData.itemDataBase) return CloseCard();
    begin("", "", changeText(_dropItemData.count, Measure::Amount));
    m_UIItemCard->node().show();
    m_UIItemCard->Setup(_dropItemData.itemDataBase);
    m_UIItemCard->ShowHideItemTierLevelPanel(false);
}

void UIEventNoticeCard::ShowCard(const std::string& _name, const std::string& _explain) {
    begin(_name, _explain, "");
    m_UIItemCard->node().hide();
}

void UIEventNoticeCard::CloseCard() { node().hide(); }

void UIEventNotice::parts(Binder& b) { b("Content", m_ContentTR); }

UIEventNoticeCard& UIEventNotice::next() {
    // The content node needs at least one child, and each child needs a `UIEventNoticeCard`.
    // Moving the card behind its siblings makes the next oldest one the first child.
    Node& oldest = *m_ContentTR->children().front();
    oldest.toFront();
    return *oldest.get<UIEventNoticeCard>();
}

void UIEventNotice::ShowEventNotice(const std::vector<DropItemData>& _itemDatas) {
    // Notices are dropped, not saved up, while the feed is inactive. A list longer than the number
    // of cards overwrites its own start: with 4 cards and 6 items, the first two are replaced at
    // once.
    if (!isActive()) return;
    for (const DropItemData& item : _itemDatas) next().ShowCard(item);
}

void UIEventNotice::ShowEventNotice(const std::string& logName, const std::string& logExplain) {
    if (isActive()) next().ShowCard(logName, logExplain);
}

void UIEventNotice::onDisabled() {
    for (Node* card : m_ContentTR->children()) card->hide();
}
