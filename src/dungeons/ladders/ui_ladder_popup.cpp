/*
 * Fills and drives the popup of a ladder of floors: rewards, powers and button states on the right
 * and, for the tower, a column of five floors on the left. The figures come from the shared
 * `ladder_` each time Setup runs, so the popup keeps no progress of its own that could go stale.
 * Init wires the buttons. A sweep is completed through the ladder and followed by a new Setup,
 * while entering only hands over to the ladder. Opening and closing also switch the hub's
 * selection panel off and on.
 */
#include "dungeons/ladders/ui_ladder_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "dungeons/hub/ui_dungeon_select_popup.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/item_cards.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_stats_info.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;

COMPONENT(UITowerDungeonPopup);
COMPONENT(UIMagicStoneUnderGroundDungeonPopup);

static UIDungeonSelectPopup& hub() { return *game().SubPopupPanel()->m_UIDungeonSelectPopup.get(); }

void UILadderPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("RightPanel/Plate/Text", m_LevelText);
    b("RightPanel/ClearedReward/Items", m_ClearedRewardItems);
    b("RightPanel/SweepReward/Items", m_SweepRewardItems);
    b("RightPanel/SweepReward/Hint", noSweepHint_);
    b("RightPanel/MyRecord", m_MyRecordText);
    b("RightPanel/SweepCount", m_SweepCountText);
    b("RightPanel/RequestPower", m_RequestPowerText);
    b("RightPanel/CharacterPower", m_CharacterPowerText);
    b("RightPanel/SweepButton", m_SweepBtn);
    b("RightPanel/EntranceButton", m_EntranceBtn);
}

void UILadderPopup::Init() {
    m_TopUI->backCloses(*this);
    m_SweepBtn->clicked.add(this, [this] { OnClickSweepBtn(); });
    m_EntranceBtn->clicked.add(this, [this] { OnClickDungeonEntrance(); });
    // The slot requested as gold is set up again with the ticket's item data, so on this screen it
    // stands for tickets.
    UITopEtcItem& tickets = *m_TopUI->ShowGoods(EGOODS_TYPE::GT_GOLD)->GetUITopETCItem();
    tickets.Setup(game().DataManager()->GetItemData(Ladder::ticketId));
    tickets.ShowETCItem();
}

void UILadderPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    // ClosePopup undoes this, so the two overrides must stay a pair or the hub is left without its
    // selection panel.
    hub().SetAcitveSelectPanel(false);
}

void UILadderPopup::ClosePopup() {
    UIPopupBase::ClosePopup();
    hub().SetAcitveSelectPanel(true);
}

void UILadderPopup::Setup() {
    m_TopUI->SetupTitle(nameOf(ladder_.title));
    // Does nothing unless a subclass overrides it, so a ladder without a left column needs no code
    // for one.
    SetupLeftPanel();
    SetupRightPanel();
}

void UILadderPopup::SetupRightPanel() {
    const int floor = ladder_.floor();
    const std::string label = ownText(ladder_.floorLabel, {std::to_string(floor)});
    m_LevelText->setText(label);
    showItems(*m_ClearedRewardItems, ladder_.clearReward(floor));
    showItems(*m_SweepRewardItems, ladder_.sweepReward());
    noSweepHint_->show(ladder_.sweepReward().empty());

    const double required = ladder_.requiredPower(floor), own = game().DataManager()->GetTotalPower();
    const ResourcesManager& colours = *game().ResourcesManager();
    m_RequestPowerText->Setup(nameOf("name_recommanded_combat_power"), UtilsClass::DoubleToString(required));
    m_CharacterPowerText->Setup(nameOf("name_my_combat_power"), UtilsClass::DoubleToString(own));
    // Only a power strictly below the requirement gets the warning choice: 499 against 500 takes
    // SystemColor, 500 against 500 takes LargeItemsColor.
    m_CharacterPowerText->SetValueTextColor(own < required ? colours.SystemColor : colours.LargeItemsColor);
    m_MyRecordText->Setup(nameOf("name_floor_reached"), label);
    m_SweepCountText->Setup(nameOf("name_sweeps_left"), ladder_.canSweepToday() ? "1 / 1" : "0 / 1");
    // Both buttons take their look from the same sweep and entry objects that their clicks
    // complete.
    showState(m_SweepBtn->node(), possibleIf(ladder_.sweep().isPossible()));
    showState(m_EntranceBtn->node(), possibleIf(ladder_.entry().isPossible()));
}

void UILadderPopup::OnClickSweepBtn() {
    ladder_.sweep().complete();
    Setup();
}

void UILadderPopup::OnClickDungeonEntrance() { ladder_.entry().complete(); }

// --- the tower's column of floors ---

void UITowerDungeonPopup::parts(Binder& b) {
    // The base binds the parts of the right panel, which Init and Setup use for the tower too.
    UILadderPopup::parts(b);
    b("LeftPanel/Floors", m_TowerStageCards);
}

void UITowerDungeonPopup::SetupLeftPanel() {
    const int current = ladder_.floor();
    // Highest floor first, as the column is read from top to bottom: on floor 7 the cards are 9,
    // 8, 7, 6, 5.
    const int topDown[] = {current + 2, current + 1, current, current - 1, current - 2};
    fill<Image>(*m_TowerStageCards, topDown, [&](Image& card, int floor) {
        // A number without a row in the ladder is drawn as plain wall with no text, which keeps
        // the column at five cards near its ends.
        const bool exists = ladder_.row(floor);
        card.setSprite(!exists ? "ui/tower-wall" : floor == current ? "ui/tower-floor:on" : "ui/tower-floor");
        card.node().find("Text")->get<Text>()->setText(exists ? ownText("{0}층", {std::to_string(floor)}) : "");
        card.node().find("Clear")->show(exists && floor < current);
        card.node().find("Lock")->show(floor > current);
    });
}
