/*
 * Covers the remaining upgrade systems on top of a running battle field: stone synthesis, alchemy,
 * slot transcendence, costume rerolls and the collection. Each test sets exact holdings or levels
 * in the save, works a screen or calls the system directly, and then reads the save, the hero's
 * status or the totals. Several results arrive only after time has passed, so the run calls
 * between action and check are part of the procedure.
 */
#include "battle/battle_field.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "ui/navigation.h"
#include "upgrades/alchemy/alchemy_recipe.h"
#include "upgrades/collection/encyclopedia_manager.h"
#include "upgrades/costumes/ui_costume_status_reset_popup.h"
#include "upgrades/slots/slot_transcendence.h"
#include "upgrades/slots/ui_reinforce_popup.h"

using enum ERATING_TYPE;

struct Upgrades : BattleField {
    ItemManager& items = *game().ItemManager();
    const DataManager& data = *game().DataManager();

    double owned(int id) { return Cost::owned(*data.GetItemData(id)); }
    // Brings the holding to exactly count. The difference can be negative: with 8 held and 1
    // wanted, AddItem receives -7.
    void own(int id, int count) { items.AddItem(data.GetItemData(id), count - int(owned(id))); }
    int addStone() {
        return saved.m_UserItemData.AddMagicStoneItem(data.serializableMagicStoneBaseData.datas.front().id, RT_D, 1, {},
                                                      1);
    }
};

TEST_F(Upgrades, ARunUsesOnlyTheStonesThatWereSpareAtItsStart) {
    auto& stones = saved.m_UserItemData.magicstoneItemList;
    stones.clear();
    // The first two stones go into the first and last sockets and must not be used up as material.
    const int hero = addStone(), fairy = addStone();
    items.EquipMagicStone(ItemManager::magicStoneSockets().front(), hero);
    items.EquipMagicStone(ItemManager::magicStoneSockets().back(), fairy);
    for (int i = 0; i < 7; i++) addStone();
    goTo("UIMagicStonePopup 1");
    // The first pass cancels, the second confirms. A run started by the cancelled pass would spoil
    // the counts below.
    for (const char* answer : {"CancelButton", "ConfirmButton"}) {
        ASSERT_TRUE(pressControl("UIMagicStonePopup", "AutoSynthesizeButton"));
        findControl("UIMagicStoneSynthesizePopup", "Ratings")->children().front()->get<engine::Button>()->press();
        ASSERT_TRUE(pressControl("UIMagicStoneSynthesizePopup", answer));
    }
    // The synthesis goes on over time and the tabs are blocked meanwhile, so the checks wait for
    // its end.
    run(3);
    EXPECT_EQ(stones.size(), 2u + 2 + 1) << "two in sockets, two new ones and the seventh";
    // Seven spare stones make two groups of three with one left over. Together with the two
    // products that is three spares, which the same run does not take up again.
    EXPECT_EQ(items.spareMagicStones(RT_NONE).size(), 3u);
    EXPECT_TRUE(pressControl("UIMagicStonePopup", "EquipTab")) << "the tabs work again";
}

TEST_F(Upgrades, AlchemyCountsTheDaysPiecesAndBeginsAnewAtMidnight) {
    const AlchemyRecipe& recipe = AlchemyRecipe::all()[0];
    own(recipe.piece, 165);
    goTo("UIAlchemyPopup");
    const size_t before = saved.m_UserItemData.magicstoneItemList.size();
    for (int batch : {0, 1, 2, 0}) recipe.batch(batch, [] {}).complete();
    // The four batches, the first kind twice, cost 160 pieces in all and yield the 18 stones
    // checked next.
    EXPECT_EQ(owned(recipe.piece), 5);
    EXPECT_EQ(saved.m_UserItemData.magicstoneItemList.size(), before + 18);
    EXPECT_TRUE(recipe.claim(2));
    EXPECT_FALSE(recipe.claim(2) || recipe.claim(0)) << "a higher step marks the lower ones";
    // The stamp is copied into the lambda when it is created. Reading it live would let the clock
    // move along if the reset writes a new stamp.
    wallClock = [tomorrow = saved.m_UserStoreData.*recipe.stamp + 1] { return tomorrow; };
    // Just over a second gives the game time to notice that the day has changed.
    run(1.1f);
    EXPECT_EQ(saved.m_UserStoreData.*recipe.points, 0);
}

TEST_F(Upgrades, ASlotTakesSubstitutesForWhatIsShortAndNothingAtItsLastLevel) {
    using namespace slotTranscendence;
    auto& screen = *game().SubPopupPanel()->m_UIReinforcePopup;
    auto& level = saved.m_UserCharacterData.GetTranscendanceData(ETRANSCENDANCE_TYPE::TT_HELMET)->level;
    const auto& rows = data.serializablePlayerLevelPerTranscendanceData.datas;
    const auto &row = rows[rows.size() / 2], &last = rows.back();
    const int price = row.required_item_count;
    // The rows in turn: two pieces short, so two of ten substitutes fill in and 8 stay; one
    // substitute for two missing, so nothing is taken; more than the price, so substitutes stay
    // untouched and one piece is left; the last level, where nothing is taken however much is
    // held.
    const struct {
        int level, material, substitutes, materialLeft, substitutesLeft;
    } cases[] = {{row.level, price - 2, 10, 0, 8},
                 {row.level, price - 2, 1, price - 2, 1},
                 {row.level, price + 1, 3, 1, 3},
                 {last.level, 999, 999, 999, 999}};
    for (auto& c : cases) {
        // Level and holdings are written before the screen is shown, so each case opens on its own
        // state.
        level = c.level;
        own(row.required_item_id, c.material);
        own(itemId::substitute, c.substitutes);
        screen.ShowPopup(ETRANSCENDANCE_TYPE::TT_HELMET);
        screen.OnClickTranscendanceButton();
        EXPECT_EQ(owned(row.required_item_id), c.materialLeft);
        EXPECT_EQ(owned(itemId::substitute), c.substitutesLeft);
    }
    // Guards against the level moving past the last row of the table.
    EXPECT_EQ(level, last.level);
}

TEST_F(Upgrades, ACubeRerollsTheWornCostume) {
    // Picks a player costume that has additional status values, since a cube needs something to
    // reroll. The table must contain one, as the result is dereferenced.
    const CostumeData& costume = *firstIf(data.serializableCostumeData.datas, [](auto& row) {
        return row.costume_item_use_type == ECOSTUME_ITEM_USE_TYPE::CUT_PLAYER &&
               !row.addtive_status_value_types.empty();
    });
    items.AddItem(&costume, 1);
    items.EquipItem(*items.GetUserDetailItemData(costume.id), heroId);
    own(340010, 1);
    game().SubPopupPanel()->m_UICostumeStatusResetPopup->ShowPopup(costume, *items.GetUserDetailItemData(costume.id));
    pressControl("UICostumeStatusResetPopup", "ChangeButton");
    ASSERT_TRUE(pressControl("UINoticePopup", "ConfirmButton"));
    EXPECT_EQ(owned(340010), 0);
    // The result is read from what the hero wears, not from the bag. The roll is not fixed, so
    // only its lower bound is checked.
    EXPECT_GE(static_cast<UserDetailCostumeData*>(
                  saved.worn({heroId, EITEM_TYPE::IT_COSTUME, int(costume.costume_item_type)}))
                  ->value,
              1);
}

TEST_F(Upgrades, TheCollectionCountsSlotsUpToTheRank) {
    EncyclopediaManager& collection = *game().EncyclopediaManager();
    const CollectionCategory& gear = CollectionCategory::all()[0];
    saved.m_UserEncyclopediaData.equipmentList.clear();
    saved.m_UserInfoData.level = 1;
    // The save was edited directly, so the collection is set up again before the damage is noted
    // for comparison.
    collection.Setup();
    const double damage = hero.status.damage;
    for (const TierItemDataBase* item : gear.itemsOfTier(1)) items.AddItem(item, 2);
    run(0.05f);
    EXPECT_EQ(gear.countAt(1), 6);
    // Adds up the strength of every level 1 row, which the total reaches only with all steps of
    // that tier active.
    double threeSteps = 0;
    for (const auto& row : game().DataManager()->serializableEncyclopediaData.datas)
        if (row.level == 1) threeSteps += row.equipment_item_strength;
    EXPECT_EQ(collection.total(&gear).strength, threeSteps);
    EXPECT_GT(hero.status.damage, damage);
    const double tierOne = collection.total(&gear).strength;
    // The items are owned but the player's level is still 1, so tier 2 gives nothing yet.
    for (const TierItemDataBase* item : gear.itemsOfTier(2)) items.AddItem(item, 1);
    run(0.05f);
    EXPECT_EQ(collection.total(&gear).strength, tierOne) << "above the rank";
    // No item is added here: raising the level alone must activate what was already collected.
    saved.m_UserInfoData.level = 2;
    run(0.05f);
    EXPECT_TRUE(collection.activePart(gear.type, 2, 3));
}
