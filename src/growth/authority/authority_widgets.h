#pragma once
// The parts of the authority tab.
#include "engine/tree/node.h"
#include "items/authority_slot.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;
class UIStatsInfo;

/// A card slot of a camp or battle style: its card, the empty look with a red dot, or its lock.
class UIEquippableItemPlayerTranscendenceJobSlot : public engine::Component {
  public:
    void Setup(const AuthoritySlot& slot);
    void SetSelectedPanel(bool selected) { m_SelectedPanel->show(selected); }
    void SetLockPanel(bool bIsLock) { m_LcokEquippedItemPanel->show(bIsLock); }
    const AuthoritySlotData* GetAuthoritySlotData() const { return slot_.row(); }
    bool CanActive() const { return slot_.isOpen(); }
    engine::Button& GetButton() const { return *m_ItemBtn; }

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Button> m_ItemBtn;
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Node> m_NonEquippedItemPanel, m_LcokEquippedItemPanel, m_SelectedPanel;
    engine::Part<engine::Text> stage_;
    AuthoritySlot slot_;
};

/// A card with its name and its bonus, or dashes for none.
class AuthorityCardInfo : public engine::Component {
  public:
    void Setup(const DemonSoldierCardItemData* card);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIItemCard> card_;
    engine::Part<engine::Text> name_;
    engine::Part<UIStatsInfo> bonus_;
};
