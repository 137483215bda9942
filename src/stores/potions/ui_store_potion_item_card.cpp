/*
 * Works out what a potion sells for and shows it on a card. SetupData() ties the card to a potion,
 * and Setup() can then be repeated to read the owned amount and the current price change again.
 * The public fields hold the last values read, and the workshop popup uses them for its sale.
 */
#include "stores/potions/ui_store_potion_item_card.h"

#include <cmath>

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIStorePotionItemCard);

float potionPrice(float basePrice, float change, int count) {
    // Rounding comes after multiplying: a base price of 10 with a change of 0.25 is 12.5, so one
    // potion gives 12 but three give 38.
    return std::nearbyint((basePrice + basePrice * change) * float(count));
}

void UIStorePotionItemCard::parts(Binder& b) {
    b("CardButton", m_CardButton);
    b("UIItemCard", m_ItemCard);
    b("Price/Text", m_PriceText);
    b("VarianceText", m_VarianceText);
    b("SelectedImage", m_SelectedImage);
}

void UIStorePotionItemCard::SetupData(const PotionItemData& potion) {
    m_PotionItemData = &potion;
    Setup();
}

void UIStorePotionItemCard::Setup() {
    if (!m_PotionItemData) return;
    CurAmount = int(Cost::owned(*m_PotionItemData));
    CurPrice = m_PotionItemData->price;
    m_ItemCard->Setup(m_PotionItemData, CurAmount);
    const auto* exchange = game().UserManager()->m_UserMiniGameData.GetPotionStoreExchangeData(m_PotionItemData->id);
    // A potion without an exchange record sells at its base price.
    SetVariance(exchange ? exchange->price_exchange_amount : 0);
}

void UIStorePotionItemCard::SetVariance(float change) {
    // The change must be stored first, because GetSalePrice() on the next line reads it.
    CurVariance = change;
    m_PriceText->setText(plainNumber(GetSalePrice(1)));
    // A change of 0.1 is handed on as 10 with "▲ +" in front, and exactly 0 shows "--".
    m_VarianceText->setText(change == 0 ? "--" : (change > 0 ? "▲ +" : "▼ ") + exactPercent(double(change) * 100));
    m_VarianceText->colour = Colour::hex(change > 0 ? "FF7A70" : change < 0 ? "6FB8FF" : "7FE6B0");
}

double UIStorePotionItemCard::GetSalePrice(int count) {
    // The total is also kept in `CurCaluPrice`, so that field holds the most recent request,
    // whatever its count.
    return CurCaluPrice = potionPrice(CurPrice, CurVariance, count);
}

void UIStorePotionItemCard::SetActiveSeleted(bool on) { m_SelectedImage->show(on); }
const std::string& UIStorePotionItemCard::GetPriceTextValue() const { return m_PriceText->text(); }
