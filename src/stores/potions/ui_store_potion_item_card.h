#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;
struct PotionItemData;

/// What the workshop pays for `count` potions whose price has moved by `change` (0.1 is +10 %). The total is rounded
/// once, half to even.
float potionPrice(float basePrice, float change, int count);

/// A potion in the workshop: how many the player has, what one fetches now, and how that has changed.
class UIStorePotionItemCard : public engine::Component {
  public:
    const PotionItemData* m_PotionItemData = nullptr;
    float CurPrice = 0, CurVariance = 0, CurCaluPrice = 0;
    int CurAmount = 0;

    void SetupData(const PotionItemData& potion);
    void Setup();
    void SetVariance(float change);
    double GetSalePrice(int count);
    void SetActiveSeleted(bool on);
    const std::string& GetPriceTextValue() const;
    engine::Button& GetCardButton() const { return *m_CardButton; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_CardButton;
    engine::Part<UIItemCard> m_ItemCard;
    engine::Part<engine::Text> m_PriceText, m_VarianceText;
    engine::Part<engine::Node> m_SelectedImage;
};
