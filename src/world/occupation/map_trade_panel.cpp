// The map's second panel: where the caravan is, where it goes next, and the ways to its screens.
#include "battle/hud/main/ui_event_notice.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"
#include "world/caravan/caravan_manager.h"
#include "world/caravan/caravan_marker.h"
#include "world/caravan/realm_roads.h"
#include "world/caravan/ui_occupation_map_popup_caravan.h"
#include "world/caravan/ui_occupation_map_popup_caravan_arrive.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"
#include "world/trade/ui_occupation_map_popup_trade.h"
#include "world/trade/ui_occupation_map_popup_trade_manage.h"

using namespace engine;

// Shared by the trade and the move button, which both refuse while the caravan travels.
static const char* const onTheRoad = "마을 이동 중입니다. 도착후에 다시 시도해주세요.";

static CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }

void UIOccupationMapPopUp::bindTradePanel(Binder& b) {
    b("MapScrollView/MapContent/PathList", roads_);
    b("MapScrollView/MapContent/UICaravan", marker_);
    b("TradePanel/UIMoveToTownEventNotice", feed_);
    b("TradePanel/BottomPanel/CurrentStatusCard", currentStatus_);
    b("TradePanel/BottomPanel/CurrentStatusCard/TownText", currentTown_);
    b("TradePanel/BottomPanel/ArrowImage", arrow_);
    b("TradePanel/BottomPanel/Hint", hint_);
    b("TradePanel/BottomPanel/NextStatusCard", nextStatus_);
    b("TradePanel/BottomPanel/NextStatusCard/TownText", nextTown_);
    b("TradePanel/BottomPanel/NextStatusCard/DurationText", duration_);
    b("TradePanel/BottomPanel/TradeButton", tradeButton_);
    b("TradePanel/BottomPanel/MoveButton", moveButton_);
    b("TradePanel/CaravanEquipmentButton", garageButton_);
    b("TradePanel/TradeManageButton", passButton_);
    b("TradePanel/TradeManagePanel", passPanel_);
    b("TradePanel/MarketPanel", tradeScreen_);
    b("TradePanel/CaravanPanel", garage_);
    b("CaravanArrivePanel", arrival_);
}

void UIOccupationMapPopUp::initTradePanel() {
    currentStatus_->clicked.add(this, [this] { OnClickTownStatusButton(true); });
    nextStatus_->clicked.add(this, [this] { OnClickTownStatusButton(false); });
    tradeButton_->clicked.add(this, [this] { OnClickTradeBtn(); });
    moveButton_->clicked.add(this, [this] { OnClickMoveCountryBtn(); });
    garageButton_->clicked.add(this, [this] { OnClickCaravanEquipmentBtn(); });
    passButton_->clicked.add(this, [this] { OnClickTradeManageBtn(); });
    passPanel_->Init();
}

// Redraws the panel from the caravan's state and the selected card. On the road the next town is
// the trip's destination, whatever card is selected; at rest it is the selected card's town, or
// none.
void UIOccupationMapPopUp::SetupTradePanel() {
    const bool travelling = caravan().IngCaravanMove();
    const OccupationChapterMapData* here = caravan().StartChapterMapData();
    const OccupationChapterMapData* next = travelling              ? caravan().DestinationChapterMapData()
                                           : m_SelectedChapterCard ? m_SelectedChapterCard->ChapterMapData()
                                                                   : nullptr;
    // Selecting the town where the caravan stands counts as no destination: the next card and the
    // arrow disappear and the hint shows instead.
    if (next == here) next = nullptr;
    currentTown_->setText(townName(here));
    nextTown_->setText(townName(next));
    nextStatus_->node().show(next);
    arrow_->show(next);
    hint_->show(!next);
    showState(tradeButton_->node(), possibleIf(!travelling));
    showState(moveButton_->node(), possibleIf(!travelling));
    // With one end missing an empty route is passed, so no path is asked for between unknown
    // towns.
    roads_->Show(m_TotalChapterCards, here && next ? GetPath(here->id, next->id) : Route());

    marker_->Setup();
    // The marker is first put on the current town; during a trip followTrip then moves it onto the
    // road, so this has to come before that call.
    if (auto* card = currentCard()) {
        card->SetActivePointArea(true, Colour::hex("4FF08C"));
        marker_->standAt(card->node().position());
    }
    if (travelling) {
        followTrip();
    } else if (next) {
        // Kept in a field because OnClickMoveCountryBtn later compares it with the food in store.
        // It is worked out only at rest with a destination, and otherwise holds its earlier value.
        m_fMoveDuration = caravan().CalculateDuration(next->id);
        duration_->setText(UtilsClass::ConvertFloatToTime(m_fMoveDuration, 3));
    }
    SetupStatePanel();
    if (caravan().AutoTradeMove()) passPanel_->ShowState();
}

// Between redraws only the remaining time and the marker change, so a frame updates just these,
// and only while the trade panel is the current one.
void UIOccupationMapPopUp::onFrame() {
    if (m_iCurPanelIdx == trade && caravan().IngCaravanMove()) followTrip();
}

// Turns the elapsed travel time into a leg of the route and a progress along it. If the leg starts
// at node 1, the marker is driven between the cards of nodes 1 and 2. The remaining time is
// written first, so it stays current even when no leg or card is found.
void UIOccupationMapPopUp::followTrip() {
    duration_->setText(UtilsClass::ConvertFloatToTime(caravan().CurrentEstimatedTime(), 3));
    const Route& route = caravan().GetOccupationChapterNodeList();
    const auto leg = legAt(route, caravan().CurrentMoveTime());
    if (!leg) return;
    const auto* from = GetOccupationChapterCard(route[leg->from].chapter->id);
    const auto* to = GetOccupationChapterCard(route[leg->from + 1].chapter->id);
    if (from && to) marker_->drive(from->node().position(), to->node().position(), leg->progress);
}

void UIOccupationMapPopUp::FocusOneCaravan() { FocusOneItem(marker_->node()); }

// Called before another trade screen opens, so that the market and the garage are not shown
// together; a screen that is already hidden is not closed again.
void UIOccupationMapPopUp::closeTradeScreens() {
    if (tradeScreen_->node().isShown()) tradeScreen_->ClosePopup();
    if (garage_->node().isShown()) garage_->ClosePopup();
}

// --- buttons ---

void UIOccupationMapPopUp::OnClickChapterCardBtn(int index) {
    // The old card is cleared before the new one is lit, so pressing the same card twice leaves it
    // lit. This may also switch off the mark of the caravan's town, which SetupTradePanel lights
    // again at the end.
    if (m_SelectedChapterCard) {
        m_SelectedChapterCard->SetActivePointArea(false);
        m_SelectedChapterCard->SetActiveTradeItemList(false);
    }
    // The index and the card must name the same town: the move button reads the index, while the
    // panel's display reads the card.
    m_iMoveToChapterTargetIdx = index;
    m_SelectedChapterCard = m_TotalChapterCards[size_t(index)];
    m_SelectedChapterCard->SetActivePointArea(true);
    m_SelectedChapterCard->SetActiveTradeItemList(true);
    playSelectSound();
    SetupTradePanel();
}

void UIOccupationMapPopUp::OnClickTradeBtn() {
    // Travel is tested at the press itself, as the button's look is set only when the panel is
    // redrawn.
    if (caravan().IngCaravanMove()) return refuse(ownText(onTheRoad));
    // Without a card for the present town there is no chapter to hand to the market below.
    if (!currentCard()) return refuse("상품 거래할 무역 도시를 선택해주세요.");
    closeTradeScreens();
    FocusOneCaravan();
    tradeScreen_->ShowPopup(currentCard()->ChapterMapData());
}

void UIOccupationMapPopUp::OnClickMoveCountryBtn() {
    if (caravan().IngCaravanMove()) return refuse(ownText(onTheRoad));
    const int target = m_TotalChapterCards[size_t(m_iMoveToChapterTargetIdx)]->ChapterMapData()->id;
    if (target == caravan().CaravanMoveStartChapterID()) return refuse("도착지가 현재 위치입니다.");
    // Food is measured against the trip's duration one to one: a duration of 120 needs at least
    // 120 food, and exactly 120 is enough.
    if (game().UserManager()->m_UserGoodsData.CaravanFood < m_fMoveDuration) return refuse("식량이 부족합니다.");
    if (!caravan().EquippedCaravanItemData()) return refuse("카라반을 구매하여야 합니다.");
    // The departure is announced only if the caravan accepted the trip; the map is refreshed
    // either way.
    if (caravan().SetCaravanMoveChapter(target)) tell("카라반이 출발했습니다.");
    Refrash();
}

void UIOccupationMapPopUp::OnClickCaravanEquipmentBtn() {
    closeTradeScreens();
    garage_->ShowPopup();
}

void UIOccupationMapPopUp::OnClickTradeManageBtn() { goTo("UITradeManagePopup"); }

void UIOccupationMapPopUp::OnClickTownStatusButton(bool isCurrent) {
    // The next card follows the same choice as SetupTradePanel, so the map moves to the town that
    // the card names: the destination on the road, the selection at rest. With no such card the
    // press does nothing.
    const UIOccupationChapterCard* card = isCurrent ? currentCard()
                                          : caravan().IngCaravanMove()
                                              ? GetOccupationChapterCard(caravan().CaravanMoveEndChapterID())
                                              : m_SelectedChapterCard.get();
    if (card) FocusOneItem(card->node());
}

// --- the caravan's events ---

void UIOccupationMapPopUp::SetArriveCaravan(bool) {
    // A closed map is left alone. The argument is not used: the refresh is the same for both
    // values.
    if (isOpen()) Refrash();
}

// Unlike the refresh above, the result is passed on even if the map is not open.
void UIOccupationMapPopUp::SetArriveCaravanResult(bool bOffline) { arrival_->ShowPopup(bOffline); }

void UIOccupationMapPopUp::SetRaiseEvent(const std::string& name, const std::string& explanation) {
    feed_->ShowEventNotice(name, explanation);  // which drops it while it is hidden
}
