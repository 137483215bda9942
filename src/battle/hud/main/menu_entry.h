#pragma once
#include "engine/tree/node.h"

/// What a touch on the main menu does: the sound, then the place (see `goTo`). During the automatic boss challenge the
/// notice about that opens instead.
void openFromMenu(const std::string& place);

/// Makes its button lead somewhere: <MenuEntry to="UIQuestPopup"/>. It also shows the button's red dot.
class MenuEntry : public engine::Component {
  public:
    explicit MenuEntry(std::string to = "") : to_(std::move(to)) {}
    void onCreated() override;
    void settings(engine::Settings& s) override;

  private:
    std::string to_;
};

struct UICharacterButton : MenuEntry {
    UICharacterButton() : MenuEntry("UICharacterTotalPopup") {}
};
struct UIInventoryButton : MenuEntry {
    UIInventoryButton() : MenuEntry("UIInventoryPopup") {}
};
