#pragma once
#include <optional>

#include "service/client.h"

namespace service {

class Context;

/// Calls of one caller that are stored together or not at all.
struct Unit {
    std::string token;
    std::vector<Call> calls;
    /// For HTTP retries: a secret of the running game, and the unit's sequence number. A unit that is sent again
    /// because its reply was lost gets that reply again, and is not applied a second time.
    std::string session;
    int64_t number = 0;
};

/// One reply for each call, in their order.
std::vector<Reply> answer(Context& context, const Unit& unit);

Reply failure(const std::string& status, const std::string& error, const std::string& message = {});
/// The same failure for each call of a unit.
std::vector<Reply> failures(size_t count, const std::string& status, const std::string& error,
                            const std::string& message = {});

// --- as JSON text; reading gives nothing for what is malformed ---
std::string writeUnit(const Unit& unit);
std::optional<Unit> readUnit(const std::string& text);
std::string writeReplies(const std::vector<Reply>& replies);
std::optional<std::vector<Reply>> readReplies(const std::string& text);

}  // namespace service
