#pragma once
#include "backend/sub_client.h"

/// Logs the player in: with the last login's token, as a guest, or with an e-mail address and a password.
class BackEndAuthentication : public SubClient {
  public:
    void BackendTokenLogin(Then<> success, Then<> failed = {});
    /// The same device always returns to the same guest.
    void GuestLogin(Then<> success, Then<> failed = {});
    void CustomLogin(const std::string& id, const std::string& password, Then<> success, Then<> failed = {});
    void CustomSignUp(const std::string& id, const std::string& password, Then<> success, Then<> failed = {});
    /// Sets the e-mail address for password recovery.
    void UpdateCustomEmail(const std::string& address, Then<> success, Then<> failed = {});

    /// Registers this device for notifications, unless the player decided otherwise.
    void CheckAutoPutDeviceToken();
    void PutDeviceToken(Then<bool, const std::string&> done = {});
    void DeleteDeviceToken(Then<bool, const std::string&> done = {});

  private:
    void LoginAsGuest(Then<> success, Then<> failed, int newGuests);
    void ChangeDeviceToken(const Operation& operation, bool on, Then<bool, const std::string&> done);
};
