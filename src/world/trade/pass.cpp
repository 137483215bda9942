// The trade-management pass: while it runs, the caravan trades by itself and is faster. Its time is time of play.
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/numerical.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

constexpr double passSpeed = 1.2;

static UserTradeData& saved() { return game().UserManager()->m_UserTradeData; }
// Pause is set by `SetPauseTradeManage`, stop by the timer in `CheckTradeManage`; either one
// suspends a purchased pass.
static bool isRunning() {
    return saved().purchasedTradeManage && !saved().isPauseTradeManage && !saved().isStopTradeManage;
}
static void storePass() {
    saved().send({"purchasedTradeManage", "isPauseTradeManage", "isStopTradeManage", "remainTradeManageTime",
                  "remainStopTradeManageTime"});
}

void TradeManager::InGameSetup() { applyPass(); }

// Derives everything from the saved flags, so it can be called after any change and also restores
// a pass when the scene starts.
void TradeManager::applyPass() {
    NumericalControlManager& modifiers = *game().NumericalControlManager();
    if (isRunning())
        modifiers.put("TradeManage", {{modifiers.m_IncreaseCaravanMoveSpeed, passSpeed, EOPERATOR_TYPE::OT_PLUS}});
    else modifiers.withdraw("TradeManage");
    game().TownManager()->CaravanManager()->SetAutoCaravanMove(isRunning());
}

/// Subscribers still see the totals of the period that ends.
void TradeManager::passChanged(engine::Event<>& news) {
    // The flags must be set before this call: they are stored first, then subscribers hear of it,
    // and only then do the caravan's speed and automatic trade change.
    storePass();
    news();
    applyPass();
}

void TradeManager::PurchaseTradeManage(float _duration) {
    // A purchase while a pass is still held is ignored and does not extend it.
    if (saved().purchasedTradeManage) return;
    saved().purchasedTradeManage = true;
    saved().isPauseTradeManage = false;
    saved().remainTradeManageTime = _duration;
    m_fTotalTradeRevenueAtTradeManage = uncounted_ = 0;
    passChanged(OnActiveTradeManage);
}

void TradeManager::SetPauseTradeManage(bool bPause) {
    if (!saved().purchasedTradeManage) return;
    saved().isPauseTradeManage = bPause;
    // Resuming also lifts the automatic stop, so the same call serves for both.
    if (!bPause) saved().isStopTradeManage = false;
    passChanged(OnPauseTradeManage);
    // Cleared only after the news, whose subscribers still read the total.
    m_fTotalTradeRevenueAtTradeManage = 0;
}

// Adds one frame's time per call, so it must run once per frame. Paused or stopped time does not
// use up the pass.
void TradeManager::CheckTradeManage() {
    if (!isRunning()) return;
    // The saved times are floats, which at ten days would not notice a frame: only whole seconds go there.
    uncounted_ += engine::frameTime().step();
    if (saved().remainTradeManageTime < uncounted_) {
        saved().purchasedTradeManage = false;
        saved().remainTradeManageTime = 0;
        return passChanged(OnInActiveTradeManage);
    }
    // From 1.02 uncounted seconds, 1 goes to the saved times and 0.02 waits for the next frames.
    // At 864000 seconds neighbouring floats are 0.0625 apart, so taking off 1/60 would change
    // nothing.
    const float seconds = float(std::floor(uncounted_));
    uncounted_ -= seconds;
    saved().remainTradeManageTime -= seconds;
    // This one counts up, from 0 to `m_fStopTimeLengh`. It is not cleared by a pause, so running
    // time adds up across pauses.
    saved().remainStopTradeManageTime += seconds;
    if (saved().remainStopTradeManageTime >= m_fStopTimeLengh) {
        saved().remainStopTradeManageTime = 0;
        saved().isStopTradeManage = true;
        passChanged(OnStopTradeManage);
    }
    if (saved().ResetTradeManageRewardGoldTimeStamp < game().TimeManager()->GetTimeStamp())
        saved().ResetTradeManageRewardGoldTimeStamp = game().TimeManager()->GetTimeStampAddDays(1);
}
