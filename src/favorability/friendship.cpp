/*
 * Joins a character's saved favorability record with the data tables and applies the rules for
 * gifts and rewards. A Friendship is a light view: it holds references to the saved record, so
 * changes made through it, or through a Reward it returns, reach the saved game directly. Gifts go
 * from cargo through pointsOf to give, and rewards from rewardRows through stepReward or
 * levelReward to claim. Both paths end in save, which sends the favorability table.
 */
#include "favorability/friendship.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"

static UserCharacterFavorabilityData& table() { return game().UserManager()->m_UserCharacterFavorabilityData; }
static const DataManager& data() { return *game().DataManager(); }
static CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }

Friendship::Friendship(const CharacterData& character)
    : character(character),
      record(table().GetUserDetailCharacterFavorabilityData(character)),
      profile(first(data().serializableCharacterFavorabilityData.datas, &CharacterFavorabilityData::target_character_id,
                    character.id)) {}

const FavorabilityRatingData* Friendship::ratingOf(int level) {
    return first(data().serializableFavorabilityRatingData.datas, &FavorabilityRatingData::level, level);
}

// A level without a rating row also counts as complete.
bool Friendship::isComplete() const {
    return !rating() || record.point >= rating()->favorability_max || record.level >= rating()->max_level;
}

void Friendship::save() { table().send(); }

// --- gifts ---

std::vector<Friendship::Gift> Friendship::cargo() {
    std::vector<Gift> goods;
    for (const UserCaravanSlotData& slot : game().UserManager()->m_UserCaravanData.m_TradeInventoryList) {
        // The cast yields null for cargo that is not a trade good, and such slots are skipped.
        const auto* good = dynamic_cast<const TradeItemData*>(data().GetItemData(slot.target_item_id));
        if (!good || slot.target_item_count <= 0) continue;
        const auto same = std::ranges::find(goods, good, &Gift::good);
        if (same == goods.end()) goods.push_back({good, slot.target_item_count});
        else same->count += slot.target_item_count;
    }
    // The limit applies after merging: it counts different goods, not the slots they came from. A
    // negative slot count is treated as 0.
    goods.resize(std::min(goods.size(), size_t(std::max(0, caravan().SlotCount()))));
    return goods;
}

// Three pieces worth 10 points each give 30, or 60 when the good is the favourite.
float Friendship::pointsOf(const std::vector<Gift>& gifts) const {
    float points = 0;
    for (auto [good, count] : gifts)
        points += good->receive_favorability_amount * float(count) * (isFavourite(*good) ? 2 : 1);
    return points;
}

int Friendship::levelAt(float points) const {
    int level = record.level;
    while (auto* band = ratingOf(level)) {
        // A level is left only at one point past its end: with an end of 100, a total of 100 stays
        // and 101 moves up. The search starts at the saved level, so the result is never below it,
        // and a large total can climb several bands.
        if (level >= band->max_level || points < band->favorability_end + 1) break;
        level++;
    }
    return level;
}

// The cargo and the favorability table are sent separately, so both sends are needed to keep the
// lost goods and the gained points in step.
void Friendship::give(const std::vector<Gift>& gifts) const {
    for (auto [good, count] : gifts) caravan().RemoveTradeItem(*good, count);
    table().AddFavorabilityPoint(character, pointsOf(gifts));
    game().UserManager()->m_UserCaravanData.send({"TradeInventoryList"});
    save();
}

// --- rewards ---

std::vector<const FavorabilityPerRewardData*> Friendship::rewardRows() const {
    return all(data().serializableFavorabilityPerRewardData.datas, &FavorabilityPerRewardData::target_id, character.id);
}

// The first member binds to the counter in the saved record, so claiming through the returned
// Reward advances it there.
Friendship::Reward Friendship::stepReward(const FavorabilityPerRewardData& row) const {
    return {record.receivedstep,
            row.step,
            record.point >= float(row.target_point),
            {data().GetItemData(row.reward_item_id), row.reward_item_amount}};
}

// Works like stepReward, but has its own counter and takes the level as the place in the sequence.
Friendship::Reward Friendship::levelReward(const FavorabilityPerRewardData& row) const {
    return {record.receivedRatingRewardstep,
            row.favorability_level,
            record.level >= row.favorability_level,
            {data().GetItemData(row.rating_reward_item_id), row.rating_reward_item_amount}};
}

bool Friendship::hasRewardWaiting() const {
    return std::ranges::any_of(
        rewardRows(), [this](auto* row) { return stepReward(*row).canClaim() || levelReward(*row).canClaim(); });
}

bool Friendship::Reward::claim() const {
    if (!canClaim()) return false;
    // Counted before paying, because pay saves the table and the new count must be in it. With 2
    // claimed, only place 3 can be claimed, so a second call on the same reward fails.
    claimed++;
    pay(item);
    return true;
}

void Friendship::pay(const DropItemData& reward) {
    game().ItemManager()->AddItem({reward});
    save();
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", {reward});
}
