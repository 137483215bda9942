/*
 * Keeps track of which raids are unlocked and open, and announces changes through
 * OnChangedDungeons. Setup subscribes to cleared main quests, finished fights and the clock reset,
 * then works out the first state; after that onFrame watches the clock. The boss raid's score is
 * held in memory during a fight and reaches the save only when the fight is over.
 */
#include "dungeons/dungeon_manager.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "dungeons/raids/raid_schedule.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "quests/quest_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(DungeonManager);
TOWN_MANAGER(DungeonManager);

DungeonManager& dungeons() { return *game().TownManager()->DungeonManager(); }

void DungeonManager::settings(Settings& s) { s("test-seconds", testTimeStamp); }

void DungeonManager::Setup() {
    game().QuestManager()->OnClearMainQuest.add(this, [this](const MainQuestData&) { DungeonSetup(); });
    game().InGameManager()->fightOver.add(this, [this] { saveRankedScore(); });
    UserDungeonData& saved = game().UserManager()->m_UserDungeonData;
    // The event comes last, so listeners already find the free use restored and the scroll list
    // empty.
    auto renewRapidBattle = [this, &saved] {
        saved.rapidbattlefreeUsed = false;
        saved.UsedRapidbattleScrollList.clear();
        saved.send({"rapidbattlefreeUsed", "UsedRapidbattleScrollList"});
        rapidBattleRenewed();
    };
    clockResets().add(
        this, {saved, "rapidbattlefreeUseResetTimeStamp", saved.rapidbattlefreeUseResetTimeStamp, renewRapidBattle});
    SetupMonsterAppears();
    // Unlocking goes before the first onFrame, because both update methods return at once while
    // their raid is locked.
    DungeonSetup();
    onFrame();
}

void DungeonManager::onFrame() {
    UpdateNightRaidDungeon();
    UpdateRaidDungeon();
}

// --- unlocking ---

void DungeonManager::DungeonSetup() {
    // A flag only ever goes from false to true here, so clearing further quests does not announce
    // the same unlock again.
    auto unlock = [this](bool& isUnlocked, const char* keyword) {
        if (isUnlocked || !game().QuestManager()->CheckClearedMainQuest(keyword)) return;
        isUnlocked = true;
        OnChangedDungeonValues();
    };
    unlock(m_bOpendChallangeRaidDungeon, m_RaidDungeonkeyword);
    unlock(m_bOpendChallangeNightDungeon, m_NightDungeonkeyword);
}

void DungeonManager::UpdateNightRaidDungeon() {
    if (!m_bOpendChallangeNightDungeon) return;
    const int64_t wait =
        game().TimeManager()->GetRemainTime(game().UserManager()->m_UserDungeonData.resetNightRaidTimestamp);
    // A wait of exactly zero leaves the flag as it was. As the wait runs 1, 0, -1, entry opens and
    // the event is raised at -1, and later frames change nothing until the wait turns positive
    // again.
    if (wait == 0 || m_bCanChallangeNightDungeon == (wait < 0)) return;
    m_bCanChallangeNightDungeon = wait < 0;
    OnChangedDungeons();
}

void DungeonManager::UpdateRaidDungeon() {
    const int64_t now = game().TimeManager()->GetTimeStamp();
    // The list is worked out at most once per timestamp, not on each frame. While the raid is
    // locked the exchange is not reached, so the first frame after the unlock does the work at
    // once.
    if (!m_bOpendChallangeRaidDungeon || std::exchange(lookedAt_, now) == now) return;
    std::vector<const BossRaidData*> open;
    for (const BossRaidData& raid : game().DataManager()->serializableBossRaidData.datas)
        if (isOpen(raid, now + testTimeStamp)) open.push_back(&raid);
    // The new list is stored and the old one compared with it. The entries are pointers into the
    // data table, so the event is raised when a raid joins or leaves, not when the same raids stay
    // open.
    if (std::exchange(m_OpenBossRaidDataList, open) != open) OnChangedDungeonValues();
}

void DungeonManager::OnChangedDungeonValues() {
    log("OnChangedDungeons");
    OnChangedDungeons();
}

const RaidMonsterData* DungeonManager::GetOpenedBossRaidMonstData() const {
    return m_OpenBossRaidDataList.empty() ? nullptr : kingOf(m_OpenBossRaidDataList.front()->boss_raid_type);
}

const BossRaidData* DungeonManager::GetOpenedBossRaidData(EBOSS_RAID_TYPE king) const {
    const auto found = std::ranges::find(m_OpenBossRaidDataList, king, &BossRaidData::boss_raid_type);
    return found == m_OpenBossRaidDataList.end() ? nullptr : *found;
}

// --- the boss raid's score ---

void DungeonManager::BossRaidReduceMonsterHP(int reducehpBar, float reduce, bool isRankUpdate) {
    // Each call replaces the previous values rather than adding to them. Only a ranked call
    // touches the score waiting to be saved.
    BossRaidDamagedHpBar = reducehpBar;
    BossRaidDamageScore = reduce;
    if (isRankUpdate) rankedScore_ = reduce;
}

void DungeonManager::saveRankedScore() {
    UserRankData& ranks = game().UserManager()->m_UserRankData;
    // The pending score is cleared whether or not it is saved, so it cannot count again after a
    // later fight. With a best of 500, a score of 620 is saved and another 500 is not.
    if (const float score = std::exchange(rankedScore_, 0); score > ranks.bossRaidDamaged)
        ranks.SetupBossRaidDamaged(score);
}
