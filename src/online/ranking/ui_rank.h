#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// The player's ranks, beside her profile. It also stores the stage rank that her chat lines carry.
class UIRank : public engine::Component {
  public:
    void Setup();
    void CallBackRankUpdate() { Setup(); }

    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_StageRankText, m_ArenaRankText;
};

/// "1,234", or "-" for somebody without a place.
std::string placeText(int rank);
