#pragma once
#include <memory>
#include <optional>
#include <string>

#include "data/item_ids.h"
#include "data/items.h"
#include "items/purchase/cost.h"
#include "save/owned_items.h"
#include "ui/shared/enhance_result_panel.h"

/// What the player has put on the anvil.
struct Bench {
    struct Put {
        UserDetailItemData* item;
        int count;
    };
    UserDetailReinforceableItem* target = nullptr;  ///< the item to upgrade, if the work has one
    const ItemDataBase* product = nullptr;          ///< what is to be made, where the player chooses it
    std::vector<Put> materials;
    /// Set by Fill, until the next touch on a card: the evolution EXP of the materials that were there before.
    std::optional<double> expBeforeFill;

    int amount() const;
    /// The evolution EXP that the materials give.
    double CalcuSelecteItemExpectedExp() const;
};

/// What the work panel shows of a bench before the work is done.
struct ForgePreview {
    struct Side {
        const ItemDataBase* item = nullptr;
        std::string badge;
        const UserDetailItemData* record = nullptr;  ///< shown as the player owns it
    };
    Side before, after;
    bool bothAreInputs = false;  ///< a plus stands between the sides, not an arrow
    std::string text;
    std::string note;   ///< the tier, the chance of success, or that the item is at its last level
    double gauge = -1;  ///< from 0 to 1; negative: no gauge
    std::string start;  ///< the value at the gauge's left end
    int needed = 1;     ///< how many materials the work takes at least
    int slots = 0;      ///< how many places for materials are drawn
    std::vector<StatComparison> rows;
    bool isLast = false;           ///< the item is at its maximum
    const char* action = nullptr;  ///< what the work button says instead of the page's word
};

/// One kind of work at the forge. A new one is a class like those in this folder and a row of the forge's pages.
class ForgeWork {
  public:
    virtual ~ForgeWork() = default;

    std::vector<EITEM_TYPE> kinds;  ///< the tabs of the list
    bool hasTarget = false;         ///< the first item touched is the target, the others are materials
    const char* nothingToFill = "재료 아이템이 부족합니다.";
    bool stacks = false;  ///< several of a stack can be put in

    virtual std::vector<UserDetailItemData*> list(EITEM_TYPE kind) const;
    /// Why an item cannot be added; null if it can. An empty text refuses it silently.
    virtual const char* whyNot(const Bench& bench, const UserDetailItemData& more) const = 0;
    /// Whether the Fill button takes this as well.
    virtual bool fills(const Bench&, const UserDetailItemData&) const { return false; }
    virtual ForgePreview preview(const Bench& bench) const = 0;
    /// Does the work. Returns the refusal, or "".
    virtual std::string work(const Bench& bench) const = 0;
};

/// The five kinds of work.
std::unique_ptr<ForgeWork> evolution(), reinforcement(), decomposition(), blastFurnace(), pieceSynthesis();

namespace forge {
constexpr int piecesForAnItem = 30;
inline Cost furnaceFuel() { return Cost::item(itemId::furnaceFuel, 1); }

/// What lies on the bench, as a price.
Cost materialsOf(const Bench& bench);
/// Numbers before and after, for the screen and for the result.
std::vector<StatComparison> compare(const TierItemDataBase& item, double bonus, const TierItemDataBase* next,
                                    double nextBonus);

/// The owned items that are no better than what is worn in their slot.
std::vector<UserDetailItemData*> spareThings(EITEM_TYPE kind);

/// The decomposition points of items; a higher tier gives more.
struct Points {
    int least, below;
};
Points pointsOf(const UserDetailItemData& item);
/// Removes the items and grants their points.
void decompose(const std::vector<UserDetailItemData*>& items);

/// What a magic stone costs in points, and how likely each rating is.
struct StoneMaking {
    int cost;
    std::vector<float> percents;
};
extern const std::vector<StoneMaking> stoneMakings;
/// None when there are too few points.
const ItemDataBase* makeStone(const StoneMaking& making);
}  // namespace forge
