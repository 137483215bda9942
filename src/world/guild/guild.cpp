/*
 * Keeps the daily guild requests in the player's save, one record for each request, found by its
 * id. Playing a request calls advance, which changes the record only in memory; store and finish
 * send it. The daily reset replaces all records, clears the mark of the daily reward and then
 * raises renewed. Reading a request without a record is allowed and counts as no progress.
 */
#include "world/guild/guild.h"

#include "core/game_manager.h"
#include "core/progress.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"

namespace guild {

using Record = UserDetailAdventurersGuildData;

static UserMiniGameData& saved() { return game().UserManager()->m_UserMiniGameData; }
static const Record* find(const AdventurersGuildData& request) {
    return saved().GetUserDetailAdventurersGuildData(request.id);
}
// Makes the record if there is none, so it is for writing; find leaves the list as it is.
static Record& recordOf(const AdventurersGuildData& request) {
    return saved().adventurersGulidList.findOrMake(&Record::id, request.id);
}

// The event comes last, so listeners already read the new records and the cleared reward mark.
static void UserAdventurersGuildDataReset() {
    saved().adventurersGulidList.clear();
    for (const AdventurersGuildData& request : requests()) recordOf(request);
    saved().receivedAdventurersGuildDailyReward = false;
    store();
    renewed()();
}

void renewDaily(engine::Object* owner) {
    clockResets().add(owner, {saved(), "resetAdventurersGuildTimestamp", saved().resetAdventurersGuildTimestamp,
                              UserAdventurersGuildDataReset});
}

// The event is created on the first call and shared by all callers.
engine::Event<>& renewed() {
    static engine::Event<> event;
    return event;
}

const std::vector<AdventurersGuildData>& requests() {
    return game().DataManager()->serializableAdventurersGuildData.datas;
}

double progressOf(const AdventurersGuildData& request) { return find(request) ? find(request)->curCount : 0; }
bool isFinished(const AdventurersGuildData& request) { return find(request) && find(request)->bCompleted; }

void advance(const AdventurersGuildData& request, double amount) {
    // The cap applies to the sum: 58 plus 5 with a target of 60 gives 60.
    recordOf(request).curCount = std::min(progressOf(request) + amount, request.reward_target_count);
}

void store() { saved().send({"adventurersGulidList", "receivedAdventurersGuildDailyReward"}); }

// Does not look at the progress, so the caller has to make sure that the target is reached.
bool finish(const AdventurersGuildData& request) {
    // Sets the mark and reads its old value in one step, so a second call returns before it pays
    // again.
    if (std::exchange(recordOf(request).bCompleted, true)) return false;
    store();
    game().ItemManager()->AddGoods(EGOODS_TYPE::GT_RUBY, request.max_reward_amount);
    game().QuestManager()->UpdateClearAdeventurerGuild(1);
    reportProgress("guild request " + std::to_string(request.id) + " finished");
    return true;
}

const AdventurersGuildDailyRewardData* todaysReward() {
    return first(game().DataManager()->serializableAdventurersGuildDailyRewardData.datas,
                 &AdventurersGuildDailyRewardData::day_of_week,
                 EDAY_OF_WEEK_TYPE(game().TimeManager()->GetDayOfWeek()));
}

bool allFinished() {
    // A request without a record is passed over, and a list without requests counts as finished.
    return std::ranges::all_of(requests(), [](auto& request) { return !find(request) || isFinished(request); });
}

bool rewardReceived() { return saved().receivedAdventurersGuildDailyReward; }

}  // namespace guild
