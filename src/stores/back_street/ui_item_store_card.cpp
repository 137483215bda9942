/*
 * Shows one record of the back street's stock as a card and sells it for that shelf's coin. Setup
 * resolves the record to an item and then keeps the coin and the index on the shelf instead of the
 * pointer, so record() looks the entry up again whenever it is needed. A click starts the sale
 * built by purchase(), while CallBackPurchaseItem completes the same sale directly. The sale's
 * last step is onBought, which marks the saved record, sends the list and redraws the card as
 * bought.
 */
#include "stores/back_street/ui_item_store_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost_view.h"
#include "save/user_manager.h"
#include "stores/offers.h"
#include "stores/store_keeper.h"
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIItemStoreCard);

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }

static std::string nameOfCoin(EGOODS_TYPE coin) {
    const ItemDataBase* goods = game().DataManager()->GetGoodsItemDataToGoodsType(coin);
    return goods ? nameOf(goods->textcode_name) : "";
}

std::string notEnoughOf(EGOODS_TYPE coin) { return nameOfCoin(coin) + ownText(" 재화가 부족 합니다."); }

/// A demon soldier card is sold with the rating of its record.
static const ItemDataBase* itemOf(const UserDetailStoreItemData& record) {
    const DataManager& data = *game().DataManager();
    const ItemDataBase* item = data.GetItemData(record.id);
    auto* card = dynamic_cast<const DemonSoldierCardItemDataBase*>(item);
    // A null item also fails the cast and is returned as null, which makes Setup hide the card.
    return card ? data.GetDemonSoldierCard(*card, record.rating_type) : item;
}

void UIItemStoreCard::parts(Binder& b) {
    b("NameText", m_NameText);
    b("UIItemCard", m_ItemCard);
    b("PurchaseButton", m_PurchaseButton);
    b("PurchaseButton/Face/Cost", price_);
    b("PurchasedPanel", m_PurchasedPanel);
}

void UIItemStoreCard::onCreated() {
    m_PurchaseButton->clicked.add(this, [this] { OnClickPurchase(); });
}

// Fetches the shelf anew and accepts the entry only while the index is inside it and the item id
// still matches. After the stock has changed it can return null, so test it before use, as both
// ways of buying do.
UserDetailStoreItemData* UIItemStoreCard::record() const {
    const auto shelf = saved().GetUserBackStreetStoreItemsToTargetGoods(coin_);
    return m_ItemDataBase && place_ < shelf.size() && shelf[place_]->id == m_ItemDataBase->id ? shelf[place_] : nullptr;
}

void UIItemStoreCard::Setup(const UserDetailStoreItemData* record) {
    m_ItemDataBase = record ? itemOf(*record) : nullptr;
    node().show(m_ItemDataBase);
    if (!m_ItemDataBase) return;
    coin_ = record->target_goods_type;
    const auto shelf = saved().GetUserBackStreetStoreItemsToTargetGoods(coin_);
    // The search compares addresses, so Setup needs the saved record itself and not a copy. A
    // record that isn't found gives place_ == shelf.size(), and record() then returns null.
    place_ = size_t(std::ranges::find(shelf, record) - shelf.begin());

    m_NameText->setKey(m_ItemDataBase->textcode_name);
    m_ItemCard->Setup(m_ItemDataBase);
    using enum EITEM_TYPE;
    // Other kinds keep whatever amount the item card drew in its own Setup.
    if (const EITEM_TYPE kind = m_ItemDataBase->item_type;
        kind == IT_COSTUME || kind == IT_ETC || kind == IT_FAIRY_RESEARCH)
        m_ItemCard->SetItemAmount(record->count);
    price_->Show(Cost::goods(coin_, record->price));
    showBought(record->purchased);
}

void UIItemStoreCard::showBought(bool bought) {
    m_PurchaseButton->setUsable(!bought);
    m_PurchasedPanel->show(bought);
}

// Needs a non-null record(), since count and price are read from it at once.
Purchase UIItemStoreCard::purchase() {
    const std::vector<DropItemData> goods{{m_ItemDataBase, double(record()->count)}};
    auto refusal = [this, goods]() -> std::string {
        // Checked again whenever the limit is asked. The copied goods are compared with the card's
        // present item, so a card that was set up with another product in the meantime refuses the
        // old sale as sold out.
        const bool isThere = record() && !record()->purchased && m_ItemDataBase == goods.front().itemDataBase;
        return isThere ? refusalWithoutRoom(goods) : "name_store_sold_out";
    };
    return {.limit = refusal,
            .cost = Cost::goods(coin_, record()->price),
            .whenShort = notEnoughOf(coin_),
            .goods = goods,
            .question = {.key = "notice_purchase_item_01",
                         .parameters = {nameOfCoin(coin_), plainNumber(record()->price)},
                         .items = {m_ItemDataBase}},
            .done = [this] { onBought(); }};
}

void UIItemStoreCard::OnClickPurchase() {
    if (record()) purchase().start();
}

void UIItemStoreCard::CallBackPurchaseItem() {
    if (record()) purchase().complete();
}

void UIItemStoreCard::onBought() {
    // Marked before send(), so the list is handed over with the purchase already in it.
    record()->purchased = true;
    saved().send({"BackStreetStoreItemDataList"});
    revealGoods("아이템 구매", {{m_ItemDataBase, double(record()->count)}});
    PurchasedItem();
    node().above<UIPopupBase>()->node().first<StoreKeeper>()->cheer();
}
