#pragma once
// The registry of stat modifiers. Nothing in it is saved: each feature puts its bonuses in again after a start.
#include <map>
#include <string>
#include <vector>

#include "data/enums.h"
#include "engine/base/event.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"

/// Whose stats have to be computed again when a calculator changes; a set of bits, in the order of eCharacterType.
struct StatsOf {
    static constexpr int nobody = 0, hero = 1, fairy = 2, party = 4, allies = hero | fairy | party;
};

/// One named modifier.
struct NumericalClass {
    std::string m_ManagedName;
    double m_fCurNumercal = 0;
    ENUMBER_TYPE m_eNumberType{};  ///< only for display; the operator decides which sum it joins
    EOPERATOR_TYPE m_eOperatorType{};
};

/// The modifiers of one quantity, and their two sums.
class NumericalCalculator {
  public:
    explicit NumericalCalculator(int whose = StatsOf::nobody) : whose(whose) {}

    double m_fPlusNumerical = 0;      ///< what is added
    double m_fMultiplyNumerical = 0;  ///< in percentage points
    const int whose;

    /// A name is unique per operator: adding it again replaces the amount. Division subtracts from the percents.
    void AddNumerical(const std::string& name, double value, EOPERATOR_TYPE how,
                      ENUMBER_TYPE kind = ENUMBER_TYPE::NT_ESSENCE);
    void RemoveNumerical(const std::string& name, EOPERATOR_TYPE how);
    /// Removes every amount whose name contains the text.
    void RemoveContainsString(const std::string& text);
    /// The modifier, or none. It is valid until the next change.
    const NumericalClass* ExistNumerical(const std::string& name, EOPERATOR_TYPE how) const;

    double GetCalculateValue(double base) const {
        return m_fPlusNumerical + (m_fMultiplyNumerical + 100) * 0.01 * base;
    }
    double GetCaculateMuliplyPercent() const { return m_fMultiplyNumerical * 0.01; }
    double GetCaculatePlusPercent() const { return m_fPlusNumerical * 0.01; }
    double PlusNumerical() const { return m_fPlusNumerical; }
    double MultiplyNumerical() const { return m_fMultiplyNumerical; }
    double TotalNumerical() const { return m_fPlusNumerical * m_fMultiplyNumerical; }

  private:
    void CalculateNumerical();
    void SortingNumerical();
    std::vector<NumericalClass> m_CurNumericalList;
};

/// A calculator for each member of an enumeration. Modifiers for the "none" member have no effect.
template <size_t Count> class Calculators {
  public:
    explicit Calculators(int whose = StatsOf::nobody) : slots_(Count + 1, NumericalCalculator(whose)) {}
    template <class Member> NumericalCalculator& operator[](Member member) {
        return slots_[std::min(size_t(member), Count)];
    }
    template <class Member> const NumericalCalculator& operator[](Member member) const {
        return slots_[std::min(size_t(member), Count)];
    }
    static constexpr size_t size() { return Count; }

  private:
    std::vector<NumericalCalculator> slots_;
};

/// One modifier of a source: the calculator, the amount and the operator.
struct Bonus {
    NumericalCalculator& calculator;
    double amount = 0;
    EOPERATOR_TYPE how = EOPERATOR_TYPE::OT_MULTIPLY;
};

/// Holds a calculator for each quantity that features change: stats, gold, speeds, chances. Amounts are percents unless
/// said otherwise.
class NumericalControlManager : public engine::Component, public Manager {
    using Of = StatsOf;

  public:
    /// Sets the game's base speed.
    void Init() override;

    /// Replaces all bonuses of a source.
    void put(const std::string& source, const std::vector<Bonus>& bonuses);
    void withdraw(const std::string& source) { put(source, {}); }
    /// Raised with the units whose stats must be recomputed, as a set of `StatsOf`.
    engine::Event<int> statsChanged;

    // --- the hero ---
    NumericalCalculator m_TotalIncreaseStatus{Of::allies}, m_PlayerDamage{Of::hero}, m_PlayerHealth{Of::hero},
        m_PlayerAttackSpeed{Of::hero}, m_PlayerAllStatus{Of::hero};
    Calculators<20> m_PlayerStatus{Of::hero | Of::party};  ///< by ESTATUS_TYPE
    NumericalCalculator m_PlayerNormalMonsterAdditionalDamage, m_PlayerBossMonsterAdditionalDamage;
    NumericalCalculator m_PlayerAllEquipments{Of::hero}, m_PlayerAllAccessories{Of::hero};
    Calculators<6> m_PlayerEquipments{Of::hero};            ///< by EEQUIP_ITEM_TYPE
    Calculators<4> m_PlayerAccessories{Of::hero};           ///< by EACC_ITEM_TYPE
    Calculators<7> m_PlayerCostumes{Of::hero | Of::party};  ///< by ECOSTUME_ITEM_TYPE
    Calculators<10> m_PlayerTranscendances{Of::hero};       ///< by ETRANSCENDANCE_TYPE
    NumericalCalculator m_PlayerChangeSkill, m_PlayerFairySwordSkill, m_PlayerAllSkill,
        m_PlayerTranscendanceResetTimeReduce, m_IncreaseFairySwordActivationProbability;
    Calculators<20> m_BlessingYouIncreasePlayerStatus;  ///< what a blessing adds to `m_PlayerStatus`

    // --- the fairy ---
    NumericalCalculator m_FairyAllStatus{Of::fairy};
    Calculators<20> m_FairyStatus{Of::fairy};  ///< by ESTATUS_TYPE
    NumericalCalculator m_FairyNormalMonsterAdditionalDamage, m_FairyBossMonsterAdditionalDamage;
    NumericalCalculator m_FairySkill, m_FairyPotentialPower, m_FairyTranscendance;
    NumericalCalculator m_FairyAllEquipments{Of::fairy}, m_IncreaseAbilityFariyResearchAtBox{Of::fairy};
    Calculators<4> m_FairyEquipments{Of::fairy};  ///< by EFAIRY_EQUIP_ITEM_TYPE

    // --- the party; one by one in the order of ePartyType ---
    NumericalCalculator m_PartyAllStatus{Of::party};
    Calculators<20> m_PartyStatus{Of::party};  ///< by ESTATUS_TYPE
    Calculators<4> m_PartyIndividualAllStatus{Of::party};
    NumericalCalculator m_PartyNormalMonsterAdditionalDamage, m_PartyBossMonsterAdditionalDamage;
    NumericalCalculator m_PartySkillActivationChance, m_PartySkillDamage, m_PartySpecialSkillProbability,
        m_PartyReinforceCommssionReduce;
    Calculators<4> m_PerPartyIncreaseSkillDamages, m_PerPartyIncreaseSkillActivationChance;
    std::array<Calculators<7>, 4> m_PartyCostumes;  ///< then by ECOSTUME_ITEM_TYPE

    // --- fever ---
    NumericalCalculator m_ReduceFeverGaugeAmount, m_FeverDuration, m_FeverDamage, m_FeverAttackSpeed;

    // --- monsters and stages ---
    NumericalCalculator m_MonsterRespawnTime, m_NormalMonsterHealth, m_BossMonsterHealth, m_BossMonsterDamageReduce,
        m_MonsterIncreaseDamage, m_MonsterIncreaseAttackSpeed;
    NumericalCalculator m_ALLKingdomMonsterAdditionalDamage, m_LionKingdomMonsterAdditionalDamage,
        m_SweetKingdomMonsterAdditionalDamage, m_ThornKingdomMonsterAdditionalDamage,
        m_DarkKingdomMonsterAdditionalDamage;
    NumericalCalculator m_LionKingdomMonsterDamageReduction, m_SweetKingdomMonsterDamageReduction,
        m_ThornKingdomMonsterDamageReduction, m_DarkKingdomMonsterDamageReduction;
    NumericalCalculator m_LabyrinthDungeonAdditionalDamage, m_BossDungeonAdditionalDamage, m_AdditiveMagmaCount;
    Calculators<20> m_StagePlayerDebuff{Of::hero}, m_StageMonsterbuff;  ///< by ESTATUS_TYPE
    NumericalCalculator m_StagePlayerDebuffReduce, m_StageMonsterBuffReduce, m_StageMonsterStatusEffectReduceTime,
        m_PlayerStatusEffectIncreaseTime;

    // --- gold, drops and costs ---
    NumericalCalculator m_GoldAmount, m_GoldDoubleChance, m_GoldenMonsterChance, m_SpecialCoinAmount,
        m_EquipmentItemDropChance, m_AccItemDropChance, m_DemonSoliderCardAmount, m_IncreaseAbilityMagicStoneAtBox;
    NumericalCalculator m_OfflineGoldAmount, m_OfflineTimeLength, m_GoldBoxEarnedGoldAmount, m_GoldBoxRespawnTime,
        m_OccupiedGoldAmount, m_IncreaseOccupationGoldReward, m_IncreaseQuestReward, m_IncreaseDecompositionItemPoint;
    NumericalCalculator m_ReducePlayerLevelupCost, m_ReduceFairyLevelupCost, m_ReduceWizardLevelupCost,
        m_ReduceWarriorLevelupCost, m_ReduceShooterLevelupCost, m_ReduceSummonerLevelupCost;

    // --- the rest ---
    NumericalCalculator m_Encyclopedia, m_IncreaseTradeExchange, m_IncreaseCaravanMoveSpeed;
    NumericalCalculator m_IncreaseGameSpeed;  ///< 20 from the start

  private:
    std::map<std::string, std::vector<std::pair<NumericalCalculator*, EOPERATOR_TYPE>>> sources_;
};

/// Names a calculator in a constant table: `calculator<&NumericalControlManager::m_PlayerStatus, ST_DAMAGE>`, or only
/// the member if it has no slots. Calling it with a registry returns that registry's calculator.
using CalculatorName = NumericalCalculator& (*)(NumericalControlManager&);
template <auto Group, auto Slot = nullptr>
constexpr CalculatorName calculator = [](NumericalControlManager& all) -> NumericalCalculator& {
    if constexpr (std::is_null_pointer_v<decltype(Slot)>) return all.*Group;
    else return (all.*Group)[Slot];
};
