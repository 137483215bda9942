#pragma once
#include "engine/tree/node.h"

namespace engine {
class Motion;
class Text;
}  // namespace engine

/// A card that unfolds for a moment once the road goes on: a new stage, a new continent, or a boss who was too strong.
class UIStageClearResultCard : public engine::Component {
  public:
    void ShowPopup_NewStage() { show(true, "새로운 스테이지로 이동하였습니다."); }
    void ShowPopup_NewWorld() { show(true, "새로운 대륙으로 이동하였습니다."); }
    void ShowPopup_FailedChallenge() { show(false, "스테이지 클리어 실패로 반복전투를 진행합니다."); }
    void ShowPopup_PassedStage() { show(true, "현재 스테이지를 반복합니다."); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void show(bool good, const std::string& text);
    engine::Part<engine::Node> m_ContentsPanel, m_ClearImage, m_ClearFailedImage;
    engine::Part<engine::Text> m_NoticeText;
    engine::Part<engine::Motion> unfolds_;
};
