/*
 * Passes a wrapper's request on to the BackEndManager above it in the tree and handles the reply.
 * request() drops the call while the service is not initialized; ask() sends, and on a failure
 * sends again until the retries are spent. The caller's callbacks hear of the final outcome, not
 * of the attempts before it.
 */
#include "backend/sub_client.h"

#include "backend/back_end_manager.h"
#include "engine/base/log.h"
#include "engine/tree/node.h"

BackEndManager& SubClient::hub() const { return *node().above<BackEndManager>(); }

void SubClient::request(const Operation& operation, service::Arguments arguments, OnSuccess success,
                        OnFailure failure) {
    if (hub().Initialized())
        ask(operation, std::move(arguments), std::move(success), std::move(failure), operation.retries);
}

void SubClient::ask(const Operation& operation, service::Arguments arguments, OnSuccess success, OnFailure failure,
                    int retries) {
    // Read before the arguments are moved into the request; the logs name the table.
    auto table = arguments.find("table");
    std::string about = table == arguments.end() ? "" : table->second;
    // A copy is kept only while a retry is left. With retries = 2 there are at most three sends.
    service::Arguments again = retries ? arguments : service::Arguments{};
    hub().send({operation.request, std::move(arguments),
                [self = engine::Part<SubClient>(this), &operation, about = std::move(about), again = std::move(again),
                 success = std::move(success), failure = std::move(failure), retries](const service::Reply& reply) {
                    // The component may be destroyed before the reply arrives. The operation is
                    // captured by reference, so it has to outlive the reply.
                    if (!self) return;
                    if (reply.success) {
                        if (*operation.success) engine::log(operation.success + about);
                        if (success) success(reply);
                        return;
                    }
                    engine::log(operation.failed + about + "\n" + reply.forLog() + "\n" +
                                std::string(operation.wordsFor(reply.error)));
                    bool takenOver = reply.error == BackEndManager::takenOver;
                    if (retries && !takenOver) return self->ask(operation, again, success, failure, retries - 1);
                    // Set before the callback, which may read failedStatus().
                    self->failedStatus_ = reply.status;
                    if (failure) failure(reply.error);
                    // Checked again because the failure callback may have destroyed this
                    // component.
                    if (self) self->hub().TellFailure(operation, reply.error);
                }});
}
