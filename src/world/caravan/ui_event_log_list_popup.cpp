/*
 * Lists a copy of an event log in a popup. ShowPopup takes the copy, Setup makes one row for each
 * line, and Release empties it.
 */
#include "world/caravan/ui_event_log_list_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/fill.h"

using namespace engine;

COMPONENT(UIEventLogListPopup);

void UIEventLogListPopup::parts(Binder& b) {
    b("TouchPanel", m_TochPanelBtn);
    b("LogListPanel/CloseButton", close_);
    b("LogListPanel/Lines/Content", m_LogList);
}

void UIEventLogListPopup::Init() {
    m_TochPanelBtn->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { ClosePopup(); });
}

void UIEventLogListPopup::ShowPopup(const std::vector<EventLog>& log) {
    // Returns before the copy, so an empty log also leaves the lines of the former one untouched.
    if (log.empty()) return;
    m_EventLogList = log;
    ShowPopup();
}

void UIEventLogListPopup::Setup() {
    // Log lines are appended as they happen, so walking the list backwards puts the newest first.
    fill(*m_LogList, std::vector(m_EventLogList.rbegin(), m_EventLogList.rend()), [](Node& row, const EventLog& line) {
        row.find("Time")->get<Text>()->setText(line.logTime);
        row.find("Name")->get<Text>()->setText(line.logName);
        row.find("Explain")->get<Text>()->setText(line.logExplain);
    });
}
