#pragma once
#include "engine/tree/node.h"

/// The booth of a town store, `<store-keeper/>`. A touch or a deal makes its keeper happy.
class StoreKeeper : public engine::Component {
  public:
    void cheer();

    void onCreated() override;
};
