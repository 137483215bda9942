#pragma once
#include "data/item_ids.h"
#include "world/minigames/mini_game.h"

namespace engine {
class Figure;
}
class PressArea;
class SweepGauge;

/// One potion for a ticket: the nearer the marker is to the middle at the touch, the later the potion's place in the
/// workshop's list.
class UIMiniGamePotionPopUp : public MiniGame {
  public:
    UIMiniGamePotionPopUp() : MiniGame(itemId::brewingTicket) {}

    /// With what the workshop offers now.
    void ShowPopup() override;
    /// An empty list opens nothing.
    void ShowPopup(const std::vector<const PotionItemData*>& potions);
    void ClosePopup() override;
    void MakingPotion();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    std::vector<const PotionItemData*> m_ExposedPotionList;
    float m_fMakingTimeLength = 1.5f;

    engine::Part<PressArea> touch_;
    engine::Part<SweepGauge> gauge_;
    engine::Part<engine::Figure> cauldron_;
    engine::Part<engine::Node> offer_;
};
