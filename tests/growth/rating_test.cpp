/*
 * Follows the adventurer's rank from the first level to the second and checks that it cannot pass
 * the last. The rank lives in the save; its bonus reaches the modifiers only through apply.
 */
#include "growth/rating/adventurer_rating.h"

#include "battle/battle_field.h"
#include "data/numerical.h"

TEST_F(BattleField, RankUpNeedsEveryCharactersRequiredLevel) {
    auto& modifiers = *game().NumericalControlManager();
    saved.m_UserInfoData.level = 1;
    // Puts the first rank's bonus in place, so that the gold value read next is a true baseline.
    adventurerRating::apply();
    const double gold = modifiers.m_GoldAmount.m_fMultiplyNumerical;
    const int asked = adventurerRating::current()->character_required_level;
    saved.m_UserQuestData.userDetailMainQuestDatas.clear();
    saved.m_UserCharacterData.level = asked - 1;
    EXPECT_FALSE(adventurerRating::canAdvance());
    saved.m_UserCharacterData.level = asked;
    ASSERT_TRUE(adventurerRating::canAdvance());
    adventurerRating::advance();
    adventurerRating::apply();
    EXPECT_EQ(saved.m_UserInfoData.level, 2);
    EXPECT_EQ(saved.m_UserRankData.adventurerLevel, 2);
    EXPECT_GT(modifiers.m_GoldAmount.m_fMultiplyNumerical, gold);
    saved.m_UserInfoData.level = adventurerRating::current()->max_level;
    // A very high character level leaves the last rank as the reason for refusal.
    saved.m_UserCharacterData.level = 3000;
    EXPECT_FALSE(adventurerRating::canAdvance()) << "there is no higher one";
}
