#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"
#include "favorability/friendship.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// A trade good of the cargo on the gift tab. A touch selects it, holding it adds pieces, and the minus button
/// takes them back.
class UIFavorabilityGiftItemCard : public engine::Component {
  public:
    void Setup(const CharacterData& character, const TradeItemData* good, int originCount);
    void ReleaseCard();
    void SetActiveSelected(bool on) { m_SeletedPanel->show(on); }
    void OnCardButtonCtrlPointerDown() { choose(UseAmount + 1); }
    void OnCancelButtonCtrlPointerDown() { choose(UseAmount - 1); }

    const TradeItemData* m_TradeItemData = nullptr;
    int UseAmount = 0;
    std::function<void()> OnChangeAmount, selected;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void choose(int amount);
    void showAmounts();

    engine::Part<engine::Button> cancelButton_;
    engine::Part<engine::Node> m_SeletedPanel, m_FavoriteItemTR;
    engine::Part<engine::Image> icon_;
    engine::Part<engine::Text> m_AmountText, chosenText_;
    int m_iOriginAmount = 0;
};
