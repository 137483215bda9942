#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <string>

/// The device's sign-in and push services. This default is a desktop, where nobody is signed in.
class Platform {
  public:
    enum class Kind { Desktop, Android, iOS };

    virtual ~Platform() = default;
    virtual Kind kind() const { return Kind::Desktop; }
    /// Proves who is signed in to the platform's game service.
    virtual std::optional<std::string> identityToken() { return {}; }
    /// Asks the player to sign in.
    virtual void signIn(std::function<void(bool signedIn)> done) { done(false); }
    /// The token for push notifications to this device.
    virtual std::string pushToken() { return {}; }
};

/// What the OK button of a notice does, and how it is labelled.
enum class NoticeEnd {
    Close,     ///< closes it
    Quit,      ///< quits the game
    ExitGame,  ///< the same, labelled "name_exit_game"; the back key is blocked
};

/// What the backend wrappers need from the game; `GameManager` supplies it.
struct Surroundings {
    std::string appVersion;
    /// Opens the system notice with an empty title.
    std::function<void(const std::string& text, NoticeEnd end)> notice;
    /// The localized notification text of a key.
    std::function<std::string(const std::string& key)> notification;
    std::shared_ptr<Platform> platform = std::make_shared<Platform>();
    std::string productName;
    /// Generates a nickname that nobody else is likely to have.
    std::function<std::string()> uniqueId;
};
