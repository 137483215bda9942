// The timed buffs that a flying box can hold.
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "engine/base/names.h"
#include "save/user_manager.h"

using enum EFLYBOXITEM_REWARD_TYPE;
using N = NumericalControlManager;

// The enum's name is the key both for the bonus and for its saved end time, so each type runs and
// ends on its own. FRT_BUFF_00 and FRT_BUFF_01 raise the same gold number but have different keys,
// so neither takes the other's place.
static const struct {
    EFLYBOXITEM_REWARD_TYPE type;
    CalculatorName calculator;
    EOPERATOR_TYPE how = EOPERATOR_TYPE::OT_MULTIPLY;
} kinds[] = {
    {FRT_BUFF_00, calculator<&N::m_GoldAmount>},
    {FRT_BUFF_01, calculator<&N::m_GoldAmount>},
    {FRT_BUFF_02, calculator<&N::m_FairyStatus, ESTATUS_TYPE::ST_DAMAGE>},
    {FRT_BUFF_03, calculator<&N::m_ReduceFeverGaugeAmount>, EOPERATOR_TYPE::OT_PLUS},
};

static ResetTimes& ends() { return game().UserManager()->m_UserTimeData.FlyItemBoxBuffResetTimeStamp; }
static std::string keyOf(EFLYBOXITEM_REWARD_TYPE type) { return std::string(engine::enumName(type)); }

void BuffManager::ReceiveFlyBoxItemBuff(const FlyItemBoxRewardData& reward) {
    N& all = *game().NumericalControlManager();
    for (auto& kind : kinds) {
        if (kind.type != reward.fly_boxitem_reward_type) continue;
        all.put(keyOf(kind.type), {{kind.calculator(all), double(reward.reward_amount), kind.how}});
        // What is kept is the moment of the end, not the seconds left, so nothing has to be
        // counted down from frame to frame.
        ends().set(keyOf(kind.type), game().TimeManager()->GetTimeStampAddSec(reward.reward_duration));
    }
}

void BuffManager::ReleaseFlyBoxItemBuff(EFLYBOXITEM_REWARD_TYPE type) {
    game().NumericalControlManager()->withdraw(keyOf(type));
}

void BuffManager::FlyBoxItemUpdate() {
    for (auto& end : ends()) {
        // An end is due only once the remaining time is below 0; at exactly 0 the buff still runs.
        if (game().TimeManager()->GetRemainTime(end.resetTimeStamp) >= 0) continue;
        // An entry whose name fits no row withdraws nothing, but it is still removed below.
        for (auto& kind : kinds)
            if (keyOf(kind.type) == end.KeyName) ReleaseFlyBoxItemBuff(kind.type);
        ends().remove(&end);
        return;  // the list has changed; the next one ends in the next frame
    }
}
