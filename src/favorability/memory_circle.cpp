/*
 * Runs the stake of a memory awakening: place pays pieces and gold into the saved record, chance
 * turns the pieces into a percentage, and roll or takeBack empties the circle again. The batch
 * size, click count and timer live only in this object, and place and passTime work on them
 * together. bind must come first, since record() dereferences the character.
 */
#include "favorability/memory_circle.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "favorability/friendship.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

using Row = FavorabilityAwakeningPerLevelData;

static constexpr float m_fReleaseAddItemCountTimeLength = 1;
static constexpr float rounding = 0.001f;  ///< a thousand pieces of 0.1 % must count as 100 %
static constexpr int tutorialPieces = 1000;

void MemoryCircle::bind(const CharacterData& character) { m_CharacterData = &character; }

UserDetailCharacterFavorabilityAwakenData& MemoryCircle::record() const {
    return game().UserManager()->m_UserCharacterFavorabilityData.GetUserDetailCharacterFavorabilityAwakenData(
        *m_CharacterData);
}

// Null before bind, or when the table has no row for that level. The other queries rely on this
// and fall back to null or 0.
const Row* MemoryCircle::row(int ahead) const {
    if (!m_CharacterData) return nullptr;
    return first(game().DataManager()->serializableFavorabilityAwakeningPerLevelData.datas, &Row::target_id,
                 m_CharacterData->id, &Row::target_level, record().level + ahead);
}

const ItemDataBase* MemoryCircle::piece() const {
    return row() ? game().DataManager()->GetItemData(row()->required_item_id) : nullptr;
}
int MemoryCircle::ownedPieces() const { return piece() ? int(Cost::owned(*piece())) : 0; }
// At 0.1 per piece, 250 pieces give 25 percent.
float MemoryCircle::chance() const { return row() ? row()->probability_per_piece * float(record().itemCount) : 0; }
bool MemoryCircle::isFull() const { return chance() >= 100 - rounding; }
Cost MemoryCircle::clickPrice() const { return Cost::goods(EGOODS_TYPE::GT_GOLD, row() ? row()->cost_per_piece : 0); }

static std::string lacking(const ItemDataBase& item) {
    return notificationOf("notice_minigame_need_tick_to_play", {nameOf(item.textcode_name)});
}

std::string MemoryCircle::place() {
    if (!piece()) return "";
    // The last level has a row but no successor, so a missing next row means the maximum is
    // reached.
    if (!row(1)) return notificationOf("notice_already_max_level");
    // How many more pieces fit: at a chance of 99.5 and 0.1 per piece, 0.501 / 0.1 gives 5. The
    // margin keeps a float error from losing the last piece.
    const int room = int((100 + rounding - chance()) / row()->probability_per_piece);
    if (isFull() || room < 1) return "이미 강화확률이 100%입니다.";
    if (const ItemDataBase* gold = clickPrice().missing()) return lacking(*gold);
    const int owned = ownedPieces();
    if (owned < 1) return lacking(*piece());

    // With a batch of 8 and only 5 owned, this click places nothing but sets the batch to 5, so
    // the next click can place the rest. When the click fills the circle, the batch becomes what
    // is left over, at least 1. In both cases the run of quick clicks ends.
    const bool tooFew = owned < m_iCurAddItemCount;
    const int placed = tooFew ? 0 : std::min(m_iCurAddItemCount, room);
    m_bCheckAddItem = !tooFew && placed < room;
    m_fCurAddItemTime = 0;
    m_iClickAddItemCount = m_bCheckAddItem ? m_iClickAddItemCount + 1 : 0;
    if (!m_bCheckAddItem) m_iCurAddItemCount = std::max(1, owned - placed);
    // Gold and pieces are paid as one cost, and the record changes only if that payment succeeds.
    // The gold is the same for any batch size, so paidGold grows by one click's price.
    if (placed > 0 && (clickPrice() + Cost::of({piece(), double(placed)})).pay()) {
        record().itemCount += placed;
        record().paidGold += row()->cost_per_piece;
        Friendship::save();
    }
    return "";
}

void MemoryCircle::takeBack() {
    if (!piece()) return;
    game().ItemManager()->AddItem(piece(), std::exchange(record().itemCount, 0));
    // Not through the item manager: a refund is not gold earned, and must not count for quests.
    game().UserManager()->m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_GOLD, std::exchange(record().paidGold, 0));
    m_iClickAddItemCount = 0;
    m_bCheckAddItem = false;
    Friendship::save();
}

bool MemoryCircle::roll() {
    // The chance must be read before the pieces are cleared below. A full circle skips the dice,
    // so a total a hair under 100 cannot fail.
    const bool success = isFull() || UtilsClass::GetRandomResult(chance());
    auto& mine = record();
    // Rises on failure as well as success, up to 3.
    mine.canReceiveRewardStep = std::min(mine.canReceiveRewardStep + 1, 3);
    mine.itemCount = 0;
    mine.paidGold = 0;
    mine.level += success;
    Friendship::save();
    return success;
}

void MemoryCircle::topUp() {
    if (!piece()) return;
    // Adds only the shortfall: with 400 owned, 600 are added.
    if (const int missing = tutorialPieces - ownedPieces(); missing > 0)
        game().ItemManager()->AddItem({{piece(), double(missing)}});
    m_iCurAddItemCount = tutorialPieces;
}

// Each counted click restarts the timer, so a run lasts while the pauses stay under a second.
// After three clicks the batch doubles, 1 to 2 to 4, and the count starts again. The doubling
// happens here, so it affects the click after the third.
void MemoryCircle::passTime(float seconds) {
    if (!m_bCheckAddItem) return;
    m_fCurAddItemTime += seconds;
    if (m_fCurAddItemTime >= m_fReleaseAddItemCountTimeLength) {
        m_bCheckAddItem = false;
        m_iCurAddItemCount = 1;
        m_iClickAddItemCount = 0;
    } else if (m_iClickAddItemCount >= 3) {
        m_iClickAddItemCount = 0;
        m_iCurAddItemCount *= 2;
    }
}
