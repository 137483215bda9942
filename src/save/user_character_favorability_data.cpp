/*
 * Keeps favorability, awakening and story records for each character, made on first access through
 * one shared helper. Points raise the level by the rating table, whose row is looked up by the
 * current level. Init sets the first deadline for the awakening counters, and
 * CheckAndResetAwakenRewardTimeStamp, which also runs after loading, clears them once it has
 * passed.
 */
#include "save/user_character_favorability_data.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"

/// The character's record in a list; a missing one is made.
template <class T, class... Match>
static T& of(Records<T>& list, const CharacterData& character, const Match&... match) {
    T& mine = list.findOrMake(&T::target_id, character.id, match...);
    mine.target_character_type = character.character_type;
    return mine;
}

void UserCharacterFavorabilityData::Init() { awakenResetTimeStamp = game().TimeManager()->GetTimeStampAddDays(1); }

// The points are a running total that a level-up does not reset. With a total of 0, an end of 99
// and 150 points to add, 100 go into the first level-up and the loop goes on with 50 at the next
// level's row. Whatever is left when no row matches the level is dropped.
void UserCharacterFavorabilityData::AddFavorabilityPoint(const CharacterData& character, float points) {
    UserDetailCharacterFavorabilityData& mine = GetUserDetailCharacterFavorabilityData(character);
    const auto& ratings = game().DataManager()->serializableFavorabilityRatingData.datas;
    while (auto* rating = first(ratings, &FavorabilityRatingData::level, mine.level)) {
        if (mine.point >= rating->favorability_max || mine.level >= rating->max_level) return;
        const float toNext = rating->favorability_end - mine.point + 1;
        if (!(points >= toNext)) {
            mine.point += points;
            return;
        }
        mine.point += toNext;
        mine.level++;
        points -= toNext;
        if (mine.point >= rating->favorability_max || mine.level >= rating->max_level) {
            // Snaps to the cap, so points beyond the maximum are lost.
            mine.point = rating->favorability_max;
            mine.level = rating->max_level;
            return;
        }
    }
}

void UserCharacterFavorabilityData::LevelUpFavorability(const CharacterData& character) {
    UserDetailCharacterFavorabilityData& mine = GetUserDetailCharacterFavorabilityData(character);
    const auto& ratings = game().DataManager()->serializableFavorabilityRatingData.datas;
    const auto* rating = first(ratings, &FavorabilityRatingData::level, mine.level);
    // Spends no points. A total exactly at the end is enough here, while AddFavorabilityPoint goes
    // one past it.
    if (rating && mine.point >= rating->favorability_end && mine.level < rating->max_level) mine.level++;
}

void UserCharacterFavorabilityData::CheckAndResetAwakenRewardTimeStamp() {
    const TimeManager& time = *game().TimeManager();
    if (awakenResetTimeStamp >= time.GetTimeStamp()) return;
    // Counted from now and not from the old deadline, so several missed days give one reset.
    awakenResetTimeStamp = time.GetTimeStampAddDays(1);
    for (auto& awaken : m_UserDetailCharacterFavorabilityAwakenDatas)
        awaken.canReceiveRewardStep = awaken.receivedRewardStep = 0;
}

UserDetailCharacterFavorabilityData& UserCharacterFavorabilityData::GetUserDetailCharacterFavorabilityData(
    const CharacterData& character) {
    return of(m_UserDetailCharacterFavorabilityDatas, character);
}

UserDetailCharacterFavorabilityAwakenData& UserCharacterFavorabilityData::GetUserDetailCharacterFavorabilityAwakenData(
    const CharacterData& character) {
    return of(m_UserDetailCharacterFavorabilityAwakenDatas, character);
}

UserDetailCharacterFavorabilityStoryData& UserCharacterFavorabilityData::GetUserDetailCharacterFavorabilityStoryData(
    const CharacterData& character, int story) {
    // The story index is part of the key, so a character has one record per story.
    return of(m_UserDetailCharacterFavorabilityStoryDatas, character,
              &UserDetailCharacterFavorabilityStoryData::storyIdx, story);
}
