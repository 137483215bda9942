#pragma once
#include "data/item_ids.h"
#include "world/minigames/mini_game.h"

namespace engine {
class Button;
class Motion;
}  // namespace engine

/// One pull for a ticket. The outcome is drawn first; the reels then stop on it one after the other. A jackpot pays
/// rubies, anything else gold.
class UISlotMachinePopup : public MiniGame {
  public:
    UISlotMachinePopup() : MiniGame(itemId::slotMachineTicket) {}

    /// The touch on the sign.
    void MinGamePlay() { StartSlot(); }
    void StartSlot();
    /// Decides where each reel stops; every play does so as it starts.
    void StopMachine();
    /// Makes the play under way a jackpot. No button offers it.
    void StopJackPotMachine();

    void Init() override;
    void Setup() override;
    void Release() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    struct Reel {
        int start, stop;  ///< positions on its strip
    };
    engine::Routine turnReels();
    /// False once the reel has stopped.
    bool placeReel(size_t index, float steps);

    std::vector<Reel> reels_;
    bool m_bJackPot = false;
    // A strip shows one of the positions from the top offset to the card index; the scene repeats its ends.
    int m_iCardIndexTopOffset = 1, m_iCardIndex = 7, m_TargetIdx = 3;
    int m_iLoopMultiply = 2;  ///< how many more turns each reel makes than the one before
    float m_fMoveTimeLength = 0.25f, m_SlotSize = 100, m_fRotationSpeed = 25;

    std::vector<engine::Part<engine::Node>> m_SlotParents;
    engine::Part<engine::Node> machine_, glow_;
    engine::Part<engine::Button> touchPanel_, lever_;
    engine::Part<engine::Motion> pull_;
};
