/*
 * Joins the fixed skill data, Row, with the player's saved records, Mine, by the skill's id, and
 * keeps the saved records, points and slots up to date. Edits to records and slots end in
 * changed(), which sends the saved lists, rebuilds the effects of passive skills and then tells
 * the screens. In a fight, useSkill and strikeAlong take a SkillObj from the pool to carry out the
 * effect, while charges are spent separately by UserPlayerActiveSkill. Each frame, recharge()
 * returns charges to the skills that lie in a slot.
 */
#include "battle/skills/skill_manager.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_obj.h"
#include "battle/units/damage.h"
#include "battle/units/enemy.h"
#include "battle/units/factors.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "growth/party/special_attacks.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/numbers.h"

using enum EPLAYER_SKILL_AFFILIATION_TYPE;

COMPONENT(SkillManager);

static UserSkillData& saved() { return game().UserManager()->m_UserSkillData; }

// The strokes' skills count up from the first number. From the second number on, ids belong to the
// fairy's skills and are looked up in another table.
constexpr int firstStrokeSkill = 500000, firstFairySkill = 501000;

void SkillManager::onCreated() { setup(); }

SkillObj* SkillManager::GetSkillObj(int id) const {
    const Row* skill = row(id);
    return skill ? game().ObjectPoolManager()->GetObject<SkillObj>(skill->skill_key_name) : nullptr;
}

void SkillManager::useSkill(const Row& skill, Vesperin& by) {
    // An id without an object shows no effect, but the event below is still raised, so listeners
    // can count on it for every call.
    if (SkillObj* object = GetSkillObj(skill.id)) object->UseSkill(skill, by);
    skillUsed(skill);
}

// --- learned skills ---

const SkillDataBase* SkillManager::GetSkillData(int id) const {
    // 500048 is looked up among the hero's skills, 502003 among the fairy's.
    if (id < firstFairySkill) return row(id);
    return game().DataManager()->serializableFairySkillData.find(id);
}
UserDetailSkillData* SkillManager::GetUserDetailSkillData(int id) const { return saved().GetSkillData(id); }

const PartySkillLevelPerData* SkillManager::GetCurrentPartySkillLevelPerData(int partyId) const {
    // The cast gives null for an id that is not a companion's, and the answer is then null too.
    const auto* member = dynamic_cast<const PartyData*>(game().DataManager()->GetCharacterData(partyId));
    return member ? specialAttacks::current(*member) : nullptr;
}

const PlayerSkillData* SkillManager::row(int id) const {
    return game().DataManager()->serializablePlayerSkillData.find(id);
}
UserDetailPlayerSkillData* SkillManager::mine(int id) const {
    return saved().playerSkillData.find(&UserDetailSkillData::id, id);
}
const PlayerLevelPerSkillData* SkillManager::levelRow(int id, int level) const {
    return first(game().DataManager()->serializablePlayerLevelPerSkillData.datas, &PlayerLevelPerSkillData::target_id,
                 id, &PlayerLevelPerSkillData::level, level);
}
float SkillManager::GetPlayerSkillValue(const Row& row) const {
    // Only the record counts here, not whether the skill is equipped: an unequipped skill still
    // has the value of its level. Callers for whom that matters check bIsEquip themselves, as
    // setup() does.
    const Mine* known = mine(row.id);
    const auto* level = known ? levelRow(row.id, known->level) : nullptr;
    return level ? level->level_per_percent_value : 0;
}

std::string SkillManager::GetPlayerSkillInformation(const Row& row, const PlayerLevelPerSkillData& level) const {
    const float value = level.level_per_percent_value, chance = level.activation_probability,
                main = level.main_effect_value, sub = level.sub_effect_value, time = row.duration;
    // The numbers are handed to the skill's text in this order, so each list must match the order
    // in which that text uses them. This first list stays for the skills from 500024 on that have
    // no case of their own: 500025 tells chance, time and main value.
    std::vector<float> told{chance, time, main};
    switch (row.id) {
        case 500000:
        case 500001:
        case 500002:
        case 500003:
        case fairySwordBonus: told = {value}; break;
        case 500024: told = {main, time, sub}; break;
        case 500027:
        case 500038: told = {time, main}; break;
        case 500030:
        case 500031: told = {chance, time, value}; break;
        case 500032: told = {time, main, sub}; break;
        case 500039: told = {chance, time, main, sub}; break;
        default:
            // Reached by 500004 to 500023, since the lower ids have their own case: 500010 tells
            // its time and its value.
            if (row.id < 500024) told = {time, value};
    }
    std::vector<std::string> words;
    for (float number : told) words.push_back(plainNumber(number));
    return filledIn(explanationOf(row.textcode_explain_status), words);
}

// --- the skill board ---

int SkillManager::GetCurPlayerSkillPoint() const { return saved().playerSkillPoint; }

void SkillManager::AddPlayerSkillPoint(int amount) { saved().AddPlayerSkillPoint(amount); }

bool SkillManager::belongsToHero(const Row& row) const {
    const auto& hero = game().UserManager()->m_UserCharacterData;
    // Camp skills need the same camp and battle style skills the same style. The fairy's sword
    // goes with any hero, and any other affiliation fits none.
    if (row.player_skill_affiliation_type == PSAT_CAMP) return row.camp_type == hero.campType;
    if (row.player_skill_affiliation_type == PSAT_BATTLE_STYLE) return row.battle_style_type == hero.battleStyleType;
    return row.player_skill_affiliation_type == PSAT_FAIRY_SWORD;
}

const PlayerSkillData* SkillManager::learned(const Row& like, int step) const {
    for (const Mine& known : saved().playerSkillData) {
        const Row* its = known.bIsEquip ? row(known.id) : nullptr;
        // Camp and style are compared with those of the given skill, not of the hero, so this also
        // answers for a group that she doesn't use now.
        if (its && its->step == step && its->player_skill_affiliation_type == like.player_skill_affiliation_type &&
            its->camp_type == like.camp_type && its->battle_style_type == like.battle_style_type)
            return its;
    }
    return nullptr;
}

// A skill of step 3 opens once one of step 2 in its group is equipped. EquipPlayerSkill doesn't
// ask this, so its caller has to.
bool SkillManager::isOpen(const Row& row) const { return row.step <= 1 || learned(row, row.step - 1); }

UserDetailPlayerSkillData& SkillManager::CreateUserDetailPlayerSkillData(const Row& row) {
    if (Mine* known = mine(row.id)) return *known;
    Mine& made = saved().playerSkillData.add();
    made.id = row.id;
    made.level = row.start_level;
    made.count = row.start_count;
    made.playerSkillAffiliationType = row.player_skill_affiliation_type;
    made.playerSkillType = row.player_skill_type;
    made.campType = row.camp_type;
    made.battletStyleType = row.battle_style_type;
    made.step = row.step;
    SortPlayerSkillDatas();
    // Sorting may have moved the new record, so it is looked up again instead of returning the
    // reference from before the sort.
    return *mine(row.id);
}

void SkillManager::SortPlayerSkillDatas() { saved().playerSkillData.sortDown(&UserDetailSkillData::id); }
void SkillManager::SortActiveSkillDatas() { saved().activeSkillSlot.sortDown(&UserDetailActiveSkillData::slotIdx); }

bool SkillManager::EquipPlayerSkill(const Row& row, bool bMust) {
    if (!bMust) {
        // Too few points end the call before anything has changed. With bMust, neither the check
        // nor the payment takes place.
        if (GetCurPlayerSkillPoint() < row.required_skill_point) return false;
        AddPlayerSkillPoint(-row.required_skill_point);
    }
    // Also the skill that the other camp or battle style has in this step.
    for (const Mine& known : saved().playerSkillData)
        if (const Row* its = known.bIsEquip ? this->row(known.id) : nullptr;
            its && its->step == row.step && its->player_skill_affiliation_type == row.player_skill_affiliation_type)
            UnEquipPlayerSkill(*its);
    // This has to come after the loop, which would otherwise unequip this skill too, as it has the
    // same step and affiliation.
    CreateUserDetailPlayerSkillData(row).bIsEquip = true;
    changed();
    return true;
}

void SkillManager::UnEquipPlayerSkill(const Row& row) {
    // The record stays with its level and count, so a skill that is learned again goes on from
    // there.
    if (Mine* known = mine(row.id)) known->bIsEquip = false;
    saved().activeSkillSlot.removeIf([&](const UserDetailSkillData& slot) { return slot.id == row.id; });
    changed();
}

static void SetupLevelUpPlayerSkill(bool success, const PlayerSkillData& skill, int levelBefore) {
    EnhanceResultPanel::Show({.kind = "name_enhance",
                              .before = levelBefore,
                              .after = levelBefore + 1,
                              .success = success,
                              .icon = skill.icon_name,
                              .explain = nameOf(skill.textcode_name)});
}

bool SkillManager::LevelUpPlayerSkill(const Row& row) {
    // Makes the record if there is none, so even a refused attempt can leave an unequipped one
    // behind.
    Mine& known = CreateUserDetailPlayerSkillData(row);
    const auto* step = levelRow(row.id, known.level);
    // The row of the present level holds the price and the chance of the next step, and the next
    // level must have a row too. Going from 3 to 4 is paid and rolled by the row of level 3.
    if (known.level >= row.max_level || !step || !levelRow(row.id, known.level + 1)) return false;
    if (GetCurPlayerSkillPoint() < step->required_point) return refuse("스킬 포인트 부족"), false;
    AddPlayerSkillPoint(-step->required_point);
    const bool lucky = UtilsClass::GetRandomResult(step->level_up_probability);
    if (lucky) known.level++;
    changed();
    // The level comes from the table row, because known.level may have gone up already. After a
    // success at level 3 the record says 4, while step->level is still 3, and the panel shows 3
    // and 4.
    SetupLevelUpPlayerSkill(lucky, row, step->level);
    return lucky;
}

void SkillManager::ResetPlayerSkill(EPLAYER_SKILL_AFFILIATION_TYPE group) {
    // Clears the flags directly instead of calling UnEquipPlayerSkill, so changed() runs just
    // once, in the call below. That call empties all the slots, also those with skills of other
    // groups. Levels are kept.
    for (Mine& known : saved().playerSkillData)
        if (const Row* its = row(known.id); its && its->player_skill_affiliation_type == group && belongsToHero(*its))
            known.bIsEquip = false;
    ResetEquippedActivePlayerSkill();
}

/// What works by being known.
void SkillManager::setup() {
    auto& all = *game().NumericalControlManager();
    const Mine* scroll = mine(fairySwordBonus);
    // Put again on each change, so the bonus follows the skill's level; once the skill is
    // unequipped, the other branch takes the bonus back.
    if (scroll && scroll->bIsEquip)
        all.put("500048", {{all.m_PlayerFairySwordSkill, GetPlayerSkillValue(*row(fairySwordBonus))}});
    else all.withdraw("500048");

    // Built anew each time, so effects of unequipped skills or of another camp drop out. If two
    // skills have the same kind of effect, the later record wins, because AddStatusEffect first
    // releases the old one.
    m_CanStatusEffectList.clear();
    for (const Mine& known : saved().playerSkillData)
        if (const Row* its = known.bIsEquip ? row(known.id) : nullptr;
            its && its->player_skill_type == EPLAYER_SKILL_TYPE::PST_COMMON && belongsToHero(*its))
            AddStatusEffect(*its);
}

void SkillManager::AddStatusEffect(const Row& row) {
    ReleaseStatusEffect(row);
    const Mine* known = mine(row.id);
    const auto* kind =
        game().DataManager()->GetStatusEffectData(ESTATUS_EFFECT_CAST_TYPE::SECT_PLAYER, row.target_status_effect_type);
    if (!known || !kind) return;
    StatusEffect& effect = m_CanStatusEffectList.emplace_back(StatusEffect::of(*kind));
    // Without a row for the level, the effect keeps the values that StatusEffect::of gave it.
    if (const auto* level = levelRow(row.id, known->level)) {
        effect.m_OwnerMainValue = level->main_effect_value;
        effect.m_fActivationProbability = level->activation_probability;
    }
}

void SkillManager::ReleaseStatusEffect(const Row& row) {
    std::erase_if(m_CanStatusEffectList, [&](auto& effect) { return effect.type() == row.target_status_effect_type; });
}

void SkillManager::changed() {
    saved().send({"playerSkillData", "activeSkillSlot"});
    // The effects are rebuilt before the event is raised, so its listeners already find the new
    // state.
    setup();
    SetupActiveSkillList();
}

// --- the slots for boss fights ---

const PlayerSkillData* SkillManager::inSlot(int slot) const {
    const auto* taken = saved().activeSkillSlot.find(&UserDetailActiveSkillData::slotIdx, slot);
    const Row* skill = taken && mine(taken->id) ? row(taken->id) : nullptr;
    // A skill of another camp or battle style makes the slot read as empty, though its entry stays
    // in the saved list.
    return skill && belongsToHero(*skill) ? skill : nullptr;
}

std::vector<const PlayerSkillData*> SkillManager::slottable() const {
    std::vector<const Row*> found;
    for (const Mine& known : saved().playerSkillData) {
        const Row* skill = known.bIsEquip ? row(known.id) : nullptr;
        if (skill && skill->skill_type == ESKILL_TYPE::ST_ACTIVE && belongsToHero(*skill)) found.push_back(skill);
    }
    return found;
}

void SkillManager::EquipActiveSkillToSlot(int slot, const Row& row) {
    const Mine& known = CreateUserDetailPlayerSkillData(row);
    auto& all = saved().activeSkillSlot;
    // Leaving its old slot first keeps a skill from filling two. Moved from slot 0 to slot 2, it
    // leaves 0 empty and overwrites what 2 held. The removal also has to come before the reference
    // below is taken, as it may move the entries.
    all.removeIf([&](const UserDetailSkillData& other) { return other.id == row.id; });
    auto& taken = all.findOrMake(&UserDetailActiveSkillData::slotIdx, slot);
    taken.id = row.id;
    taken.level = known.level;
    taken.count = known.count;
    SortActiveSkillDatas();
    changed();
}

void SkillManager::UnEquipActiveSkillToSlot(int slot) {
    saved().activeSkillSlot.remove(saved().activeSkillSlot.find(&UserDetailActiveSkillData::slotIdx, slot));
    changed();
}

void SkillManager::ResetEquippedActivePlayerSkill() {
    saved().activeSkillSlot.clear();
    changed();
}

void SkillManager::addCharge(const Row& row) {
    Mine* known = mine(row.id);
    if (!known) return;
    known->count++;
    // The slot has its own copy of the count, so that is raised as well.
    if (auto* taken = saved().activeSkillSlot.find(&UserDetailSkillData::id, row.id)) taken->count = known->count;
    changed();
}

bool SkillManager::UserPlayerActiveSkill(const Row& row) {
    Mine* known = mine(row.id);
    if (!known || known->count <= 0) return false;
    known->count--;
    m_CurUsingActiveSkillCount++;
    // Each use starts the wait again. With 60 seconds, a use at 0 and another at 5 bring the first
    // charge back at 65 and the next at 125.
    known->rechargeTimeStamp = game().TimeManager()->GetTimeStamp() + int64_t(row.count_recharge_time_sec);
    changed();
    return true;
}

void SkillManager::onFrame() { recharge(); }

void SkillManager::recharge() {
    const int64_t now = game().TimeManager()->GetTimeStamp();
    for (UserDetailActiveSkillData& taken : saved().activeSkillSlot) {
        Mine* known = mine(taken.id);
        const Row* its = row(taken.id);
        // Skills at or above their cap wait, so extra charges from addCharge are kept but hold up
        // the recharge. However long the time has passed, only one charge returns: with a stamp of
        // 100, 60 seconds and a present time of 1000, the next one is due at 1060.
        if (!known || !its || known->count >= its->max_count || known->rechargeTimeStamp > now) continue;
        taken.count = ++known->count;
        known->rechargeTimeStamp = now + int64_t(its->count_recharge_time_sec);
        // This and the event below run inside the loop over the slots, so their listeners must not
        // add or remove slots.
        changed();
        OnPlayerActiveSkillRechargeTime(*its, taken.slotIdx);
    }
}

// --- the fairy's sword ---

bool SkillManager::CheckPassiveSkillActivation(int skillID) const {
    const Mine* known = row(skillID) ? mine(skillID) : nullptr;
    if (!known || !known->bIsEquip || known->level < 1) return false;
    const auto* level = levelRow(skillID, known->level);
    const double likelier = percentOf(game().NumericalControlManager()->m_IncreaseFairySwordActivationProbability);
    // The bonus is added to the chance, not multiplied: 20 and 5 roll with 25. A level without a
    // row succeeds without a roll.
    return !level || rolls(level->activation_probability + likelier);
}

/// Each of the hero's four strokes has a skill that lets the fairy's sword strike along.
bool SkillManager::strikeAlong(int stroke, double damage) {
    // Strokes count from 0, so the fourth one has skill 500003.
    const int id = firstStrokeSkill + stroke;
    Vesperin& hero = *game().InGameManager()->CharacterManager->hero();
    // The order matters: without a target there is no roll, and only a successful roll takes an
    // object from the pool.
    SkillObj* sword = hero.Target && CheckPassiveSkillActivation(id) ? GetSkillObj(id) : nullptr;
    if (!sword) return false;
    auto& all = *game().NumericalControlManager();
    // The three percentages are summed before they become one factor, so they don't multiply each
    // other: 50, 20 and 30 give factorOf 100.
    const double more =
        GetPlayerSkillValue(*row(id)) + percentOf(all.m_PlayerAllSkill) + percentOf(all.m_PlayerFairySwordSkill);
    sword->Attack(*row(id), damage * factorOf(more), hero, *hero.Target);
    return true;
}
