#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include <rapidjson/document.h>

namespace service {

/// The answer to one request.
struct Reply {
    bool success = true;
    std::string status = "200";
    std::string error;  ///< names the failure, such as "BadUnauthorizedException"
    std::string message;
    std::string rowId;  ///< of the row that an insert made
    rapidjson::Document json;

    /// A member of the body that is text, or "".
    std::string text(const char* name) const;
    /// A summary for the log, without tokens, addresses or account ids.
    std::string forLog() const;
};

using OnReply = std::function<void(const Reply&)>;
using Arguments = std::map<std::string, std::string>;

/// One request: an operation, its arguments and the reply's callback.
struct Call {
    std::string operation;
    Arguments arguments;
    OnReply onReply;
};

/// The client interface of the backend service. Every request is answered in a later `poll`.
class Client {
  public:
    virtual ~Client() = default;

    /// The only reply that needs no poll: it arrives at the end of a frame.
    virtual void initialize(OnReply onReply) = 0;
    virtual bool isInitialized() const = 0;

    /// What the calls write is stored together or not at all. Each has its own reply.
    virtual void send(std::vector<Call> together) = 0;
    /// Delivers the replies that have arrived, in any order.
    virtual void poll() = 0;
    /// Whether replies are still to come.
    virtual bool isWaiting() const = 0;

    /// Whether there is a connection to the service.
    virtual bool isReachable() const = 0;

    /// Drops the identity under which this device logs in as a guest.
    virtual void forgetGuest() = 0;
};

}  // namespace service
