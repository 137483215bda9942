#pragma once
#include <set>

#include "battle/skills/status_effects.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"
#include "save/user_skill_data.h"

class SkillObj;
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
    /// A skill of the hero or of the fairy, by the range of its id.
    const SkillDataBase* GetSkillData(int id) const;
    UserDetailSkillData* GetUserDetailSkillData(int id) const;
    /// Of that companion's special attack; none for one who has not joined.
    const PartySkillLevelPerData* GetCurrentPartySkillLevelPerData(int partyId) const;
    /// None before she has learned it.
    Mine* mine(int id) const;
    const PlayerLevelPerSkillData* levelRow(int id, int level) const;
    /// The skill's value at the player's level; 0 before she has learned it.
    float GetPlayerSkillValue(const Row& row) const;
    /// The skill's description at a level, in the player's language.
    std::string GetPlayerSkillInformation(const Row& row, const PlayerLevelPerSkillData& level) const;

    /// From the pool.
    SkillObj* GetSkillObj(int id) const;
    /// Applies an active skill once its cut-in is over.
    void useSkill(const Row& skill, Vesperin& by);
    engine::Event<const Row&> skillUsed;  ///< as its effect begins
    /// Rolls the fairy-sword passive of one of the four strokes. True when the sword strikes.
    bool strikeAlong(int stroke, double damage);

    // --- status effects that the hero's hits inflict ---
    /// Those of the learned common skills of her camp and battle style, one of each kind.
    std::vector<StatusEffect> m_CanStatusEffectList;
    /// As strong as the player's level of the skill makes it; it replaces another one of its kind.
    void AddStatusEffect(const Row& row);
    void ReleaseStatusEffect(const Row& row);
    void EquipBuffSkill(const Row& row) { EquipPlayerSkill(row, true); }
    void EquipStatusEffectSkill(const Row& row) { EquipBuffSkill(row); }
    void UnEquipBuffSkill(const Row& row) { UnEquipPlayerSkill(row); }
    /// Those that come without a skill, such as those of costume sets.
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
    void AddPlayerSkillPoint(int amount);
    /// The record of a skill, made unequipped when there is none yet.
    Mine& CreateUserDetailPlayerSkillData(const Row& row);
    /// Learns a skill, for points unless `bMust`. Each affiliation has one skill per step, so it replaces the old one.
    bool EquipPlayerSkill(const Row& row, bool bMust = false);
    void UnEquipPlayerSkill(const Row& row);
    /// The points are spent whether it succeeds or not; the result panel shows which.
    bool LevelUpPlayerSkill(const Row& row);
    /// Forgets a whole group, of the hero's camp or arms where it has one.
    void ResetPlayerSkill(EPLAYER_SKILL_AFFILIATION_TYPE group);
    /// The learned skill at one step of this skill's group, or none.
    const Row* learned(const Row& like, int step) const;
    /// On the board, every step but the first needs a learned skill of the step before.
    bool isOpen(const Row& row) const;
    bool belongsToHero(const Row& row) const;  ///< fits her current camp and battle style

    // --- the active skill slots ---
    static constexpr int slots = 4;
    const Row* inSlot(int slot) const;
    /// The learned active skills of the current camp and battle style.
    std::vector<const Row*> slottable() const;
    void EquipActiveSkillToSlot(int slot, const Row& row);
    void UnEquipActiveSkillToSlot(int slot);
    /// The slots are read from the saved game, so only the screens have to follow.
    void SetupActiveSkillList() { skillsChanged(); }
    /// Empties every slot, as a change of camp or battle style does.
    void ResetEquippedActivePlayerSkill();
    /// One charge more, also above the skill's cap. The caller has paid for it.
    void addCharge(const Row& row);
    /// One charge less; the next one comes back after the skill's time.
    bool UserPlayerActiveSkill(const Row& row);
    int m_CurUsingActiveSkillCount = 0;                              ///< charges spent in this fight
    engine::Event<const Row&, int> OnPlayerActiveSkillRechargeTime;  ///< the skill and its slot

    void onCreated() override;
    void onFrame() override;

  private:
    bool CheckPassiveSkillActivation(int skillID) const;
    void SortPlayerSkillDatas();
    void SortActiveSkillDatas();
    void recharge();
    void setup();
    void changed();
};
