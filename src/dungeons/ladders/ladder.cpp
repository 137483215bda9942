/*
 * Runs the tower and the underground with the same code, each described by a constant holding its
 * table lookup, save fields and texts. entry() builds a purchase whose delivery starts the fight;
 * the fight's result comes back through settle, which on a win advances the saved floor, hands out
 * the reward and may offer the next fight. sweep() builds a purchase that pays the gold of the
 * highest cleared floor and stamps the day's use.
 */
#include "dungeons/ladders/ladder.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/fight_entry.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"

// Saving writes through the member pointers but sends by column name, so floorColumn must name the
// field behind floorField and climb, and sweepColumn the one behind sweepField.
const Ladder tower{
    .screen = "UITowerDungeonPopup",
    .title = "name_tower_dungeon",
    .floorLabel = "{0}층",
    .lookUp = &DataManager::GetTowerDungeonStageMapData,
    .floorField = &UserDungeonData::towerDungeonStage,
    .climb = &UserDungeonData::AddTowerDungeonStage,
    .floorColumn = "towerDungeonStage",
    .sweepField = &UserDungeonData::towerDungeonSweepTimestamp,
    .sweepColumn = "towerDungeonSweepTimestamp",
    .deed = EQUEST_CONDITIONS_TYPE::QCT_CHALLANGE_TOWER_DUNGEON,
};
const Ladder underground{
    .screen = "UIMagicStoneUnderGroundDungeonPopup",
    .title = "name_magicstone_underground_dungeon",
    .floorLabel = "지하 {0}층",
    .lookUp = &DataManager::GetMagicStoneUnderGroundDungeonStageMapData,
    .floorField = &UserDungeonData::magicStoneUnderGroundStage,
    .climb = &UserDungeonData::AddMagicStoneUnderGroundDungeonStage,
    .floorColumn = "magicStoneUnderGroundStage",
    .sweepField = &UserDungeonData::magicStoneUnderGroundSweepTimestamp,
    .sweepColumn = "magicStoneUnderGroundSweepTimestamp",
    .deed = EQUEST_CONDITIONS_TYPE::QCT_CHALLANGE_UNDER_GROUND_DUNGEON,
};

// Fetched at each call, so the global ladder constants hold no pointers into the game's state.
static const DataManager& data() { return *game().DataManager(); }
static UserDungeonData& saved() { return game().UserManager()->m_UserDungeonData; }
// Entry and sweep, in both ladders, cost one ticket of the same item.
static Cost ticket() { return Cost::item(Ladder::ticketId, 1); }

int Ladder::floor() const { return saved().*floorField; }
const DungeonStageMapData* Ladder::row(int floor) const { return (data().*lookUp)(floor); }
bool Ladder::canSweepToday() const { return hasPassed(saved().*sweepField); }

// The stage's multiplier times the power of that stage's monster. The stage comes from the floor's
// row, not from the floor number; a floor without a row gives 0.
double Ladder::requiredPower(int floor) const {
    if (!row(floor)) return 0;
    const int stage = row(floor)->target_boss_stage_level;
    return data().GetMonsterMultiplyCombatPower(stage) *
           DataManager::GetCharacterPower(data().GetMonsterDataToStage(stage));
}

// Empty when the floor has no row or its reward item is unknown.
std::vector<DropItemData> Ladder::clearReward(int floor) const {
    const ItemDataBase* item = row(floor) ? data().GetItemData(row(floor)->target_reward_item_id) : nullptr;
    if (!item) return {};
    return {{item, double(row(floor)->reward_item_amount)}};
}

std::vector<DropItemData> Ladder::sweepReward() const {
    // The saved floor is the next one to clear, so the highest cleared one lies just below: at
    // floor 8 the sweep pays by row 7. Without such a row the list is empty, and sweep() refuses
    // on that.
    const DungeonStageMapData* cleared = row(floor() - 1);
    const ItemDataBase* gold = data().GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD);
    if (!cleared || !gold) return {};
    return {{gold, cleared->sweep_gold_amount}};
}

// --- the fight ---

Purchase Ladder::entry() const {
    // The floor is fixed when the purchase is built. Winning floor 5 moves the saved floor to 6,
    // but settle still pays for 5.
    const int fought = floor();
    // Entry needs a row for the next floor too: if the last row is 100, floor 99 can be fought and
    // floor 100 cannot.
    return {.limit = [this, fought] { return canEnter(fought) ? "" : ownText("name_top_floor"); },
            .cost = ticket(),
            .whenShort = ownText("입장 티켓이 부족합니다."),
            .deliver =
                [this, fought] {
                    return startFight({.type = EGAME_TYPE::GT_INGAME_DUNGEON,
                                       .row = row(fought),
                                       .result = [this, fought](bool won) { return settle(fought, won); },
                                       .afterwards = [this](bool) { returnTo(screen, true); }});
                },
            .done = [this] { game().QuestManager()->report(deed, 1); }};
}

// Reward and next power are filled in for a loss too, but only a win changes the save or adds
// items.
FightResult Ladder::settle(int fought, bool won) const {
    FightResult result{.won = won,
                       .title = ownText("{0}층", {std::to_string(fought)}),
                       .rewards = clearReward(fought),
                       .nextPower = requiredPower(fought + 1),
                       .lacksTicket = !ticket().isAffordable()};
    // A loss ends here, with the same floor still to clear and no next fight offered.
    if (!won) return result;
    (saved().*climb)();
    saved().send({floorColumn});
    game().ItemManager()->AddItem(result.rewards);
    // Built after the climb, so this entry is for the following floor: after a win on 5 it checks
    // and starts 6. Calling next builds the purchase again, so it goes by the state at that
    // moment.
    if (entry().isPossible()) result.next = [this] { return entry().complete(); };
    return result;
}

// --- the sweep ---

Purchase Ladder::sweep() const {
    // The first reason that applies is the one reported: no ticket, then no cleared floor, then
    // today's sweep already used. An empty text means the sweep may go ahead.
    auto limit = [this]() -> std::string {
        if (!ticket().isAffordable()) return ownText("입장 티켓이 부족합니다.");
        if (sweepReward().empty()) return ownText("클리어 한 층이 없습니다.");
        return canSweepToday() ? "" : ownText("소탕 횟수가 부족합니다.");
    };
    auto done = [this] {
        // canSweepToday compares this stamp with the clock, so the sweep stays closed until
        // midnight has passed.
        saved().*sweepField = nextMidnight();
        saved().send({sweepColumn});
        // The reward is worked out anew for the popup. It matches the goods because a sweep does
        // not move the floor.
        game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", sweepReward());
    };
    return {.limit = limit, .cost = ticket(), .goods = sweepReward(), .done = done};
}
