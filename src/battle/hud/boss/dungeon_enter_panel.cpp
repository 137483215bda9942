/*
 * Shows three texts on a banner that fades in for a second, fades out for another and then closes
 * itself. Four events mark the start and end of both fades; listeners have to be added before
 * ShowPanel(), which fires the first at once.
 */
#include "battle/hud/boss/dungeon_enter_panel.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(DungeonEnterPanel);

constexpr float m_fShowTimeLength = 1;

void DungeonEnterPanel::parts(Binder& b) {
    b("MainTitleText", m_MainTitleText);
    b("SubTitleText", m_SubTitleText);
    b("MissionText", m_MissionText);
}

void DungeonEnterPanel::ShowPanel(const std::string& strMaintitleTxt, const std::string& strSubTitleTxt,
                                  const std::string& strMissionTxt) {
    m_MainTitleText->setText(strMaintitleTxt);
    m_SubTitleText->setText(strSubTitleTxt);
    m_MissionText->setText(strMissionTxt);
    node().show();
    m_OnShowStart();
    // Ends a fade still running from an earlier call, which would otherwise hide the new banner
    // halfway.
    fading_.stop();
    fading_ = Timeline()
                  .ramp(m_fShowTimeLength, [this](float t) { node().opacity = t; })
                  .call([this] { m_OnShowComplete(); })
                  .call([this] { m_OnCloseStart(); })
                  .ramp(m_fShowTimeLength, [this](float t) { node().opacity = 1 - t; })
                  .call([this] { ClosePanel(); })
                  .play(*this);
}

void DungeonEnterPanel::ClosePanel() {
    m_OnCloseComplete();
    node().hide();
    // Listeners belong to one showing, so none are carried over to the next.
    for (auto* callback : {&m_OnShowStart, &m_OnShowComplete, &m_OnCloseStart, &m_OnCloseComplete}) callback->clear();
}
