#pragma once
#include "data/item_ids.h"
#include "world/minigames/dart_board.h"
#include "world/minigames/mini_game.h"

class PressArea;
class SweepGauge;

/// Three darts for a ticket: the nearer the marker is to the middle at the touch, the better the ring. Every throw
/// earns town coins, and leaving early keeps them.
class UIMiniGameDartPopUp : public MiniGame {
  public:
    UIMiniGameDartPopUp() : MiniGame(itemId::dart) {}

    /// The back key asks first during a game.
    void ClosePopup() override;
    /// Pays and shows the coins earned so far, and closes.
    void OnClosePopupStopDartGame();
    void MinGamePlay();
    void DartReset();
    void ShootDart();

    void Init() override;
    void Setup() override { MinGamePlay(); }
    void onLateFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void leave() override;
    engine::Routine fly();
    void ArriveDart();
    void showStatus();

    std::vector<const DartResultData*> hits_;
    int total_ = 0;
    int m_iMaxPlayCount = 3;
    float m_fShootTimeLength = 5, m_TargetArrowHeight = 220;
    engine::Vec2 boardRatio_{0.3f, 0.3f};  ///< x: the board against the gauge; y: the size of a dart in the board

    engine::Part<PressArea> touch_;
    engine::Part<SweepGauge> gauge_;
    engine::Part<engine::Node> darts_, hitList_, dartsLeft_, payTable_;
    engine::Part<engine::Node> arrow_;  ///< the one of `darts_` that is aimed or flies
    engine::Part<engine::Text> score_, coins_;
};
