/*
 * Keeps the copies of owned items that are worn, in one list per item type. The kinds_ table leads
 * from a type to its list, column and number of slots, and a type without an entry is ignored by
 * wear, takeOff and countChanged. Changes made during play are followed by sending the list's
 * column; dropUnsound edits the lists without sending.
 */
#include "save/worn.h"

#include "core/game_manager.h"
#include "save/user_manager.h"

const Worn::Kind* Worn::kind(EITEM_TYPE type) const { return first(kinds_, &Kind::type, type); }

UserDetailItemData* Worn::at(EITEM_TYPE type, int slot, int wearer) const {
    const Kind* k = kind(type);
    if (!k) return nullptr;
    // With wearer 0 the first copy in that slot matches, whoever wears it.
    return k->list.findIf([&](auto& worn) { return worn.slot() == slot && (!wearer || worn.targetId == wearer); });
}

void Worn::wear(const UserDetailItemData& owned, int wearer) {
    const Kind* k = kind(owned.itemType);
    if (!k || owned.slot() < 0 || owned.slot() >= k->slots) return;
    UserDetailItemData* worn = at(owned.itemType, owned.slot(), wearer);
    // A copy already in the slot is overwritten in place, so the slot keeps one record.
    if (!worn) worn = &k->list.take(k->list.make());
    k->list.assign(*worn, owned);
    // Comes after assign, which copies the owned record's fields over this one.
    if (wearer) worn->targetId = wearer;
    table_.send({k->column});
}

void Worn::takeOff(EITEM_TYPE type, int id) {
    const Kind* k = kind(type);
    if (k && k->list.remove(k->list.find(&UserDetailItemData::id, id))) table_.send({k->column});
}

void Worn::countChanged(const UserDetailItemData& owned) {
    const Kind* k = kind(owned.itemType);
    if (!k || !k->list.find(&UserDetailItemData::id, owned.id)) return;
    // Several characters may wear the same id, so the count goes to each copy, not just to the one
    // found above.
    for (auto& worn : k->list)
        if (worn.id == owned.id) worn.count = owned.count;
    k->list.removeIf([&](auto& worn) { return worn.id == owned.id && !worn.count; });
    table_.send({k->column});
}

void Worn::dropUnsound() {
    for (const Kind& k : kinds_) {
        // Of several in one slot the last counts, as if they were put on in turn.
        std::map<std::pair<int, int>, const UserDetailItemData*> last;
        for (auto& worn : k.list)
            if (worn.slot() >= 0 && worn.slot() < k.slots) last[{worn.targetId, worn.slot()}] = &worn;
        // A slot out of range got no entry above, so the lookup yields null, which equals no
        // copy's address, and the copy goes.
        k.list.removeIf([&](auto& worn) { return last[{worn.targetId, worn.slot()}] != &worn; });
    }
}

// --- magic stones ---

void Worn::setStone(int socket, int subid) {
    using Stone = UserDetailMagicStoneData;
    const Stone* owned = game().UserManager()->m_UserItemData.magicstoneItemList.find(&Stone::subid, subid);
    if (!owned) return;
    // Leaves its old socket first, or the same stone would sit in two.
    takeOutStone(subid);
    Stone copy = *owned;
    copy.slotidx = socket;
    wear(copy);
}

void Worn::takeOutStone(int subid) {
    // Needs a kind for IT_MAGIC_STONE among those given to the constructor.
    const Kind* k = kind(EITEM_TYPE::IT_MAGIC_STONE);
    if (k->list.remove(stone(subid))) table_.send({k->column});
}

UserDetailMagicStoneData* Worn::stoneIn(int socket) const {
    return static_cast<UserDetailMagicStoneData*>(at(EITEM_TYPE::IT_MAGIC_STONE, socket));
}

UserDetailMagicStoneData* Worn::stone(int subid) const {
    return static_cast<UserDetailMagicStoneData*>(
        kind(EITEM_TYPE::IT_MAGIC_STONE)->list.find(&UserDetailItemData::subid, subid));
}

void changeCostumeValue(SavedTable& table, ItemList<UserDetailCostumeData>& costumes, int id, ESTATUS_TYPE statusType,
                        int value) {
    UserDetailCostumeData* mine = costumes.find(&UserDetailCostumeData::id, id);
    if (!mine) return;
    mine->statusType = statusType;
    mine->value = value;
    table.send({"costumeItemList"});
}
