// The forge, reached from the card of something that is worn.
#include "bot/items.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "upgrades/forge/forge_work.h"

using engine::Node;

namespace bot {
namespace {

using enum EITEM_TYPE;
constexpr const char *forgeScreen = "UIBlacksmithPopup", *itemCard = "UIItemInformationPopup";
// The order matters: dismantling uses the position in this list as the number of the forge's tab.
constexpr EITEM_TYPE kinds[] = {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT};

ItemManager& items() { return *game().ItemManager(); }

// The cast is unchecked, so ask only for kinds whose items can be reinforced, such as those in the
// list above.
std::vector<UserDetailReinforceableItem*> worn(EITEM_TYPE kind) {
    std::vector<UserDetailReinforceableItem*> all;
    for (UserDetailItemData* owned : items().GetUserDetailItemInInventory(kind))
        if (items().GetUserDetailItemEquippedItem(*owned))
            all.push_back(static_cast<UserDetailReinforceableItem*>(owned));
    return all;
}

// Turns a filled bench into touches. The target is not touched in the forge, because its own card
// leads there; the materials follow one by one, and the work button comes last.
Errand work(const Bench& bench, const char* button) {
    Errand errand = openItem(*bench.target);
    errand.push_back(touch(itemCard, button));
    for (auto& material : bench.materials) errand.push_back(touchOwned(forgeScreen, *material.item));
    errand.push_back(touch(forgeScreen, "WorkButton"));
    return errand;
}

const Rule reinforce{"reinforce",
                     []() -> Errand {
                         constexpr int copies = 3;
                         const auto rules = reinforcement();
                         for (EITEM_TYPE kind : kinds)
                             for (auto* target : worn(kind)) {
                                 Bench bench{.target = target};
                                 // Collects copies of the worn piece, leaving out the piece
                                 // itself. The rules see the bench as filled so far, so each copy
                                 // is judged together with those before it.
                                 for (auto* more : items().GetUserDetailItemInInventory(kind))
                                     if (more != target && more->id == target->id && rules->fills(bench, *more))
                                         bench.materials.push_back({more, 1});
                                 // Works only with the full three; with fewer, the bench is
                                 // dropped and the next worn piece is tried.
                                 if (bench.amount() == copies && !rules->preview(bench).isLast)
                                     return work(bench, "ReinforceButton");
                             }
                         return {};
                     },
                     20};

/// What has been enhanced would lose that, and copies of what is worn are kept for enhancing.
const Rule evolve{"evolve",
                  []() -> Errand {
                      const DataManager& data = *game().DataManager();
                      for (EITEM_TYPE kind : kinds) {
                          auto spare = forge::spareThings(kind);
                          std::erase_if(spare, [](auto* item) {
                              return game().UserManager()->worn(ItemManager::placeOf(*item))->id == item->id;
                          });
                          for (auto* target : worn(kind)) {
                              // The cast gives null for items without tiers. Those, and pieces at
                              // their highest level, end up without a next tier and are skipped.
                              const auto* row = dynamic_cast<const TierItemDataBase*>(data.GetItemData(target->id));
                              const auto* next =
                                  row && row->level < row->max_level ? data.GetNextTierItemToTargetItem(*row) : nullptr;
                              if (!next || target->reinforcementlevel) continue;
                              Bench bench{.target = target};
                              // What the piece still lacks for the next tier. With 100 needed and
                              // 30 gathered, 70 are missing; spare pieces worth 40 each bring that
                              // to 30 and then to -10, so two are used.
                              double missing = next->target_eveloution_exp_min - target->exp;
                              for (auto more = spare.rbegin();
                                   more != spare.rend() && (missing > 0 || bench.materials.empty()); ++more) {
                                  // Spare pieces are taken from the back of the list. At least one
                                  // goes in even if nothing is missing, since the work below needs
                                  // a material.
                                  bench.materials.push_back({*more, 1});
                                  missing -= data.GetEvolutionItemExpTargetItem((*more)->id, (*more)->level);
                              }
                              // If the spare pieces do not suffice, nothing has been spent: the
                              // next target starts with an empty bench and the whole list.
                              if (missing <= 0 && !bench.materials.empty()) return work(bench, "EvolutionButton");
                          }
                      }
                      return {};
                  },
                  20};

// The values are positions in the forge's menu, so Furnace is 3 and Pieces is 4. A new page must
// keep to the menu's order.
enum Page { Dismantling = 2, Furnace, Pieces };

// The piece is only the way in: the forge is reached through the reinforce button on its card, and
// then the page is changed. It must therefore be something owned.
Errand openPage(Page page, const UserDetailItemData& anyGear) {
    Errand errand = openItem(anyGear);
    errand.push_back(touch(itemCard, "ReinforceButton"));
    errand.push_back(touch(forgeScreen, "MenuPanel", page));
    return errand;
}

const Rule dismantle{"dismantle",
                     []() -> Errand {
                         constexpr int roomToKeep = 30;
                         constexpr size_t mostAtOnce = 60;
                         for (int tab = 0; tab < int(std::size(kinds)); tab++) {
                             // Dismantles only when 30 or fewer places are free, and takes the
                             // first kind that is this full.
                             if (items().GetItenInventoryAvailableQuantity(kinds[tab]) > roomToKeep) continue;
                             auto spare = forge::spareThings(kinds[tab]);
                             if (spare.empty()) continue;
                             // Only ever shortens the list: 150 pieces become 60, 20 stay 20. The
                             // rest can wait for a later errand.
                             spare.resize(std::min(spare.size(), mostAtOnce));
                             // The first piece exists, because an empty list was skipped above.
                             Errand errand = openPage(Dismantling, *spare.front());
                             errand.push_back(touch(forgeScreen, "TabList", tab));
                             for (auto* item : spare) errand.push_back(touchOwned(forgeScreen, *item));
                             errand.push_back(touch(forgeScreen, "WorkButton"));
                             errand.push_back(confirm());
                             return errand;
                         }
                         return {};
                     },
                     30};

// The points pay for whole stones only, and the free places for stones limit the number. At a cost
// of 100, 250 points make 2 stones, or 1 if a single place is left.
int stonesToMake() {
    return std::min<int>(
        game().UserManager()->m_UserItemData.item_decomposition_point / forge::stoneMakings.back().cost,
        items().GetItenInventoryAvailableQuantity(IT_MAGIC_STONE));
}

const Rule makeStones{
    "make magic stones",
    []() -> Errand {
        // A worn piece is needed although it is not used up, because its card is the way into the
        // forge.
        if (stonesToMake() < 1 || worn(IT_EQUIPMENT).empty()) return {};
        Errand errand = openPage(Dismantling, *worn(IT_EQUIPMENT).front());
        // The choice returns to the cheapest after each stone.
        for (int stones = stonesToMake(); stones > 0; stones--)
            errand.insert(errand.end(), {touch(forgeScreen, "StoneMaking/Choices", int(forge::stoneMakings.size()) - 1),
                                         touch(forgeScreen, "MakeButton")});
        // The number of stones is fixed when the errand is planned; each takes its own choice and
        // its own touch.
        return errand;
    },
    60};

/// The best spare piece may come out as one for a slot that is behind.
const Rule melt{"melt a spare piece",
                []() -> Errand {
                    const auto spare = forge::spareThings(IT_EQUIPMENT);
                    if (spare.empty() || !forge::furnaceFuel().isAffordable() ||
                        !items().CheckAddableItemInInvetory(IT_EQUIPMENT, 1))
                        return {};
                    // An empty list has been ruled out above, so there is a best piece. It opens
                    // the forge and is then the one melted.
                    const UserDetailItemData& best = **std::ranges::max_element(spare, {}, &UserDetailItemData::level);
                    Errand errand = openPage(Furnace, best);
                    errand.insert(errand.end(), {touchOwned(forgeScreen, best), touch(forgeScreen, "WorkButton")});
                    return errand;
                },
                1800};

const Rule combinePieces{"combine pieces",
                         []() -> Errand {
                             const auto stacks = pieceSynthesis()->list(IT_NONE);
                             // Looks for the first stack that suffices on its own; pieces from
                             // different stacks are not added up.
                             const auto enough = std::ranges::find_if(
                                 stacks, [](auto* stack) { return stack->count >= forge::piecesForAnItem; });
                             if (enough == stacks.end() || worn(IT_EQUIPMENT).empty() ||
                                 !items().CheckAddableItemInInvetory(IT_EQUIPMENT, 1))
                                 return {};
                             Errand errand = openPage(Pieces, *worn(IT_EQUIPMENT).front());
                             errand.push_back(touch(forgeScreen, "Products/Content", 0));
                             // Repeats the same touch, once for each piece that the item takes,
                             // all on the one stack.
                             errand.insert(errand.end(), forge::piecesForAnItem, touchOwned(forgeScreen, **enough));
                             errand.push_back(touch(forgeScreen, "WorkButton"));
                             return errand;
                         },
                         1800};

}  // namespace
}  // namespace bot
