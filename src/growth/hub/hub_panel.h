#pragma once
#include "engine/tree/node.h"

struct CharacterData;

/// Base of the character hub's tabs. A tab is refilled from the saved game each time it is shown.
class HubPanel : public engine::Component {
  public:
    /// `animated`: the player has just changed the character or the tab.
    virtual void ShowPopup(const CharacterData& row, bool /*animated*/) {
        node().show();
        Setup(row);
    }
    virtual void ClosePopup(bool /*animated*/) { node().hide(); }
    virtual void Setup(const CharacterData& row) = 0;
};
