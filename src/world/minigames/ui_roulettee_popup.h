#pragma once
#include "data/item_ids.h"
#include "world/minigames/mini_game.h"

namespace engine {
class Button;
}

/// One spin for a ticket. The number is drawn first; the wheel then slows to a stop on it, and pays so many
/// transcendental stones.
class UIRouletteePopUp : public MiniGame {
  public:
    UIRouletteePopUp() : MiniGame(itemId::rouletteTicket) {}

    void StartRouletee();
    /// A touch on the turning wheel keeps it turning a little longer.
    void OnClick() { m_fCurRotaionTime *= m_fAttenuation; }
    /// Writes the numbers around the wheel.
    void SetupChild();

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Routine spin(int slot);
    float slotAngle() const { return 360.f / float(m_ValueList.size()); }

    std::vector<int> m_ValueList;  ///< clockwise from the top
    float m_fRadius = 300, m_fRotationTimeLength = 5, m_fAttenuation = 0.98f, m_fCurRotaionTime = 0;
    int m_iLoopIndex = 3;  ///< extra turns

    engine::Part<engine::Node> wheel_, slots_;
    engine::Part<engine::Button> start_, rim_;
};
