/*
 * Ends the prologue as soon as the component starts: a new player gets his starting goods, and
 * then the game scene is loaded. The saved flag shownOpening keeps the gifts to one time, while
 * the change of scene happens on every start. The change runs as a routine, because it has to wait
 * for the loading scene to go.
 */
#include "story/ui_opening_popup.h"

#include "core/autoplay.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "core/ui_loading_popup.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "save/user_manager.h"

COMPONENT(UIOpeningPopup);

constexpr double firstGold = 1000;
constexpr int firstCaravan = 370000;

void UIOpeningPopup::End() {
    UserManager& saved = *game().UserManager();
    if (!saved.m_UserInfoData.shownOpening) {
        saved.m_UserInfoData.shownOpening = true;
        saved.m_UserInfoData.send({"shownOpening"});
        saved.m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_GOLD, firstGold);
        // Without this item in the data the caravan is skipped, but the gold is still given.
        if (const ItemDataBase* caravan = game().DataManager()->GetItemData(firstCaravan)) {
            saved.m_UserItemData.AddItem(caravan, 1);
            // The caravan must be in the bag first, since the equipped entry is looked up among
            // the player's own items.
            saved.m_UserCaravanData.EquipCaravanData(saved.m_UserItemData.GetUserDetailItemData(caravan));
        }
        game().TimeManager()->LastLoginTimeStamp = saved.m_UserInfoData.lastAccessTimeStamp;
        notable("the road begins");
    }
    // The scene that led here is still fading away: one switch at a time.
    run([]() -> engine::Routine {
        // The lambda captures nothing on purpose: it is a temporary, and the routine outlives it,
        // so captures would dangle after the wait.
        co_await engine::until([] { return !engine::scenes().isLoaded("LoadingScene_DW"); });
        UILoadingPopup::LoadScene(game().m_InGameSceneName);
    }());
}
