#pragma once
#include <string>

#include "engine/base/event.h"
#include "engine/base/vec.h"

namespace engine {

/// What the game knows of the machine it runs on: the window, the player's fingers and keys, sleep and the end.
class Window {
  public:
    /// Sent to the background or minimised: nothing is simulated until it comes back. Losing the focus is no pause.
    Event<bool> paused;
    /// The player, the system or SIGTERM asks the game to end.
    Event<> closing;

    bool open(const std::string& title);
    /// Lets the system's wish to end come in as `closing`, with or without a window.
    void heedSignals();
    /// Takes in what happened since the last frame.
    void listen();
    bool isPaused() const { return paused_; }

    void startTyping(const Rect& where);
    void stopTyping();
    void keepAwake(bool on);
    /// How often the game is shown at most; a locked screen needs less.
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
