/*
 * Runs the battle scene as a switch between the endless road and single fights. Kills on the road
 * raise the stage progress, and a full count allows the boss challenge. Both directions go through
 * switchMode, which clears the field at the end of the frame, rebuilds it under the black screen
 * and calls back when the view is clear. Meanwhile switching_ refuses a second change, fightRuns_
 * lets a fight end only once, and m_Fight keeps the request with its callbacks.
 */
#include "battle/in_game_manager.h"

#include "battle/battle_mode.h"
#include "battle/formation_manager.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/stage_map/ui_game_map_popup.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/fairy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/party_manager.h"
#include "battle/units/player_manager.h"
#include "battle/units/spawn_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "core/sound_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/platform/window.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/frame.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;
using enum EGAME_TYPE;

COMPONENT(InGameManager);
MANAGER(InGameManager, "InGameManager");

// Returns a reference, so a write through it changes the user's stage record directly.
static UserMapData& map() { return game().UserManager()->m_UserMapData; }

void InGameManager::parts(Binder& b) {
    b("InGame/Character/FairyManager", FairyManager);
    b("InGame/Character/PlayerManager", PlayerManager);
    b("InGame/Buff", BuffManager);
    b("InGame Camera", m_InGameCamera);
    b("InGame/Character", CharacterManager);
    b("InGame/Character/EnemyManager", EnemyManager);
    b("InGame/Character/PartyManager", PartyManager);
    b("InGame/SpawnManager", SpawnManager);
    b("InGame/Formation", FormationManager);
    b("InGame/InGameTimeManager", InGameTimeManager);
    b("InGame/InGameObjectManager", InGameObjectManager);
    b("InGame/Fever", FeverManager);
    b("InGame/Skill", SkillManager);
    b("InGame/Skill", StatusEffectManager);
}

void InGameManager::onCreated() {
    InGameTimeManager->Init();
    FormationManager->Init();
    // Kills are counted in every mode, but gold, drops and stage progress come only from the
    // field.
    killed.add(this, [this](Enemy& enemy) {
        kills++;
        if (battleMode().isField) payKill(enemy);
    });
}

void InGameManager::onStarted() {
    // The road's mode, fight kind and boss flag are set before the managers set up and before
    // modeChanged is raised, so none of them sees values left from an earlier fight.
    game().m_GameType = GT_INGAME;
    publishFightKind({});
    map().bIsBoss = false;
    game().ItemManager()->InGameSetup();
    FeverManager->Setup();
    PartyManager->Setup();
    CharacterManager->Setup();
    PlayerManager->Setup();
    FairyManager->Setup();
    FormationManager->Setup();
    SpawnManager->Setup();
    modeChanged();
    EnemyManager->Setup();
    game().SoundManager()->RemoveBGMSound("QOV_BGM_Start");
    game().SoundManager()->PlayBGMSound("QOV_BGM_Battle_03", true);
    game().QuestManager()->InGameSetup();
    CharacterManager->RestartAllCharacter();
    game().ItemManager()->SetupOfflineReward();
    // Coming back to a paused window counts as a return from absence, just like the start of the
    // scene.
    window().paused.add(this, [](bool paused) {
        if (!paused) game().ItemManager()->SetupOfflineReward();
    });
    game().UserManager()->OnBeforeSave.add(this, [this] { stampTime(); });
    // After a crash, time that was played must not be paid again as time away.
    game().UserManager()->OnBeforeSend.add(this, [] {
        // While a reward waits, the old stamp must stay: moving it forward would drop the absence
        // that the reward is owed for.
        if (game().ItemManager()->IsOfflineRewardWaiting()) return;
        UserInfoData& info = game().UserManager()->m_UserInfoData;
        info.lastEndTimeStamp = game().TimeManager()->GetTimeStamp();
        info.sendAlong("lastEndTimeStamp");
    });
    OnChangedBossChallange();
}

/// Offline time counts from here, so an offline reward that is still shown is paid first.
void InGameManager::stampTime() {
    game().ItemManager()->PayOfflineReward();
    game().UserManager()->m_UserInfoData.lastEndTimeStamp = game().TimeManager()->GetTimeStamp();
}

// The two respawn bonuses are added as percentages: with 20 and 10, a hero's move speed of 2
// becomes 2 * 130 * 0.01 = 2.6, which is then multiplied by the distance from formation to enemy.
float InGameManager::groundSpeed() const {
    const NumericalCalculator& respawn = game().NumericalControlManager()->m_MonsterRespawnTime;
    const double sooner = respawn.m_fMultiplyNumerical + respawn.m_fPlusNumerical;
    return float(CharacterManager->hero()->status.moveSpeed * (sooner + 100) * 0.01) *
           SpawnManager->m_FormationToEnermyDist;
}

// Does nothing without a battle or while the hero is not running. The step is taken from the
// battle clock, so the scenery stops when the battle is frozen and speeds up with it.
void passWithGround(Node& node) {
    InGameManager* battle = game().InGameManager();
    if (!battle || battle->CharacterManager->hero()->state != eState::Move) return;
    node.setPosition(node.position() - Vec2{battle->groundSpeed() * battleTime().step(), 0});
}

void InGameManager::SetInGameScale(float scale) { InGameTimeManager->SetTimeScale(scale); }

// --- the road to the boss ---

int InGameManager::CurrentStageKillCount() const { return std::min(map().stagePrograss, m_iMaxKillStageMonster); }

void InGameManager::payKill(Enemy& enemy) {
    const int stage = map().stage;
    double gold = game().DataManager()->calcData.GetStagePerMonsterGold(stage);
    if (enemy.row()->stage_monster_type == eStageMonsterType::SMT_GOLDEN_MONSTER) gold *= 5;
    // Gold is the first entry in any case, so a size above 1 further down means that something
    // else dropped too.
    std::vector<DropItemData> reward{{game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD), gold}};
    for (DropItemData& drop : game().ItemManager()->GetStageMonsterDropItems(stage, false)) reward.push_back(drop);
    game().ItemManager()->AddItem(reward);
    game().SoundManager()->PlayInGameSound("Bexa_Dead_Drop", false);
    if (reward.size() > 1) game().SoundManager()->PlayInGameSound("Bexa_Dead_Drop", false);  // once more for a drop
    // The reward is announced before the kill is counted, because counting it can already request
    // the boss fight.
    rewarded(enemy, reward);
    AddMonsterKill();
}

// The stored count may run past 10; CurrentStageKillCount caps it, so at 11 the boss is still
// within reach. Each further kill therefore tries the automatic challenge again if the quest check
// or a running switch held it back.
void InGameManager::AddMonsterKill() {
    map().stagePrograss++;
    OnChangedBossChallange();
    const bool byItself = m_bIsOnAutoBossChallange || game().m_bIsAutoBossChallenge || game().m_bIsContinuousBossBattle;
    if (byItself && ReachBossChallange() && game().QuestManager()->CheckCanBossChallenge()) CheckAutoBossChallange();
}

void InGameManager::ForceCanBossChallange() {
    map().stagePrograss = m_iMaxKillStageMonster;
    OnChangedBossChallange();
}

void InGameManager::ReleaseStagePrograss() {
    map().stagePrograss = 0;
    OnChangedBossChallange();
}

// Switching it on with 10 kills starts the fight at once and leaves the count alone. With 7 kills
// the count falls to 0, unless pause is set, which keeps it at 7.
void InGameManager::SetActiveAutoBossChallange(bool active, bool pause) {
    m_bIsOnAutoBossChallange = active;
    if (active && ReachBossChallange()) return CheckAutoBossChallange();
    if (!pause) map().stagePrograss = 0;
    OnChangedBossChallange();
}

// --- into a fight, and back ---

/// Copies the fight's dungeon and raid type to `GameManager`, where the table look-ups read them.
void InGameManager::publishFightKind(const FightRequest& fight) {
    // Other fights may carry a row as well, so its dungeon type counts only for a dungeon. An
    // empty request resets all three kinds.
    game().m_DungeonType =
        fight.type == GT_INGAME_DUNGEON && fight.row ? fight.row->target_dungeon_type : EDUNGEON_TYPE::DT_NONE;
    game().m_RaidType = fight.raid;
    game().m_BossRaidType = fight.king;
}

/// Deferred to the end of the frame: the unit lists are being iterated.
void InGameManager::switchMode(EGAME_TYPE to, bool warned, std::function<void()> atBlack, std::function<void()> atEnd) {
    // Set at once and not in the deferred part, so that a second request in the same frame is
    // refused.
    switching_ = true;
    // Runs under the black screen. The new mode comes first, because the time limit, the camera
    // and the modeChanged listeners depend on it; the caller's atBlack comes last and finds the
    // field already converted.
    auto rebuild = [this, to, atBlack] {
        game().m_GameType = to;
        InGameTimeManager->m_BossChallengeTime = battleMode().seconds;
        map().bIsBoss = to != GT_INGAME;
        ChangeCameraPositionByMonsterSize();
        modeChanged();
        atBlack();
    };
    // The lock is released before the callback, so atEnd may itself start the next change.
    auto done = [this, atEnd] {
        switching_ = false;
        atEnd();
    };
    atFrameEnd([this, alive = Part<InGameManager>(this), to, warned, rebuild, done] {
        if (!alive) return;  // the game ended in this frame
        // Popups are closed only on the way into a fight; the way back leaves them open.
        if (to != GT_INGAME) game().UIManager()->CloseAllPopup();
        // Still runs under the old mode, so fightOver listeners can tell what kind of fight has
        // ended.
        leaveField();
        // Dead characters stay dead until the screen is black.
        CharacterManager->ChangeAllCharacterState(eState::Move, to != GT_INGAME);
        game().InGameUIManager()->clearScreen(to);
        game().m_GameType = GT_LOADING;
        publishFightKind(to == GT_INGAME ? FightRequest{} : m_Fight);
        // The warning takes the place of the fade and is given the same two callbacks, so the
        // steps are the same either way.
        if (warned) return game().InGameUIManager()->showWarning(to, rebuild, done);
        if (to == GT_INGAME_DUNGEON) game().InGameUIManager()->ShowDungeonEnterPanel(m_Fight);
        InGameEffectCanvas::Instance()->ShowFadeInOut(rebuild, done);
    });
}

// Ending the fight comes first, so its listeners run before the objects, enemies and characters
// are released. The scale goes back to 1 because the field may be left while the battle is frozen
// or slowed.
void InGameManager::leaveField() {
    endFight();
    ReleaseCombo();
    SetInGameScale(1);
    // Stops the countdown, which could otherwise run out in the middle of the change.
    InGameTimeManager->m_bCheckBossChallengeTime = false;
    InGameObjectManager->Release();
    EnemyManager->Release();
    CharacterManager->Release();
    FormationManager->m_ArrivedCharacterList.clear();
}

// A refused request leaves m_Fight as it was, so the fight under way keeps its callbacks.
bool InGameManager::MoveInGameBossBattle(FightRequest request) {
    if (switching_) return false;
    if (game().m_GameType == GT_TOWN) game().MainUIManager()->MoveInGameToTown(false);
    m_Fight = std::move(request);
    m_bIsNewStage = m_bFailedBossChallange = false;
    SkillManager->m_CurUsingActiveSkillCount = 0;
    // Boss fights leave the automatic challenge on, so one can follow another. Other fights switch
    // it off, and the pause argument saves the kills made on the road.
    if (m_Fight.type != GT_INGAME_BOSS) {
        game().m_bIsAutoBossChallenge = false;
        SetActiveAutoBossChallange(false, true);
    }
    auto atBlack = [this] {
        // Must wait until here: switchMode calls endFight while leaving the old field, and a flag
        // set earlier would report the new fight as over before it began.
        fightRuns_ = true;
        CharacterManager->SetupAllCharacterStatus(true);
        if (m_Fight.atBlack) m_Fight.atBlack();
    };
    auto atEnd = [this] {
        // The enemy is spawned before fightShown, so listeners and the request's own atEnd run
        // after it has been asked for.
        EnemyManager->SpawnEnemy();
        fightShown();
        if (m_Fight.atEnd) m_Fight.atEnd();
        game().SoundManager()->PlayBGMSound("QOV_BGM_Boss", true);
    };
    switchMode(m_Fight.type, m_Fight.type != GT_INGAME_DUNGEON, atBlack, atEnd);
    return true;
}

// Overrides whatever type the caller left in the request.
bool InGameManager::MoveInGameDungeonBattle(FightRequest request) {
    request.type = GT_INGAME_DUNGEON;
    return MoveInGameBossBattle(std::move(request));
}

bool InGameManager::MoveInGame(std::function<void()> atBlack, std::function<void()> atEnd) {
    if (switching_) return false;
    auto back = [this, atBlack] {
        // Brings the fallen back as well, now that nobody can see it; switchMode passed them over
        // while the screen was still visible.
        CharacterManager->ChangeAllCharacterState(eState::Move, true);
        CharacterManager->SetupAllCharacterStatus(true);
        // A new chapter first shows the world map, whose closing then spawns the enemy and resumes
        // the road.
        if (map().bIsNewChapter) travelToNewChapter();
        else {
            EnemyManager->SpawnEnemy();
            OnMovedInGameStage();
        }
        if (atBlack) atBlack();
    };
    auto end = [this, atEnd] {
        if (game().m_GameType != GT_TOWN) game().SoundManager()->PlayPrevClipBGMSound();  // the town plays its own
        // Cleared only now, so the listeners and callbacks that ran at black could still see that
        // the boss was lost.
        m_bFailedBossChallange = false;
        if (atEnd) atEnd();
    };
    switchMode(GT_INGAME, false, back, end);
    return true;
}

/// The road stays empty, and the automatic challenge and the story wait, until the world map has closed.
void InGameManager::travelToNewChapter() {
    // Remembered before the next line switches it off, so the closing handler can restore it.
    const bool wasAutomatic = m_bIsOnAutoBossChallange;
    SetActiveAutoBossChallange(false, true);
    UIGameMapPopup& world = *game().SubPopupPanel()->m_UIGameMapPopup;
    world.m_OnClose = [this, wasAutomatic] {
        // Another mode may have begun by the time the map closes; the road must not be resumed
        // then.
        if (!battleMode().isField) return;
        if (wasAutomatic) SetActiveAutoBossChallange(true, false);
        // Spawns only if no enemy is alive, so the road does not get a second one.
        if (!EnemyManager->GetCurLiveEnemy()) EnemyManager->SpawnEnemy();
        OnMovedInGameStage();
    };
    // Comes after the handler is set, so that no closing of the map can be missed.
    world.SetNextChapter();
}

void InGameManager::OnMovedInGameStage() {
    CharacterManager->RestartAllCharacter();
    OnChangedBossChallange();
    fieldResumed();
}

void InGameManager::endFight() {
    // The flag is cleared before the event is raised, so a listener that leads back here cannot
    // raise it twice. The later call from leaveField then does nothing.
    if (std::exchange(fightRuns_, false)) fightOver();
}

void InGameManager::fightEnded(bool won) {
    if (!fightRuns_) return;  // given up in the last moment
    endFight();
    game().InGameUIManager()->showResult(won);
}

void InGameManager::backToRoad(bool won, std::function<void()> then) {
    if (switching_) return;
    // Takes out the callback and empties the request in one step, so a callback that starts a new
    // fight does not have its request wiped afterwards.
    auto afterwards = std::exchange(m_Fight, {}).afterwards;
    // At black, so that the screen fades in on where the player goes on.
    MoveInGame([afterwards, won, then] {
        if (afterwards) afterwards(won);
        if (then) then();
    });
}

void InGameManager::ClearStage() {
    // Both are read before AddStage changes the map, since the checks and the event below need the
    // values from before the win.
    const int stage = map().stage, furthest = map().maxStage;
    if (!game().m_bIsContinuousBossBattle) map().AddStage();
    m_bFailedBossChallange = false;
    // Winning stage 12 with 12 as the furthest is new ground; repeating stage 5 is not.
    m_bIsNewStage = stage >= furthest;
    reportProgress("stage " + std::to_string(stage) + " cleared");
    map().stagePrograss = 0;
    OnClearStage(furthest);
    OnChangedBossChallange();
}

// A boss lost at the furthest stage sends the party back by one, from 12 to 11, but never below 1.
// On an earlier stage, or in another kind of fight, the stage stays and only the progress is lost.
void InGameManager::ClearFailedStage() {
    if (map().stage >= map().maxStage && game().m_GameType == GT_INGAME_BOSS)
        map().ChangeStage(std::max(1, map().stage - 1));
    map().stagePrograss = 0;
    m_bFailedBossChallange = true;
    reportProgress("boss lost");
    OnClearFailedStage();
}

void InGameManager::ChangeCameraPositionByMonsterSize() {
    // A camera step set by the mode wins over the monster's size.
    if (battleMode().camera > 0) return MoveInGameCamera(battleMode().camera);
    const auto* stage = game().DataManager()->GetKingdomCompositionStageMapData(map().stage);
    if (!stage) return;
    const DataManager& data = *game().DataManager();
    if (map().bIsBoss) MoveInGameCamera(data.GetBossMonsterData(*stage), stage->boss_monster_scale);
    else MoveInGameCamera(data.GetNormalMonsterData(*stage), stage->normal_monster_scale);
}

void InGameManager::MoveInGameCamera(const MonsterData* monster, float scale) {
    // A scale of 3 gives step 2 and so distance 12. Halves round to the even number by default, so
    // 2.5 counts as 2.
    if (monster) MoveInGameCamera(int(std::nearbyint(scale)) - 1);
}

void InGameManager::MoveInGameCamera(int step) {
    static constexpr float distances[] = {10, 12, 14};
    // Steps outside the range are pulled in: 0 gives distance 10, and 5 gives 14.
    m_InGameCamera->distance = distances[std::clamp(step, 1, 3) - 1];
}

void InGameManager::AddCombo(const Enemy& enemy) {
    if (game().m_GameType != GT_INGAME_OCCUPIED) InGameEffectCanvas::Instance()->AddCombo(&enemy);
}

void InGameManager::ReleaseCombo() { InGameEffectCanvas::Instance()->ReleaseCombo(); }
