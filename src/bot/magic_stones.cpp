// Socketing magic stones.
#include "bot/rules.h"
#include "core/game_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"

using engine::Node;

namespace bot {
namespace {

// Compares the spare magic stones with those in the sockets and returns an errand for one exchange
// at a time. The choice is made from saved data, and the stone's card is searched for only once
// the popup has been opened.
constexpr const char* screen = "UIMagicStonePopup";

// An empty socket counts as -1, below a stone rated 0, so it is filled before a worn stone is
// replaced.
int ratingIn(const SlotAddress& socket) {
    const auto* stone = static_cast<const UserDetailMagicStoneData*>(game().UserManager()->worn(socket));
    return stone ? int(stone->ratingType) : -1;
}

/// The best spare stone goes into the socket that holds the worst.
const Rule socket{"socket a magic stone", []() -> Errand {
                      if (!cleared("Legendary Magic Stone")) return {};
                      const UserDetailMagicStoneData* best = nullptr;
                      for (const auto& stone : game().UserManager()->m_UserItemData.magicstoneItemList)
                          if ((!best || stone.ratingType > best->ratingType) &&
                              !game().ItemManager()->GetUserDetailItemEquippedItem(stone))
                              best = &stone;
                      const auto& sockets = ItemManager::magicStoneSockets();
                      const auto poorest = std::ranges::min_element(sockets, {}, ratingIn);
                      // Equal ratings are refused as well; otherwise two equal stones could be
                      // swapped again and again.
                      if (!best || ratingIn(*poorest) >= int(best->ratingType)) return {};
                      // Keeps the subid instead of the pointer, since the step runs after this
                      // function has returned.
                      auto card = [subid = best->subid]() -> Node* {
                          for (Node* card : findControl(screen, "ListPanel/List/Content")->children())
                              if (card->isShown() && card->get<UIMagicStoneCard>()->subId() == subid) return card;
                          return nullptr;
                      };
                      return {menu("MagicStoneButton"), touch(screen, "Sockets", int(poorest - sockets.begin())),
                              touch("a stone", card), touch(screen, "EquipButton")};
                  }};

}  // namespace
}  // namespace bot
