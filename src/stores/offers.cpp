/*
 * Holds what the stores share: goods built from lists of ids and amounts, the test for room in the
 * bag, and the reveal. Nothing here adds items or takes payment, so callers do the granting
 * themselves and pass the same goods to revealGoods.
 */
#include "stores/offers.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"

std::vector<DropItemData> pairedItems(const std::vector<int>& ids, const std::vector<double>& amounts) {
    std::vector<DropItemData> items;
    // Ids 7, 8, 9 with amounts 2, 0 give at most item 7: the 0 drops 8, and 9 has no amount.
    for (size_t i = 0; i < ids.size() && i < amounts.size(); i++)
        if (const ItemDataBase* item = game().DataManager()->GetItemData(ids[i]); item && amounts[i] > 0)
            items.push_back({item, amounts[i]});
    return items;
}

std::string refusalWithoutRoom(const std::vector<DropItemData>& goods) {
    return Purchase{.goods = goods}.isPossible() ? "" : "가방이 가득 찼습니다.";
}

void revealGoods(const std::string& title, const std::vector<DropItemData>& goods) {
    playPurchaseSound();
    game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem(ownText(title), goods);
}

void playPurchaseSound() { game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false); }

std::string durationText(float seconds) {
    const int whole = int(seconds);
    // 7200 gives 2 hours, 5400 gives 90 minutes and 90 stays 90 seconds. Fractions are cut off
    // first, and 0 comes out as 0 hours.
    if (whole % 3600 == 0) return ownText("name_store_hours", {std::to_string(whole / 3600)});
    if (whole % 60 == 0) return ownText("name_store_minutes", {std::to_string(whole / 60)});
    return ownText("name_store_seconds", {std::to_string(whole)});
}
