/*
 * Uses rapid battle scrolls through their popup and recognises a successful use by the gold it
 * pays. A card has one free use a day and a limited number of paid ones, and both come back after
 * midnight.
 */
#include "dungeons/dungeon_game.h"
#include "dungeons/rapid/ui_rapid_battle_popup.h"

struct RapidBattle : DungeonGame {
    const RapidBattleScrollItemData& scroll = data.serializableRapidBattleScrollItemData.datas[0];

    /// Whether the touch paid the scroll's kills.
    bool pays(const std::string& button) {
        // Gold starts from zero, so a refused touch leaves nothing and only the full payment for
        // the current stage matches.
        saved.m_UserGoodsData.Gold = 0;
        pressControl("UIRapidBattlePopup", "RapidBattleCard0/Buttons/" + button);
        return saved.m_UserGoodsData.Gold ==
               scroll.monster_kill_count * data.calcData.GetStagePerMonsterGold(saved.m_UserMapData.stage);
    }
};

TEST_F(RapidBattle, TheFreeUseAndTheScrollsUsesComeBackAtMidnight) {
    // One scroll more than a day allows, so the refusal comes from the limit and not from an empty
    // stock.
    own(scroll.id, scroll.max_daily_usage_amount + 1);
    goTo("UIRapidBattlePopup");
    EXPECT_TRUE(pays("FreeUseButton"));
    EXPECT_FALSE(pays("FreeUseButton"));
    for (int i = 0; i < scroll.max_daily_usage_amount; i++) EXPECT_TRUE(pays("UseButton"));
    EXPECT_FALSE(pays("UseButton"));
    EXPECT_EQ(owned(scroll.id), 1);

    setClock(friday + day + 1);
    EXPECT_TRUE(pays("FreeUseButton"));
    EXPECT_TRUE(pays("UseButton"));
    EXPECT_FALSE(pays("UseButton")) << "none is left";
}

TEST_F(RapidBattle, TheTutorialWaitsForTheAnimationAndIgnoresTheDailyLimit) {
    UIRapidBattlePopup& popup = *game().SubPopupPanel()->m_UIRapidBattlePopup.get();
    // The free use is already spent, yet the tutorial's touch must still pay.
    progress.rapidbattlefreeUsed = true;
    bool opened = false;
    // Set before the popup opens, so the end of its animation cannot be missed.
    popup.OnComplateScale = [&] { opened = true; };
    popup.ShowPopup();
    ASSERT_TRUE(until([&] { return opened; }));
    saved.m_UserGoodsData.Gold = 0;
    EXPECT_TRUE(popup.MustClickRapidBattleCardInFreeUse());
    EXPECT_GT(saved.m_UserGoodsData.Gold, 0);
}
