#pragma once
#include "data/characters.h"
#include "save/save_table.h"

struct UserDetailCharacterFavorabilityData {
    int target_id = 0;
    eCharacterType target_character_type{};
    int level = 1;
    float point = 0;
    int receivedstep = 0, receivedRatingRewardstep = 0;
    FIELDS(target_id, target_character_type, level, point, receivedstep, receivedRatingRewardstep)
};
struct UserDetailCharacterFavorabilityAwakenData {
    int target_id = 0;
    eCharacterType target_character_type{};
    int level = 0;
    int itemCount = 0;             ///< pieces put in for the next attempt
    int canReceiveRewardStep = 0;  ///< today's attempts
    int receivedRewardStep = 0;
    double paidGold = 0;  ///< for the placed pieces; refunded when they are taken back
    FIELDS(target_id, target_character_type, level, itemCount, canReceiveRewardStep, receivedRewardStep, paidGold)
};
struct UserDetailCharacterFavorabilityStoryData {
    int target_id = 0;
    eCharacterType target_character_type{};
    int storyIdx = 0;
    bool bReceivedReward = false;
    FIELDS(target_id, target_character_type, storyIdx, bReceivedReward)
};

/// Each character's favorability. Code that changes a record must send the table.
class UserCharacterFavorabilityData : public SaveTable<UserCharacterFavorabilityData> {
  public:
    Records<UserDetailCharacterFavorabilityData> m_UserDetailCharacterFavorabilityDatas;
    Records<UserDetailCharacterFavorabilityAwakenData> m_UserDetailCharacterFavorabilityAwakenDatas;
    Records<UserDetailCharacterFavorabilityStoryData> m_UserDetailCharacterFavorabilityStoryDatas;
    int64_t awakenResetTimeStamp = 0;
    FIELDS(m_UserDetailCharacterFavorabilityDatas, m_UserDetailCharacterFavorabilityAwakenDatas,
           m_UserDetailCharacterFavorabilityStoryDatas, awakenResetTimeStamp)

    void Init() override;

    // Each creates the record if it is missing.
    UserDetailCharacterFavorabilityData& GetUserDetailCharacterFavorabilityData(const CharacterData& character);
    UserDetailCharacterFavorabilityAwakenData& GetUserDetailCharacterFavorabilityAwakenData(
        const CharacterData& character);
    UserDetailCharacterFavorabilityStoryData& GetUserDetailCharacterFavorabilityStoryData(
        const CharacterData& character, int story);

    void AddFavorabilityPoint(const CharacterData& character, float points);
    /// One level up, if the points have reached the end of this one.
    void LevelUpFavorability(const CharacterData& character);
    void CheckAndResetAwakenRewardTimeStamp();

  protected:
    void onLoaded() override { CheckAndResetAwakenRewardTimeStamp(); }
};
