/*
 * Fills a store card from one Draw: title, EXP gain, price, pictures and whether its button looks
 * usable. Setup can be repeated at any time and is how the card refreshes itself when a free
 * draw's cool-down ends.
 */
#include "stores/draws/ui_item_box_card.h"

#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"

using namespace engine;

COMPONENT(UIItemBoxCard);

void UIItemBoxCard::parts(Binder& b) {
    b("PurchaseButton", m_PurchaseButton);
    b("PurchaseButton/Face/Words/Text", m_PriceText);
    b("PurchaseButton/Face/Words/Icon", m_PriceIcon);
    b("TitleText", m_TitleText);
    b("SubTitleText", m_SubTitleText);
    b("BoxPictures", m_BoxPictures);
    b("BlockPanel", m_BlockPanel);
    b("BlockPanel/Time", m_BlockTime);
}

void UIItemBoxCard::Setup(const Draw& draw) {
    // Stored first, because BoxItemData() and IngFreeItemBoxReset() below read the member and not
    // the parameter.
    draw_ = draw;
    const auto& box = *BoxItemData();
    const std::string amount = std::to_string(draw.amount());
    const std::string extra = draw.extra() > 0 ? " +" + std::to_string(draw.extra()) : "";
    // The bonus follows the translated text: an amount of 10 with 2 extra ends in " +2", and
    // without extra nothing is added.
    m_TitleText->setText(ownText(draw.isFree() ? "무료 소환 {0}회" : "소환\n{0}회", {amount}) + extra);
    m_SubTitleText->setText(ownText("소환 경험치 +{0}", {amount}));
    const DropItemData price = draw.price();
    const bool isTicket = price.itemDataBase->item_type != EITEM_TYPE::IT_GOODS;
    m_PriceIcon->setSprite(iconOf(price.itemDataBase->icon_name));
    // A price in tickets reads "x3", one in goods just "3".
    m_PriceText->setText(draw.isFree() ? ownText("FREE") : (isTicket ? "x" : "") + plainNumber(price.count));

    // Indexed by the option, so there must be one picture for each of the `Draw::options`, the
    // free draw first.
    const std::string pictures[] = {box.icon_name, box.icon_name_1, box.icon_name_5, box.icon_name_10};
    // The more is drawn, the higher the heap.
    const std::vector heap(size_t(std::max(1, draw.option)), iconOf(pictures[draw.option]));
    fill(*m_BoxPictures, heap, [](Node& piece, const Sprite* sprite) { piece.get<Image>()->setSprite(sprite); });

    m_BlockPanel->show(IngFreeItemBoxReset());
    // A free draw depends on its cool-down alone, the others on what the player can pay.
    showState(m_PurchaseButton->node(), draw.isFree() ? possibleIf(!draw.rests()) : affordableIf(draw.isAffordable()));
    // When the countdown ends, the card sets itself up again, which removes the block and enables
    // the button.
    if (draw.rests()) m_BlockTime->until(draw.restsUntil(), 3, [this] { Setup(draw_); });
}
