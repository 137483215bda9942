#pragma once
#include <deque>
#include <memory>

#include "engine/base/ref.h"
#include "service/client.h"

namespace service {

/// The client of a service over HTTP. A worker thread sends the units one by one and retries each until it is answered,
/// so they are applied in order and none is lost. `poll` delivers the replies.
class RemoteService final : public Client, public engine::Object {
  public:
    /// "https://host:port", or "http://" on this machine.
    static bool isSoundAddress(const std::string& address);

    /// The folder keeps this device's login, one file per address.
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
