/*
 * Builds the two purchases that let a player into a raid, and settles each fight when it ends.
 * Delivering a purchase starts the fight through startFight, handing it one callback for the
 * result and one for the way back. The result callback reads what the fight left behind, either
 * the damage kept in dungeons() or the kill count on the battle HUD, and turns it into rewards
 * that go to the ItemManager. Bookkeeping after a start happens only if startFight succeeded.
 */
#include "dungeons/raids/raid_entry.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_ranking.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/boss/in_game_boss_popup_raid_panel.h"
#include "battle/hud/in_game_ui_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/fight_entry.h"
#include "dungeons/raids/raid_rewards.h"
#include "dungeons/raids/raid_schedule.h"
#include "items/item_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"

static UserDungeonData& saved() { return game().UserManager()->m_UserDungeonData; }

/// The raid's own screen comes back; the town and the hub only for a player who came from there.
static std::function<void(bool)> wayBackTo(const char* screen) {
    // The game type is read when this function is called, before the fight starts, because it may
    // have changed by the time the callback runs.
    return [screen, fromTown = game().m_GameType == EGAME_TYPE::GT_TOWN](bool) { returnTo(screen, fromTown); };
}

// --- a king ---

/// Rolls and grants the rewards of the raid that has just ended.
static std::vector<DropItemData> SetupRewardItems(const BossRaidData& raid) {
    // The payout depends on the bar count held in dungeons(), so this has to run before that count
    // is reset for another fight.
    const std::vector<DropItemData> rewards = rollBossRaidRewards(raid, dungeons().BossRaidDamagedHpBar);
    game().ItemManager()->AddItem(rewards);
    return rewards;
}

/// However the fight ended, it counts as won: the score is what matters.
static FightResult settleBossRaid(const BossRaidData& raid) {
    // The cast drops the fraction, so a score of 1234.9 reads "1234 SCORE". Building the result
    // also grants the items, so settle a fight only once.
    return {.won = true,
            .title = std::to_string(int(dungeons().BossRaidDamageScore)) + " SCORE",
            .rewards = SetupRewardItems(raid)};
}

static bool MoveRaidBoss(const BossRaidData& raid) {
    // The result callback keeps a reference to raid, which must therefore outlive the fight;
    // bossRaidEntry passes a row of the data table.
    if (!startFight({.type = EGAME_TYPE::GT_INGAME_RAID,
                     .raid = ERAID_TYPE::RT_BOSS_RAID,
                     .king = raid.boss_raid_type,
                     .result = [&raid](bool) { return settleBossRaid(raid); },
                     .afterwards = wayBackTo("UIBossRaidPopup")}))
        return false;
    game().BackEndManager()->BackEndRank->GetRankTableList();  // after the week's end, the best score starts over
    dungeons().BossRaidReduceMonsterHP(0, 0, false);
    return true;
}

Purchase bossRaidEntry(EBOSS_RAID_TYPE king) {
    const BossRaidData* raid = raidOf(king);
    // Asks for the open king on every call instead of remembering the answer, so a raid that
    // closes in the meantime is noticed. Empty text means there is no objection.
    auto limit = [king] {
        const RaidMonsterData* open = dungeons().GetOpenedBossRaidMonstData();
        return open && open->boss_raid_type == king ? "" : ownText("던전이 오픈되지 않았습니다.");
    };
    // A king without a raid row gets an empty cost instead of a ticket price.
    return {.limit = limit,
            .cost = raid ? Cost::item(raid->ticket_item_id, raid->ticket_item_amount) : Cost(),
            .whenShort = ownText("입장 티켓이 부족합니다."),
            .question = {"notice_enter_the_raid_dungeon"},
            .deliver = [raid] { return MoveRaidBoss(*raid); }};
}

// --- the night ---

static FightResult settleNightRaid(bool won) {
    // Time and kills are read straight from the HUD panel, so it must still exist when the fight
    // is settled.
    const InGameBossPopup_RaidPanel& panel = *game().InGameUIManager()->bossHud().m_RaidPanel;
    const std::string lasted = UtilsClass::ConvertFloatToTime(panel.GetRemainTime(), 2);
    FightResult result{.won = won, .title = lasted + " / " + std::to_string(panel.killCount()) + " KILL"};
    const NightRaidRewardData* band = nightRewardFor(panel.killCount());
    const ItemDataBase* item = band ? game().DataManager()->GetItemData(band->reward_id) : nullptr;
    // Without a band for the kills, or without its item, the result still carries the title but
    // nothing is granted.
    if (!item) return result;
    result.baseRewards = {{item, double(band->reward_amount_default)}};
    // This percentage does not scale the amount granted below, which comes from its own victory or
    // failure column of the band.
    result.revealPercent = won ? 200 : 50;
    result.rewards = {{item, double(won ? band->reward_amount_victory : band->reward_amount_failed)}};
    game().ItemManager()->AddItem(result.rewards);
    return result;
}

static bool MoveNightRaid() {
    if (!startFight({.type = EGAME_TYPE::GT_INGAME_RAID,
                     .raid = ERAID_TYPE::RT_NIGHT_RAID,
                     .result = settleNightRaid,
                     .afterwards = wayBackTo("UINightRaidPopup")}))
        return false;
    // The day's entry is used up on entering, not on settling, so abandoning the fight does not
    // give it back. A start that fails returns earlier and leaves it available.
    saved().resetNightRaidTimestamp = nextMidnight();
    saved().send({"resetNightRaidTimestamp"});
    return true;
}

Purchase nightRaidEntry() {
    // Entry is free because no cost is set; the saved timestamp alone decides whether the limit
    // objects.
    return {.limit = [] { return hasPassed(saved().resetNightRaidTimestamp) ? "" : ownText("name_again_tomorrow"); },
            .question = {"notice_enter_the_night_raid_dungeon"},
            .deliver = MoveNightRaid};
}
