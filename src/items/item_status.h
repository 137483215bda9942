#pragma once
#include "data/status.h"

class UserCharacterData;
class UserFairyData;

/// What the hero's equipment and accessories add to her stats: strength and stamina.
struct ItemStatus {
    static Status GetEquipmentStatus(UserCharacterData& hero, EEQUIP_ITEM_TYPE slot);
    static Status GetAccessoriesStatus(UserCharacterData& hero, EACC_ITEM_TYPE slot);
    static Status GetTotalEquipmentStatus(UserCharacterData& hero);
    static Status GetTotalAccessoriesStatus(UserCharacterData& hero);
    static Status GetTotalStatus(UserCharacterData& hero);
};

/// What the fairy's equipment adds: grace, and in percent what its transcendence gives.
struct ItemStatus_Fairy {
    Status status;
    double damage = 0, attackSpeed = 0;
    const Status& GetStatus() const { return status; }
    static ItemStatus_Fairy of(UserFairyData& fairy);
};
