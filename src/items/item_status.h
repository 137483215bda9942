#pragma once
#include "data/status.h"

class NumericalControlManager;
class UserCharacterData;
class UserFairyData;

/// What the hero's equipment and accessories add to her stats: strength and stamina.
struct ItemStatus {
    static Status GetEquipmentStatus(UserCharacterData& hero, EEQUIP_ITEM_TYPE slot, NumericalControlManager& all);
    static Status GetAccessoriesStatus(UserCharacterData& hero, EACC_ITEM_TYPE slot, NumericalControlManager& all);
    static Status GetTotalEquipmentStatus(UserCharacterData& hero, NumericalControlManager& all);
    static Status GetTotalAccessoriesStatus(UserCharacterData& hero, NumericalControlManager& all);
    static Status GetTotalStatus(UserCharacterData& hero, NumericalControlManager& all);
};

/// What the fairy's equipment adds: grace, and in percent what its transcendence gives.
struct ItemStatus_Fairy {
    Status status;
    double damage = 0, attackSpeed = 0;
    const Status& GetStatus() const { return status; }
    static ItemStatus_Fairy of(UserFairyData& fairy, NumericalControlManager& all);
};
