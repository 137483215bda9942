#pragma once
#include "engine/tree/node.h"

class Fairy;

/// Owns the fairy of the battle scene. She is hidden until the main quest "fairy equipment" flies her in.
class FairyManager : public engine::Component {
  public:
    engine::Part<Fairy> m_Fairy;

    void Setup();
    /// Flies her in from the left edge of the screen; `end` runs in the frame after her arrival.
    void AppearFairy(std::function<void()> start, std::function<void()> end);
    void TestAppearFairy() { AppearFairy(nullptr, nullptr); }
    void SetupFairyStatus();
    /// These change nothing for an essence: it counts whether it is equipped or not.
    void EquipResearch(int researchId);
    void UnEquipResearch(int researchId);

    void parts(engine::Binder& b) override;

  private:
    bool m_bAppeardFairy = false;
    engine::Running flight_;
};
