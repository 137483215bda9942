// Which quests count which progress event, and the subscriptions that report them.
#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

using enum EQUEST_CONDITIONS_TYPE;

namespace {

// Separate bits, so that a row can name several counters at once: Daily | Achievement is 2 | 4 =
// 6.
constexpr int Main = 1, Daily = 2, Achievement = 4;
constexpr bool Level = true, Count = false;

// Says how the amount of a kind is to be read and who counts it. To let another group of quests
// count a kind, add its bit to the row.
struct Condition {
    EQUEST_CONDITIONS_TYPE kind;
    bool isLevel;
    int countedBy;
};
// A kind without a row here is counted by nobody: report finds no match and does nothing.
const Condition conditions[] = {
    {QCT_REACH_LEVEL, Level, Main},
    {QCT_MONSTER_KILL, Count, Main | Achievement},
    {QCT_BOSS_MONSTER_KILL, Count, Main | Achievement},
    {QCT_GOLDEN_PIG_KILL, Count, Main | Achievement},
    {QCT_REACH_STAGE, Level, Main | Achievement},
    {QCT_REACH_ADVENTURER_RATING, Level, Achievement},
    {QCT_REVOLUTION_EQUIPMENT, Count, Daily | Achievement},
    {QCT_REINFORCE_EQUIPMENT, Count, Daily | Achievement},
    {QCT_LOGIN, Count, Daily | Achievement},
    {QCT_STAGE_CLEAR, Count, Daily | Achievement},
    {QCT_GUILD_BULLETIN_BOARD, Count, Daily | Achievement},
    {QCT_CATCH_FLY_BOX, Count, Daily | Achievement},
    {QCT_ANYONE_LEVEL_UP, Count, Daily | Achievement},
    {QCT_SEND_CHAT_MESSAGE, Count, Daily | Achievement},
    {QCT_USE_CHARACTER_SKILL, Count, Daily | Achievement},
    {QCT_USE_ITEM_BOX, Count, Daily | Achievement},
    {QCT_ALL_CHARACTER_TRANDENCE, Count, Daily | Achievement},
    {QCT_SYNTHESIS_DEMON_SODIER_CARD, Count, Achievement},
    {QCT_SYNTHESIS_MAGIC_STONE, Count, Achievement},
    {QCT_GAIN_GOLD, Level, Achievement},  // the latest gain, not their sum
    {QCT_USE_RAPID_BATTLE_SCROLL, Count, Achievement},
    {QCT_PARTY_TRANDENCE, Count, Daily | Achievement},
    {QCT_REINFORCE_SKILL, Count, Daily | Achievement},
    {QCT_REACH_CHARACTER_LEVEL, Level, Achievement},
    {QCT_REACH_FAIRY_LEVEL, Level, Main | Achievement},
    {QCT_REACH_WIZARD_LEVEL, Level, Main | Achievement},
    {QCT_REACH_WARRIOR_LEVEL, Level, Main | Achievement},
    {QCT_REACH_SHOOTER_LEVEL, Level, Main | Achievement},
    {QCT_REACH_SUMMONER_LEVEL, Level, Main | Achievement},
    {QCT_CHALLANGE_TOWER_DUNGEON, Count, Daily | Achievement},
    {QCT_CHALLANGE_UNDER_GROUND_DUNGEON, Count, Daily | Achievement},
    {QCT_CHARACTER_CHANGE_EQUIPMENT, Count, Daily | Achievement},
};

}  // namespace

// Kinds missing from the table answer false.
bool isLevelKind(EQUEST_CONDITIONS_TYPE kind) {
    return std::ranges::any_of(conditions, [kind](const Condition& one) { return one.kind == kind && one.isLevel; });
}

// Turns an event into a Deed and hands it to the counters whose bit is set. QCT_LOGIN carries 6,
// so 6 & 1 is 0 and the main quest is left out, while achievements and then daily quests get it.
void QuestManager::report(EQUEST_CONDITIONS_TYPE kind, double amount) {
    for (const Condition& condition : conditions) {
        if (condition.kind != kind) continue;
        const Deed deed{kind, amount, condition.isLevel};
        if (condition.countedBy & Main) CountForMainQuest(deed);
        if (condition.countedBy & Achievement) UpdateAcheiveQuest(deed);
        if (condition.countedBy & Daily) UpdateDailyQuest(deed);
    }
}

void QuestManager::listenToItems() {
    game().ItemManager()->added.add(this, [this](const ItemDataBase& item, double count) {
        auto* goods = dynamic_cast<const GoodsItemData*>(&item);
        // The cast gives null for items that are not goods, and goods other than gold are ignored
        // too.
        if (goods && goods->goods_type == EGOODS_TYPE::GT_GOLD) UpdateAccumulateGold(count);
    });
    game().ItemManager()->equipped.add(this, [this](const UserDetailItemData& item) {
        if (item.itemType == EITEM_TYPE::IT_EQUIPMENT) UpdateCharacterChangeEquipment(1);
    });
    // One evolution counts as many times as the tiers it climbed, whereas a reinforcement counts
    // once.
    game().ItemManager()->evolved.add(this, [this](int tiers) { UpdateRevolutionItem(tiers); });
    game().ItemManager()->reinforced.add(this, [this] { UpdateReinforceItem(1); });
    // Counts the items drawn, not the draws: one draw of 10 items adds 10.
    game().ItemManager()->drawn.add(this, [this](auto& items) { UpdateOpenBoxItem(int(items.size())); });
}

static EQUEST_CONDITIONS_TYPE killOf(eStageMonsterType monster) {
    switch (monster) {
        case eStageMonsterType::SMT_GOLDEN_MONSTER: return QCT_GOLDEN_PIG_KILL;
        case eStageMonsterType::SMT_NORMAL_BOSS:
        case eStageMonsterType::SMT_MIDDLE_BOSS:
        case eStageMonsterType::SMT_CONTINENTAL_BOSS: return QCT_BOSS_MONSTER_KILL;
        // No row in the table has this kind, so reporting it for an ordinary monster has no
        // effect.
        default: return QCT_NONE;
    }
}

static EQUEST_CONDITIONS_TYPE levelKindOf(const PartyData& companion) {
    // Computed from enum positions: party_type 0 gives the wizard's kind, 2 the kind two places
    // after it. The level kinds must therefore stay consecutive and in the order of the party
    // types.
    return EQUEST_CONDITIONS_TYPE(int(QCT_REACH_WIZARD_LEVEL) + int(companion.party_type));
}

void QuestManager::listenToBattle() {
    InGameManager& battle = *game().InGameManager();
    // Removing first lets this method run again without doubling the handlers. It also means one
    // handler per event: a second hear on the same event would displace the first.
    auto hear = [this](auto& event, auto act) {
        event.remove(this);
        event.add(this, act);
    };
    // A boss or golden monster is reported twice, as a plain kill and under its own kind.
    hear(battle.fallen, [this](Enemy& enemy) {
        UpdateKillMonster(1);
        report(killOf(enemy.row()->stage_monster_type), 1);
    });
    hear(battle.SkillManager->skillUsed, [this](const PlayerSkillData&) { UpdateUseCharacterSkill(1); });
    hear(battle.OnClearStage, [this](int furthest) {
        // Kept until the field resumes, where the main quest is checked. With maxStage 12 and
        // furthest 11 the stage counts as new.
        isNewStage_ = game().UserManager()->m_UserMapData.maxStage > furthest;
        UpdateClearAnyStage(1);
        UpdateReachStage(furthest);
    });
    hear(battle.CharacterManager->levelled, [this](const CharacterData& who, int level) {
        // Companions are told apart by their data type and leave here, then the fairy by her
        // character type. Whoever is left counts for the character level, after a check of the
        // main quest.
        if (auto* companion = dynamic_cast<const PartyData*>(&who)) return report(levelKindOf(*companion), level);
        if (who.character_type == eCharacterType::CT_FAIRY) return UpdateReachFairyLevelUp(level);
        CheckAndActiveMainQuest();
        UpdateReachCharacterLevelUp(level);
    });
    hear(battle.CharacterManager->grown, [this](int levels) { UpdateAnyCharacterLevelUp(levels); });

    // Where the story goes on.
    hear(battle.fieldResumed, [this, &battle] {
        ResumeAnthingActionTime();
        // The exchange reads the flag and clears it, so one new stage leads to one check. On other
        // returns to the field the current main quest is announced again, unless
        // CheckNotComplatePreveQuest returns true.
        if (std::exchange(isNewStage_, false)) CheckAndActiveMainQuest();
        else if (!CheckNotComplatePreveQuest()) OnChangedMainQuest(m_CurrentMainQuestData);
        // Automatic challenges are switched off here once CheckCanBossChallenge no longer allows
        // them.
        if (battle.IsOnAutoBossChallange() && !CheckCanBossChallenge()) battle.SetActiveAutoBossChallange(false, false);
    });
    hear(battle.fightShown, [this] { CheckAndActiveMainQuest(); });
    hear(battle.modeChanged, [this] {
        // The counterpart of the resume in the fieldResumed handler: action time stops on entering
        // a mode that is not a field.
        if (!battleMode().isField) StopAnthingActionTime();
    });
}
