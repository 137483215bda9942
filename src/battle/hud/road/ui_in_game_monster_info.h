#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A two-line banner about the stage. It unfolds and waits; then auto-challenge starts the boss fight, or it slides
/// away.
class UIInGameMonsterInfo : public engine::Component {
  public:
    void ShowPopup_PassedStage() { announce(true, "스테이지 이동", "현재 스테이지를 반복합니다."); }
    void ShowPopup_NewWorld() { announce(true, "스테이지 클리어", "새로운 대륙으로 이동하였습니다."); }
    void ShowPopup_NewStage() { announce(true, "스테이지 클리어", "새로운 스테이지로 이동하였습니다."); }
    void ShowPopup_FailedChallenge() {
        announce(false, "스테이지 클리어 실패", "스테이지 클리어 실패로 반복전투를 진행합니다.");
    }
    /// Starts the sequence anew with the texts that it has.
    void Setup();

    void onCreated() override { m_DefaultPosition = node().position(); }
    void onDisabled() override { node().hide(); }
    void parts(engine::Binder& b) override;

  private:
    void announce(bool cleared, const char* title, const char* text);
    void challengeOrLeave();

    engine::Part<engine::Text> m_StartText, m_worldNameText;
    engine::Part<engine::Node> m_ClearImage, m_ClearFailedImage;
    engine::Vec2 m_DefaultPosition;
};
