#pragma once
#include <deque>
#include <memory>

#include "engine/base/ref.h"
#include "service/client.h"

namespace service {

/// A service that runs elsewhere. A worker thread sends one unit after the other, each until it is answered, so they
/// are applied in their order and none is lost; the replies are handed out in the poll.
class RemoteService final : public Client, public engine::Object {
  public:
    /// "https://host:port", or "http://" on this machine.
    static bool isSoundAddress(const std::string& address);

    /// The folder keeps this device's login, a file for each address.
    RemoteService(std::string address, const std::string& folder);
    ~RemoteService() override;

    void initialize(OnReply onReply) override;
    bool isInitialized() const override { return worker_ != nullptr; }
    void send(std::vector<Call> together) override;
    void poll() override;
    bool isWaiting() const override { return !listeners_.empty(); }
    bool isReachable() const override;
    void forgetGuest() override;

  private:
    class Worker;
    Reply open();
    std::string address_, deviceFile_;
    std::unique_ptr<Worker> worker_;
    std::deque<OnReply> listeners_;  ///< they stay on the main thread; the replies come in the same order
};

}  // namespace service
