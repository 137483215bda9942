/*
 * Starts the managers of the town with the scene and switches the view of the street on and off.
 * `onStarted` wires the header and runs `Setup` once; after that, `ShowTown` and `HideTown` touch
 * only what is seen. `onFrame` moves the walkers while the view is shown.
 */
#include "world/town_manager.h"

#include "battle/hud/main/main_ui_manager.h"
#include "core/game_manager.h"
#include "dungeons/dungeon_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "quests/quest_manager.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "world/caravan/caravan_manager.h"
#include "world/guild/guild.h"
#include "world/occupation/occupation_manager.h"
#include "world/town/town_map_ctrl.h"
#include "world/town/ui_town_character.h"
#include "world/trade/trade_manager.h"

using namespace engine;

COMPONENT(TownManager);
MANAGER(TownManager, "TownManager");

void TownManager::parts(Binder& b) {
    const std::string walker = "View/TownCanvas/TownView/Content/Walkers/UITownCharacter_";
    b("View", view_);
    b("View/HeaderCanvas/TopUI", m_UIPopupTopUI);
    b(walker + "Main", m_UIMainCharacterSpine);
    b(walker + "Fairy", m_UIFairyCharacterSpine);
    // The order of these names fixes the index of each walker, by which `SetupPartyCharacterSpine`
    // pairs it with a row.
    for (auto member : {"Wizard", "Warrior", "Shooter", "Summoner"})
        b(walker + member, m_UIPartyCharacterSpine.emplace_back());
}

void TownManager::settings(Settings& s) { s("walk-speed", m_fCharacterMoveSpeed); }

void TownManager::onStarted() {
    m_UIPopupTopUI->showGoldAndRubies();
    m_UIPopupTopUI->PrevButton().clicked.add(this, [this] { OnClickMoveToInGameButton(); });
    m_UIPopupTopUI->HomeButton().node().hide();
    Setup();
}

/// The managers come up in this order, after the battle's.
void TownManager::Setup() {
    // This applies the saved state of the trade pass to the caravan, before the caravan's own
    // `Setup`.
    TradeManager()->InGameSetup();
    OccupationManager()->Setup();
    CaravanManager()->Setup();
    TradeManager()->CheckTradeTown();
    guild::renewDaily(this);
    DungeonManager()->Setup();
}

void TownManager::onFrame() {
    // The clock of the walkers advances only in this call, so no departures pile up while the town
    // is hidden.
    if (view_->isShown()) CharacterStateUpdate();
}

void TownManager::ShowTown() {
    view_->show();
    TownMapCtrl()->ShowPopup();
    SetupTownCharactersSpine();
    // `introPlayed_` is not saved: it stops a second pan only for as long as this component lives.
    if (!introPlayed_ && game().QuestManager()->CheckCurrentMainQuest("discovery of town")) FirstOpenTown();
    // Comes last, so that subscribers find the view open and the walkers dressed.
    OnMovedTown();
}

void TownManager::HideTown() {
    TownMapCtrl()->ClosePopup();
    view_->hide();
}

void TownManager::FirstOpenTown() {
    introPlayed_ = true;
    TownMapCtrl()->MoveContent();
}

void TownManager::OnClickMoveToInGameButton() { game().MainUIManager()->OnClickTownButton(); }
