// Demon soldier cards in the slots of the hero's camps and battle styles.
#include "items/authority_slot.h"

#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

static UserCharacterData& hero() { return game().UserManager()->m_UserCharacterData; }

// The other field keeps its NONE value, and isOfCamp tells the two sorts of slot apart by the camp
// alone.
AuthoritySlot AuthoritySlot::ofCurrentCamp(int index) { return {.camp = hero().campType, .index = index}; }
AuthoritySlot AuthoritySlot::ofCurrentStyle(int index) { return {.style = hero().battleStyleType, .index = index}; }

const AuthoritySlotData* AuthoritySlot::row() const {
    // Slots count from 0 here but from 1 in the table, so index 0 finds the row with slot_index 1.
    return first(game().DataManager()->serializableAuthoritySlotData.datas, &AuthoritySlotData::slot_index, index + 1);
}

bool AuthoritySlot::isOpen() const {
    // A slot without a row counts as closed, and the first test keeps the second from using a null
    // row.
    return row() && game().UserManager()->m_UserMapData.maxStage >= row()->required_stage;
}

const UserDetailDemonSoldierCardData* AuthoritySlot::card() const {
    const auto* saved =
        isOfCamp() ? hero().GetCampDataSlotData(camp, index) : hero().GetBattleStyleDataSlotData(style, index);
    // A saved slot whose card id is 0 is empty. Otherwise the pointer leads into the save itself,
    // so it shows later changes to that slot.
    return saved && saved->monsterCard.id ? &saved->monsterCard : nullptr;
}

const DemonSoldierCardItemData* definitionOf(const UserDetailDemonSoldierCardData& card) {
    // Keyed by id and rating, because one card has a separate definition for each rating. A map
    // does not move its entries as it grows, so pointers handed out earlier stay valid; a repeated
    // call writes the same entry again.
    static std::map<std::pair<int, ERATING_TYPE>, DemonSoldierCardItemData> made;
    const auto* row = game().DataManager()->serializableDemonSoldierCardItemDataBase.find(card.id);
    return row ? &(made[{card.id, card.ratingType}] = DemonSoldierCardItemData(*row, card.ratingType)) : nullptr;
}

// --- placing and breaking up ---

static void countCardsAgain() { game().InGameManager()->BuffManager->SetupDemonSoldierBuff(); }

void ItemManager::UseDemonSoliderCard(const AuthoritySlot& slot, const UserDetailDemonSoldierCardData& card) {
    UserDetailDemonSoldierCardData placed = card;
    // The slot takes a single card however many the stack holds, and one is then taken off the
    // stack below.
    placed.count = 1;
    if (slot.isOfCamp()) hero().AuthorizeCamp(slot.index, placed);
    else hero().AuthorizeBattleStyle(slot.index, placed);
    UseDemonSoliderCard(placed.id, placed.ratingType, 1);
    // Buffs are set up from the placed cards, so this has to follow the change to the slot.
    countCardsAgain();
}

void ItemManager::UseDemonSoliderCard(int id, ERATING_TYPE rating, int amount) {
    // Using up cards is adding a negative amount: 3 used adds -3.
    game().UserManager()->m_UserItemData.AddDemonSoldierCardItem(id, rating, -amount);
}

DropItemData ItemManager::piecesOf(const AuthoritySlot& slot) const {
    // Indexed by the rating's number: rating 2 gives 5 pieces, and a rating past the end of the
    // table gives 0.
    constexpr double piecesByRating[] = {1, 3, 5, 7, 10};
    const auto* card = slot.card();
    if (!card) return {};
    const auto rating = size_t(card->ratingType);
    return {GetItemData(itemId::cardPiece), rating < std::size(piecesByRating) ? piecesByRating[rating] : 0};
}

DropItemData ItemManager::DecompositionDemonSoldierCard(const AuthoritySlot& slot) {
    // Has to come before the slot is cleared, as the amount is read from the card in it. An empty
    // slot yields no item and ends the call with nothing changed.
    const DropItemData pieces = piecesOf(slot);
    if (!pieces.itemDataBase) return {};
    if (slot.isOfCamp()) hero().DecompositionCamp(slot.index);
    else hero().DecompositionBattleStyle(slot.index);
    AddItem({pieces});
    countCardsAgain();
    return pieces;
}

void ItemManager::SortingUserDemonSoldierCardList(ItemList<UserDetailDemonSoldierCardData>& cards) {
    cards.sortDown([](const UserDetailItemData& card) {
        // The cast relies on the list holding demon soldier cards only.
        return static_cast<const UserDetailDemonSoldierCardData&>(card).ratingType;
    });
}
