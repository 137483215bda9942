#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CostView;
class UICaravanCard;
class UIEquippableItemSlot;

/// The garage: the equipped wagon with its four parts and its stats, and the wagons to buy and equip.
class UIOccupationMapPopup_Caravan : public engine::Component {
  public:
    void ShowPopup();
    void Setup();
    void ClosePopup();

    void OnClickCaravanCard(int idx);
    void OnClickPurchaseCaravan();
    void OnClickEquipmentCaravan();
    void OnClickEquippableItemSlot(const UIEquippableItemSlot& slot);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showEquipped();
    void showButtons();

    engine::Part<engine::Button> touchPanel_, close_, purchase_, equip_;
    engine::Part<CostView> price_;
    engine::Part<engine::Image> wagon_;
    engine::Part<engine::Text> name_, explanation_;
    engine::Part<engine::Node> stats_, cardList_;
    std::vector<engine::Part<UIEquippableItemSlot>> m_EquippableItemSlots;  ///< by ECARAVAN_EQUIP_ITEM_TYPE
    std::vector<engine::Part<UICaravanCard>> m_UICaravanCards;
    engine::Part<UICaravanCard> m_SeletedCaravanCard;
};
