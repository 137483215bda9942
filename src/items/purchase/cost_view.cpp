/*
 * Draws one card for each part of a cost and redraws them when an owned amount changes. Show()
 * copies the parts, draw() notes the amounts it found, and onFrame() compares those with the save.
 * Records picked out of the bag are not drawn.
 */
#include "items/purchase/cost_view.h"

#include "core/resources_manager.h"
#include "core/utils.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(CostView);

static const Colour enough = Colour::hex("FFF3DA"), tooLittle = Colour::hex("FF7A70");

void CostView::settings(Settings& s) { s("owned", showsOwned_); }

void CostView::Show(const Cost& cost) {
    parts_ = cost.parts;
    draw();
}

void CostView::onFrame() {
    // owned_ has one entry per part in the same order, because Show() calls draw() as soon as it
    // has replaced parts_.
    for (size_t i = 0; i < parts_.size(); i++)
        if (owned_[i] != Cost::owned(*parts_[i].itemDataBase)) return draw();
}

void CostView::draw() {
    owned_.clear();
    for (const DropItemData& part : parts_) owned_.push_back(Cost::owned(*part.itemDataBase));
    fill(node(), parts_, [this](Node& card, const DropItemData& part) {
        const ItemDataBase& item = *part.itemDataBase;
        const double owned = Cost::owned(item);
        auto number = [](double count) {
            return count < 10000 ? plainNumber(std::floor(count)) : UtilsClass::DoubleToString(count);
        };
        Text& text = *card.find("Text")->get<Text>();
        // Owned is rounded down and the price up, so 1.5 against 1.8 reads "1/2". The colour below
        // compares the unrounded amounts.
        text.setText((showsOwned_ ? number(owned) + "/" : "") + number(std::ceil(part.count)));
        text.colour = owned < part.count ? tooLittle : enough;
        // A pattern may have an item card in place of the icon; a touch on it tells about the item.
        if (auto* itemCard = card.first<UIItemCard>()) return itemCard->Setup(&item);
        card.find("Icon")->get<Image>()->setSprite(iconOf(item.icon_name));
    });
    // Only a view placed directly under a node named "Face" goes on to dim the button above it.
    if (node().parent()->name != "Face") return;
    // On a button, the whole button shows that it is too dear.
    bool isShort = false;
    for (size_t i = 0; i < parts_.size(); i++) isShort |= owned_[i] < parts_[i].count;
    node().above<Button>()->setDimmed(isShort);
}
