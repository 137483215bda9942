/*
 * Shows a draw's items as a grid whose cards appear in turn. Setup sizes the grid by the number of
 * cards and fills it with transparent ones; revealCards then makes them opaque one at a time and
 * raises m_OnComplete after the last.
 */
#include "stores/draws/ui_box_open_result_items_panel.h"

#include <span>

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(UIBoxOpenResultItemCard);
COMPONENT(UIBoxOpenResultItemsPanel);

// Items beyond this count get no card. It also bounds the reveal to about 50 * 0.05 = 2.5 seconds.
static constexpr size_t m_iDisplayMaxCount = 50;
static constexpr float m_fPerDisplayTimeDelay = 0.05f;

void UIBoxOpenResultItemCard::Setup(const ItemDataBase& item) {
    node().get<UIItemCard>()->Setup(&item);
    StopPariticle();
}

// Reads the item back from the card, so Setup must have run before.
void UIBoxOpenResultItemCard::SetRatingEffect() {
    UIItemCard& card = *node().get<UIItemCard>();
    const ERATING_TYPE rating = card.m_itemData->rating_type;
    card.ShowEffect(rating, false);
    if (rating == RT_A || rating == RT_S) PlayParticle(rating);
}

void UIBoxOpenResultItemCard::PlayParticle(ERATING_TYPE rating) {
    Node& rare = *node().find("Rare");
    rare.show();
    rare.find("Ring")->get<Image>()->colour = game().ResourcesManager()->GetRatingColor(rating);
    rare.find("Frame")->show(rating == RT_S);
}

void UIBoxOpenResultItemsPanel::Setup(const std::vector<const ItemDataBase*>& items) {
    const auto shown = std::span(items).first(std::min(m_iDisplayMaxCount, items.size()));
    Scroll& list = *node().get<Scroll>();
    node().show();
    // The fewer, the larger: two rows of six, three of seven, or a list that scrolls.
    const auto [scale, width] = shown.size() <= 12   ? std::pair{1.4f, 1100.f}
                                : shown.size() <= 21 ? std::pair{1.2f, 1270.f}
                                                     : std::pair{1.f, 1600.f};
    // Multiplied by their scales, the three widths come to 1540, 1524 and 1600, so the grid looks
    // about equally wide in each case.
    const Vec2 most{width, 660};
    node().setScale(scale);
    // The full size comes first because the width decides how many cards fit a row, and so the
    // content's height. That height then limits the grid below: content of 400 gives 400, content
    // of 900 stays at 660 and scrolls.
    node().setSize(most);
    fill<UIBoxOpenResultItemCard>(*list.content(), shown, [](auto& card, const ItemDataBase* item) {
        card.Setup(*item);
        // Transparent rather than hidden, so the card keeps its place in the layout while it
        // waits.
        card.node().opacity = 0;
    });
    node().setSize({most.x, std::min(most.y, list.content()->size().y)});
    list.toStart();
    run(revealCards(shown.size()));
}

Routine UIBoxOpenResultItemsPanel::revealCards(size_t count) {
    for (size_t i = 0; i < count; i++) {
        Node& card = *node().get<Scroll>()->content()->children()[i];
        card.opacity = 1;
        card.get<UIBoxOpenResultItemCard>()->SetRatingEffect();
        game().SoundManager()->PlayEffectSound("UI_open_item_Card", false);
        co_await seconds(m_fPerDisplayTimeDelay);
    }
    m_OnComplete();
}

// Listeners are dropped first, so a reveal that is cut short can't report completion to them.
void UIBoxOpenResultItemsPanel::ClosePanel() {
    m_OnComplete.clear();
    node().hide();
    OnClosePanel();
}
