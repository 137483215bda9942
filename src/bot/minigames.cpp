// The guild's requests and the games of chance.
#include "bot/town.h"
#include "core/game_manager.h"
#include "data/item_ids.h"
#include "engine/widgets/button.h"
#include "items/item_manager.h"
#include "ui/navigation.h"
#include "ui/stack/ui_manager.h"
#include "world/guild/guild.h"

namespace bot {
namespace {

using namespace itemId;

// Plays the guild's requests and the games that cost a ticket. Both enter a house, start a game
// there and go on until its popup has closed, which whileOpen checks by name. The guild's errand
// covers all unfinished requests in one visit, while the ticket errand plays a single game.
constexpr const char *board = "UIAdventurersGuildPopup", *request = "UIAdventurersGuildPrograssPopup",
                     *luckyStore = "UILuckyStorePopup", *workshop = "UIPotionStorePopup";

std::function<bool()> whileOpen(const char* popup) {
    return [popup] { return game().UIManager()->find(popup)->isOpen(); };
}

// A box that can still be pressed counts as shut, so repeated calls go through the boxes in order.
// With none left it returns nullptr.
engine::Node* shutBox() {
    for (engine::Node* box : findControl(request, "Boxes")->children())
        if (box->get<engine::Button>()->usable) return box;
    return nullptr;
}

Step play(const AdventurersGuildData& row) {
    switch (row.adventurers_guild_type) {
        using enum EADVENTURERS_GUILD_TYPE;
        case AGT_SEARCH: return touch("a box", shutBox).repeatWhile(whileOpen(request));
        case AGT_COLLECT: return touch(request, "Collect").repeatWhile(whileOpen(request));
        // Other requests need no touch, only waiting. The limit follows the target with 10 added:
        // a target of 60 gives 70.
        default: return waitWhile(whileOpen(request), float(row.reward_target_count) + 10);
    }
}

Errand workForTheGuild() {
    if (!cleared("Guild's Call") || guild::rewardReceived()) return {};
    Errand errand = enterHouse(board);
    // Each unfinished request adds two steps, accepting and playing, so two requests put four
    // steps between entering and collecting. Each popup has to close before the next request can
    // be accepted on the board.
    for (const AdventurersGuildData& row : guild::requests())
        if (!guild::isFinished(row))
            errand.insert(errand.end(), {touch(board, std::to_string(row.id) + "/AcceptBtn"), play(row)});
    errand.push_back(touch(board, "ReceiveAllButton"));
    return errand;
}
const Rule requests{"work for the guild", workForTheGuild, 300};

// clang-format off
const struct Game {
    int ticket;
    const char *quest, *popup, *control;  ///< the control is touched until the prize has been seen
    const char* house;
    // Touched one after the other inside the house; the last one should bring up `popup`.
    std::vector<const char*> wayIn;
} games[] = {
    {dart, "lucky dart", "UIMiniGameDartPopUp", "", luckyStore, {"0/PlayButton"}},
    {slotMachineTicket, "Lucky Store", "UISlotMachinePopup", "TouchPanel", luckyStore, {"1/PlayButton"}},
    {rouletteTicket, "lucky roulette", "UIRouletteePopUp", "StartButton", luckyStore, {"2/PlayButton"}},
    {brewingTicket, "postion store", "UIMiniGamePotionPopUp", "", workshop, {"ShowMakingPotionPanelButton", "MakingButton"}},
};
// clang-format on

Errand useATicket() {
    for (const Game& row : games) {
        // The first row with a cleared quest and an owned ticket wins, so the order of the table
        // is the order of preference.
        if (!cleared(row.quest) || !cleared("Lucky Store") || !game().ItemManager()->GetUserDetailItemData(row.ticket))
            continue;
        Errand errand = enterHouse(row.house);
        for (const char* control : row.wayIn) errand.push_back(touch(row.house, control));
        errand.push_back(touch(row.popup, row.control).repeatWhile(whileOpen(row.popup)));
        // Applies only to the repeated touch in the game, not to the way there.
        errand.back().patience = 10;
        return errand;
    }
    return {};
}
const Rule tickets{"play a minigame", useATicket, 180};

}  // namespace
}  // namespace bot
