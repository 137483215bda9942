#pragma once
#include "data/growth.h"
#include "engine/base/event.h"
#include "engine/world/contacts.h"

class Character;
class Enemy;
class NumericalControlManager;
class UserFormationData;

/// What the number of members adds to each of a formation's three bonuses, in percent.
struct FormationMembers {
    int count = 0;
    double bonus = 0;
};

/// The places of the heroine, the fairy and the four companions.
std::array<engine::Vec2, 6> placesOf(const FormationData& formation);
engine::Vec2 centerOf(const FormationData& formation);
/// The amounts of the three bonuses, of a formation's row or of one of its levels.
std::array<double, 3> amountsOf(const auto& row) {
    return {row.take_effect_start_amount_01, row.take_effect_start_amount_02, row.take_effect_start_amount_03};
}

/// Moves the units to their places in the current formation, and puts its three bonuses into the modifier registry.
FormationMembers takeFormation(const std::vector<engine::Part<Character>>& party, UserFormationData& formations,
                               NumericalControlManager& registry);

/// The party's positions and formation bonuses, and the line where an approaching monster is met.
class FormationManager : public engine::Component {
  public:
    /// Called once, when the next monster arrives.
    engine::OneShot<> OnArriveEnemy;
    std::vector<engine::Ref<Enemy>> m_ArrivedCharacterList;
    bool m_bCantTargetSettting = false;  ///< arrivals are ignored

    void Init();
    void Setup() { SetFormation(); }
    void SetFormation();
    void ChangeFormation(const FormationData& to);
    void ReinforceFormation(const FormationData& which);
    void PurchaseFormation(const FormationData& which);
    /// Adds the formation experience of one won boss fight.
    void AddExperience();

    const FormationData* CurrnetFormationData() const { return m_CurFormationData; }
    const std::vector<FormationData>& FormationDataList() const;
    int FormationMemberCount() const { return members_.count; }
    double FormationMemberAddValue() const { return members_.bonus; }
    const FormationLevelPerData* GetFormationLevelPerData(EFORMATION_TYPE type, int level) const;
    engine::Vec2 GetFormationCenterPosition() const;
    /// The middle of the right edge of the place where monsters are met.
    engine::Vec2 frontLine() const;
    Enemy* firstArrived() const;

    void parts(engine::Binder& b) override;

  private:
    void meet(Enemy& enemy);
    engine::Part<engine::Collider> m_CheckMonsterCollider;
    FormationMembers members_;
    const FormationData* m_CurFormationData = nullptr;
    const FormationLevelPerData* m_CurFormationLevelData = nullptr;
};
