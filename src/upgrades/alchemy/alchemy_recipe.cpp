/*
 * Runs both alchemy recipes through one set of methods: a table holds each recipe's items and
 * pointers to its saved fields, and the methods work through those pointers. A batch spends pieces
 * and adds them to the day's points, the points reach reward steps, and a claim records the step.
 * Changes to the saved fields are followed by send().
 */
#include "upgrades/alchemy/alchemy_recipe.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/item_ids.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"

using Saved = UserStoreData;
using enum EQUEST_CONDITIONS_TYPE;

static Saved& saved() { return game().UserManager()->m_UserStoreData; }

const std::array<AlchemyRecipe, 2>& AlchemyRecipe::all() {
    // Built once and kept until the program ends, so the `this` captured by a purchase's callback
    // stays valid for these recipes.
    static const std::array<AlchemyRecipe, 2> recipes{{
        {itemId::magicStonePiece, "alchemy_script_magicstone_0", "notice_magic_stone_piece_alchemy", itemId::townCoin,
         &ItemManager::OpenMagicStoneBox, QCT_SYNTHESIS_MAGIC_STONE, "resetAlchemyMagicStoneTimestamp",
         &Saved::resetAlchemyMagicStoneTimestamp, &Saved::AlchemyMagicStonRatingIndex,
         &Saved::AlchemyMagicStoneReceivePoint, &Saved::AlchemyMagicStoneReceiveStep},
        {itemId::cardPiece, "alchemy_script_demonsolidercard_0", "notice_demon_solider_card_piece_alchemy",
         itemId::demonCoin, &ItemManager::SynthesizeDemonSoldierCard, QCT_SYNTHESIS_DEMON_SODIER_CARD,
         "resetAlchemyDemonSoliderCardTimestamp", &Saved::resetAlchemyDemonSoliderCardTimestamp,
         &Saved::AlchemyDemonSoliderCardRatingIndex, &Saved::AlchemyDemonSoliderCardReceivePoint,
         &Saved::AlchemyDemonSoliderCardReceiveStep},
    }};
    return recipes;
}

Purchase AlchemyRecipe::batch(int i, std::function<void()> done) const {
    // Button 1 takes 50 pieces and asks for 6 units, button 2 takes 100 for 11: one more than ten
    // pieces a unit would give. The index is not checked and must be 0 to 2.
    const int pieces = amounts_ctrl_per_point[i];
    return {
        .cost = Cost::item(piece, pieces),
        .whenShort = "재료가 부족합니다.",
        .question = {question},
        .done =
            [=, this] {
                const auto made = (game().ItemManager()->*make)(synthesis_units[i], 0);
                game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->Setup("", made);
                // Points count pieces spent, not things made, so one batch of 50 reaches the steps
                // at 10 and 50.
                saved().*points += pieces;
                saved().send();
                // Comes after the points are updated, so a screen redrawn here reads the new
                // total. It must hold a function, as calling an empty one throws.
                done();
                game().QuestManager()->report(deed, pieces);
            },
    };
}

void AlchemyRecipe::beginDay() const {
    // Both go back together: a step of 100 left from the day before would make each newly reached
    // reward count as claimed.
    saved().*points = saved().*step = 0;
    saved().*mood = UtilsClass::GetRandomIndex(std::vector<float>{60, 25, 10, 4, 1});
    saved().send();
}

DropItemData AlchemyRecipe::reward(int i) const {
    const std::pair<int, double> rewards[] = {{firstReward, 10}, {itemId::rapidBattleScroll, 1}, {itemId::ruby, 30}};
    return {game().ItemManager()->GetItemData(rewards[i].first), rewards[i].second};
}

bool AlchemyRecipe::isReached(int i) const { return saved().*points >= reward_per_point[i]; }
// The saved step is a threshold in points, not an index: after a claim at 50 the rewards at 10 and
// 50 are claimed, and the one at 100 is open.
bool AlchemyRecipe::isClaimed(int i) const { return isReached(i) && saved().*step >= reward_per_point[i]; }

bool AlchemyRecipe::claim(int i) const {
    if (!canClaim(i)) return false;
    game().ItemManager()->AddItem({reward(i)});
    // Can only rise, because canClaim refuses the steps at or below the one already saved.
    saved().*step = reward_per_point[i];
    saved().send();
    return true;
}
