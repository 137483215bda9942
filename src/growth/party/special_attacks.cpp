/*
 * Sells levels of companions' special attacks and hands out the rewards for reaching them.
 * Everything is derived from two saved numbers per companion, the level of the attack and the
 * highest level claimed, matched against the table of level rows. Buying moves the first number
 * and claiming the second, and each sends the party list afterwards.
 */
#include "growth/party/special_attacks.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "growth/skills/skill_info.h"
#include "items/item_manager.h"
#include "items/purchase/purchase.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/shared/ui_alert_message_popup.h"

namespace specialAttacks {

using Level = PartySkillLevelPerData;

static UserPartyData& party() { return game().UserManager()->m_UserPartyData; }
static const auto& levels() { return game().DataManager()->serializablePartySkillLevelPerData.datas; }

// The table row for the companion's saved level plus steps. Null if the companion has no saved
// entry or the table has no such row.
static const Level* levelAbove(const PartyData& member, int steps) {
    const UserDetailPartyData* mine = party().GetUserDetailPartyData(member.id);
    return mine ? first(levels(), &Level::target_party_id, member.id, &Level::target_level, mine->skillLevel + steps)
                : nullptr;
}

const Level* current(const PartyData& member) { return levelAbove(member, 0); }

const Level* next(const PartyData& member) {
    const Level* now = current(member);
    // The row itself names the last level, so at the maximum the table is not searched.
    return now && now->target_level < now->max_level ? levelAbove(member, 1) : nullptr;
}

static Cost priceAt(const Level& level) { return Cost::goods(EGOODS_TYPE::GT_GOLD, level.next_level_need_gold_amount); }

// A next level implies a current one, so the second half can dereference it. The price stands in
// the current row, not in the next.
bool canBuy(const PartyData& member) { return next(member) && priceAt(*current(member)).isAffordable(); }

static void SetupReinfrocePartySkill(const PartyData& member, const Level& from, const Level& to) {
    EnhanceResultPanel::Show(
        {.kind = "name_enhance",
         .before = from.target_level,
         .after = to.target_level,
         .rows = {{nameOf("name_damage"), specialDamageText(member, from), specialDamageText(member, to)},
                  {nameOf("name_active_chance"), specialChanceText(member, from), specialChanceText(member, to)}},
         .icon = from.icon_name,
         .explain = nameOf(from.textcode_name)});
}

static void raise(const PartyData& member, const Level& from, const Level& to) {
    party().GetUserDetailPartyData(member.id)->skillLevel = to.target_level;
    party().send({"partyList"});
    // A companion may have no live unit; the level is saved all the same, and there is just no
    // status to refresh.
    if (Character* unit = game().InGameManager()->CharacterManager->GetCharacter(member)) unit->SetupStatus(false);
    SetupReinfrocePartySkill(member, from, to);
    game().QuestManager()->UpdateReinforceSkill(1);
}

void buy(const PartyData& member) {
    const Level *from = current(member), *to = next(member);
    // Covers a companion who has not joined as well as the last level, since next is null in both
    // cases.
    if (!to) return;
    Purchase{.cost = priceAt(*from), .whenShort = "골드가 부족합니다.", .done = [&] { raise(member, *from, *to); }}
        .complete();
}

// --- rewards ---

std::vector<const Level*> rewardLevels(const PartyData& member) {
    return all(levels(), &Level::target_party_id, member.id, &Level::reward_section, true);
}

// With the attack at level 30 and 10 as the last claimed level, the row for 10 is Claimed, 20 and
// 30 are Waiting and 40 is Ahead.
Reward stateOf(const Level& level) {
    const UserDetailPartyData* mine = party().GetUserDetailPartyData(level.target_party_id);
    if (!mine || mine->skillLevel < level.target_level) return Reward::Ahead;
    return mine->receiveSkillLevelStep < level.target_level ? Reward::Waiting : Reward::Claimed;
}

void claim(const PartyData& member, const Level& level) {
    if (stateOf(level) != Reward::Waiting) return;
    // Only the highest claimed level is saved, so what waits below it is paid now or never.
    for (const Level* due : rewardLevels(member)) {
        // Evolution rows pay no goods. Claiming 30 when 10 was the last pays 20 and 30, but skips
        // a waiting 40.
        if (due->is_evolution || due->target_level > level.target_level || stateOf(*due) != Reward::Waiting) continue;
        const auto* goods =
            dynamic_cast<const GoodsItemData*>(game().DataManager()->GetItemData(due->reward_item_target_id));
        if (goods) game().ItemManager()->AddGoods(goods->goods_type, due->reward_item_amount);
    }
    // Must come after the loop: stateOf reads this number, and raising it earlier would turn every
    // due reward into Claimed before it was paid.
    party().GetUserDetailPartyData(member.id)->receiveSkillLevelStep = level.target_level;
    party().send({"partyList"});
    tell("보상 획득 완료");
}

}  // namespace specialAttacks
