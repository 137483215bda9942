#pragma once
#include <functional>
#include <string>

#include "engine/base/colour.h"
#include "engine/base/upcall.h"
#include "engine/base/vec.h"

/// What the core asks of the popups, which lie above it. Implemented in `ui/stack/core_requests.cpp`.
class Popups : public engine::Upcall<Popups> {
  public:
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
    virtual void showNotice(const Notice& notice) = 0;
    virtual void closeNotice() = 0;

    /// The back key: closes the foremost popup. False when none is open.
    virtual bool closePopup() = 0;
    /// Shows the popup of that class; false while there is none.
    virtual bool open(const std::string& className) = 0;
    virtual void askToLeaveBoss() = 0;
    virtual void askToQuit() = 0;
    virtual void showTouch(engine::Vec2 pixels) = 0;
    virtual void lockScreen() = 0;
    /// Covers the whole screen within so many seconds, or uncovers it.
    virtual void fadeOut(float seconds, engine::Colour colour, std::function<void()> done) = 0;
    virtual void fadeIn(float seconds, engine::Colour colour, std::function<void()> done) = 0;

  protected:
    ~Popups() = default;
};

inline Popups& popups() { return Popups::get(); }

/// Calls a callback unless it is empty.
template <class... Args, class... Given> void ask(const std::function<void(Args...)>& what, Given&&... given) {
    if (what) what(std::forward<Given>(given)...);
}
