/*
 * Fills the cards of the trade screen from the table rows and from `TradeManager`, which supplies
 * level, price and price change. The good's card and the cargo slot first empty themselves and
 * then show what the new content needs, so nothing of an earlier use remains. They keep a pointer
 * to the row, and null there means an empty card. The price card keeps no data and has to be set
 * up again when prices change.
 */
#include "world/trade/trade_cards.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"
#include "world/occupation/occupation_manager.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(UITradeItemCard);
COMPONENT(UICaravanInventorySlot);
COMPONENT(UITownTradePriceCard);

static const TradeManager& trade() { return *game().TownManager()->TradeManager(); }

// 999.5 is still written in plain form, 1500 with `numberText`.
std::string coinText(double coins) { return coins < 1000 ? plainNumber(coins) : numberText(coins, Measure::Amount); }

// --- a town's good ---

void UITradeItemCard::parts(Binder& b) {
    b("", m_CardBtn);
    b("FrameImage", m_FrameImaege);
    b("IconImage", m_IconImage);
    b("TradeLevelText", m_ItemTradeLevelText);
    b("ItemCountText", m_ItemCountText);
    b("SelectedImage", m_Selected);
    b("LockPanel", m_LockPanel);
}

bool UITradeItemCard::IsLock() const {
    // An empty card is never locked. A good that requires level 3 is locked at level 2 and free at
    // level 3.
    return m_TradeItemData && trade().level() < m_TradeItemData->require_trade_level;
}

void UITradeItemCard::SetEmptyCard() {
    m_TradeItemData = nullptr;
    // Hides the selection, lock and count too, so whoever fills the card has to show each piece
    // again. The card's own node, which carries the button, stays.
    for (Node* piece : node().children()) piece->hide();
}

void UITradeItemCard::SetUp(const TradeItemData& good) {
    SetEmptyCard();
    m_TradeItemData = &good;
    m_FrameImaege->colour = Colour::hex(good.is_specialties ? "#623D2F" : "#FFB600");
    m_IconImage->setSprite("icon/" + good.icon_name);
    m_ItemTradeLevelText->setText("Lv." + std::to_string(good.require_trade_level));
    for (Node* piece : {&m_FrameImaege->node(), &m_IconImage->node(), &m_ItemTradeLevelText->node()}) piece->show();
}

// The shorter overload hides everything first and sets the row that `IsLock` reads, so count and
// lock must come after it.
void UITradeItemCard::SetUp(const TradeItemData& good, int stock) {
    SetUp(good);
    SetupCount(stock);
    m_LockPanel->show(IsLock());
}

void UITradeItemCard::SetupCount(int count) {
    m_ItemCountText->node().show();
    m_ItemCountText->setText(std::to_string(count));
}

// --- a cargo slot ---

void UICaravanInventorySlot::parts(Binder& b) {
    b("", m_SlotBtn);
    b("IconImage", m_IconImage);
    b("NameText", m_NameText);
    b("AmountText", m_AmountText);
    b("SelectedImage", m_SelectedTR);
    b("Lock", lock_);
}

// Leaves lock, opacity and usability alone; those belong to `SetActiveSlot`.
void UICaravanInventorySlot::SetupEmpty() {
    m_UserCaravanSlotData = {};
    m_TradeItemData = nullptr;
    m_NameText->setText("");
    m_AmountText->setText("");
    m_IconImage->node().hide();
    SetActiveSelected(false);
}

void UICaravanInventorySlot::Setup(const UserCaravanSlotData& slot) {
    // This clears the card's own copy before `slot` is read, so `slot` must not be a reference
    // from `GetUserCaravanSlotData`.
    SetupEmpty();
    m_UserCaravanSlotData = slot;
    m_TradeItemData = game().DataManager()->serializableTradeItemData.find(slot.target_item_id);
    // If the id has no row the card looks empty, yet the copy of the slot is kept.
    if (!m_TradeItemData) return;
    m_NameText->setText(nameOf(m_TradeItemData->textcode_name));
    m_AmountText->setText(std::to_string(slot.target_item_count));
    m_IconImage->setSprite("icon/" + m_TradeItemData->icon_name);
    m_IconImage->node().show();
}

void UICaravanInventorySlot::SetActiveSlot(bool on) {
    m_SlotBtn->setUsable(on);
    lock_->show(!on);
    node().opacity = on ? 1 : 0.45f;
}

// --- another town's price ---

void UITownTradePriceCard::parts(Binder& b) {
    b("AttachTown", m_AttachTownImage);
    b("Town", town_);
    b("Price", price_);
    b("Change", change_);
}

void UITownTradePriceCard::Setup(const OccupationChapterMapData& town, const TradeItemData& good) {
    const ResourcesManager& colours = *game().ResourcesManager();
    // A fraction, hence the factor of 100 below: 0.23 is shown as 23 percent. `salePrice` uses the
    // same change, so both texts agree.
    const double change = trade().priceChange(good, town.id);
    town_->setText(townName(&town));
    price_->setText(coinText(trade().salePrice(good, town.id)));
    change_->setText(changeText(100 * change, Measure::Percent));
    // A rise is red, as on Korean and Japanese stock exchanges.
    change_->colour = change < 0 ? colours.RiseColor : change > 0 ? colours.SystemColor : Colour();
    m_AttachTownImage->colour = Colour::hex(OccupationManager::isLiberated(town.id) ? "4FA9EE" : "F0413E");
}
