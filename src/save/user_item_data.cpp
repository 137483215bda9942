/*
 * Changes and looks up the player's owned items. Methods that take an item type or an item row
 * first get its ItemKind, which names the list, the column to send, the rule by which two records
 * are the same and whether a record stays at count zero. Stack counts go through setCount, which
 * may remove the record, and a change ends by sending the column it touched. Magic stones are
 * added and removed by methods of their own, as each has a sub id that is unique in the whole
 * stone list.
 */
#include "save/user_item_data.h"

#include <limits>

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/free_number.h"
#include "save/user_manager.h"

// The box ids run from 320000 to 320008.
constexpr int firstBox = 320000, boxes = 9, firstMagicStone = 360000;

// Boxes and inventory types have fixed keys, so their records are made up front and the look-ups
// for them need no step that adds one.
UserItemData::UserItemData() {
    for (int i = 0; i < boxes; i++) {
        UserDetailBoxItemData& box = boxItemList.findOrMake(&UserDetailBoxItemData::id, firstBox + i);
        box.itemType = EITEM_TYPE::IT_ETC;
        box.level = 1;
    }
    // Relies on the types being numbered from 0 with IT_NONE after the last one that has an
    // inventory.
    for (int type = 0; type < int(EITEM_TYPE::IT_NONE); type++)
        InventoryList.findOrMake(&UserDetailInventoryData::Inventory_Type, EITEM_TYPE(type));
}

void UserItemData::onLoaded() {
    // Tables are indexed by these ratings.
    auto mend = [](ERATING_TYPE& rating) {
        if (rating == ERATING_TYPE::RT_NONE) rating = ERATING_TYPE::RT_D;
    };
    for (auto& card : demonSoldierCardItemList) mend(card.ratingType);
    for (auto& stone : magicstoneItemList) mend(stone.ratingType);
}

// --- changes ---

void UserItemData::AddItem(const ItemDataBase* item, int count, bool) {
    const ItemKind* kind = item ? ItemKind::of(item->item_type) : nullptr;
    if (!kind || kind->identity == ItemKind::Unique) return;
    OwnedItems& list = kind->list(*this);
    // The record is filled in outside the list, so a row that describe refuses leaves the list
    // untouched.
    auto made = list.make();
    if (!made->describe(*item)) return;

    // A count of 3 makes three records of count 1, each with its own level and sub id.
    if (kind->identity == ItemKind::Copy) {
        for (int i = 0; i < count; i++) {
            UserDetailItemData& copy = list.take(list.make());
            list.assign(copy, *made);
            copy.count = 1;
            // The copy must be in its list and have its id by now, since the sub id is chosen
            // against the other records of that id, among them the copies made earlier in this
            // loop.
            MakeReinforceableItemSubId(copy);
        }
    } else {
        UserDetailItemData* mine = list.findIf([&](auto& record) { return kind->same(record, *made); });
        // Taking away from a stack that is not owned must not create one.
        if (!mine && count < 0) return;
        if (!mine) mine = &list.take(std::move(made));
        // The sum is made in 64 bits: 2,000,000,000 plus 500,000,000 would overflow an int, and
        // setCount then cuts it to the largest int. The record may be gone afterwards, so mine
        // must not be used below.
        setCount(*kind, *mine, int64_t(mine->count) + count);
    }
    sort(kind->type);
    send({kind->column});
}

void UserItemData::UseItem(const UserDetailItemData* record, int count, bool) {
    const ItemKind* kind = record ? ItemKind::of(record->itemType) : nullptr;
    // Stones and cards have operations of their own, and a line is never used up.
    if (!kind || kind->identity == ItemKind::Unique || kind->identity == ItemKind::RatedStack) return;
    // For this kind the list is left as it is and only its column is sent.
    if (kind->type == EITEM_TYPE::IT_SCRIPT) return send({kind->column});
    // The argument may be a copy held elsewhere, so the owned record is looked up by the kind's
    // own rule and that one is changed.
    UserDetailItemData* mine = kind->list(*this).findIf([&](auto& owned) { return kind->same(owned, *record); });
    if (!mine) return;
    // Using 5 of 3 gives -2, which setCount raises to 0.
    setCount(*kind, *mine, int64_t(mine->count) - count);
    send({kind->column});
}

void UserItemData::RemoveItem(EITEM_TYPE type, int id, bool) {
    const ItemKind* kind = type <= EITEM_TYPE::IT_FAIRY_RESEARCH ? ItemKind::of(type) : nullptr;
    UserDetailItemData* mine = kind ? kind->list(*this).find(&UserDetailItemData::id, id) : nullptr;
    if (!mine) return;
    // With a kind that is kept at zero, setCount would leave an empty record behind, so the record
    // is removed directly.
    if (kind->keptAtZero) kind->list(*this).remove(mine);
    else setCount(*kind, *mine, 0);
    send({kind->column});
}

void UserItemData::setCount(const ItemKind& kind, UserDetailItemData& record, int64_t count) {
    record.count = int(std::clamp<int64_t>(count, 0, std::numeric_limits<int>::max()));
    // Must come before the removal below, because the call still reads the record.
    if (kind.type == EITEM_TYPE::IT_COSTUME) game().UserManager()->costumeCountChanged(record);
    if (!record.count && !kind.keptAtZero) kind.list(*this).remove(&record);
}

// Sub ids are distinct only among records of one id, so a record whose id has changed may clash
// with a copy already there. It also has to move to its new place in the order.
void UserItemData::EvolutionItem(UserDetailReinforceableItem& record) {
    MakeReinforceableItemSubId(record);
    sort(record.itemType);
}

void UserItemData::sort(EITEM_TYPE type) {
    if (const ItemKind* kind = ItemKind::of(type); kind && kind->sortBy) kind->list(*this).sortDown(kind->sortBy);
}

void UserItemData::MakeReinforceableItemSubId(UserDetailItemData& record) {
    const ItemKind* kind = ItemKind::of(record.itemType);
    if (!kind) return;
    // A number is taken if another record of the same id has it. The record itself is skipped, so
    // its present number does not count against it.
    record.subid = freeNumber(0, 10000, [&](int number) {
        return kind->list(*this).findIf(
            [&](auto& other) { return &other != &record && other.id == record.id && other.subid == number; });
    });
}

void UserItemData::ChangeCostumeValue(int id, ESTATUS_TYPE statusType, int value) {
    changeCostumeValue(*this, costumeItemList, id, statusType, value);
}

/// The digits of what a stone is, so that stones that differ are numbered apart.
static int firstSubId(const UserDetailMagicStoneData& stone) {
    // The limits keep the conversion within int; fractions are cut, so 15.5 gives 15.
    auto whole = [](float value) { return int(std::clamp(value, 0.f, 1e9f)); };
    std::string digits;
    // Stone 360012 with rating number 3, property number 2 and the values 15.5 and 4 gives the
    // parts 12, 3, 2, 15 and 4, hence 1232154.
    for (int part : {stone.id - firstMagicStone, int(stone.ratingType), int(stone.addtive_damage_property_type),
                     whole(stone.reinforce_value), whole(stone.addtive_damage_property_value)})
        digits += std::to_string(std::abs(part));
    // Long digits are brought back into int range: 123215000004 gives 1215000004. Different stones
    // can still end at the same number, which is why the caller looks for a free one from here.
    return int(std::strtoll(digits.c_str(), nullptr, 10) % 2'000'000'000);
}

int UserItemData::AddMagicStoneItem(int id, ERATING_TYPE rating, float value,
                                    EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE property, float propertyValue, bool) {
    UserDetailMagicStoneData stone;
    stone.id = id;
    stone.itemType = EITEM_TYPE::IT_MAGIC_STONE;
    stone.count = stone.level = 1;
    stone.slotidx = -1;
    stone.ratingType = rating;
    stone.reinforce_value = value;
    stone.addtive_damage_property_type = property;
    stone.addtive_damage_property_value = propertyValue;
    // The other fields must be set first, as the starting number is built from them. The number is
    // checked against all stones, not just those of this id, so that RemoveMagicStoneItem can find
    // a stone by it alone.
    stone.subid = freeNumber(firstSubId(stone), 1000, [&](int number) {
        return magicstoneItemList.find(&UserDetailMagicStoneData::subid, number);
    });
    magicstoneItemList.add(stone);
    send({"magicstoneItemList"});
    return stone.subid;
}

void UserItemData::RemoveMagicStoneItem(int subid, bool) {
    if (magicstoneItemList.remove(magicstoneItemList.find(&UserDetailMagicStoneData::subid, subid)))
        send({"magicstoneItemList"});
}

void UserItemData::AddDemonSoldierCardItem(int id, ERATING_TYPE rating, int amount, bool canSave) {
    const DataManager& tables = *game().DataManager();
    // An unknown id or a row of another class gives null, and nothing is added.
    auto* row = dynamic_cast<const DemonSoldierCardItemDataBase*>(tables.GetItemData(id));
    if (row) AddItem(tables.GetDemonSoldierCard(*row, rating), amount, canSave);
}

void UserItemData::RemoveDemonSoldierCardItem(int id, ERATING_TYPE rating, bool) {
    using Card = UserDetailDemonSoldierCardData;
    // One card can be owned in several ratings, so both id and rating must match. The whole stack
    // goes, whatever its count.
    if (demonSoldierCardItemList.remove(demonSoldierCardItemList.find(&Card::id, id, &Card::ratingType, rating)))
        send({"demonSoldierCardItemList"});
}

// --- look-ups ---

UserDetailItemData* UserItemData::GetUserDetailItemData(const ItemDataBase* item) {
    const ItemKind* kind = item ? ItemKind::of(item->item_type) : nullptr;
    return kind ? kind->list(*this).find(&UserDetailItemData::id, item->id) : nullptr;
}

UserDetailItemData* UserItemData::GetUserDetailItemData(const ItemDataBase* item, int subid) {
    const ItemKind* kind = item ? ItemKind::of(item->item_type) : nullptr;
    if (!kind || kind->type == EITEM_TYPE::IT_SCRIPT) return nullptr;
    // For these kinds the sub id is ignored and the first record with the id is returned.
    const bool byIdAlone = kind->type == EITEM_TYPE::IT_COSTUME || kind->identity == ItemKind::RatedStack;
    return kind->list(*this).findIf(
        [&](auto& record) { return record.id == item->id && (byIdAlone || record.subid == subid); });
}

std::vector<UserDetailItemData*> UserItemData::GetUserDetailItemDatas(const ItemDataBase* item) {
    std::vector<UserDetailItemData*> found;
    if (const ItemKind* kind = item ? ItemKind::of(item->item_type) : nullptr)
        for (UserDetailItemData& record : kind->list(*this))
            if (record.id == item->id) found.push_back(&record);
    return found;
}

// Compares tier first and enhancement second, so level 4 with enhancement 0 beats level 3 with
// enhancement 9. On a tie the earlier record in the list stays.
UserDetailReinforceableItem* UserItemData::best(EITEM_TYPE type, int slot) {
    const ItemKind* kind = ItemKind::of(type);
    // Only kinds kept as single copies pass, which the cast to UserDetailReinforceableItem below
    // depends on.
    if (!kind || kind->identity != ItemKind::Copy) return nullptr;
    UserDetailReinforceableItem* best = nullptr;
    auto worth = [](auto& item) { return std::pair(item.level, item.reinforcementlevel); };
    for (UserDetailItemData& record : kind->list(*this)) {
        auto& item = static_cast<UserDetailReinforceableItem&>(record);
        // Records whose id has no row in the item tables are passed over.
        if (item.slot() != slot || !game().DataManager()->GetItemData(item.id)) continue;
        if (!best || worth(item) > worth(*best)) best = &item;
    }
    return best;
}

UserDetailReinforceableItem* UserItemData::GetBestUserDetailReinforceableItem(const TierItemDataBase* item) {
    const ItemKind* kind = item ? ItemKind::of(item->item_type) : nullptr;
    if (!kind) return nullptr;
    // A temporary record is described from the row just to learn its slot; the item itself need
    // not be owned.
    auto like = kind->list(*this).make();
    return like->describe(*item) ? best(item->item_type, like->slot()) : nullptr;
}

UserDetailBoxItemData* UserItemData::GetUserDetailBoxItemData(int id) {
    return boxItemList.find(&UserDetailBoxItemData::id, id);
}

UserDetailInventoryData* UserItemData::GetUserDetailInventoryData(EITEM_TYPE type) {
    return InventoryList.find(&UserDetailInventoryData::Inventory_Type, type);
}

UserDetailCostumeData* UserItemData::GetUserDetailCostumeDataToType(ECOSTUME_ITEM_TYPE type) {
    return costumeItemList.find(&UserDetailCostumeData::costumeItemType, type);
}
