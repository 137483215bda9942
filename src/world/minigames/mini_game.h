#pragma once
#include "world/minigames/play_screen.h"

namespace engine {
class Text;
}

/// Base of the four minigames: no play without a ticket, the ticket is taken when the play starts, and the prize
/// is paid exactly once, also when the game closes the screen in the middle of a play (for a fight or a quest scene).
class MiniGame : public PlayScreen {
  public:
    /// Refuses without a ticket.
    void ShowPopup() override;
    void ClosePopup() override;
    /// A ticket has been taken and its prize is not yet on show.
    bool isPlaying() const { return m_bIngPlay; }

    void parts(engine::Binder& b) override;

  protected:
    explicit MiniGame(int ticket) : ticket_(ticket) {}

    /// Takes a ticket and locks the exit. False when a play is under way or there is no ticket.
    bool beginPlay();
    void payPrize();
    /// Pays the prize unless it is paid already, and shows it.
    void endPlay();

    DropItemData prize_;  ///< what the play has won so far

  private:
    bool checkTicket() const;
    void showTickets();

    const int ticket_;
    bool m_bIngPlay = false, owed_ = false;
    engine::Part<engine::Text> tickets_;
};
