#pragma once
#include "engine/tree/node.h"

/// What a touch on the main menu does: plays the sound and opens the place (see `goTo`). During auto-challenge it opens
/// the auto-challenge notice instead.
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
