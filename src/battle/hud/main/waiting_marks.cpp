/*
 * Answers whether a place in the menu deserves its red dot. Each row of the table pairs a place's
 * name with a check that asks the game's current state, and `somethingWaitsAt` runs only the check
 * of the matching row. Nothing is stored, so an answer is as fresh as the call.
 */
#include "battle/hud/main/waiting_marks.h"

#include "core/game_manager.h"
#include "growth/dresser.h"
#include "growth/level_up.h"
#include "online/mailbox/post_manager.h"
#include "quests/attendance/attendance_manager.h"
#include "quests/claims.h"
#include "save/user_manager.h"
#include "stores/draws/draw.h"
#include "stores/events/event_offer.h"
#include "stores/packages/package.h"

namespace {

// A reward is open when its step lies above the last one received and has been reached. With 3
// received and 5 reached, steps 4 and 5 are open, while 3 is done and 6 is still to come. The
// level-up event passes the character's level as `reached` instead of the track's own progress.
bool hasOpenReward(const AttendanceTrack& track, int reached) {
    return std::ranges::any_of(track.rewards,
                               [&](auto& reward) { return reward.step > track.received && reward.step <= reached; });
}
bool hasOpenReward(const AttendanceTrack& track) { return hasOpenReward(track, track.current); }
const AttendanceManager& attendance() { return *game().AttendanceManager(); }

/// A menu entry that is to have a dot gets a row here.
const std::pair<std::string_view, bool (*)()> marks[] = {
    {"UICharacterTotalPopup", [] { return levelUp::canBuy(heroRow(), 1) == levelUp::Answer::Yes; }},
    {"UIQuestPopup", [] { return canClaimDailyQuest() || canClaimAchievement(); }},
    {"UIItemBoxStorePopup", [] { return std::ranges::any_of(DrawBox::all(), drawWaitsIn); }},
    {"UIStorePopup", [] { return std::ranges::any_of(package::all(), package::canClaim); }},
    {"UIEventStorePopup", EventOffer::anyIsFreeNow},
    {"UIPostPopup", [] { return game().PostManager()->hasGoods(); }},
    {"UIDailyAttendancePopup", [] { return hasOpenReward(attendance().daily()); }},
    {"UIFirstAttendancePopup", [] { return hasOpenReward(attendance().first()); }},
    {"UILevelupEventPopup",
     [] { return hasOpenReward(attendance().levelUp(), game().UserManager()->m_UserCharacterData.level); }},
};

}  // namespace

bool somethingWaitsAt(const std::string& place) {
    for (auto& [where, waits] : marks)
        if (where == place) return waits();
    // A place without a row simply has no dot.
    return false;
}
