#pragma once
#include "data/enums.h"

struct AuthoritySlotData;
struct DemonSoldierCardItemData;
struct UserDetailDemonSoldierCardData;

/// Where a demon soldier card is placed: a slot of one camp, or of one battle style when the camp is CT_NONE.
struct AuthoritySlot {
    ECAMP_TYPE camp = ECAMP_TYPE::CT_NONE;
    EBATTLE_STYLE_TYPE style = EBATTLE_STYLE_TYPE::BST_NONE;
    int index = 0;

    static AuthoritySlot ofCurrentCamp(int index);
    static AuthoritySlot ofCurrentStyle(int index);

    bool isOfCamp() const { return camp != ECAMP_TYPE::CT_NONE; }
    /// None for a slot that the table does not have.
    const AuthoritySlotData* row() const;
    /// The player has reached the stage that it asks for.
    bool isOpen() const;
    /// None while it is empty.
    const UserDetailDemonSoldierCardData* card() const;
};

/// The definition of an owned or placed card at its rating; none for an unknown id. Valid for the whole run.
const DemonSoldierCardItemData* definitionOf(const UserDetailDemonSoldierCardData& card);
