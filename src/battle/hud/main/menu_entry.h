#pragma once
#include "engine/tree/node.h"

/// Makes its button lead somewhere: <MenuEntry to="UIQuestPopup"/>. While the boss is challenged automatically, it says
/// so instead.
class MenuEntry : public engine::Component {
  public:
    void onCreated() override;
    void settings(engine::Settings& s) override;

  private:
    std::string to_;
};
