/*
 * Finds learned skills, works out their bonus and raises their level. The id alone decides whether
 * a skill belongs to the player's list or the fairy's, and lookup and level-up share that test so
 * that they reach the same list.
 */
#include "save/user_skill_data.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"

// The upper bound is exclusive: 500999 is a player skill, 501000 is not.
static bool isPlayerSkill(int id) { return id >= 500000 && id < 501000; }

UserDetailSkillData* UserSkillData::GetSkillData(int id) const {
    if (isPlayerSkill(id)) return playerSkillData.find(&UserDetailSkillData::id, id);
    return fairySkillData.find(&UserDetailSkillData::id, id);
}

float UserSkillData::GetSkillValue(int id) const {
    const SkillDataBase* row = game().DataManager()->GetSkillData(id);
    const UserDetailSkillData* mine = GetSkillData(id);
    // The bonus grows in proportion to the level: a value of 0.5 at level 4 gives 2. A skill
    // without a table row or not yet learned gives 0.
    return row && mine ? row->value * float(mine->level) : 0;
}

void UserSkillData::LevelUpSkill(int id, int amount) {
    const DataManager& tables = *game().DataManager();
    const SkillDataBase* row = tables.GetSkillData(id);
    if (!row) return;
    const bool isPlayers = isPlayerSkill(id);
    UserDetailSkillData* mine = GetSkillData(id);
    if (!mine) {
        mine = isPlayers ? &playerSkillData.add() : &fairySkillData.add();
        mine->id = id;
        // The first call teaches the skill without a roll, and the amount is added on top of the
        // start level: start_level 0 and amount 1 give level 1.
        mine->level = row->start_level + amount;
        mine->count = row->start_count;
    } else {
        const int level = mine->level + amount;
        // An amount that overshoots is refused whole, not cut down: level 9 plus 2 with a maximum
        // of 10 stays 9.
        if (level > row->max_level || level < row->start_level) return;
        if (isPlayers) {
            // The chance is read for the level held now, not the one aimed at. Without such a row
            // the level stays as it is and nothing is sent.
            auto* step = first(tables.serializablePlayerLevelPerSkillData.datas, &PlayerLevelPerSkillData::target_id,
                               id, &PlayerLevelPerSkillData::level, mine->level);
            if (!step) return;
            // One roll covers the whole amount. A failed roll leaves the level alone but still
            // goes on to send.
            if (UtilsClass::GetRandomResult(step->level_up_probability)) mine->level = level;
        } else {
            mine->level = level;
        }
    }
    send({isPlayers ? "playerSkillData" : "fairySkillData"});
}
