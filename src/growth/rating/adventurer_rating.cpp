/*
 * Keeps the rules of the adventurer rank, which is the level in the player's saved info. The rank
 * picks a table row, and that row supplies the bonuses. advance() doesn't check the requirements,
 * so canAdvance() has to be asked first, and the new bonuses count only once apply() has run.
 */
#include "growth/rating/adventurer_rating.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "online/chat/ui_chat_message_popup.h"
#include "quests/quest_manager.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

static UserManager& saved() { return *game().UserManager(); }

const AdventurerData* adventurerRating::current() {
    return game().DataManager()->GetAdventurerDataToLevel(saved().m_UserInfoData.level);
}

static std::vector<Bonus> bonusesOfRank(NumericalControlManager& all) {
    const AdventurerData* row = adventurerRating::current();
    // A level without a row gives no bonuses.
    if (!row) return {};
    return {
        {all.m_PlayerAllStatus, row->add_character_status},    {all.m_PlayerAllEquipments, row->add_equipment_status},
        {all.m_PlayerAllAccessories, row->add_acc_status},     {all.m_FairyAllStatus, row->add_fairy_status},
        {all.m_FairyPotentialPower, row->add_fairy_potential}, {all.m_Encyclopedia, row->add_encyclopedia_status},
        {all.m_PartyAllStatus, row->add_party_status},         {all.m_GoldAmount, row->add_earned_gold_amount}};
}
static const SavedBonuses rankBonuses{"AdventurerRating", bonusesOfRank};

void adventurerRating::apply() { rankBonuses.refresh(); }

bool adventurerRating::canAdvance() {
    const AdventurerData* row = current();
    // A fill amount of 1 or more counts as every requirement met. The last rank is turned away
    // before the amount is asked for.
    return row && row->level < row->max_level && saved().GetAdventurerFillAmount(row->level) >= 1;
}

std::vector<DropItemData> adventurerRating::rewards(int level) {
    const DataManager& data = *game().DataManager();
    constexpr std::pair<int, double> always[] = {
        {itemId::foodBag, foodBags}, {itemId::ruby, 100}, {itemId::townCoin, 30}};
    std::vector<DropItemData> all;
    // Grants one of each piece of equipment whose level equals the rank, so the length of the list
    // depends on the table.
    for (const EquipItemData& item : data.serializableEquipItemData.datas)
        if (item.level == level && item.item_type == EITEM_TYPE::IT_EQUIPMENT) all.push_back({&item, 1});
    // A fixed reward whose id isn't in the item data is left out, and the others are still
    // granted.
    for (auto [id, count] : always)
        if (const ItemDataBase* item = data.GetItemData(id)) all.push_back({item, count});
    return all;
}

void adventurerRating::advance() {
    // A reference into the save, so after the increment the calls below all report the new rank.
    auto& info = saved().m_UserInfoData;
    info.level++;
    info.send({"level"});
    saved().m_UserRankData.SetupAdventurerLevel(info.level);
    game().QuestManager()->UpdateReachAdventureRating(info.level);
    if (game().SubPopupPanel()) chat().OnSystemChat_AdventurerRatingUp();
    reportProgress("adventurer rank " + std::to_string(info.level));
}

std::string adventurerRating::emblem(int level) {
    // Five ranks share an emblem: 1 to 5 use the first and 6 to 10 the second. The clamp keeps
    // everything from 26 up on the sixth.
    return "ui/rank-" + std::to_string(std::clamp(1 + (level - 1) / 5, 1, 6));
}
