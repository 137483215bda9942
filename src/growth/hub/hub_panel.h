#pragma once
#include "engine/tree/node.h"

struct CharacterData;

/// What a tab of the character hub shows. It is filled anew from the saved game each time it comes up.
class HubPanel : public engine::Component {
  public:
    using Action = std::function<void()>;

    /// `animated`: the player has just changed the character or the tab.
    virtual void ShowPopup(const CharacterData& row, Action done = nullptr, bool /*animated*/ = false) {
        node().show();
        Setup(row);
        if (done) done();
    }
    virtual void ClosePopup(Action done = nullptr, bool /*animated*/ = false) {
        node().hide();
        if (done) done();
    }
    virtual void Setup(const CharacterData& row) = 0;
};
