#pragma once
#include <optional>

#include "backend/sub_client.h"
#include "engine/base/event.h"

enum class EFederationType : int32_t { Google = 0, Facebook = 1, Apple = 2 };

/// Logs in as whoever is signed in to the platform's game service. The player is asked to sign in when nobody is.
class BackEndFederationAuth : public SubClient {
  public:
    EFederationType FederationType = EFederationType::Google;  ///< names the login in the settings

    void GoogleAuthorizeFederation(Then<bool> done);
    /// None when nobody is signed in.
    std::optional<std::string> GetFederationToken() const;
    /// From now on the account that is logged in belongs to the platform's user.
    void ChangeCustomToFederation(EFederationType type, Then<bool> done);
    engine::Event<> OnChangeCustomToFederationSuccess;
    engine::Event<const std::string&> OnChangeCustomToFederationFailed;  ///< the status code, or "SocialFailed"

  private:
    void withIdentity(Then<const std::string&> signedIn, Then<> refused);
};
