#pragma once
#include <memory>
#include <optional>

#include "engine/base/ref.h"
#include "service/client.h"
#include "service/secrets.h"

namespace service {

class Context;
class Device;

/// The settings of the in-process service.
struct LocalSettings {
    std::string file;              ///< the accounts and everything they own
    std::string deviceFile;        ///< what this device keeps to log in again
    std::function<int64_t()> now;  ///< Unix seconds
    PasswordCost passwordCost = PasswordCost::interactive();
    /// Maps an identity token to the platform's permanent user id. Without it no token is accepted.
    std::function<std::optional<std::string>(const std::string& identityToken)> verifyIdentity;
    /// The operator commands that set up a new database, as JSON (see `FirstSetup`).
    std::string firstSetup;

    static LocalSettings inFolder(const std::string& folder, std::function<int64_t()> now);
};

/// The backend service inside the game's own process, on one SQLite file. Requests are executed in the next poll.
class LocalService final : public Client, public engine::Object {
  public:
    explicit LocalService(LocalSettings settings);
    ~LocalService() override;

    void initialize(OnReply onReply) override;
    bool isInitialized() const override { return context_ != nullptr; }
    void send(std::vector<Call> together) override { queue_.push_back(std::move(together)); }
    void poll() override;
    bool isWaiting() const override { return !queue_.empty(); }
    void forgetGuest() override;
    bool isReachable() const override { return true; }

  private:
    Reply open();
    LocalSettings settings_;
    std::unique_ptr<Device> device_;
    std::unique_ptr<Context> context_;
    std::vector<std::vector<Call>> queue_;
};

}  // namespace service
