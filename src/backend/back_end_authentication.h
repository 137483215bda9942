#pragma once
#include "backend/sub_client.h"

/// Logs the player in: as the one who was here last, as a guest, or with an address and a password.
class BackEndAuthentication : public SubClient {
  public:
    void BackendTokenLogin(Then<> success, Then<> failed = {});
    /// The same device always returns to the same guest.
    void GuestLogin(Then<> success, Then<> failed = {});
    void CustomLogin(const std::string& id, const std::string& password, Then<> success, Then<> failed = {});
    void CustomSignUp(const std::string& id, const std::string& password, Then<> success, Then<> failed = {});
    /// Where to write to when the password is lost.
    void UpdateCustomEmail(const std::string& address, Then<> success, Then<> failed = {});

    /// Registers this device for notifications, unless the player decided otherwise.
    void CheckAutoPutDeviceToken();
    void PutDeviceToken(Then<bool, const std::string&> done = {});
    void DeleteDeviceToken(Then<bool, const std::string&> done = {});

  private:
    void LoginAsGuest(Then<> success, Then<> failed, int newGuests);
    void ChangeDeviceToken(const Operation& operation, bool on, Then<bool, const std::string&> done);
};
