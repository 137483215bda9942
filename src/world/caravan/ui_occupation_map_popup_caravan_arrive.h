#pragma once
#include "engine/tree/node.h"
#include "world/caravan/event_log.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// The report of a trip that has ended: from where to where, how long it took, and what happened on the way.
class UIOccupationMapPopup_CaravanArrive : public engine::Component {
  public:
    /// Call it before the destination becomes the caravan's current town. A trip that ended offline has no log.
    void ShowPopup(bool bIsOffline);
    void ClosePopup();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> touchPanel_, close_, log_;
    engine::Part<engine::Text> m_StartTownText, m_EndTownText, m_MoveDurationText;
    engine::Part<engine::Image> startTown_, endTown_;
    engine::Part<engine::Node> m_EventCardListTR, m_OfflineEventTR;
    std::vector<EventLog> m_MoveCaravanEventList;
};
