#pragma once
#include "backend/sub_client.h"

/// The name under which other players know this one.
class BackEndNickName : public SubClient {
  public:
    /// Succeeds when the name is free.
    void CheckNicknameDuplication(const std::string& name, Then<> success, Then<> failed);
    void UpdateNickName(const std::string& name, Then<> success, Then<> failed);
};
