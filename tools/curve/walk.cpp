/*
 * Reckons a player's progress by adding seconds, gold and rubies to running totals. A stage is a
 * loop of kills; after each one the gold goes into levels, the rating may rise, and rubies go into
 * boxes whose gear is worn if better. Levels, rating and gear feed the strength that sets how long
 * the next kill takes and whether the boss can fall. The game's data is held by reference and has
 * to outlive the walk, as do the items in it that are worn.
 */
#include "walk.h"

#include "core/utils.h"
#include "engine/base/random.h"

namespace {

constexpr double arrival = 2.7;   ///< seconds until the next monster stands there
constexpr double bossTime = 15;   ///< the challenge's clock
constexpr double rubyAHour = 60;  ///< from balloons and small gifts, besides quests

}  // namespace

// The order matters: the hero comes first because level() reads entry 0, and advance() matches
// members to required levels by position.
Walk::Walk(const DataManager& data) : data_(data) {
    auto opens = [&](const std::string& quest) {
        return first(data.serializableMainQuestData.datas, &MainQuestData::keyword, quest)->target_stage;
    };
    members_ = {{100000, 1}, {130000, opens("fairy equipment")}};
    for (auto& companion : data.serializablePartyData.datas)
        members_.push_back({companion.id, opens(companion.unlock_main_quest_keyword)});
}

/// What draws, reinforcement, stones and skills add to levels and gear by then, as games without hands have shown.
static double everythingElse(int stage) {
    // Rises from 0 towards 1 as stages pass. At stage 45 it is about 0.63, which makes the factor
    // about 3.7; the factor never goes beyond 8.5 / 1.9, about 4.5.
    const double settled = 1 - std::exp(-stage / 45.);
    return (1 + 7.5 * settled) / (1 + 0.9 * settled);
}

// Damage per second of one member, before everythingElse is applied. Somebody whose stage has not
// come yet gives 0, and worn gear counts for the hero alone.
double Walk::attack(const Member& member) const {
    if (stage < member.opens) return 0;
    Status status;
    data_.calcData.GetCharacterLevelPerStatus(status, member.id, member.level);
    double damage = status.damage;
    const double bonus = 1 + 0.05 * (rating_ - 1);
    if (member.id == 100000)
        for (auto* item : worn_) damage += item ? item->strength : 0;
    // A companion's damage goes into itself once more; his special attacks are worth about a third of the others.
    if (member.id >= 140000) damage = (damage + 100) * 0.1 * damage * 1.3;
    // The average gain from critical hits, with both values taken as percentages: a rate of 20 and
    // a damage of 150 give 1.3.
    const double critical = 1 + status.criticalRate * status.criticalDamage * 0.0001;
    return damage * bonus * critical / status.attackSpeed;
}

// Damage is summed over all members, but health comes from the hero's level and gear alone, since
// only he is reckoned to be hit.
Walk::Strength Walk::strength() const {
    Strength all;
    for (auto& member : members_) all.perSecond += attack(member) * everythingElse(stage);
    Status status;
    data_.calcData.GetCharacterLevelPerStatus(status, 100000, level());
    double stamina = status.stamina;
    for (auto* item : worn_) stamina += item ? item->stamina : 0;
    all.health = everythingElse(stage) * stamina * 30 * (1 + 0.05 * (rating_ - 1));
    return all;
}

double Walk::help() const {
    Status status;
    data_.calcData.GetCharacterLevelPerStatus(status, 100000, level());
    return strength().perSecond / status.damage;
}

const MonsterData* Walk::monster(bool boss) const {
    auto& map = *data_.GetKingdomCompositionStageMapData(stage);
    return boss ? data_.GetBossMonsterData(map) : data_.GetNormalMonsterData(map);
}

// Two conditions: the boss falls with more than a second left on the clock, and deals less damage
// in that time than the hero has health. A fight of exactly 14 seconds does not count as won.
bool Walk::canBeat(const MonsterData& boss) const {
    Status status;
    data_.calcData.GetMonsterStagePerStatus(status, &boss, stage);
    const Strength we = strength();
    const double time = status.healthPoint / we.perSecond;
    return time < bossTime - 1 && status.damage / status.attackSpeed * time < we.health;
}

void Walk::kill() {
    Status status;
    data_.calcData.GetMonsterStagePerStatus(status, monster(false), stage);
    // However strong the party gets, a kill takes at least 0.7 seconds, so with the arrival no
    // monster costs less than 3.4.
    killSeconds = std::max(status.healthPoint / strength().perSecond, 0.7);
    seconds += arrival + killSeconds;
    gold_ += data_.calcData.GetStagePerMonsterGold(stage) * (1 + 0.1 * (rating_ - 1));
    ruby_ += rubyAHour * (arrival + killSeconds) / 3600;
    // One roll decides whether the group drops at all, a second one picks the tier. Anything that
    // is not equipment becomes null in the cast, which wear() ignores.
    auto drop = [&](const char* group, auto make) {
        auto* row = first(data_.serializableStageRewardItemReferenceData.datas, &StageRewardItemReferenceData::keyword,
                          std::string(group));
        if (!UtilsClass::GetRandomResult(row->reward_main_probability)) return;
        auto tiers = data_.GetStageDropTierItemTierRangeList(stage);
        wear(dynamic_cast<const EquipItemData*>(make(tiers[size_t(UtilsClass::GetRandomIndex(int(tiers.size())))])));
    };
    drop("Equipment Item (Normal)", [&](int tier) { return data_.randomTierItem(EITEM_TYPE::IT_EQUIPMENT, tier); });
    drop("Accessory Item (Normal)", [&](int tier) { return data_.randomTierItem(EITEM_TYPE::IT_ACC, tier); });
}

void Walk::wear(const EquipItemData* item) {
    if (!item) return;
    // Accessories are kept from place 6 on, behind the equipment, so both kinds can number their
    // slots from 0. An item of equal level does not replace the one worn.
    auto& slot = worn_[size_t(item->slot()) + (item->item_type == EITEM_TYPE::IT_ACC ? 6 : 0)];
    if (!slot || item->level > slot->level) slot = item;
}

void Walk::draw() {
    auto& box = data_.serializableBoxItemData.datas[0];
    // Buys only the box's last offer, so price and amount must both come from the end of their
    // lists. Rubies left over wait for the next kill.
    while (ruby_ >= box.prices.back()) {
        ruby_ -= box.prices.back();
        for (auto* item : data_.GetSelectBoxItemsToTier(box.box_type, box.amounts.back()))
            wear(dynamic_cast<const EquipItemData*>(item));
    }
}

/// Buys the level that gives the most for its price. What makes the hero last longer counts too.
void Walk::spend() {
    // Buys one level at a time and weighs everybody anew after each. If the best choice is too
    // dear, it saves up for it and takes no cheaper one.
    for (;;) {
        Member* best = nullptr;
        double bestWorth = 0, bestPrice = 0;
        for (auto& member : members_) {
            if (stage < member.opens) continue;
            const double price = data_.calcData.GetCharacterLevelUpGold(member.id, member.level);
            Member grown = member;
            grown.level++;
            // Damage gained per gold, with the hero's gain doubled: 10 more for 100 gold is worth
            // 0.2 for him and 0.1 for a companion.
            const double worth = (attack(grown) - attack(member)) * (member.id == 100000 ? 2 : 1) / price;
            if (worth > bestWorth) best = &member, bestWorth = worth, bestPrice = price;
        }
        if (!best || bestPrice > gold_) return;
        gold_ -= bestPrice;
        best->level++;
    }
}

// Raises the rating by at most one per call, once every member has the level required at their
// position. A member who is not open yet stays at level 1 and holds the rating back if more is
// asked. There must be no more members than the six levels listed.
void Walk::advance() {
    auto* row = data_.GetAdventurerDataToLevel(rating_);
    const int required[] = {row->character_required_level, row->fairy_required_level,  row->party1_required_level,
                            row->party2_required_level,    row->party3_required_level, row->party4_required_level};
    for (size_t i = 0; i < members_.size(); i++)
        if (members_[i].level < required[i]) return;
    if (rating_ == row->max_level) return;
    rating_++;
    ruby_ += 100;
}

// The boss is first weighed after the tenth kill, then after each further one, so a weak party
// goes on earning until it can win.
void Walk::clearStage() {
    int kills = 0;
    do {
        kill();
        spend();
        advance();
        draw();
    } while (++kills < 10 || !canBeat(*monster(true)));
    seconds += 12;  // the warning, the fight, the result
    gold_ += data_.calcData.GetStagePerMonsterGold(stage);
    // Moves on before the quests are looked at: clearing stage 1 pays those that aim at stage 2.
    // Only rubies and gold are counted, and they are first spent after the next kill.
    stage++;
    for (auto& quest : data_.serializableMainQuestData.datas)
        if (quest.target_stage == stage)
            for (size_t i = 0; i < quest.reward_item_id.size(); i++) {
                if (quest.reward_item_id[i] == 310001) ruby_ += quest.reward_item_amount[i];
                if (quest.reward_item_id[i] == 310000) gold_ += quest.reward_item_amount[i];
            }
}
