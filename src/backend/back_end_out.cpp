#include "backend/back_end_out.h"

static const Operation logOut{"account/logOut", "Success LogOut", "Failed LogOut "};
static const Operation withdraw{"account/withdraw", "Success SignOut", "Failed SignOut "};

void BackEndOut::LogOut(Then<> next, Then<const std::string&> failed) {
    request(
        logOut, {}, [next](auto&) { next(); }, failed);
}

void BackEndOut::SignOut(Then<> next, const std::string& reason, Then<const std::string&> failed) {
    request(
        withdraw, {{"reason", reason}}, [next](auto&) { next(); }, failed);
}
