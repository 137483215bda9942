#pragma once
#include "engine/tree/node.h"
#include "stores/draws/draw.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class Countdown;

/// One way to draw from the box of the current tab, with its price. The free one counts down until it can be used
/// again.
class UIItemBoxCard : public engine::Component {
  public:
    void Setup(const Draw& draw);
    const Draw& draw() const { return draw_; }
    const ::BoxItemData* BoxItemData() const { return draw_.box->row(); }
    int BoxIdx() const { return draw_.option; }
    /// The ticket or the ruby.
    const ItemDataBase* PurchaseItemData() const { return draw_.price().itemDataBase; }
    bool IngFreeItemBoxReset() const { return draw_.rests(); }
    engine::Button& PurchaseButton() { return *m_PurchaseButton; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_PurchaseButton;
    engine::Part<engine::Text> m_TitleText, m_SubTitleText, m_PriceText;
    engine::Part<engine::Image> m_PriceIcon;
    engine::Part<engine::Node> m_BoxPictures, m_BlockPanel;
    engine::Part<Countdown> m_BlockTime;
    Draw draw_;
};
