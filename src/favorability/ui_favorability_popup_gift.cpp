/*
 * Lists the goods in the caravan's cargo as cards, previews what the chosen amounts would add to
 * the friendship, and gives them. Setup rebuilds the cards; after that a changed amount leads to
 * SetupExpectGauge and a selected card to showBubble. The amounts live in the cards, and chosen()
 * collects them afresh for each preview and each gift. The selected good is kept as a pointer to
 * its data and not as a card, so the selection outlasts a rebuild.
 */
#include "favorability/ui_favorability_popup_gift.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "favorability/affection_header.h"
#include "favorability/ui_favorability_gift_item_card.h"
#include "favorability/ui_favorability_popup.h"
#include "story/illustration/illustration_control.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/button_behaviours.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_speechbubble.h"
#include "world/occupation/ui_occupation_map_popup.h"

using namespace engine;

COMPONENT(UIFavorabilityPopup_Gift);

void UIFavorabilityPopup_Gift::parts(Binder& b) {
    b("LeftPanel/Favorability", header_);
    b("BottomPanel/ItemListPanel/Title", title_);
    b("BottomPanel/ItemListPanel/ItemList", list_);
    b("BottomPanel/ItemListPanel/ItemList/Content", cards_);
    b("BottomPanel/ItemListPanel/EmptyPanel", emptyPanel_);
    b("BottomPanel/ItemListPanel/GiveButton", m_GiveGiftButton);
    b("BottomPanel/ItemListPanel/TradeButton", tradeButton_);
    b("BottomPanel/ItemListPanel/UISpeechbubble", m_UISpeechbubble);
}

void UIFavorabilityPopup_Gift::onCreated() {
    m_GiveGiftButton->clicked.add(this, [this] { OnClickGiveGiftButton(); });
    // This second route to the same handler does nothing while no amount is chosen, whereas the
    // plain click above always reaches the handler and its refusals.
    m_GiveGiftButton->node().need<UIButtonCtrl>().Setup(
        [this] { chosen().empty() ? void() : OnClickGiveGiftButton(); });
    tradeButton_->clicked.add(this, [this] { OnClickTardeButton(); });
}

void UIFavorabilityPopup_Gift::ShowPanel(const CharacterData& character, bool bStartPanelAnim) {
    // Cleared before the base class opens the panel, so that no good selected on an earlier visit
    // is carried over.
    m_CurTradeItemData = nullptr;
    FavorabilityPanel::ShowPanel(character, bStartPanelAnim);
}

void UIFavorabilityPopup_Gift::ClosePanel() {
    m_UISpeechbubble->Release();
    FavorabilityPanel::ClosePanel();
}

void UIFavorabilityPopup_Gift::Setup() {
    if (!friendship().rating() || !friendship().profile) return;
    // Has to be empty before the fill: each card takes the list's current size as its index and is
    // then appended, so the first gets 0 and the second 1. Leftover entries would shift these
    // numbers.
    m_SeletedGiftItemCardList.clear();
    fill<UIFavorabilityGiftItemCard>(*cards_, Friendship::cargo(), [this](auto& card, const Friendship::Gift& gift) {
        card.Setup(*m_CharacterData, gift.good, gift.count);
        card.OnChangeAmount = [this] { SetupExpectGauge(); };
        card.selected = [this, index = int(m_SeletedGiftItemCardList.size())] {
            OnClickFavorabilityGiftItemCard(index);
        };
        m_SeletedGiftItemCardList.push_back(&card);
    });
    list_->show(!m_SeletedGiftItemCardList.empty());
    emptyPanel_->show(m_SeletedGiftItemCardList.empty());
    // Both calls walk the finished card list, so they come after the fill.
    showBubble();
    SetupExpectGauge();
}

std::vector<Friendship::Gift> UIFavorabilityPopup_Gift::chosen() const {
    std::vector<Friendship::Gift> gifts;
    for (auto& card : m_SeletedGiftItemCardList)
        if (card->UseAmount > 0) gifts.push_back({card->m_TradeItemData, card->UseAmount});
    return gifts;
}

void UIFavorabilityPopup_Gift::SetupExpectGauge() {
    const Friendship mine = friendship();
    // Only a preview, nothing is given yet: 120 points with gifts worth 30 show the header as it
    // would be at 150.
    header_->preview(mine, mine.record.point + mine.pointsOf(chosen()));
    showState(m_GiveGiftButton->node(), possibleIf(!chosen().empty() && !mine.isComplete()));
}

void UIFavorabilityPopup_Gift::OnClickFavorabilityGiftItemCard(int idx) {
    if (idx < 0 || idx >= int(m_SeletedGiftItemCardList.size())) return;
    m_CurTradeItemData = m_SeletedGiftItemCardList[size_t(idx)]->m_TradeItemData;
    showBubble();
}

void UIFavorabilityPopup_Gift::showBubble() {
    // Hidden first and brought back only if a card holds the selected good. Once that good has
    // left the cargo no card matches, and the bubble stays away.
    m_UISpeechbubble->node().hide();
    tradeButton_->node().show(m_CurTradeItemData);
    for (auto& card : m_SeletedGiftItemCardList) {
        const bool selected = card->m_TradeItemData == m_CurTradeItemData;
        card->SetActiveSelected(selected);
        if (!selected) continue;
        const std::string points = plainNumber(friendship().pointsOf({{m_CurTradeItemData, 1}}));
        const std::string text =
            nameOf(m_CurTradeItemData->textcode_name) + "\n" + explanationOf("explain_increase_favorability", {points});
        const Rect place = card->node().screenRect();
        // Takes the top centre of the card from screen coordinates into those of the bubble's
        // parent, in which the bubble is placed.
        const Vec2 above = m_UISpeechbubble->node().parent()->matrix().inverse() * Vec2{place.center().x, place.top()};
        m_UISpeechbubble->say(text, Speech::Dark, above, 0);
        m_UISpeechbubble->SetCaptionTextAnchor(Align::Left);
        // It opens to the right of its card, or that of the first card would leave the screen.
        m_UISpeechbubble->SetArrowPositionLeft();
        Node& bubble = m_UISpeechbubble->node();
        // Moves right by half the bubble's width less 30, so one that is 200 wide moves by 70.
        bubble.setPosition(bubble.position() + Vec2{bubble.size().x / 2 - 30, 0});
    }
    title_->show(!m_UISpeechbubble->node().isShown());  // the bubble would cover half of it
}

/// The overlay keeps its icon until it is released.
static void flashLevel(int level) {
    UIEffectPopup& overlay = *game().SubPopupPanel()->m_UIEffectPopup;
    overlay.ShowFadeInOut(0, 1, 0.f, [&overlay] { overlay.Release(); })
        ->ShowIconImage(E_RESOURCE_TYPE::E_Icon, "icon_heart")
        ->ShowIconText(std::to_string(level), 90);
}

void UIFavorabilityPopup_Gift::OnClickGiveGiftButton() {
    const Friendship mine = friendship();
    if (mine.isComplete()) return refuse(notificationOf("notice_max_favorability_level"));
    if (m_SeletedGiftItemCardList.empty()) return refuse(notificationOf("notice_not_have_gift available_item"));
    // Copied before the gift, because mine.record shows the new level as soon as give() has run.
    const int before = mine.record.level;
    const auto gifts = chosen();
    mine.give(gifts);
    if (mine.record.level != before) flashLevel(mine.record.level);
    // The gift changes the cargo, so the cards are built again with the counts that are left.
    Setup();
    if (m_CurTradeItemData && popup().IllustrationControl().CanDialogue())
        say(ECHARACTER_SCRIPT_TYPE::CST_FAVORABILITY_GIFT);
}

// Does nothing without a selected good, or when no town is found for the chapter that the good
// names.
void UIFavorabilityPopup_Gift::OnClickTardeButton() {
    const auto* town =
        m_CurTradeItemData
            ? game().DataManager()->GetOccupationChapterMapData(m_CurTradeItemData->attached_chapter_target_id)
            : nullptr;
    if (!town) return;
    auto& map = *game().SubPopupPanel()->m_UIOccupationMapPopUp;
    map.ShowTardePanel(town);
    // The map can close after this tab is gone or hidden, so the handle is tested first. A rebuild
    // then picks up what trading did to the cargo.
    map.m_OnClose.add([self = Part(this)] {
        if (self && self->isActive()) self->Setup();
    });
}
