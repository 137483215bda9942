#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
}
class Character;
class UIStatsInfo;

/// Lists all current stats of a character. A touch closes it.
class UICharacterDetailInfoPanel : public engine::Component {
  public:
    std::function<void()> closed;

    void ShowPanel(const Character& unit);
    void Setup(const Character& unit);
    void ClosePanel();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    std::vector<engine::Part<UIStatsInfo>> m_UIStatsInfos;
    engine::Part<engine::Button> m_CloseButton;
};
