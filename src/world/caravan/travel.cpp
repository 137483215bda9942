// Departure, progress and arrival.
#include "core/game_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"

COMPONENT(CaravanManager);
TOWN_MANAGER(CaravanManager);

static UserCaravanData& saved() { return game().UserManager()->m_UserCaravanData; }
static int64_t now() { return game().TimeManager()->GetTimeStamp(); }

// These five saved values describe a trip. Each method here that changes them ends its change with
// this call, so that Setup can pick the trip up again after a restart.
static void storeTrip() {
    saved().send({"ing_move_chapter", "cur_caravan_chapter_id", "target_caravan_chapter_id", "arrive_timestamp",
                  "start_move_timestamp"});
}

// Resumes a saved trip. The route itself is not saved, so it is rebuilt from the two town ids
// first: isTripOver needs its length as well as m_PassedTime. A trip that ran out in the meantime
// ends here as an offline arrival.
void CaravanManager::Setup() {
    CaravanSetup();
    if (!IngCaravanMove()) return;
    SetPathNodeList(CaravanMoveStartChapterID(), CaravanMoveEndChapterID());
    m_PassedTime = now() - saved().start_move_timestamp;
    if (isTripOver()) ArriveCarravan(true);
    else SetupMoveToTownEvent();
}

void CaravanManager::onFrame() {
    if (IngCaravanMove()) travel();
    else if (m_bAutoTradeMove) tradeAutomatically();
}

// --- position ---

bool CaravanManager::IngCaravanMove() const { return saved().ing_move_chapter; }
int CaravanManager::CaravanMoveStartChapterID() const { return saved().cur_caravan_chapter_id; }
int CaravanManager::CaravanMoveEndChapterID() const { return saved().target_caravan_chapter_id; }

const OccupationChapterMapData* CaravanManager::StartChapterMapData() const {
    return game().DataManager()->GetOccupationChapterMapData(CaravanMoveStartChapterID());
}
const OccupationChapterMapData* CaravanManager::DestinationChapterMapData() const {
    return game().DataManager()->GetOccupationChapterMapData(CaravanMoveEndChapterID());
}

float CaravanManager::travelSpeed() const {
    return m_fMoveSpeed + float(game().NumericalControlManager()->m_IncreaseCaravanMoveSpeed.m_fPlusNumerical);
}

// Each node carries its cost from the start, so the last one holds the cost of the whole route.
float CaravanManager::MoveTimeDuration() const {
    return m_PathOccupationChapterNodeList.empty() ? 0 : m_PathOccupationChapterNodeList.back().origincost;
}
// The distance covered, in the same unit as the route's costs, not the time on the clock: 100
// seconds at speed 2 give 200.
float CaravanManager::CurrentMoveTime() const { return IngCaravanMove() ? travelSpeed() * float(m_PassedTime) : 0; }
// Real seconds for the whole route: a cost of 600 at speed 2 takes 300. A speed of zero gives 0
// instead of a division by zero.
float CaravanManager::EstimatedTime() const { return travelSpeed() > 0 ? MoveTimeDuration() / travelSpeed() : 0; }
float CaravanManager::CurrentEstimatedTime() const { return std::max(0.f, EstimatedTime() - float(m_PassedTime)); }

// Works on a route of its own and leaves the member route alone, so asking about another town does
// not disturb a trip under way. Without a route or a speed the answer is 1.
float CaravanManager::CalculateDuration(int targetId) const {
    const Route route = GetPath(CaravanMoveStartChapterID(), targetId);
    return route.empty() || m_fMoveSpeed <= 0 ? 1 : route.back().origincost / m_fMoveSpeed;
}

// --- the trip ---

bool CaravanManager::SetCaravanMoveChapter(int endId) {
    if (IngCaravanMove() || !m_CaravanData) return false;
    // The route comes before anything is saved: an empty one refuses the trip, and the departure
    // needs its length for the arrival stamp.
    SetPathNodeList(CaravanMoveStartChapterID(), endId);
    if (m_PathOccupationChapterNodeList.empty()) return false;
    CheckCaravanMoveChater(endId);
    writeLog(ownText("카라반 출발"), ownText("name_departure_note"), "");
    return true;
}

void CaravanManager::CheckCaravanMoveChater(int endId) {
    m_PassedTime = 0;
    leg_ = 0;
    saved().ing_move_chapter = true;
    saved().target_caravan_chapter_id = endId;
    saved().start_move_timestamp = now();
    // The latest possible arrival, reckoned at speed 1: leaving at 1000 on a route of 600 gives
    // 1600. A faster caravan arrives earlier through the distance test in isTripOver.
    saved().arrive_timestamp = game().TimeManager()->GetTimeStampAddSec(MoveTimeDuration());
    storeTrip();
    SetupMoveToTownEvent();
}

/// No trip takes longer than at speed 1.
bool CaravanManager::isTripOver() const {
    // Both tests are strict. On a route of 600 at speed 2, second 300 covers exactly 600 and the
    // trip goes on; second 301 covers 602 and ends it.
    return now() > saved().arrive_timestamp || CurrentMoveTime() > MoveTimeDuration();
}

void CaravanManager::travel() {
    // A jump of several seconds counts as one.
    const int64_t passed = now() - saved().start_move_timestamp;
    // m_PassedTime must be up to date before isTripOver, which reads it through CurrentMoveTime.
    // The old value tells whether this frame is the first of a new second.
    const bool newSecond = std::exchange(m_PassedTime, passed) != passed;
    if (newSecond && !m_bAutoTradeMove) game().ItemManager()->AddGoods(EGOODS_TYPE::GT_CARAVAN_FOOD, -1);
    // Arrival is tested on every frame and before the events, so the steps below only see a trip
    // that is still running.
    if (isTripOver()) return ArriveCarravan(false);
    if (!newSecond) return;

    if (m_bAutoTradeMove) m_fTotalMoveTimeAtTradeManage += travelSpeed();
    UpdateMoveToTownEvent();
    const auto leg = legAt(m_PathOccupationChapterNodeList, CurrentMoveTime());
    // leg_ remembers the town last passed, so NextChapterCheck runs once when the leg changes and
    // not on every second. Beyond the ends of the route there is no leg and leg_ stays as it is.
    if (leg && std::exchange(leg_, leg->from) != leg->from) NextChapterCheck();
}

/// Both time stamps move back, so the caravan is further along its route, also after a restart.
void CaravanManager::ReduceMoveToTownTime(float amount) {
    if (!IngCaravanMove() || travelSpeed() <= 0) return;
    // The amount is in route cost, and the two stamps use different scales. With 60 at speed 2 the
    // start moves back 30 seconds, which is worth 60 of distance, while the arrival, reckoned at
    // speed 1, moves by the full 60.
    const int64_t seconds = std::llround(amount / travelSpeed());
    saved().start_move_timestamp -= seconds;
    saved().arrive_timestamp -= std::llround(amount);
    m_PassedTime += seconds;
    storeTrip();
    SetupMoveToTownEvent();
}

// The order matters: the result is handed to the map before the target overwrites the current town
// and the log is cleared. SetArriveCaravan comes last, when the trip is no longer marked as
// running.
void CaravanManager::ArriveCarravan(bool bOffline) {
    UIOccupationMapPopUp& map = *game().SubPopupPanel()->m_UIOccupationMapPopUp.get();
    OnArriveCaravan();
    map.SetArriveCaravanResult(bOffline);  // while both towns and the log are still known
    saved().cur_caravan_chapter_id = saved().target_caravan_chapter_id;
    saved().ing_move_chapter = false;
    storeTrip();
    m_MoveTownEventList.clear();
    map.SetArriveCaravan(bOffline);
}

// The line is stamped with the time of day, taken as the seconds since midnight, and not with the
// time since departure.
void CaravanManager::writeLog(const std::string& name, const std::string& text, const std::string& icon) {
    const int64_t sinceMidnight = now() - game().TimeManager()->GetTodayTimeStamp(0, 0, 0, 0);
    m_MoveTownEventList.push_back({UtilsClass::ConvertFloatToTime(float(sinceMidnight), 3), name, text, icon});
}
