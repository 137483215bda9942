#pragma once
#include <set>

#include "backend/then.h"
#include "data/items.h"
#include "engine/tree/component.h"
#include "service/client.h"

/// A letter or a coupon that the service has approved.
struct Claim {
    service::Arguments key;  ///< {"inDate", id} or {"code", code}
    std::vector<DropItemData> goods;
};

/// Pays each claim exactly once, even if the game is killed. Asking the service uses nothing up. The mark that does is
/// sent in one unit with the columns that the goods changed, and again with every later unit until one is stored.
class Claims : public engine::Component {
  public:
    static Claims& one();

    /// Grants the goods and returns what was stored. `answered` is called when the service has replied to the unit.
    std::vector<DropItemData> grant(const std::vector<Claim>& claims, Then<> answered);
    /// Its goods are granted, though the service does not know yet.
    bool isGranted(const service::Arguments& key) const { return unconfirmed_.contains(key); }

  private:
    void sendMarks();
    engine::Routine sendAgainSoon();

    std::set<service::Arguments> unconfirmed_;
    std::vector<Then<>> waiting_;
    engine::Running retry_;
};

/// An item by its id, in an amount that can be granted; no item for an unknown id.
DropItemData goodsOf(int itemId, double amount);
/// Opens the popup of received items, unless there are none.
void revealReceived(const std::vector<DropItemData>& goods);
