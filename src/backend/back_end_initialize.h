#pragma once
#include "backend/sub_client.h"
#include "engine/base/event.h"

/// Initializes the service, and checks its status and the app version.
class BackEndInitialize : public SubClient {
  public:
    /// Whether this app version may play, and the version. Raised once per start.
    engine::Event<bool, const std::string&> OnVersionCheck;

    void BackendServerInitialize(Then<> success, Then<> failed);

  private:
    void Failed(const std::string& word);
    void CheckStatus();
    void CheckVersion();
    Then<> failed_;
};
