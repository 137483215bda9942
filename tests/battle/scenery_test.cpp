/*
 * Checks what the player sees behind the units: scrolling ground, pictures chosen by place and
 * mode, darkening, and the movements of the camera. The tests change the game's state directly,
 * run the battle for a short time and then read the layers or the camera node. Camera positions
 * are compared with the one noted before the movement, as shakes and close-ups have to end exactly
 * there.
 */
#include "battle/in_game_manager.h"
#include "battle/scenery/background_controller.h"
#include "battle/scenery/in_game_camera_manager.h"
#include "battle/scenery/map_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

using namespace engine;

namespace {
struct SceneryTest : RunningBattle {
    InGameManager& battle = *game().InGameManager();
    MapManager& map = *battle.node().first<MapManager>();
    InGameCameraManager& camera = *battle.node().first<InGameCameraManager>();

    BackgroundController& layer(const std::string& name) { return *map.node().find(name)->get<BackgroundController>(); }
    /// The layer's picture, by what the map table says.
    std::string shown(const std::string& name) { return layer(name).node().isShown() ? layer(name).picture() : ""; }
    // Writes the stage straight into the save, so it also has to report the change itself for the
    // scenery to follow.
    void standOn(int stage) {
        game().UserManager()->m_UserMapData.stage = stage;
        battle.modeChanged();
    }
};
}  // namespace

TEST_F(SceneryTest, TheGroundScrollsAtTheUnitsSpeed) {
    Character& hero = *battle.CharacterManager->hero();
    while (battle.EnemyManager->m_EnemyList.empty() || hero.state != eState::Move) run(steadyStep);
    // An enemy must exist and the hero must be walking before the measurement starts. The state is
    // checked again afterwards, because a stop in between would spoil the distance.
    const Enemy& enemy = *battle.EnemyManager->m_EnemyList.front();
    const float enemyBefore = enemy.node().position().x, fieldBefore = layer("Field").offset();
    run(0.2f);
    ASSERT_EQ(hero.state, eState::Move);
    const float walked = enemyBefore - enemy.node().position().x;
    EXPECT_GT(walked, 0.1f);
    // The offset counts in pictures and not in units of the world: an advance of 1 is 20.4 units.
    // An offset that grows by 0.05 would thus match an enemy that came 1.02 nearer.
    EXPECT_NEAR((layer("Field").offset() - fieldBefore) * 20.4f, walked, 0.002f);
}

TEST_F(SceneryTest, EachLocationHasItsScenery) {
    auto& g = game();
    standOn(1);
    EXPECT_EQ(shown("Field"), "lion/field");
    standOn(11);
    EXPECT_EQ(shown("Field"), "sweet/field");
    EXPECT_EQ(shown("Land/Far"), "sweet/far");
    EXPECT_EQ(shown("Heaven/Sky"), "sweet/sky");
    // Mode and dungeon type belong together and are both set before modeChanged(), which picks the
    // scenery from them.
    g.m_GameType = EGAME_TYPE::GT_INGAME_DUNGEON;
    g.m_DungeonType = EDUNGEON_TYPE::DT_MAGICSTONE_UNDERGROUND_DUNGEON;
    battle.modeChanged();
    EXPECT_EQ(shown("Field"), "underground/field");
    EXPECT_EQ(shown("Heaven/Sky"), "underground/sky");
    EXPECT_TRUE(map.node().find("Particles/DesertWind")->isShown());
    EXPECT_TRUE(layer("Enviorment").node().isShown());
    g.m_GameType = EGAME_TYPE::GT_INGAME_RAID;
    g.m_RaidType = ERAID_TYPE::RT_BOSS_RAID;
    g.m_BossRaidType = EBOSS_RAID_TYPE::RT_BOSS_RAID_LION;
    battle.modeChanged();
    EXPECT_FALSE(layer("Front").node().isShown());
}

TEST_F(SceneryTest, AFrozenBattleIsDarkened) {
    battle.SetInGameScale(0);
    // The light does not have to change at once, but 0.3 seconds must be enough to darken it and,
    // later, to bring it back to exactly 1.
    run(0.3f);
    EXPECT_LT(layer("Field").light.r, 0.5f);
    battle.SetInGameScale(1);
    run(0.3f);
    EXPECT_EQ(layer("Field").light.r, 1);
}

TEST_F(SceneryTest, AShakeEndsWhereItBegan) {
    battle.CharacterManager->ChangeAllCharacterState(eState::Idle, true);
    const Vec2 home = camera.node().position();
    bool ended = false;
    camera.OnComplateShake = [&] { ended = true; };
    // This kind of shake moves the camera sideways only, so y has to stay as it was.
    camera.Shake(false, 1);
    run(0.1f);
    EXPECT_NE(camera.node().position().x, home.x);
    EXPECT_EQ(camera.node().position().y, home.y);
    // The second call takes the strength from the running shake but does not finish it. At 0.15
    // seconds the camera is already home and the callback is still due; it has come by 0.25.
    camera.Shake(false, 0);  // a miss calms the one that runs
    run(0.05f);
    EXPECT_EQ(camera.node().position(), home);
    EXPECT_FALSE(ended);
    run(0.1f);
    EXPECT_TRUE(ended);
}

TEST_F(SceneryTest, TheCameraReturnsAfterACloseUp) {
    battle.CharacterManager->ChangeAllCharacterState(eState::Idle, true);
    const Vec2 home = camera.node().position();
    std::string told;
    // The stages last 0.5, 0.2 and 0.3 seconds, one second in all. The two runs of 0.4 and 0.6
    // seconds below add up to just that, so both callbacks must have come by then.
    camera.FocusTarget({.target = {8, 0},
                        .inTime = 0.5f,
                        .delay = 0.2f,
                        .outTime = 0.3f,
                        .inComplete = [&] { told += "there "; },
                        .outComplete = [&] { told += "back"; }});
    run(0.4f);
    EXPECT_NEAR(camera.node().position().x, 2, 0.01f);
    // A shake during the close-up is ignored, otherwise the path or the final position would be
    // off.
    camera.Shake(true, 1);  // nobody disturbs it
    run(0.6f);
    EXPECT_EQ(told, "there back");
    EXPECT_EQ(camera.node().position(), home);
}
