// Making magic stones and demon soldier cards.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

static const DataManager& data() { return *game().DataManager(); }
static UserItemData& owned() { return game().UserManager()->m_UserItemData; }

// A draw that yields no stone is skipped, so the result can be shorter than Amount.
std::vector<const ItemDataBase*> ItemManager::OpenMagicStoneBox(int Amount, float add_probability) {
    std::vector<const ItemDataBase*> made;
    for (int i = 0; i < Amount; i++)
        if (const auto* stone = data().GetRandomMagicStone(add_probability)) made.push_back(stone);
    CheckMagicStoneTempList();
    return made;
}

const MagicStoneData* ItemManager::SynthesizeMagicStone(ERATING_TYPE ratings) {
    const MagicStoneData* stone = data().GetSynthesizeMagicStone(ratings);
    AddMagicStone(stone);
    return stone;
}

// Takes the subid of an owned stone. It is unequipped from characters and fairies before it is
// removed, while the stone still exists.
void ItemManager::SynthesizedMagicStone(int stone) {
    UnEquipCharacterMagicStone(stone);
    UnEquipFairyMagicStone(stone);
    owned().RemoveMagicStoneItem(stone);
}

std::vector<const MagicStoneData*> ItemManager::SynthesizeMagicStone(const std::vector<int>& stones,
                                                                     ERATING_TYPE eRating, int groupSize) {
    const int count = int(stones.size());
    // Besides refusing too few stones, this keeps a groupSize of 0 out of the division below.
    if (groupSize < 1 || count < groupSize) return {};
    const int groups = count / groupSize;
    // With 11 stones and groups of 4, the first 8 are used up for 2 groups and the last 3 stay.
    // All 8 are gone before the first new stone is made, so the order of the list decides which
    // ones are spent.
    for (int i = 0; i < groups * groupSize; i++) SynthesizedMagicStone(stones[size_t(i)]);
    std::vector<const MagicStoneData*> made;
    for (int i = 0; i < groups; i++)
        if (const MagicStoneData* stone = SynthesizeMagicStone(eRating)) made.push_back(stone);
    engine::log("Total Count : " + std::to_string(count) + " Mod : " + std::to_string(count % groupSize) +
                " Item Count : " + std::to_string(groups));
    return made;
}

// RT_NONE accepts stones of any rating. Equipped ones are left out, and the result holds subids,
// as SynthesizedMagicStone() expects.
std::vector<int> ItemManager::spareMagicStones(ERATING_TYPE rating) const {
    std::vector<int> spare;
    for (const UserDetailMagicStoneData& stone : owned().magicstoneItemList)
        if ((rating == ERATING_TYPE::RT_NONE || stone.ratingType == rating) && !GetUserDetailItemEquippedItem(stone))
            spare.push_back(stone.subid);
    return spare;
}

std::vector<std::vector<int>> ItemManager::GetAutoSynthesizeTargetMagicStones(
    const std::vector<ERATING_TYPE>& ratings) const {
    std::vector<std::vector<int>> lists(ratings.size());
    // The position in `ratings` is the rating that is searched; the value there only switches it
    // on, or off with RT_NONE. A rating that is off keeps its empty list, so later positions do
    // not shift.
    for (size_t i = 0; i < ratings.size(); i++)
        if (ratings[i] != ERATING_TYPE::RT_NONE) lists[i] = spareMagicStones(ERATING_TYPE(i));
    return lists;
}

std::vector<const MagicStoneData*> ItemManager::AutoSynthesizeMagicStone(const std::vector<ERATING_TYPE>& ratings,
                                                                         int groupSize) {
    std::vector<const MagicStoneData*> made;
    int rating = 0;
    // The lists are complete before the first synthesis, so a stone made here is not used as
    // material in the same run. rating++ runs once per list, even for an empty one, and so stays
    // equal to the list's position.
    for (const auto& stones : GetAutoSynthesizeTargetMagicStones(ratings))
        for (const MagicStoneData* stone : SynthesizeMagicStone(stones, ERATING_TYPE(rating++), groupSize))
            made.push_back(stone);
    return made;
}

std::vector<const ItemDataBase*> ItemManager::SynthesizeDemonSoldierCard(int Amount, float add_probability) {
    std::vector<const ItemDataBase*> made;
    // A card is reported only if AddItem accepts it, so the result can be shorter than Amount.
    for (int i = 0; i < Amount; i++)
        if (const auto* card = data().GetRandomSynthesizeDemonSoldierCard(add_probability); card && AddItem(card, 1))
            made.push_back(card);
    return made;
}
