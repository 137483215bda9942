#pragma once
#include "ui/widgets/unfold.h"

namespace engine {
class Text;
}

/// The banner that reports a cleared or failed stage on the return to the road. A new chapter first shows the world
/// map.
class UIStageClearResultCard : public engine::Component {
  public:
    void ShowPopup_NewStage() { show(true, "새로운 스테이지로 이동하였습니다."); }
    void ShowPopup_NewWorld() { show(true, "새로운 대륙으로 이동하였습니다."); }
    void ShowPopup_FailedChallenge() { show(false, "스테이지 클리어 실패로 반복전투를 진행합니다."); }
    void ShowPopup_PassedStage() { show(true, "현재 스테이지를 반복합니다."); }
    void HideNewMainQuestNotice();

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;
    void onStarted() override;
    void onDisabled() override { HideNewMainQuestNotice(); }

  private:
    void show(bool cleared, const std::string& text);
    void tellHowItWent();

    engine::Part<engine::Node> m_ContentsPanel, m_ClearImage, m_ClearFailedImage;
    engine::Part<engine::Text> m_NoticeText;
    Unfold unfold_;
    engine::Running showing_;
};
