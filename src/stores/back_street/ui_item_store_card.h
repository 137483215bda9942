#pragma once
#include "engine/tree/node.h"
#include "items/purchase/purchase.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class CostView;
class UIItemCard;
struct UserDetailStoreItemData;

/// The back street's "not enough" text for a coin.
std::string notEnoughOf(EGOODS_TYPE coin);

/// One product on a shelf of the back street. It can be bought once.
class UIItemStoreCard : public engine::Component {
  public:
    void Setup(const UserDetailStoreItemData* record);
    void OnClickPurchase();
    /// Buys it without the question.
    void CallBackPurchaseItem();
    /// Shows it as bought.
    void PurchasedItem() { showBought(true); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    UserDetailStoreItemData* record() const;
    Purchase purchase();
    void onBought();
    void showBought(bool bought);

    // The same item can be on several shelves, so the record is identified by coin and index, not by id.
    EGOODS_TYPE coin_{};
    size_t place_ = 0;
    const ItemDataBase* m_ItemDataBase = nullptr;
    engine::Part<engine::Text> m_NameText;
    engine::Part<UIItemCard> m_ItemCard;
    engine::Part<engine::Button> m_PurchaseButton;
    engine::Part<CostView> price_;
    engine::Part<engine::Node> m_PurchasedPanel;
};
