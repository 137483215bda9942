// What magic stones give while they sit in a socket. It is counted anew from the saved sockets after every change.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "quests/quest_manager.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

using enum EITEM_TYPE;
using enum ESTATUS_TYPE;
using All = NumericalControlManager;

namespace {

constexpr int heroSockets = 10, fairySockets = 4;
constexpr auto Plus = EOPERATOR_TYPE::OT_PLUS, Percent = EOPERATOR_TYPE::OT_MULTIPLY;

// Holds a way to find the calculator, not the calculator itself, so the table can be built before
// there is a manager to ask.
struct Raised {
    CalculatorName calculator;
    EOPERATOR_TYPE how;
};
const Raised abilities[] = {
    // in the order of EMAGICSTONE_REINFORCE_ABILITY_TYPE
    {calculator<&All::m_PlayerStatus, ST_STRENGTH>, Plus},
    {calculator<&All::m_PlayerAllEquipments>, Percent},
    {calculator<&All::m_PlayerAllAccessories>, Percent},
    {calculator<&All::m_PartyReinforceCommssionReduce>, Plus},
    {calculator<&All::m_FairyTranscendance>, Percent},
    {calculator<&All::m_FairyPotentialPower>, Percent},
    {calculator<&All::m_PlayerChangeSkill>, Percent},
    {calculator<&All::m_PlayerStatus, ST_STAMINA>, Plus},
    {calculator<&All::m_Encyclopedia>, Percent},
    {calculator<&All::m_PlayerFairySwordSkill>, Percent},
    {calculator<&All::m_DemonSoliderCardAmount>, Percent},
    {calculator<&All::m_PartyAllStatus>, Percent},
    {calculator<&All::m_BlessingYouIncreasePlayerStatus, ST_DAMAGE>, Percent},
    {calculator<&All::m_BlessingYouIncreasePlayerStatus, ST_CRITICAL_CHANCE>, Percent},
    {calculator<&All::m_BlessingYouIncreasePlayerStatus, ST_MOVE_SPEED>, Percent},
};
// Indexed by the stone's addtive_damage_property_type, so the order of the entries has to match
// that enumeration.
const CalculatorName kingdoms[] = {
    calculator<&All::m_LionKingdomMonsterAdditionalDamage>,
    calculator<&All::m_SweetKingdomMonsterAdditionalDamage>,
    calculator<&All::m_ThornKingdomMonsterAdditionalDamage>,
    calculator<&All::m_DarkKingdomMonsterAdditionalDamage>,
};

UserManager& saved() { return *game().UserManager(); }

// The cast is unchecked and is right only for sockets of type IT_MAGIC_STONE. An empty socket
// comes back as null.
const UserDetailMagicStoneData* stoneIn(const SlotAddress& socket) {
    return static_cast<const UserDetailMagicStoneData*>(saved().worn(socket));
}

}  // namespace

const std::vector<SlotAddress>& ItemManager::magicStoneSockets() {
    // Built at the first call and shared from then on. Slot numbers start again at 0 for the
    // fairy, so her slot 0 is entry 10 of the list.
    static const std::vector<SlotAddress> sockets = [] {
        std::vector<SlotAddress> all;
        for (int slot = 0; slot < heroSockets; slot++) all.push_back({heroId, IT_MAGIC_STONE, slot});
        for (int slot = 0; slot < fairySockets; slot++) all.push_back({fairyId, IT_MAGIC_STONE, slot});
        return all;
    }();
    return sockets;
}

void ItemManager::EquipMagicStone(const SlotAddress& socket, int subId) {
    // The stone is taken from the other wearer first, so that the hero and the fairy do not both
    // hold it. A move between two sockets of the same wearer is left to setStone.
    const bool isHeros = socket.wearer == heroId;
    (isHeros ? saved().m_UserFairyData.worn : saved().m_UserCharacterData.worn).takeOutStone(subId);
    (isHeros ? saved().m_UserCharacterData.worn : saved().m_UserFairyData.worn).setStone(socket.slot, subId);
    // The bonuses are refreshed before the power is stored, so that it takes in the new stone.
    SetupMagicStone();
    storeTotalPower();
}

void ItemManager::UnEquipMagicStone(const SlotAddress& socket) {
    // The saved record removes stones by sub id, so the socket is first turned into the stone that
    // sits there.
    const auto* stone = stoneIn(socket);
    if (!stone) return;
    (socket.wearer == heroId ? saved().m_UserCharacterData.worn : saved().m_UserFairyData.worn)
        .takeOutStone(stone->subid);
    SetupMagicStone();
}

// clang-format off
void ItemManager::EquipCharacterMagicStone(int slotIdx, int subId) { EquipMagicStone({heroId, IT_MAGIC_STONE, slotIdx}, subId); }
void ItemManager::EquipFairyMagicStone(int slotIdx, int subId)     { EquipMagicStone({fairyId, IT_MAGIC_STONE, slotIdx}, subId); }
// With two numbers the first names the socket and the second is ignored; the overloads with a
// single number go by sub id.
void ItemManager::UnEquipCharacterMagicStone(int slotIdx, int)     { UnEquipMagicStone({heroId, IT_MAGIC_STONE, slotIdx}); }
void ItemManager::UnEquipFairyMagicStone(int slotIdx, int)         { UnEquipMagicStone({fairyId, IT_MAGIC_STONE, slotIdx}); }
// clang-format on

void ItemManager::UnEquipCharacterMagicStone(int subId) {
    // Finds the socket and passes it on: a stone with sub id 57 in slot 3 becomes a call for slot
    // 3. A stone that only the fairy wears is not found here, and nothing changes.
    if (auto* stone = saved().m_UserCharacterData.worn.stone(subId)) UnEquipCharacterMagicStone(stone->slotidx, subId);
}

void ItemManager::UnEquipFairyMagicStone(int subId) {
    if (auto* stone = saved().m_UserFairyData.worn.stone(subId)) UnEquipFairyMagicStone(stone->slotidx, subId);
}

const UserDetailMagicStoneData* ItemManager::GetEquippedCharacterMagicStone(int slotIdx) const {
    return stoneIn({heroId, IT_MAGIC_STONE, slotIdx});
}

const UserDetailMagicStoneData* ItemManager::GetEquippedFairyMagicStone(int slotIdx) const {
    return stoneIn({fairyId, IT_MAGIC_STONE, slotIdx});
}

// Does not store the stone. It has to be in the saved list already, or the sort has nothing new to
// place.
void ItemManager::AddMagicStone(const MagicStoneData* stone) {
    if (stone) CheckMagicStoneTempList();
}

void ItemManager::AddMagicStone(const std::vector<const MagicStoneData*>& stones) {
    if (!stones.empty()) CheckMagicStoneTempList();
}

void ItemManager::SortingMagicStoneList() {
    saved().m_UserItemData.magicstoneItemList.sortDown(
        [](const UserDetailItemData& stone) { return static_cast<const UserDetailMagicStoneData&>(stone).ratingType; });
}

const MagicStoneSetEffectData* ItemManager::MagicStoneSetEffect() const {
    // One counter for each rating; at() throws for a rating outside 0 to 4.
    std::array<int, 5> counts{};
    for (const SlotAddress& socket : magicStoneSockets())
        if (const auto* stone = stoneIn(socket)) counts.at(size_t(stone->ratingType))++;
    const MagicStoneSetEffectData* active = nullptr;
    // Each of the five counts has to reach the row's number for that same rating. Counts of 0, 2,
    // 3, 0, 0 satisfy a row of 0, 2, 2, 0, 0 but not one of 0, 3, 0, 0, 0, because a surplus in
    // one rating does not make up for another. The last row that fits wins, so the table's order
    // decides between several.
    for (const auto& row : game().DataManager()->serializableMagicStoneSetEffectData.datas)
        if (std::equal(counts.begin(), counts.end(), row.rating_count.begin(), std::greater_equal())) active = &row;
    return active;
}

// Gives two bonuses for each filled socket, one for the stone's ability and one for damage in a
// kingdom. The box's bonus is read at this moment, so a change to it reaches the stones at the
// next refresh.
static std::vector<Bonus> bonusesOfStones(All& all) {
    const ItemManager& items = *game().ItemManager();
    // The rolled value counts once as it is, and once more with the stone box's bonus.
    const double grown = 2 + all.m_IncreaseAbilityMagicStoneAtBox.GetCaculateMuliplyPercent();
    std::vector<Bonus> bonuses;
    for (const SlotAddress& socket : ItemManager::magicStoneSockets()) {
        const auto* stone = stoneIn(socket);
        const auto* row = stone ? dynamic_cast<const MagicStoneBaseData*>(items.GetItemData(stone->id)) : nullptr;
        if (!row) continue;
        // The table has no bounds check, so a new ability type needs its entry there before a
        // stone can carry it.
        const Raised& ability = abilities[size_t(row->reinforce_abillity_type)];
        bonuses.push_back({ability.calculator(all), stone->reinforce_value * grown, ability.how});
        // Only this value is cut to a whole number. With a box bonus of 0.1 the factor is 2.1, so
        // a rolled 7 gives 14.7 and counts as 14, while an ability value of 7 stays 14.7.
        bonuses.push_back({kingdoms[size_t(stone->addtive_damage_property_type)](all),
                           std::trunc(stone->addtive_damage_property_value * grown)});
    }
    return bonuses;
}

static std::vector<Bonus> bonusesOfSet(All& all) {
    std::vector<Bonus> bonuses;
    // Too few stones give no set, and the list stays empty.
    if (const auto* set = game().ItemManager()->MagicStoneSetEffect()) {
        bonuses.push_back({all.m_PlayerStatus[ST_STRENGTH], double(set->strength_addtive_amount), Plus});
        bonuses.push_back({all.m_PlayerStatus[ST_HEALTH_POINT], double(set->health_addtive_amount), Plus});
    }
    return bonuses;
}

// Two separate groups, so that the set bonus can be refreshed without the bonuses of the single
// stones.
static const SavedBonuses stoneBonuses{"magic stones", bonusesOfStones}, setBonuses{"MagiceStoneSet", bonusesOfSet};

// Both groups are read from the same sockets, so a change to a socket has to refresh both.
void ItemManager::SetupMagicStone() {
    stoneBonuses.refresh();
    SetupMagicStoneSetEffect();
}

void ItemManager::SetupMagicStoneSetEffect() { setBonuses.refresh(); }
