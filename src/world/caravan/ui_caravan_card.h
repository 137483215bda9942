#pragma once
#include "data/items.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;

/// A wagon of the garage: what it carries, and what it takes to get it.
class UICaravanCard : public engine::Component {
  public:
    void SetupData(const CaravanItemData& wagon);
    void Setup();
    void SetActiveSeleted(bool on) { m_SeletedImage->show(on); }

    const CaravanItemData& CaravanItem() const { return *m_CaravanItemData; }
    bool Equipped() const;
    bool HasItem() const;
    /// It is owned, or the trade level allows to buy it.
    bool UnLocked() const;
    engine::Button& button() const { return *m_CardBtn; }

    void parts(engine::Binder& b) override;

  private:
    void SetupItemInfos();
    engine::Part<engine::Button> m_CardBtn;
    engine::Part<engine::Text> m_NamText, level_, price_, weight_, slots_, speed_;
    engine::Part<engine::Node> m_EquippedText, m_SeletedImage, m_LockPanel;
    engine::Part<UIItemCard> m_ItemCard;
    const CaravanItemData* m_CaravanItemData = nullptr;
};
