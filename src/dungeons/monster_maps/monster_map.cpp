/*
 * Works out a player's progress on one monster map from its table row and the saved game, and runs
 * its fights. The number of difficulties won gives the current difficulty, which in turn picks the
 * stage, boss, skins, power and reward. A fight passes its outcome to settle, which pays the
 * reward, records the clear and may offer the next fight.
 */
#include "dungeons/monster_maps/monster_map.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/fight_entry.h"
#include "dungeons/monster_maps/ui_monster_appears_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"

static const DataManager& data() { return *game().DataManager(); }
static UserDungeonData& saved() { return game().UserManager()->m_UserDungeonData; }

bool MonsterMap::UnLockMap() const { return row.target_world_level <= saved().monsterAppearsDungeonWorldLevel; }

int MonsterMap::difficultiesWon() const {
    const auto* record = saved().GetMonsterAppearsMapDataData(row.id);
    // A map without a record counts as nothing won, and so does a negative level.
    return record ? std::max(record->level, 0) : 0;
}

int MonsterMap::stageOf(int difficulty) const {
    const std::vector<int>& stages = row.target_boss_level_step;
    // Difficulties count from 1. With steps {10, 20, 30}, difficulty 2 gives 20, and difficulty 4,
    // which NextMonsterPower asks for on the last one, stays at 30. Without steps every difficulty
    // uses the single stage level.
    return stages.empty() ? row.target_boss_stage_level : stages[std::min(size_t(difficulty), stages.size()) - 1];
}

const MonsterData* MonsterMap::RefBossCharacterData() const {
    return data().GetMonsterDataToStage(CurrentTargetMapLevel());
}

const KingdomCompositionStageMapData* MonsterMap::RefKingdomCompositionStageMapData() const {
    return data().GetKingdomCompositionStageMapData(CurrentTargetMapLevel());
}

MonsterSkins MonsterMap::skins() const { return data().GetMonsterSkinNamesAtStage(true, CurrentTargetMapLevel()); }

double MonsterMap::powerOf(int difficulty) const {
    const int stage = stageOf(difficulty);
    return data().GetMonsterPower(data().GetMonsterDataToStage(stage), stage);
}

DropItemData MonsterMap::rewardOf(int difficulty) const {
    const size_t k = size_t(difficulty - 1);
    // The two lists may differ in length, so a difficulty needs an entry in both; otherwise the
    // item is null.
    if (k >= row.target_reward_item_id.size() || k >= row.target_reward_item_amount.size()) return {};
    return {data().GetItemData(row.target_reward_item_id[k]), double(row.target_reward_item_amount[k])};
}

bool MonsterMap::fight() const {
    // The callbacks hold a copy of this small object because callers may fight from a temporary,
    // as the card's map() returns one. The row it refers to must outlive the fight.
    auto backToTheMap = [map = *this](bool) {
        returnTo("UIMonsterAppearsPopup", true);
        game().SubPopupPanel()->m_UIMonsterAppearsPopup->select(map.row);
    };
    return canBeFought() && startFight({.type = EGAME_TYPE::GT_INGAME_DUNGEON,
                                        .level = CurrentTargetMapLevel(),
                                        .row = &row,
                                        .result = [map = *this](bool won) { return map.settle(won); },
                                        .afterwards = backToTheMap});
}

FightResult MonsterMap::settle(bool won) const {
    // Title, next power and reward follow the saved progress, so they are read before the clear is
    // recorded below. Read later, they could describe the following difficulty instead of the one
    // just fought.
    FightResult result{
        .won = won, .title = ownText("난이도 {0}", {std::to_string(CurrentLevel())}), .nextPower = NextMonsterPower()};
    if (!won) return result;
    if (const DropItemData reward = CurrentRewardItem(); reward.itemDataBase) result.rewards = {reward};
    game().ItemManager()->AddItem(result.rewards);
    dungeons().ClearMonsterAppearsDungeonStageLevel(&row);
    // Asked after the clear is recorded, so winning the last difficulty offers no further fight.
    if (!Complate()) result.next = [map = *this] { return map.fight(); };
    return result;
}
