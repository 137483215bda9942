/*
 * Reports the daily payment of the freed sites with their number, the food and the gold. Both the
 * decision to show and the amounts come from the occupation manager. The map popup resets that
 * state right after calling ShowPopup, so a further call without a new payment hides the panel.
 */
#include "world/occupation/ui_occupation_map_popup_continu_reward_panel.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/ui_item_card.h"
#include "world/occupation/occupation_manager.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopup_ContinuRewardPanel);

void UIOccupationMapPopup_ContinuRewardPanel::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("OccupiedCountText", count_);
    b("RewardPanel/Food", food_);
    b("RewardPanel/Gold", gold_);
}

void UIOccupationMapPopup_ContinuRewardPanel::onCreated() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
}

void UIOccupationMapPopup_ContinuRewardPanel::ShowPopup() {
    const OccupationManager& realm = *game().TownManager()->OccupationManager();
    node().show(realm.ShowOccupiedContinueReward());
    // Without a payment the count and the cards keep their old content, as nobody sees them.
    if (!node().isShown()) return;
    const DataManager& tables = *game().DataManager();
    // With 12 freed sites, {0} becomes 12 after the coloured label.
    count_->setText(
        ownText("<color=#B5E2F7>해방도시</color> : {0}", {std::to_string(realm.GetTotalOccupiedStageCount())}));
    food_->Setup(tables.GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_CARAVAN_FOOD), realm.ContinueRewardFoodAmount());
    gold_->Setup(tables.GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD), realm.ContinueRewardGoldAmount());
}
