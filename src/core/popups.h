#pragma once
#include <functional>
#include <string>

#include "engine/base/colour.h"
#include "engine/base/vec.h"

/// What the core asks of the popups. It works below them and knows none; they fill this in when they come up.
struct Popups {
    /// An answer to a notice. Without an action it closes the notice; an action closes it itself if it should.
    struct Answer {
        std::string label;  ///< key of its name; empty for the usual one
        std::function<void()> action;
    };
    /// The one message above everything else that waits for the player. A new one takes the place of the old one.
    struct Notice {
        std::string text;
        Answer ok;
        bool canCancel = false;
        Answer cancel;
        std::function<void()> closed;  ///< once this notice, or the one in its place, has closed
    };
    std::function<void(const Notice&)> showNotice;
    std::function<void()> closeNotice;

    /// The back key: closes the foremost popup. False when none is open.
    std::function<bool()> closePopup;
    /// Shows the popup of that class; false while there is none.
    std::function<bool(const std::string& className)> open;
    std::function<void()> askToLeaveBoss, askToQuit;
    std::function<void(engine::Vec2 pixels)> showTouch;
    std::function<void()> lockScreen;
    /// Covers the whole screen within so many seconds, or uncovers it.
    std::function<void(float seconds, engine::Colour colour, std::function<void()> done)> fadeOut, fadeIn;
};
Popups& popups();

/// Does nothing while no popup is there to do it.
template <class... Args, class... Given> void ask(const std::function<void(Args...)>& what, Given&&... given) {
    if (what) what(std::forward<Given>(given)...);
}
