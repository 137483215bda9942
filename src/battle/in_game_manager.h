#pragma once
#include "battle/fight_result.h"
#include "battle/units/character.h"
#include "engine/base/event.h"
#include "engine/world/camera.h"

class BuffManager;
class Enemy;
class EnemyManager;
class FairyManager;
class FeverManager;
class FormationManager;
class InGameCharacterManager;
class InGameObjectManager;
class InGameTimeManager;
class Party;
class PartyManager;
class PlayerManager;
class SkillManager;
class SpawnManager;
class StatusEffectManager;
class Vesperin;
struct DropItemData;
struct DungeonStageMapDataBase;
struct MonsterData;
struct PlayerSkillData;

/// Describes a boss, dungeon or raid fight to start. It is kept until the party is back on the road.
struct FightRequest {
    EGAME_TYPE type = EGAME_TYPE::GT_INGAME_BOSS;
    int level = 0;                                 ///< as strong as this stage; 0: as the row says
    const DungeonStageMapDataBase* row = nullptr;  ///< the floor, the wanted monster, the town's garrison
    ERAID_TYPE raid = ERAID_TYPE::RT_NONE;
    EBOSS_RAID_TYPE king = EBOSS_RAID_TYPE::RT_NONE;
    std::function<void()> atBlack, atEnd;  ///< called while the screen is covered, and when it is clear again
    /// Dungeons and raids: pays for the fight and says what to show. Not called when the player gives up.
    std::function<FightResult(bool won)> result;
    std::function<void(bool won)> afterwards;  ///< called back on the road, to open the next screen
};

/// The battle scene's root. It sets up the battle's managers, counts kills towards the boss, and switches between the
/// road (the endless stage field) and fights.
///
/// It reports what happens in the battle through events, so the fight does not depend on its screens.
class InGameManager : public engine::Component {
  public:
    engine::Part<engine::Camera> m_InGameCamera;
    // clang-format off
    engine::Part<::InGameCharacterManager> CharacterManager;  engine::Part<::EnemyManager> EnemyManager;
    engine::Part<::SpawnManager> SpawnManager;                engine::Part<::FormationManager> FormationManager;
    engine::Part<::InGameTimeManager> InGameTimeManager;      engine::Part<::PartyManager> PartyManager;
    engine::Part<::InGameObjectManager> InGameObjectManager;  engine::Part<::FeverManager> FeverManager;
    engine::Part<::SkillManager> SkillManager;                engine::Part<::StatusEffectManager> StatusEffectManager;
    engine::Part<::FairyManager> FairyManager;                engine::Part<::BuffManager> BuffManager;
    engine::Part<::PlayerManager> PlayerManager;
    // clang-format on

    void onCreated() override;
    void onStarted() override;
    void parts(engine::Binder& b) override;

    // --- the road to the boss ---
    static constexpr int m_iMaxKillStageMonster = 10;
    static int MaxStageKillCount() { return m_iMaxKillStageMonster; }
    int CurrentStageKillCount() const;
    bool ReachBossChallange() const { return CurrentStageKillCount() == m_iMaxKillStageMonster; }
    bool IsOnAutoBossChallange() const { return m_bIsOnAutoBossChallange; }
    void SetActiveAutoBossChallange(bool active, bool pause);
    void CheckAutoBossChallange() { MoveInGameBossBattle({}); }
    void ForceCanBossChallange();
    void ReleaseStagePrograss();
    engine::Event<> OnChangedBossChallange;

    // --- into a fight, and back ---
    /// False while another change of scenes is under way.
    bool MoveInGameBossBattle(FightRequest request);
    bool MoveInGameDungeonBattle(FightRequest request);
    bool MoveInGame(std::function<void()> atBlack = nullptr, std::function<void()> atEnd = nullptr);
    /// A warning or a fade between two modes is running.
    bool isSwitching() const { return switching_; }
    void ClearStage();
    engine::Event<int> OnClearStage;  ///< with the highest stage before this one
    void ClearFailedStage();
    engine::Event<> OnClearFailedStage;
    bool m_bIsNewStage = false, m_bFailedBossChallange = false;  ///< how the last fight ended, for the road
    const FightRequest& CurrentFight() const { return m_Fight; }
    const DungeonStageMapDataBase* CurrentDungeonStageMapDataBase() const { return m_Fight.row; }
    void SetDungeonStageMapData(const DungeonStageMapDataBase* row) { m_Fight.row = row; }

    bool m_bMagicRunawayMode = false;

    /// 0 freezes and darkens the battle.
    void SetInGameScale(float scale);
    /// The camera's zoom step: 1 is near, 3 is far.
    void MoveInGameCamera(int step);
    /// The larger the monster, the further away the camera stands. None changes nothing.
    void MoveInGameCamera(const MonsterData* monster, float scale);
    /// One more hit on this monster. A fight for a town counts none.
    void AddCombo(const Enemy& enemy);
    void ReleaseCombo();
    /// How fast the ground scrolls while the party runs, in world units per second of unit time.
    float groundSpeed() const;

    // --- what happens ---
    engine::Event<Character&, const Blow&, Character&> struck;  ///< target, hit, attacker
    engine::Event<int, double> strokeLanded;  ///< the hero's: which of her four strokes, and its damage
    engine::Event<Character&> statsChanged, feverBegan;
    engine::Event<Enemy&> arrived, killed, buried;  ///< reaches the party, starts dying, is removed
    engine::Event<Enemy&> fallen;  ///< its death is over, or was cut short by a change of scenes; once a kill
    engine::Event<Enemy&, const std::vector<DropItemData>&> rewarded;  ///< what a kill on the road gave
    engine::Event<Enemy&> fightBegins;
    engine::Event<> fightShown;                                            ///< the opening curtain or fade is gone
    engine::Event<> fightOver;                                             ///< won, lost or given up; once a fight
    engine::Event<Party&, const std::string&> specialAttack;               ///< who, and the attack's name
    engine::Event<Character&, const PlayerSkillData&> skillCalled;         ///< the battle pauses for the skill cut-in
    engine::Event<const engine::Figure&, const std::string&, float> said;  ///< who, what, for how many seconds
    engine::Event<float, float> quake;                                     ///< camera shake: distance, seconds
    int kills = 0;                                                         ///< since the battle scene came up
    engine::Event<> modeChanged, fieldResumed;
    engine::Event<const std::string&> worldDiscovered;  ///< with the world's name, after the party has travelled there
    void fightEnded(bool won);
    /// Ends the fight and returns to the road; the request is cleared before the callbacks run.
    void backToRoad(bool won, std::function<void()> then = nullptr);
    /// Resumes the road after a fight, a change of stage or a flashback.
    void OnMovedInGameStage();

  private:
    void stampTime();
    void AddMonsterKill();
    void payKill(Enemy& enemy);
    void leaveField();
    void travelToNewChapter();
    void endFight();
    void switchMode(EGAME_TYPE to, bool warned, std::function<void()> atBlack, std::function<void()> atEnd);
    void ChangeCameraPositionByMonsterSize();
    void publishFightKind(const FightRequest& fight);

    FightRequest m_Fight;
    bool m_bIsOnAutoBossChallange = false, switching_ = false, fightRuns_ = false;
};

/// Scrolls a node with the ground while the party runs.
void passWithGround(engine::Node& node);
