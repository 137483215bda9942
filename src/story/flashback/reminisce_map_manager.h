#pragma once
#include "engine/tree/node.h"

/// The backdrop of a flashback: the sheets of its land.
class ReminisceMapManager : public engine::Component {
  public:
    /// An unknown key changes nothing.
    void SetupMaps(const std::string& key);
};
