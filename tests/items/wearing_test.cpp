/*
 * Checks what wearing does: who wears a costume in which place, what costume sets add, which owned
 * piece counts as the best, and how box draws fill the bag and raise the box level. WearingTest
 * empties five bags and the worn list; give() then adds a known item and returns its saved record
 * for the test to equip or edit. Set tests overwrite the loaded effect tables, so their sums rest
 * on numbers written in the test.
 */
#include "battle/units/character_status.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

using enum EITEM_TYPE;

/// Somebody with an empty bag.
struct WearingTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    DataManager& data = *game().DataManager();
    NumericalControlManager& bonuses = *game().NumericalControlManager();
    static constexpr int hero = 100000, wizard = 140000, hat = 300000, coat = 300003;

    WearingTest() {
        for (auto kind : {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_COSTUME, IT_ETC})
            ItemKind::of(kind)->list(saved.m_UserItemData).clear();
        saved.m_UserCharacterData.equippedItemList.clear();
    }
    // The bag must have room, because the lookup is dereferenced. With a count above 1 this is
    // just one of the copies.
    UserDetailItemData& give(int id, int count = 1) {
        items.AddItem(data.GetItemData(id), count);
        return *items.GetUserDetailItemData(id);
    }
    int wornOn(int who, int slot) {
        const auto* worn = saved.worn({who, IT_COSTUME, slot});
        // 0 stands for an empty place.
        return worn ? worn->id : 0;
    }
};

TEST_F(WearingTest, ACostumeHasOneWearerAndAWearerOneInEachPlace) {
    auto &first = give(coat), &second = give(300007);  // both are coats
    items.EquipItem(first, hero);
    // Both coats belong in place 3, so the second pushes out the first.
    items.EquipItem(second, hero);
    EXPECT_EQ(wornOn(hero, 3), second.id);
    EXPECT_FALSE(items.GetUserDetailItemEquippedItem(first));

    // The same coat moves to the wizard, which must leave the hero's place empty instead of
    // dressing both.
    items.EquipItem(second, wizard);
    EXPECT_EQ(wornOn(hero, 3), 0);
    EXPECT_EQ(wornOn(wizard, 3), second.id);
    items.UnEquipItem(second);
    EXPECT_EQ(wornOn(wizard, 3), 0);
    items.EquipItem(second);  // by nobody
    EXPECT_FALSE(items.GetUserDetailItemEquippedItem(second));
}

TEST_F(WearingTest, ASetIsWorthWhatItsHighestStepGives) {
    // The manager hands out its table as const, and the cast lets the test set its own steps.
    auto& effect =
        const_cast<CostumeSetEffectData&>(*data.GetCostumeSetEffectData(ECOSTUME_SET_TYPE::CST_A_SUMMER_BREAK));
    // The two lists run in parallel: 2 pieces give 5, 3 give 10 and 7 give 20.
    effect.has_set_effect_counts = {2, 3, 7};
    effect.has_set_effect_status_addtive_values = {5, 10, 20};
    auto bonus = [&](int slot) { return bonuses.m_PlayerCostumes[slot].m_fMultiplyNumerical; };
    for (int piece : {0, 1, 2}) give(hat + piece);
    const double before = bonus(0);

    items.EquipCostumeSetItems(hero, *dynamic_cast<const CostumeData*>(data.GetItemData(hat)));
    // Three worn pieces reach the step at index 1. Its 10 replaces the 5 of the step below; they
    // do not add up to 15.
    EXPECT_EQ(items.GetActiveCostumeSetEffectData(*data.GetCharacterData(hero)).ActiveIndex, 1);
    EXPECT_EQ(bonus(0), before + 10);
    items.UnEquipItem(*items.GetUserDetailItemData(hat + 1));
    EXPECT_EQ(bonus(0), before + 5);
    // Two pieces still earn 5, but the place just emptied gets nothing, as the bonus goes to worn
    // pieces only.
    EXPECT_EQ(bonus(1), before);
    items.UnEquipItem(*items.GetUserDetailItemData(hat));
    // One piece is below the lowest step of 2, so the bonus is gone even for the piece still worn.
    EXPECT_EQ(bonus(2), before);
}

TEST_F(WearingTest, ACompanionsSetRaisesHerOwnPiecesOnly) {
    const auto& piece = *dynamic_cast<const CostumeData*>(data.GetItemData(300010));
    auto& effect = const_cast<CostumeSetEffectData&>(*data.GetCostumeSetEffectData(piece.costume_set_type));
    effect.has_set_effect_counts = {2, 0, 0};
    effect.has_set_effect_status_addtive_values = {50, 0, 0};
    // Builds fresh status objects on each call, so a result reflects what is worn at that moment.
    // For the hero, strength and stamina are added so that a change in either one shows.
    auto worth = [&](int who) {
        CharacterStatus_Player ofHero(bonuses, saved.m_UserCharacterData);
        CharacterStatus_Party ofMember(bonuses);
        ofHero.SetupStatus(*data.GetCharacterData(hero));
        ofMember.SetupStatus(*data.GetCharacterData(wizard));
        const Status heros = ofHero.GetTotalCostumesStatus();
        return who == hero ? heros.additional_strength + heros.additional_stamina
                           : ofMember.GetTotalCostumesStatus().intelligence;
    };
    items.EquipItem(give(hat), hero);
    items.EquipItem(give(piece.id), wizard);
    const double heros = worth(hero), hers = worth(wizard);
    items.EquipItem(give(piece.id + 1), wizard);
    const double second = dynamic_cast<const CostumeData*>(data.GetItemData(piece.id + 1))->status_value;
    // Two pieces reach the step worth 50 percent, which covers both of them: values of 10 and 20
    // would give 45. The hero's hat must stay as it was.
    EXPECT_DOUBLE_EQ(worth(wizard), (hers + second) * 1.5);
    EXPECT_EQ(worth(hero), heros);
}

TEST_F(WearingTest, TheBestPieceIsOfTheHighestTierAndThenTheMostReinforced) {
    const TierItemDataBase& poor = *data.tierItems(IT_ACC, 3, 1).front();
    const TierItemDataBase& good = *items.GetItemDataToTargetTier(&poor, 4);
    EXPECT_EQ(std::tuple(good.item_type, good.slot(), good.level), std::tuple(IT_ACC, 3, 4));
    EXPECT_FALSE(items.BestEquipTierItem(poor)) << "she owns none";
    // Nine reinforcements on the lower tier must not beat the higher tier with 3.
    static_cast<UserDetailReinforceableItem&>(give(poor.id)).reinforcementlevel = 9;
    give(good.id, 2);
    // Of the two equal copies only the last is reinforced, so reinforcement has to decide between
    // them.
    auto& best = static_cast<UserDetailReinforceableItem&>(*items.GetUserDetailItemDatas(good.id).back());
    best.reinforcementlevel = 3;
    // The argument tells which place to fill, not which piece to wear: asked with the poor one, it
    // puts on the good one. The same call returns false once the best is worn.
    EXPECT_TRUE(items.BestEquipTierItem(poor));
    EXPECT_TRUE(items.GetUserDetailItemEquippedItem(best));
    EXPECT_FALSE(items.BestEquipTierItem(poor));
    EXPECT_EQ(std::ranges::count(items.GetTotalEquippedItemList(), &good), 1);
}

// --- boxes ---

struct BoxTest : WearingTest {
    const BoxItemData& box = data.serializableBoxItemData.datas.front();
    UserDetailBoxItemData& record = *saved.m_UserItemData.GetUserDetailBoxItemData(box.id);
};

TEST_F(BoxTest, GrowsByOneLevelHoweverMuchIsDrawn) {
    const double next = data.GetBoxLevelPerData(box.box_type, 1)->level_exp_max;
    // Nine draws stay short of the missing 10 points. The next 100 pass the limit, yet the level
    // rises by one only.
    record.exp = next - 10;
    EXPECT_EQ(items.PurchaseItemBox(box, 9).size(), 9u);
    EXPECT_EQ(record.level, 1);
    items.PurchaseItemBox(box, 100);
    EXPECT_EQ(record.level, 2);
    record.level = box.max_level;
    const double last = record.exp;
    items.PurchaseItemBox(box, 1);
    // At the highest level, drawing no longer adds experience.
    EXPECT_EQ(record.exp, last);
}

TEST_F(BoxTest, WhatAFullBagCannotTakeIsNotLost) {
    saved.m_UserPostData.m_UserDetailItemPostData.clear();
    EXPECT_EQ(items.PurchaseItemBox(box, 160).size(), 160u);
    // The emptied bag takes 150 of the 160 and the other 10 become letters. The mailbox is cleared
    // first because the fixture leaves it alone.
    EXPECT_EQ(saved.m_UserPostData.m_UserDetailItemPostData.size(), 10u);
}

TEST_F(BoxTest, PotionTicketsComeEveryQuarterOfAnHour) {
    constexpr int ticket = 340006;
    int64_t now = wallClock();
    wallClock = [&now] { return now; };
    // A stamp of 0 lies long in the past, so the first call grants 5 tickets and the second, at
    // the same moment, none.
    saved.m_UserMiniGameData.resetPotionStoreTimestamp = 0;
    auto count = [&] { return items.GetUserDetailItemData(ticket)->count; };
    items.ResetPotionStore();
    items.ResetPotionStore();
    EXPECT_EQ(count(), 5);
    now += 3 * 3600;
    items.ResetPotionStore();
    // Three hours hold twelve quarters, but a single call grants just one more batch of 5.
    EXPECT_EQ(count(), 10);
}
