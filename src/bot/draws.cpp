// The draw store.
#include "bot/rules.h"
#include "save/owned_items.h"
#include "save/user_item_data.h"
#include "stores/draws/draw.h"
#include "ui/navigation.h"
#include "ui/widgets/content_lock.h"

using engine::Node;

namespace bot {
namespace {

constexpr const char* store = "UIItemBoxStorePopup";

/// What is free, then what there are tickets for, then rubies for the largest draw; from the box that grew least.
std::optional<Draw> nextDraw() {
    // Free places that a draw must leave room for, so that its drops fit.
    constexpr int roomForDrops = 40;
    std::vector<const DrawBox*> boxes;
    for (const DrawBox& box : DrawBox::all()) {
        // A box's position in the list is also its tab's position in the menu. The rules below use
        // the same index to touch the tab, so the two orders must agree.
        const auto* lock =
            findControl(store, "MenuPanel")->children()[size_t(&box - DrawBox::all().data())]->get<ContentLock>();
        const bool open =
            !lock || lock->m_strUnLockMainQuestKeyword.empty() || cleared(lock->m_strUnLockMainQuestKeyword);
        // Boxes without a record are dropped here, because the sort below reads the record
        // unchecked.
        if (open && box.row() && box.record()) boxes.push_back(&box);
    }
    // Stable, so boxes with equal experience keep the order of the store.
    std::stable_sort(boxes.begin(), boxes.end(), [](auto* a, auto* b) { return a->record()->exp < b->record()->exp; });
    // The option is the outer loop: a lesser choice is considered only after every open box has
    // been tried with the better one.
    for (int option : {0, 3, 2, 1})
        for (const DrawBox* box : boxes) {
            const Draw draw{box, option};
            const bool takesRuby =
                draw.price().count > 0 && draw.price().itemDataBase->item_type == EITEM_TYPE::IT_GOODS;
            // Rubies are spent on the last option alone; the smaller ones pass only when free or
            // paid with tickets.
            if (takesRuby && option != Draw::options - 1) continue;
            if (!draw.rests() && draw.isAffordable() && draw.hasRoom(roomForDrops)) return draw;
        }
    return {};
}

const Rule draw{
    "draw", []() -> Errand {
        if (!cleared("equipment draw")) return {};
        const std::optional<Draw> next = nextDraw();
        if (!next) return {};
        Errand errand{menu("PickButton"), touch(store, "MenuPanel", int(next->box - DrawBox::all().data())),
                      touch(store, "Cards/" + std::to_string(next->option) + "/PurchaseButton")};
        // Only a draw that costs something is followed by a question to confirm.
        if (!next->isFree()) errand.push_back(confirm());
        // While this step waits, the reflexes at the end of the file skip and close the panel.
        errand.push_back(waitWhile([] { return findControl(store, "ItemBoxStoreRewardPanel")->isVisible(); }, 60));
        return errand;
    }};

const Rule levelRewards{"claim a box's level reward",
                        []() -> Errand {
                            if (!cleared("equipment draw")) return {};
                            const auto& boxes = DrawBox::all();
                            // Takes the first box with a reward; further ones are left for later
                            // plans.
                            const auto box = std::ranges::find_if(boxes, &DrawBox::hasLevelRewardWaiting);
                            if (box == boxes.end()) return {};
                            return {menu("PickButton"), touch(store, "MenuPanel", int(box - boxes.begin())),
                                    touch(store, "LevelButton"), touch(store, "ReceiveButton")};
                        },
                        60};

// They have no condition, so a panel left open by an abandoned errand is closed too.
const Reflex always[] = {
    {store, "ItemBoxStoreRewardPanel/Footer/Buttons/CloseButton"},
    {store, "ItemBoxStoreRewardPanel/SkipButton"},
    {store, "ItemBoxStoreRewardPanel/TouchPanel"},
};

}  // namespace
}  // namespace bot
