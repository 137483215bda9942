#pragma once
#include <functional>
#include <string>

/// Something the headless player wants whenever it can be had. A feature adds its own beside its code:
///
///     static const Wish boss{"challenge the boss", "Main Canvas/MainUIManager/BossButton"};
struct Wish {
    /// To touch a widget as soon as it can be touched. Its path begins at the top of its scene.
    Wish(const char* what, const char* path);
    Wish(const char* what, std::function<bool()> when, std::function<void()> act);
};

/// A number of the line that ends a headless game: stage, maxStage, level, gold or kills.
struct Score {
    Score(const char* name, std::function<std::string()> value);
};

/// Something worth telling happened, such as a cleared stage. A headless game prints it.
void reportProgress(const std::string& what);

/// Plays the game without hands, as fast as the machine can.
namespace autoplay {
void begin();
/// After each frame.
void step(float seconds);
void end();
}  // namespace autoplay
