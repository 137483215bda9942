#pragma once
#include <set>

#include "data/skills.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"
#include "save/user_skill_data.h"

class Vesperin;

/// The hero's skills: learning them for points, levelling them by chance, the active slots, and the charges that return
/// with time.
class SkillManager : public engine::Component {
  public:
    using Row = PlayerSkillData;
    using Mine = UserDetailPlayerSkillData;

    /// The skill that strengthens the strokes of the fairy's sword.
    static constexpr int fairySwordBonus = 500048;

    /// A skill was learned, levelled, slotted, used or recharged.
    engine::Event<> skillsChanged;

    const Row* row(int id) const;
    /// None before he has learned it.
    Mine* mine(int id) const;
    const PlayerLevelPerSkillData* levelRow(int id, int level) const;
    /// The skill's value at the player's level; 0 before he has learned it.
    float GetPlayerSkillValue(const Row& row) const;
    /// What it does at a level, in the player's language.
    std::string GetPlayerSkillInformation(const Row& row, const PlayerLevelPerSkillData& level) const;

    /// What a called skill does once its cut-in is over.
    void useSkill(const Row& skill, Vesperin& by);
    engine::Event<const Row&> skillUsed;
    /// Rolls the fairy-sword passive of one of the four strokes. True when the sword strikes.
    bool strikeAlong(int stroke, double damage);

    // --- status effects that the hero's hits inflict without a skill, such as those of costume sets ---
    std::set<ESTATUS_EFFECT_TYPE> m_CanIsNotPlayerSKillStatusEffectList;
    void AddIsNotPlayerSkillStatusEffect(ESTATUS_EFFECT_TYPE type) {
        m_CanIsNotPlayerSKillStatusEffectList.insert(type);
    }
    void ReleaseIsNotPlayerSkillStatusEffect(ESTATUS_EFFECT_TYPE type) {
        m_CanIsNotPlayerSKillStatusEffectList.erase(type);
    }

    // --- the board ---
    int GetCurPlayerSkillPoint() const;
    int GetMaxPlayerSkillPoint() const { return 100; }
    /// Each group has one skill of a step: the new one takes the place of the old one.
    bool EquipPlayerSkill(const Row& row);
    void UnEquipPlayerSkill(const Row& row);
    /// The points are spent whether it succeeds or not; the result panel tells which.
    bool LevelUpPlayerSkill(const Row& row);
    /// Forgets a whole group, of the hero's camp or arms where it has one.
    void ResetPlayerSkill(EPLAYER_SKILL_AFFILIATION_TYPE group);
    /// What he uses of one step of a skill's group.
    const Row* learned(const Row& like, int step) const;
    /// Everything but the first step needs something of the step before.
    bool isOpen(const Row& row) const;
    bool belongsToHero(const Row& row) const;  ///< to his camp and his arms as they are now

    // --- what he takes along ---
    static constexpr int slots = 4;
    const Row* inSlot(int slot) const;
    /// The learned active skills of the current camp and battle style.
    std::vector<const Row*> slottable() const;
    void EquipActiveSkillToSlot(int slot, const Row& row);
    void UnEquipActiveSkillToSlot(int slot);
    /// Empties every slot, as a change of camp or battle style does.
    void ResetEquippedActivePlayerSkill();
    /// One charge more, also above the skill's cap. The caller has paid for it.
    void addCharge(const Row& row);
    /// One charge less; the next one comes back after the skill's time.
    bool UserPlayerActiveSkill(const Row& row);
    engine::Event<const Row&, int> OnPlayerActiveSkillRechargeTime;  ///< and the slot

    void onCreated() override;
    void onFrame() override;

  private:
    void recharge();
    void setup();
    void changed();
};
