#pragma once
#include "backend/sub_client.h"

/// Logging out and deleting the account.
class BackEndOut : public SubClient {
  public:
    void LogOut(Then<> next = {}, Then<const std::string&> failed = {});
    /// Removes the account with all it owns.
    void SignOut(Then<> next = {}, const std::string& reason = {}, Then<const std::string&> failed = {});
};
