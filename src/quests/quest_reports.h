/*
 * Gives each feature a named call for its progress and turns it into report with a kind and an
 * amount. Only report has to be implemented, so the code behind it sees one stream of events. The
 * two groups differ in what the argument means: a number of new deeds to add, or the value reached
 * so far. Callers must pass the right one, because report gets no other sign of the difference.
 */
#pragma once
#include "data/quests.h"

/// The progress events that features report to the quests. Who counts which kind is a table in `deeds.cpp`; a row of
/// a feature's own table names the kind and calls `report`.
class QuestReports {
  public:
    using enum EQUEST_CONDITIONS_TYPE;

    // Takes a double so that counts, levels and amounts of gold fit the same call.
    virtual void report(EQUEST_CONDITIONS_TYPE kind, double amount) = 0;

    // --- added to the count ---
    void UpdateKillMonster(int count) { report(QCT_MONSTER_KILL, count); }
    // Reports the boss kind alone. A boss that should also count as a monster needs
    // UpdateKillMonster as well.
    void UpdateKillBossMonster(int count) { report(QCT_BOSS_MONSTER_KILL, count); }
    void UpdateKillGoldenPig(int count) { report(QCT_GOLDEN_PIG_KILL, count); }
    // Counts clears, whatever the stage: clearing stage 40 once passes 1 here, while
    // UpdateReachStage would pass 40.
    void UpdateClearAnyStage(int count) { report(QCT_STAGE_CLEAR, count); }
    void UpdateCatchFlyBox(int count) { report(QCT_CATCH_FLY_BOX, count); }
    void UpdateUseCharacterSkill(int count) { report(QCT_USE_CHARACTER_SKILL, count); }
    void UpdateChallangeTowerDungeon(int count) { report(QCT_CHALLANGE_TOWER_DUNGEON, count); }
    void UpdateChallangeUnderGroundDungeon(int count) { report(QCT_CHALLANGE_UNDER_GROUND_DUNGEON, count); }
    void UpdateUseRapidBattleScroll(int count) { report(QCT_USE_RAPID_BATTLE_SCROLL, count); }
    void UpdateRevolutionItem(int count) { report(QCT_REVOLUTION_EQUIPMENT, count); }
    void UpdateReinforceItem(int count) { report(QCT_REINFORCE_EQUIPMENT, count); }
    void UpdateCharacterChangeEquipment(int count) { report(QCT_CHARACTER_CHANGE_EQUIPMENT, count); }
    void UpdateOpenBoxItem(int count) { report(QCT_USE_ITEM_BOX, count); }
    void UpdateSynthesisDemonSoldierCard(int count) { report(QCT_SYNTHESIS_DEMON_SODIER_CARD, count); }
    void UpdateSynthesisMagicStone(int count) { report(QCT_SYNTHESIS_MAGIC_STONE, count); }
    // Takes the number of level-ups, not the level: a rise from 9 to 10 is 1.
    void UpdateAnyCharacterLevelUp(int count) { report(QCT_ANYONE_LEVEL_UP, count); }
    void UpdateALLCharacterTrendence(int count) { report(QCT_ALL_CHARACTER_TRANDENCE, count); }
    void UpdatePartyTrendence(int count) { report(QCT_PARTY_TRANDENCE, count); }
    void UpdateReinforceSkill(int count) { report(QCT_REINFORCE_SKILL, count); }
    void UpdateClearAdeventurerGuild(int count) { report(QCT_GUILD_BULLETIN_BOARD, count); }
    void UpdateSendChatMessage(int count) { report(QCT_SEND_CHAT_MESSAGE, count); }

    // --- replace the count ---
    void UpdateReachStage(int stage) { report(QCT_REACH_STAGE, stage); }
    // From here on the argument is the standing itself, so reaching rating 5 passes 5, not the one
    // step gained.
    void UpdateReachAdventureRating(int level) { report(QCT_REACH_ADVENTURER_RATING, level); }
    void UpdateReachFairyLevelUp(int level) { report(QCT_REACH_FAIRY_LEVEL, level); }
    void UpdateReachWizardLevelUp(int level) { report(QCT_REACH_WIZARD_LEVEL, level); }
    void UpdateReachWarriorLevelUp(int level) { report(QCT_REACH_WARRIOR_LEVEL, level); }
    void UpdateReachShooterLevelUp(int level) { report(QCT_REACH_SHOOTER_LEVEL, level); }
    void UpdateReachSummonerLevelUp(int level) { report(QCT_REACH_SUMMONER_LEVEL, level); }
    // One level serves two kinds of condition, so a single call reports both. The kinds for the
    // fairy, wizard, warrior, shooter and summoner are not among them.
    void UpdateReachCharacterLevelUp(int level) {
        for (auto kind : {QCT_REACH_LEVEL, QCT_REACH_CHARACTER_LEVEL}) report(kind, level);
    }
    void UpdateAccumulateGold(double latestGain) { report(QCT_GAIN_GOLD, latestGain); }

  protected:
    // Protected and not virtual: an implementation cannot be deleted through a QuestReports
    // pointer.
    ~QuestReports() = default;
};
