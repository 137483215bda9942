#pragma once
#include "data/favorability.h"
#include "data/items.h"
#include "save/user_character_favorability_data.h"

/// One character's favorability: the saved record with its table rows, and the rules of gifts and rewards.
class Friendship {
  public:
    /// Creates the saved record when there is none.
    explicit Friendship(const CharacterData& character);

    const CharacterData& character;
    UserDetailCharacterFavorabilityData& record;
    const CharacterFavorabilityData* const profile;

    static const FavorabilityRatingData* ratingOf(int level);
    const FavorabilityRatingData* rating() const { return ratingOf(record.level); }
    bool isComplete() const;

    // --- gifts ---
    struct Gift {
        const TradeItemData* good;
        int count;
    };
    /// The caravan's cargo, each good once, in the order of its slots.
    static std::vector<Gift> cargo();
    bool isFavourite(const TradeItemData& good) const { return profile && profile->favorite_item_id == good.id; }
    /// The favourite good counts double.
    float pointsOf(const std::vector<Gift>& gifts) const;
    /// The level at this total. A total between two bands stays in the lower one, as it does when it is given.
    int levelAt(float points) const;
    /// Takes the gifts out of the cargo and adds their points.
    void give(const std::vector<Gift>& gifts) const;

    // --- rewards: each kind is claimed in order ---
    /// One reward in such a sequence.
    struct Reward {
        int& claimed;  ///< how many of this sequence are claimed
        int place;     ///< from 1
        bool reached;
        DropItemData item;

        bool isClaimed() const { return place <= claimed; }
        bool canClaim() const { return reached && place == claimed + 1 && item.itemDataBase; }
        /// Grants it, counts it and shows it. False when it cannot be claimed.
        bool claim() const;
    };
    std::vector<const FavorabilityPerRewardData*> rewardRows() const;
    Reward stepReward(const FavorabilityPerRewardData& row) const;
    /// A level's reward, which the first row of that level defines.
    Reward levelReward(const FavorabilityPerRewardData& row) const;
    bool hasRewardWaiting() const;

    /// Grants a reward, shows it, and saves the favorability table with it.
    static void pay(const DropItemData& reward);
    static void save();
};
