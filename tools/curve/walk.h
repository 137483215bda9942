#pragma once
#include "data/data_manager.h"

/// Somebody who plays all day: fights, buys what helps most, wears what is best, and challenges each boss as soon as it
/// can be beaten. Fights are reckoned, not fought, with the game's own formulas.
class Walk {
  public:
    explicit Walk(const DataManager& data);

    /// Until the next boss falls.
    void clearStage();

    int stage = 1;
    double seconds = 0;
    double killSeconds = 0;  ///< how long the last monster took, from its arrival on
    int level() const { return members_[0].level; }
    double help() const;  ///< everybody's damage, measured by what the hero's level alone gives

  private:
    struct Member {
        int id, opens;  ///< the stage that opens the way for him
        int level = 1;
    };
    struct Strength {
        double perSecond = 0, health = 0;
    };

    Strength strength() const;
    double attack(const Member& member) const;
    const MonsterData* monster(bool boss) const;
    bool canBeat(const MonsterData& boss) const;
    void kill();
    void spend();
    void wear(const EquipItemData* item);
    void draw();
    void advance();

    const DataManager& data_;
    std::vector<Member> members_;
    std::array<const EquipItemData*, 10> worn_{};
    double gold_ = 0, ruby_ = 0;
    int rating_ = 1;  ///< as an adventurer
};
