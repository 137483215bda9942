/*
 * Sends the log-out and withdrawal requests; next runs on success without seeing the reply, and
 * failed receives the error text.
 */
#include "backend/back_end_out.h"

void BackEndOut::LogOut(Then<> next, Then<const std::string&> failed) {
    request(
        operations::LogOut, {}, [next](auto&) { next(); }, failed);
}

void BackEndOut::SignOut(Then<> next, const std::string& reason, Then<const std::string&> failed) {
    request(
        operations::SignOut, {{"reason", reason}}, [next](auto&) { next(); }, failed);
}
