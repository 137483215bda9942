#pragma once
#include "backend/sub_client.h"

/// Logs in as whoever is signed in to the platform's game service.
class BackEndFederationAuth : public SubClient {
  public:
    /// Asks the player to sign in to the platform first when nobody is.
    void GoogleAuthorizeFederation(Then<bool> done);

  private:
    void Login(const std::string& identityToken, Then<bool> done);
};
