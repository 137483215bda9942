#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// The banner at the start of a dungeon fight: where, which floor, what to do. It fades in and out again by itself.
class DungeonEnterPanel : public engine::Component {
  public:
    void ShowPanel(const std::string& strMaintitleTxt, const std::string& strSubTitleTxt,
                   const std::string& strMissionTxt);
    void ClosePanel();
    engine::OneShot<> m_OnShowStart, m_OnShowComplete, m_OnCloseStart, m_OnCloseComplete;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_MainTitleText, m_SubTitleText, m_MissionText;
    engine::Running fading_;
};
