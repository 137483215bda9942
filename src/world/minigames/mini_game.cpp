/*
 * Guards the ticket and the prize of a minigame. ShowPopup merely checks for a ticket, beginPlay
 * takes it, and the prize is paid by endPlay or, if the screen closes first, by ClosePopup.
 */
#include "world/minigames/mini_game.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"

void MiniGame::parts(engine::Binder& b) {
    PlayScreen::parts(b);
    b("Tickets/Value", tickets_);
}

bool MiniGame::checkTicket() const { return Purchase{.cost = Cost::item(ticket_, 1)}.check(); }

void MiniGame::showTickets() {
    const UserDetailItemData* held = game().ItemManager()->GetUserDetailItemData(ticket_);
    tickets_->setText("x" + std::to_string(held ? held->count : 0));
}

void MiniGame::ShowPopup() {
    if (isOpen() || !checkTicket()) return;
    PlayScreen::ShowPopup();
    showTickets();
}

void MiniGame::ClosePopup() {
    payPrize();
    m_bIngPlay = false;
    PlayScreen::ClosePopup();
}

bool MiniGame::beginPlay() {
    // A play under way is tested first, so a second call does not cost another ticket.
    if (m_bIngPlay || !Purchase{.cost = Cost::item(ticket_, 1)}.complete()) return false;
    m_bIngPlay = owed_ = true;
    prize_ = {};
    lockExit(true);
    showTickets();
    return true;
}

void MiniGame::payPrize() {
    // The debt is cleared as it is read, so closing after endPlay() pays nothing more. An empty
    // prize is not added.
    if (std::exchange(owed_, false) && prize_.count > 0) game().ItemManager()->AddItem({prize_});
}

void MiniGame::endPlay() {
    payPrize();
    m_bIngPlay = false;
    showPrize(prize_);
}
