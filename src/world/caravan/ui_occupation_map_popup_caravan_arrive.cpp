/*
 * Reports a finished trip with its two towns, its duration and its events. ShowPopup reads all of
 * this from the caravan manager and keeps its own copy of the log. The event cards and the log
 * button both work from that copy until ClosePopup clears it.
 */
#include "world/caravan/ui_occupation_map_popup_caravan_arrive.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "world/caravan/caravan_manager.h"
#include "world/caravan/ui_event_log_list_popup.h"
#include "world/occupation/ui_occupation_chapter_card.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopup_CaravanArrive);

void UIOccupationMapPopup_CaravanArrive::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("Contents/ConfirmButton", close_);
    b("Contents/LogButton", log_);
    b("Contents/From", startTown_);
    b("Contents/From/Text", m_StartTownText);
    b("Contents/To", endTown_);
    b("Contents/To/Text", m_EndTownText);
    b("Contents/DurationText", m_MoveDurationText);
    b("Contents/EventList/Content", m_EventCardListTR);
    b("Contents/OFFlineText", m_OfflineEventTR);
}

void UIOccupationMapPopup_CaravanArrive::onCreated() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { ClosePopup(); });
    // The list is read at the time of the click, so the button opens the log of the trip now on
    // show.
    log_->clicked.add(this,
                      [this] { game().SubPopupPanel()->m_UIEventLogListPopup->ShowPopup(m_MoveCaravanEventList); });
}

// The towns come from the manager's saved ids, and the duration from its current route and speed,
// so it is the estimate for the whole route and not the time measured on the clock.
void UIOccupationMapPopup_CaravanArrive::ShowPopup(bool bIsOffline) {
    const CaravanManager& caravan = *game().TownManager()->CaravanManager();
    node().show();
    startTown_->setSprite(townSprite(caravan.CaravanMoveStartChapterID()));
    endTown_->setSprite(townSprite(caravan.CaravanMoveEndChapterID()));
    m_StartTownText->setText(townName(caravan.StartChapterMapData()));
    m_EndTownText->setText(townName(caravan.DestinationChapterMapData()));
    m_MoveDurationText->setText(UtilsClass::ConvertFloatToTime(caravan.EstimatedTime(), 3));

    // A copy, because the manager clears its own log on arrival while the log button may still be
    // pressed later. An offline arrival takes none of the lines.
    m_MoveCaravanEventList = bIsOffline ? std::vector<EventLog>() : caravan.MoveTownEventList();
    // The text and the log button exclude each other: an empty list shows the text, which tells an
    // offline arrival from a trip without events, and any line shows the button instead.
    m_OfflineEventTR->show(m_MoveCaravanEventList.empty());
    m_OfflineEventTR->get<Text>()->setKey(bIsOffline ? "name_arrived_offline" : "name_quiet_trip");
    log_->node().show(!m_MoveCaravanEventList.empty());
    fill(*m_EventCardListTR, m_MoveCaravanEventList, [](Node& card, const EventLog& line) {
        // A line without an icon gets the map picture; the departure line is one of these, as it
        // is written with an empty icon name.
        card.find("Icon")->get<Image>()->setSprite("icon/" + (line.logIconName.empty() ? "map" : line.logIconName));
        card.find("Title")->get<Text>()->setText(line.logName);
        card.find("Information")->get<Text>()->setText(line.logExplain);
    });
}

void UIOccupationMapPopup_CaravanArrive::ClosePopup() {
    m_MoveCaravanEventList.clear();
    node().hide();
}
