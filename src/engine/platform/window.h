#pragma once
#include <string>

#include "engine/base/event.h"
#include "engine/base/vec.h"

namespace engine {

/// The platform window: its input events, pausing and quitting.
class Window {
  public:
    /// Sent to the background or minimised: nothing is simulated until it comes back. Losing the focus is no pause.
    Event<bool> paused;
    /// The player, the system or SIGTERM asks the game to end.
    Event<> closing;

    bool open(const std::string& title);
    /// Turns termination signals into `closing`, with or without a window.
    void heedSignals();
    /// Polls the system's events.
    void listen();
    bool isPaused() const { return paused_; }

    void startTyping(const Rect& where);
    void stopTyping();
    void keepAwake(bool on);
    /// The frame rate limit; the screen lock lowers it.
    int framesASecond = 60;

  private:
    bool paused_ = false;
};

Window& window();

/// "ko", "en", "ja", ...; empty when the machine does not tell.
std::string deviceLanguage();

/// Opens a page in the player's browser. The address is handed over as it is, never through a shell.
bool openAddress(const std::string& url);
/// The system's own dialog, for when the game has no screen yet or none any more. Without a display nothing happens.
void showMessageBox(const std::string& title, const std::string& text);

}  // namespace engine
