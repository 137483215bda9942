/*
 * Gives the play screens their common frame: a header whose back button goes through leave(), a
 * lock on the exit, and a prize display that closes the screen behind it.
 */
#include "world/minigames/play_screen.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/widgets/button.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/ui_popup_top_ui.h"

DropItemData goodsPrize(EGOODS_TYPE type, double amount) {
    return {game().DataManager()->GetGoodsItemDataToGoodsType(type), amount};
}

void PlayScreen::parts(engine::Binder& b) { b("TopUI", m_TopUI); }

void PlayScreen::Init() {
    m_TopUI->showGoldAndRubies();
    // Goes through the virtual leave(), so a game can ask before it closes.
    m_TopUI->PrevButton().clicked.add(this, [this] { leave(); });
    m_TopUI->HomeButton().node().hide();
}

void PlayScreen::lockExit(bool locked) {
    m_bCantClosePopup = locked;
    m_TopUI->PrevButton().setUsable(!locked);
}

void PlayScreen::showPrize(const DropItemData& prize) {
    UIDisplayReceivedItemPopup& display = *game().SubPopupPanel()->m_UIDisplayReceivedItemPopup.get();
    display.SetupDropItem("", {prize});
    display.m_OnClose.add([this] {
        // The screen may already be gone by the time the prize is dismissed, as when a game closes
        // itself right after showing it.
        if (isOpen()) ClosePopup();
    });
}
