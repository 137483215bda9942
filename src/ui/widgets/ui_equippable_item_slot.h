#pragma once
#include "engine/tree/node.h"
#include "save/worn.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
class UIItemCard;
struct UserDetailTranscendanceData;

/// An equipment slot: the worn item, or the outline of what belongs there. A red dot shows that the player owns a
/// better item.
class UIEquippableItemSlot : public engine::Component {
  public:
    engine::Button& GetButton() const;

    /// Shows what is worn there, read from the saved game.
    void Setup(const SlotAddress& place);
    /// Only the outline of what belongs there.
    void SetupEmpty(const SlotAddress& place);
    void SetNonEquipped();
    /// Shows the slot's transcendence level, which is independent of the worn item.
    void SetupTranscendance(int level);
    /// The same mark, with the level of one of the fairy's lines.
    void SetupFairyTranscendance(EFAIRY_TRANSCENDANCE_TYPE line);

    const SlotAddress& place() const { return place_; }
    int SubItemType() const { return place_.slot; }
    /// None when the place is empty.
    const UserDetailItemData* GetUserDetailItemData() const;
    const ItemDataBase* GetItemData() const;
    /// Of one of the hero's ten slots; none for other places.
    const UserDetailTranscendanceData* GetUserDetailTranscendanceData() const;

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    engine::Part<engine::Node> m_EquippedItemPanel, m_NonEquippedItemPanel, m_RedDotTR;
    engine::Part<engine::Image> m_NonEquippedMainIconImage;
    engine::Part<UIItemCard> m_UIItemCard;
    SlotAddress place_{0, EITEM_TYPE::IT_NONE, -1};
};

/// The icon that stands for what belongs in that place.
std::string outlineOf(const SlotAddress& place);
