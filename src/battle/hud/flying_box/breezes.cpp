/*
 * Runs the flying box's timed buffs. begin puts a bonus into the numerical control under the name
 * of its reward type and saves an end time under the same name. step looks for an end time that
 * has passed and uses that name to withdraw the bonus, so the two entries must keep matching
 * names.
 */
#include "battle/hud/flying_box/flying_box.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/base/names.h"
#include "save/user_manager.h"

using enum EFLYBOXITEM_REWARD_TYPE;

static ResetTimes& ends() { return game().UserManager()->m_UserTimeData.FlyItemBoxBuffResetTimeStamp; }

void breezes::begin(const FlyItemBoxRewardData& reward) {
    auto& all = *game().NumericalControlManager();
    const std::string name(engine::enumName(reward.fly_boxitem_reward_type));
    const double amount = reward.reward_amount;
    switch (reward.fly_boxitem_reward_type) {
        case FRT_BUFF_00:
        case FRT_BUFF_01: all.put(name, {{all.m_GoldAmount, amount}}); break;
        case FRT_BUFF_02: all.put(name, {{all.m_FairyStatus[ESTATUS_TYPE::ST_DAMAGE], amount}}); break;
        case FRT_BUFF_03: all.put(name, {{all.m_ReduceFeverGaugeAmount, amount, EOPERATOR_TYPE::OT_PLUS}}); break;
        // Other reward types leave neither a bonus nor an end time.
        default: return;
    }
    ends().set(name, game().TimeManager()->GetTimeStampAddSec(reward.reward_duration));
}

void breezes::step() {
    // One call ends at most one buff; a second that ran out at the same moment goes in the next
    // call.
    for (auto& one : ends())
        if (game().TimeManager()->GetRemainTime(one.resetTimeStamp) < 0) {
            game().NumericalControlManager()->withdraw(one.KeyName);
            ends().remove(&one);
            return;  // the list has changed
        }
}
