#pragma once
#include <functional>
#include <string>

#include "engine/base/colour.h"
#include "engine/base/upcall.h"
#include "engine/base/vec.h"

/// The core's interface to the popups, which are in a higher layer. Implemented in `ui/stack/core_requests.cpp`.
class Popups : public engine::Upcall<Popups> {
  public:
    /// A button of a notice. Without an action it closes the notice; an action has to close the notice itself.
    struct Answer {
        std::string label;  ///< text key; empty for the default label
        std::function<void()> action;
    };
    /// The system dialog above everything else. A new notice replaces the old one.
    struct Notice {
        std::string text;
        Answer ok;
        bool canCancel = false;
        Answer cancel;
        std::function<void()> closed;  ///< called when this notice, or its replacement, has closed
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
    /// Fades the whole screen to a colour, or back.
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
