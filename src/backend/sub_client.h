#pragma once
#include "backend/operations.h"
#include "backend/then.h"
#include "engine/tree/component.h"
#include "service/client.h"

class BackEndManager;

/// Base of the backend wrappers, each of which groups the requests of one subject.
class SubClient : public engine::Component {
  protected:
    using OnSuccess = std::function<void(const service::Reply&)>;
    using OnFailure = std::function<void(const std::string& error)>;

    /// Sends a request, logs the outcome, calls back, and shows a failure as the operation's row says. While the
    /// service is not initialized it does nothing and calls no callback.
    void request(const Operation& operation, service::Arguments arguments, OnSuccess success = {},
                 OnFailure failure = {});
    BackEndManager& hub() const;
    /// Inside a failure callback: the status code of its reply, such as "403".
    const std::string& failedStatus() const { return failedStatus_; }

  private:
    void ask(const Operation& operation, service::Arguments arguments, OnSuccess success, OnFailure failure,
             int retries);
    std::string failedStatus_;
};
