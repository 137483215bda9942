/*
 * Picks the modifiers that apply at this moment: by the monster's tribe, by a running fever and by
 * the saved damage buff.
 */
#include "battle/units/factors.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "core/game_manager.h"
#include "save/user_manager.h"

KingdomCalculators calculatorsOf(EMONSTER_TRIBE_TYPE tribe, NumericalControlManager& all) {
    // The rows must follow the order of the tribe enum, which indexes them directly. They hold
    // references, so a caller reads the registry's live values.
    const KingdomCalculators byTribe[] = {
        {all.m_LionKingdomMonsterAdditionalDamage, all.m_LionKingdomMonsterDamageReduction},
        {all.m_SweetKingdomMonsterAdditionalDamage, all.m_SweetKingdomMonsterDamageReduction},
        {all.m_ThornKingdomMonsterAdditionalDamage, all.m_ThornKingdomMonsterDamageReduction},
        {all.m_DarkKingdomMonsterAdditionalDamage, all.m_DarkKingdomMonsterDamageReduction}};
    return byTribe[int(tribe)];
}

bool isFeverOn() { return game().InGameManager()->InGameTimeManager->FeverActiveTime > 0; }

double feverSpeed(const NumericalControlManager& all) {
    // The fever's own 33 percent and the bonus are added first: a bonus of 17 gives 1.5.
    return isFeverOn() ? factorOf(percentOf(all.m_FeverAttackSpeed) + feverPercent) : 1;
}

double damageBuffFactor() { return game().UserManager()->m_UserTimeData.characterStatusBuffActiveTime > 0 ? 2 : 1; }
