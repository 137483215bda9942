// What the game hands out at random, and the odds it shows for it. Where a table has no rows, there is no roll.
#include <ranges>

#include "core/texts.h"
#include "core/utils.h"
#include "data/bonuses_without_effect.h"
#include "data/data_manager.h"

using enum EBOX_TYPE;

namespace {

/// How likely a box gives each tier from 1 on, in percent.
const std::vector<float> tierWeights = {
    9.7705f, 9.1f,   8.7f,   8.5f,   8.3f,   7.8f,   7.5f,   7.3f,   6.3f,    5.8f,
    5.5f,    5.1f,   3,      2.3f,   1.8f,   1.5f,   0.455f, 0.355f, 0.255f,  0.205f,
    0.155f,  0.117f, 0.085f, 0.045f, 0.025f, 0.015f, 0.009f, 0.005f, 0.0025f, 0.001f,
};

template <class Row> const Row* any(const std::vector<Row>& rows) {
    // The result points into the caller's vector and lives only as long as that does; the empty
    // case is settled before an index is asked for.
    return rows.empty() ? nullptr : &rows[size_t(UtilsClass::GetRandomIndex(int(rows.size())))];
}
// A temporary vector would leave the returned pointer dangling, so that call does not compile;
// callers name their list first.
template <class Row> const Row* any(std::vector<Row>&& gone) = delete;

/// A row by the weight that each of them has.
template <class Row, class Weight> const Row* pick(const std::vector<Row>& rows, Weight weight, float offset = 0) {
    // Weights are gathered in row order, so the index rolled over them is also the index of the
    // row.
    std::vector<float> weights;
    for (const Row& row : rows) weights.push_back(std::invoke(weight, row));
    // A negative index means that nothing was chosen, and becomes null.
    const int index = UtilsClass::GetRandomIndex(weights, offset);
    return index < 0 ? nullptr : &rows[size_t(index)];
}

/// Between two values, with two decimals.
float between(float low, float high) { return std::nearbyint(engine::dice().between(low, high) * 100) / 100; }

/// The kind of tier items in a box, `IT_NONE` where it holds others.
EITEM_TYPE tierItemsIn(EBOX_TYPE box) {
    // Only the four boxes named here roll a tier; callers take `IT_NONE` as the sign to fill the
    // box in another way.
    switch (box) {
        case BT_EQUIPMENT: return EITEM_TYPE::IT_EQUIPMENT;
        case BT_ACC: return EITEM_TYPE::IT_ACC;
        case BT_FAIRY_EQUIPMENT: return EITEM_TYPE::IT_FAIRY_EQUIPMENT;
        case BT_CARAVAN_EQUIPMENT: return EITEM_TYPE::IT_CARAVAN_EQUIPMENT;
        default: return EITEM_TYPE::IT_NONE;
    }
}

}  // namespace

// Indices start at 0 and tiers at 1, so index 0 is tier 1 and index 29 is tier 30. The thirty
// weights add up to 100, which lets them be shown as percentages too.
int DataManager::GetRandomTierToBoxOpenProbability() { return UtilsClass::GetRandomIndex(tierWeights) + 1; }

const ReinforcementStoneItemData* DataManager::GetRandomReinforcementStone() const {
    return pick(serializableReinforcementStoneItemData.datas, &ReinforcementStoneItemData::random_box_percent);
}

const BreakThroughScrollItemData* DataManager::GetRandomBreakThroughScroll() const {
    return pick(serializableBreakThroughScrollItemData.datas, &BreakThroughScrollItemData::random_box_percent);
}

// Draws are independent, so an item can come up twice. A draw without a result is skipped: the
// list may be shorter than the amount, and is empty for a box that has no rule here.
std::vector<const ItemDataBase*> DataManager::GetSelectBoxItemsToTier(EBOX_TYPE box, int amount) const {
    auto draw = [&]() -> const ItemDataBase* {
        // The tier is rolled anew for each item, not once per box.
        if (auto kind = tierItemsIn(box); kind != EITEM_TYPE::IT_NONE)
            return randomTierItem(kind, GetRandomTierToBoxOpenProbability());
        if (box == BT_REINFORCEMENTSTONE) return GetRandomReinforcementStone();
        if (box == BT_BREAKTHROUGHSCROLL) return GetRandomBreakThroughScroll();
        return box == BT_FAIRY_MATERIAL ? GetRandomFairyReserch() : nullptr;
    };
    std::vector<const ItemDataBase*> drawn;
    for (int i = 0; i < amount; i++)
        if (auto* item = draw()) drawn.push_back(item);
    return drawn;
}

// Both the draws and the odds shown go through this filter, so a row without effect is neither
// handed out nor listed.
template <class Row> static std::vector<const Row*> drawable(const std::vector<Row>& table) {
    auto rows = all(table);
    std::erase_if(rows, [](auto* row) { return !hasEffect(row->id); });
    return rows;
}

const FairyResearchData* DataManager::GetRandomFairyReserch() const {
    const auto rows = drawable(serializableFairyResearchData.datas);
    // `any` yields a pointer to an element that is itself a pointer; dereferencing copies the
    // row's address out before the local list goes. The empty check must come first, as null
    // cannot be dereferenced.
    return rows.empty() ? nullptr : *any(rows);
}

const TierItemPieceData* DataManager::GetRandomTierItemPieceData(EITEM_TYPE kind) const {
    const auto pieces = GetTierItemPieceDatas({kind});
    auto* piece = any(pieces);
    return piece ? *piece : nullptr;
}

const CaravanEquipmentSetEffectData* DataManager::MakeCaravanEquipmentSetEffectAbility() const {
    return pick(serializableCaravanEquipmentSetEffectData.datas, &CaravanEquipmentSetEffectData::abliity_probability);
}

int DataManager::GetAncientSummonsScrollTier(EANCIENT_SUMMONS_SCROLL_RATING_TYPE rating) const {
    auto& rows = serializableAncientSummonsScrollReferenceData.datas;
    // The rating is the row's position in the table; a negative one turns into a huge size_t and
    // also ends at tier 1.
    if (size_t(rating) >= rows.size()) return 1;
    auto& row = rows[size_t(rating)];
    // An index of -1 becomes the largest size_t, so the bounds check below catches a failed roll
    // as well as a short list of tiers.
    const size_t index = size_t(UtilsClass::GetRandomIndex(row.probabilities));
    return index < row.tiers.size() ? row.tiers[index] : 1;
}

// --- demon soldier cards ---

DemonSoldierCardItemData::DemonSoldierCardItemData(const DemonSoldierCardItemDataBase& card, ERATING_TYPE rating)
    : ItemDataBase(card) {
    rating_type = rating;
    // Without an entry for this rating the value stays as it was initialised.
    if (size_t(rating) < card.rate_value_amount.size()) value_amount = card.rate_value_amount[size_t(rating)];
}

const DemonSoldierCardItemDataBase* DataManager::GetRandomDemonSoliderCardBase() const {
    // Every card is equally likely here; the synthesis weights play no part.
    return any(serializableDemonSoldierCardItemDataBase.datas);
}

const DemonSoldierCardItemData* DataManager::GetDemonSoldierCard(const DemonSoldierCardItemDataBase& card,
                                                                 ERATING_TYPE rating) const {
    // A card is built on the first request for its id and rating; later requests get the same
    // stored object, so its values do not follow later changes to the base row.
    return &cards_.try_emplace({card.id, rating}, card, rating).first->second;
}

const DemonSoldierCardItemData* DataManager::GetRandomSynthesizeDemonSoldierCard(float bonus) const {
    using Card = DemonSoldierCardItemDataBase;
    // Two rolls: first the card, with the bonus passed on as the roll's offset, then the rating by
    // that card's own weights, where the position in the list is the rating.
    auto* card = pick(serializableDemonSoldierCardItemDataBase.datas, &Card::value_synthesize_percent, bonus);
    const int rating = card ? UtilsClass::GetRandomIndex(card->rate_value_synthesize_percent) : -1;
    return rating < 0 ? nullptr : GetDemonSoldierCard(*card, ERATING_TYPE(rating));
}

// --- magic stones ---

const MagicStoneData* DataManager::GetRandomMagicStone(float bonus) const {
    // The bonus is added to each weight, which favours the rare ratings: 90 and 10 with a bonus of
    // 5 become 95 and 15, so the ratio falls from 9 to about 6.3.
    auto* row = pick(serializableMagicStoneReferencesData.RatingDatas,
                     [&](auto& rating) { return rating.rating_probability_percent + bonus; });
    return row ? makeMagicStone(row->rating) : nullptr;
}

const MagicStoneData* DataManager::GetSynthesizeMagicStone(ERATING_TYPE ofStones) const {
    auto& rows = serializableMagicStoneReferencesData.SynthesizeDatas;
    // The row is chosen by the rating of the stones used up, and the index rolled in it is the new
    // rating; -1 stands for both a missing row and a failed roll.
    const int rating =
        size_t(ofStones) < rows.size() ? UtilsClass::GetRandomIndex(rows[size_t(ofStones)].synthesize_percent) : -1;
    return rating < 0 ? nullptr : makeMagicStone(ERATING_TYPE(rating));
}

// Rolls a kind, an extra property and two values, then gives the stone to the player. Although
// const, each success changes the player's items, so it must not be called just to look.
const MagicStoneData* DataManager::makeMagicStone(ERATING_TYPE rating) const {
    using Ability = MagicStoneReinforceAbilityReferenceData;
    using enum EMAGICSTONE_REINFORCE_ABILITY_TYPE;
    auto& tables = serializableMagicStoneReferencesData;
    const auto kinds = drawable(serializableMagicStoneBaseData.datas);
    auto* base = kinds.empty() ? nullptr : *any(kinds);
    auto* property = any(tables.AddtivePropertyDatas);
    auto* ability =
        base ? first(tables.ReinforceAbilityDatas, &Ability::reinforce_abillity_type, base->reinforce_abillity_type)
             : nullptr;
    const size_t r = size_t(rating);
    // Everything that can be missing is checked before the player is touched, so a failure adds
    // nothing.
    if (!property || !ability || r >= ability->min.size() || r >= ability->max.size()) return nullptr;

    MagicStoneData stone(*base);
    stone.rating_type = rating;
    stone.m_fReinforce_value = between(ability->min[r], ability->max[r]);
    // Strength and stamina are whole numbers. The cut comes after the rounding to two decimals:
    // 12.99 becomes 12, but 12.996 has already become 13.
    if (base->reinforce_abillity_type == MRAT_PLAYER_STRENGTH || base->reinforce_abillity_type == MRAT_PLAYER_STAMINA)
        stone.m_fReinforce_value = std::trunc(stone.m_fReinforce_value);
    // The stone keeps a pointer to the table row, not a copy of it.
    stone.m_MagicStoneAddtivePropertyReferenceData = property;
    stone.m_fAddtive_damage_property_value = between(property->min_value, property->max_value);
    // Returns the player's stored stone, since the local one ends here and lacks the sub id.
    return player_->addMagicStone(stone);
}

// --- the odds that are shown ---

std::vector<BoxOdds> DataManager::GetBoxItemProbabilityInformation(const BoxItemData& box) const {
    std::vector<BoxOdds> odds;
    auto list = [&](auto&& rows, auto percent) {
        for (auto& row : rows)
            odds.push_back({localizedText(ELOCALIZE_TEXT_YPE::LTY_NAME, row.textcode_name), percent(row)});
    };
    // Takes lists of pointers and turns them into references for `list`. Eight rows show 12.5
    // each; with no rows the share is never read.
    auto listEvenly = [&](const auto& rows) {
        list(rows | std::views::transform([](auto* row) -> auto& { return *row; }),
             [share = 100. / double(rows.size())](auto&) { return share; });
    };
    // The list is still empty here, so its size plus one is the tier: the first weight is labelled
    // 1.
    if (tierItemsIn(box.box_type) != EITEM_TYPE::IT_NONE)
        for (float weight : tierWeights)
            odds.push_back({ownText("Tier") + ' ' + std::to_string(odds.size() + 1), weight});
    if (box.box_type == BT_MAGICSTONE) listEvenly(drawable(serializableMagicStoneBaseData.datas));
    if (box.box_type == BT_FAIRY_MATERIAL) listEvenly(drawable(serializableFairyResearchData.datas));
    if (box.box_type == BT_BREAKTHROUGHSCROLL)
        list(serializableBreakThroughScrollItemData.datas, [](auto& row) { return row.random_box_percent; });
    return odds;
}

std::vector<ProbabilityCalculateTable> DataManager::GetRatingPercent(int boxLevel, float* rate_reference_value,
                                                                     float* rate_per_value) const {
    auto& rows = serializableProbabilityReferenceData.datas;
    // Box levels count from 1. Outside the table the result is empty and the two outputs are left
    // untouched.
    if (boxLevel < 1 || size_t(boxLevel) > rows.size()) return {};
    const ProbabilityReferenceData& level = rows[size_t(boxLevel - 1)];
    if (rate_reference_value) *rate_reference_value = float(level.rate_reference_value);
    if (rate_per_value) *rate_per_value = float(level.rate_per_value);
    std::vector<ProbabilityCalculateTable> shares;
    double sum = 0;
    for (auto& row : rows) {
        double part = UtilsClass::RoundDown(level.rate_per_value / row.rate_reference_value, 2);
        // Keeps parts strictly between 0 and 1: 50 over 200 gives 0.25 and stays, 50 over 50 gives
        // 1 and is dropped. Written as a negation, the test also drops NaN.
        if (!(part > 0 && part < 1)) continue;
        // Each share starts where the last one ended, so the ranges leave no gaps.
        shares.push_back({row.rate, sum, sum + part});
        sum += part;
    }
    // Stretches the ranges to end at 1: parts 0.5 and 0.25 sum to 0.75 and become 0 to 0.667 and
    // 0.667 to 1. If no part was kept, the loop does not run and nothing is divided by zero.
    for (auto& share : shares) {
        share.rate_cur_value_percent /= sum;
        share.rate_cur_value_calcu_percent /= sum;
    }
    return shares;
}
