/*
 * Checks the rules by which a player advances: balances, stages, favorability, quests,
 * transcendence, camps and the adventurer's gauge. Each test starts on local data, puts in just
 * the table rows its rule reads, and then calls the user tables directly. Where it matters what is
 * stored, the test restarts and fetches the table from the saved game again instead of using an
 * earlier reference.
 */
#include <limits>

#include "save/saved_game.h"

namespace {

struct ProgressTest : SavedGameTest {
    void SetUp() override { start(eUserDataType::eLocalData); }
};

TEST_F(ProgressTest, ABalanceNeverFallsBelowZero) {
    auto& goods = saved->m_UserGoodsData;
    goods.Ruby = 30;
    struct Case {
        double amount;
        bool accepted;
        double left;
    };
    const double infinite = std::numeric_limits<double>::infinity(), none = std::numeric_limits<double>::quiet_NaN();
    // The balance carries over from case to case. Taking 50 from 30 would give -20, so it is
    // refused and 30 stays; taking exactly 30 is allowed and leaves 0. NaN needs its own check,
    // because comparing it with 0 is false either way.
    for (Case c : {Case{-50, false, 30}, Case{none, false, 30}, Case{infinite, false, 30}, Case{-30, true, 0}}) {
        EXPECT_EQ(goods.AddGoods(EGOODS_TYPE::GT_RUBY, c.amount), c.accepted) << c.amount;
        EXPECT_EQ(goods.GetGoods(EGOODS_TYPE::GT_RUBY), c.left);
    }
    EXPECT_EQ(goods.GetGoods(EGOODS_TYPE(7)), 0);
}

TEST_F(ProgressTest, StagesRaiseTheRankingOnlyWhenTheyAreNew) {
    auto& map = saved->m_UserMapData;
    map.stage = map.maxStage = 10;
    map.AddStage();
    EXPECT_TRUE(map.bIsNewChapter);
    // Going back to 4 and on to 5 covers known ground, so both records stay at the 11 that the
    // first AddStage reached.
    map.ChangeStage(4);
    map.AddStage();
    EXPECT_EQ((std::array{map.stage, map.maxStage, saved->m_UserRankData.maxStage}), (std::array{5, 11, 11}));
}

TEST_F(ProgressTest, FavorabilityClimbsLevelByLevelUpToTheLast) {
    auto& ratings = data->serializableFavorabilityRatingData.datas;
    ratings.resize(2);
    ratings[0].level = 1, ratings[0].favorability_end = 100;
    ratings[1].level = 2, ratings[1].favorability_end = 200;
    for (auto& rating : ratings) rating.max_level = 3, rating.favorability_max = 1000;

    CharacterData someone;
    someone.id = 140001;
    auto& table = saved->m_UserCharacterFavorabilityData;
    struct Gift {
        float points;
        int level;
        float point;
    };
    // Points add up and are not reset by a new level: 30 + 80 = 110 passes the first end of 100
    // and gives level 2. With 5000 more the sum passes 200 as well, but the level stops at 3 and
    // the points at 1000, where the last gift changes nothing.
    for (Gift gift : {Gift{30, 1, 30}, Gift{80, 2, 110}, Gift{5000, 3, 1000}, Gift{1, 3, 1000}}) {
        table.AddFavorabilityPoint(someone, gift.points);
        auto& mine = table.GetUserDetailCharacterFavorabilityData(someone);
        EXPECT_EQ(mine.level, gift.level) << gift.points;
        EXPECT_EQ(mine.point, gift.point) << gift.points;
    }

    table.GetUserDetailCharacterFavorabilityAwakenData(someone).receivedRewardStep = 2;
    restart();
    EXPECT_EQ(
        saved->m_UserCharacterFavorabilityData.GetUserDetailCharacterFavorabilityAwakenData(someone).receivedRewardStep,
        2);
    // The step outlives a restart on the same day; one day later, counted in seconds, it has to be
    // back at 0.
    now += 24 * 60 * 60;
    restart();
    EXPECT_EQ(
        saved->m_UserCharacterFavorabilityData.GetUserDetailCharacterFavorabilityAwakenData(someone).receivedRewardStep,
        0);
}

TEST_F(ProgressTest, AFailedQuestStartsFromNothingButRemembersItsGift) {
    data->serializableMainQuestData.datas.emplace_back().id = 7;
    UserQuestData& quests = saved->m_UserQuestData;
    auto* quest = quests.StartMainQuest(7);
    quest->curQuestCount = 3;
    quest->bReceivedGift = true;
    quests.FailedMainQuest(7);
    // The record is taken from the second start; the count of 3 must be gone from it, the gift
    // flag must not.
    quest = quests.StartMainQuest(7);
    EXPECT_EQ(quest->curQuestCount, 0);
    EXPECT_TRUE(quest->bReceivedGift);
}

TEST_F(ProgressTest, TranscendenceNeedsARowAndASuccessfulRoll) {
    auto& steps = data->serializablePlayerLevelPerTranscendanceData.datas;
    steps.resize(2);
    // Level 0 has a row that lets the first attempt through, level 1 one with no chance, and level
    // 2 has no row, so there the attempt fails for want of one.
    steps[0].level = 0, steps[0].upgrade_probability = 101;
    steps[1].level = 1, steps[1].upgrade_probability = 0;
    auto& hero = saved->m_UserCharacterData;
    const auto ring = ETRANSCENDANCE_TYPE::TT_RING;
    EXPECT_TRUE(hero.EnhanceTranscendance(ring, 1));
    EXPECT_FALSE(hero.EnhanceTranscendance(ring, 1)) << "bad luck";
    hero.GetTranscendanceData(ring)->level = 2;
    EXPECT_FALSE(hero.EnhanceTranscendance(ring, 1)) << "the last level";

    restart();
    EquipItemData item;
    item.item_type = EITEM_TYPE::IT_ACC;
    item.acc_item_type = EACC_ITEM_TYPE::AT_RING;
    EXPECT_EQ(saved->m_UserCharacterData.GetTranscendanceData(&item)->level, 2);
    // Loading has to fill the ten entries, not append the stored ones to them.
    EXPECT_EQ(saved->m_UserCharacterData.transcendanceDataList.size(), 10u);
}

TEST_F(ProgressTest, ACardInAnAuthoritySlotIsACopy) {
    UserDetailDemonSoldierCardData card;
    card.id = 380001;
    auto& hero = saved->m_UserCharacterData;
    hero.AuthorizeCamp(1, card);
    card.id = 380002;
    hero.AuthorizeCamp(1, card);
    hero.ChangeCampType(ECAMP_TYPE::CT_DARK);
    restart();
    auto& loaded = saved->m_UserCharacterData;
    EXPECT_EQ(loaded.campType, ECAMP_TYPE::CT_DARK);
    EXPECT_EQ(loaded.GetCampDataSlotData(ECAMP_TYPE::CT_LIGHT, 1)->monsterCard.id, 380002);
    EXPECT_EQ(loaded.GetCampDataSlotData(ECAMP_TYPE::CT_DARK, 1), nullptr);
    // DecompositionCamp is given just a slot and works on the current camp, so the light camp must
    // be chosen again first.
    loaded.ChangeCampType(ECAMP_TYPE::CT_LIGHT);
    loaded.DecompositionCamp(1);
    EXPECT_EQ(loaded.GetCampDataSlotData(ECAMP_TYPE::CT_LIGHT, 1), nullptr);
}

TEST_F(ProgressTest, TheAdventurersGaugeShowsWhatIsDone) {
    auto& levels = data->serializableAdventurerData.datas;
    levels.resize(2);
    levels[0].level = 1, levels[0].character_required_level = 20;
    levels[1].level = 2, levels[1].character_required_level = 30, levels[1].fairy_required_level = 2;
    saved->m_UserCharacterData.level = 25;
    // Each requirement counts by its progress from the previous row to this one, and the gauge is
    // their average. Level 25 between 20 and 30 is 0.5, and so is the fairy's part. A fairy at
    // level 5 is past the 2 it needs but counts as 1 at most: (0.5 + 1) / 2 = 0.75.
    EXPECT_EQ(saved->GetAdventurerFillAmount(2), 0.75f / 1.5f) << "half of one, and the fairy is halfway";
    saved->m_UserFairyData.level = 5;
    EXPECT_EQ(saved->GetAdventurerFillAmount(2), 0.75f);
    EXPECT_EQ(saved->GetAdventurerFillAmount(9), 1);
}

}  // namespace
