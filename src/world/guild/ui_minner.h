#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

/// A miner of the guild's collection request. He leans into one swing at a time.
class UIMinner : public engine::Component {
  public:
    engine::Event<> OnMined;  ///< when the pick lands

    bool CanMining() const { return !swing_; }
    void Mining();
    void Release();

    void onDisabled() override { Release(); }
    void settings(engine::Settings& s) override;

  private:
    engine::Running swing_;
    float m_fPickLength = 0.25f, m_PickRotaion = 80;  ///< seconds and degrees, each way
    bool m_bIsLeftMinner = false;
};
