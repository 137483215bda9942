#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
struct MagicStoneSetEffectData;
struct UserDetailMagicStoneData;
class UIItemCard;

/// One of the player's magic stones with what it gives, and a mark while it sits in a socket.
class UIMagicStoneCard : public engine::Component {
  public:
    void SetUp(const UserDetailMagicStoneData& stone);
    int subId() const { return subId_; }
    std::function<void()> touched;
    void SetActiveSelected(bool on) { selected_->show(on); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIItemCard> m_UIItemCard;
    engine::Part<engine::Text> nameText_;
    engine::Part<engine::Node> lines_, selected_;
    int subId_ = 0;
};

/// A stone in the synthesis list or on the circle. Its child "Chosen" shows in which place it was picked.
class UIMagicStoneItemSlot : public engine::Component {
  public:
    /// Without a stone the slot is empty.
    void SetUp(const UserDetailMagicStoneData* stone);
    void SetActiveEquipped(bool on, int number);
    std::function<void()> touched, cancelled;

    void onCreated() override;
};

/// A `UIMagicStoneCard` in the list of synthesis results.
class UIMagicStoneInforamtionCard : public engine::Component {
  public:
    void SetUp(const UserDetailMagicStoneData& stone) { node().get<UIMagicStoneCard>()->SetUp(stone); }
    /// Lights the card up and lets the light fade.
    void highlight();
};

/// A magic stone set: its bonuses, and how many stones of each rating it needs.
class UIMagicStoneSetEffectInformationCard : public engine::Component {
  public:
    void Setup(const MagicStoneSetEffectData& row);
    void SetupActiveSetEffect() { active_->show(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> nameText_, explainText_;
    engine::Part<engine::Node> stats_, marks_, active_;
};

/// Writes what a set gives into rows of stats.
void showSet(engine::Node& rows, const MagicStoneSetEffectData& row);
