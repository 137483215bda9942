// Stone synthesis, alchemy, slot transcendence, the costume reroll and the library.
#include "bot/items.h"
#include "bot/town.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "upgrades/alchemy/alchemy_recipe.h"
#include "upgrades/slots/slot_transcendence.h"

namespace bot {
namespace {

using enum ERATING_TYPE;

ItemManager& items() { return *game().ItemManager(); }

const Rule combine{
    "combine magic stones",
    []() -> Errand {
        constexpr size_t manySpare = 12;
        constexpr const char *screen = "UIMagicStonePopup", *choice = "UIMagicStoneSynthesizePopup";
        if (!cleared("Legendary Magic Stone") || items().spareMagicStones(RT_NONE).size() < manySpare) return {};
        Errand errand{menu("MagicStoneButton"), touch(screen, "SynthesisTab"), touch(screen, "AutoSynthesizeButton")};
        // The errand has three steps here. If no rating adds a fourth, none has three spare
        // stones, and the errand is dropped instead of opening the popup for nothing.
        const size_t withoutRatings = errand.size();
        // The value of the rating is also the index of its button, so the enumeration and the
        // screen must keep the same order.
        for (ERATING_TYPE rating : {RT_D, RT_C, RT_B, RT_A})
            if (items().spareMagicStones(rating).size() >= 3) errand.push_back(touch(choice, "Ratings", int(rating)));
        if (errand.size() == withoutRatings) return {};
        errand.push_back(touch(choice, "ConfirmButton"));
        // Keeps the errand from ending while the panel is shown. The lambda can use screen without
        // a capture because it is a constant expression.
        errand.push_back(waitWhile([] { return findControl(screen, "DisplayPanel")->isVisible(); }, 60));
        return errand;
    },
    120};

const Rule alchemy{
    "visit the alchemist",
    []() -> Errand {
        constexpr const char* screen = "UIAlchemyPopup";
        if (!cleared("Demon King Cards and Alchemy")) return {};
        // Tab 0 makes magic stones and tab 1 cards. The cards get their turn only when the first
        // recipe is not possible or fewer than ten stones are available.
        for (int tab : {0, 1}) {
            const AlchemyRecipe& recipe = AlchemyRecipe::all()[size_t(tab)];
            const auto made = tab == 0 ? EITEM_TYPE::IT_MAGIC_STONE : EITEM_TYPE::IT_DEMONSOLDIER_CARD;
            if (!recipe.batch(1, nullptr).isPossible() || items().GetItenInventoryAvailableQuantity(made) < 10)
                continue;
            Errand errand = enterHouse(screen);
            errand.insert(errand.end(),
                          {touch(screen, "TabList", tab), touch(screen, "Batch1/AmountButton"), confirm()});
            // Each reward button is touched until its step has nothing left to claim. The recipe
            // is captured by reference, so the list it lies in must outlive the errand; the step
            // number is copied, as the loop variable is gone by then.
            for (int step = 0; step < 3; step++)
                errand.push_back(
                    touch(screen, "Step" + std::to_string(step) + "/RewardButton").repeatWhile([&recipe, step] {
                        return recipe.canClaim(step);
                    }));
            return errand;
        }
        return {};
    },
    300};

/// The lowest slot, reached through the card of the weapon.
const Rule transcend{
    "transcend a slot",
    []() -> Errand {
        using namespace slotTranscendence;
        const UserDetailItemData* weapon = game().UserManager()->worn({heroId, EITEM_TYPE::IT_EQUIPMENT, 0});
        // An equal level does not replace an earlier slot: levels 3, 2 and 2 choose slot 1.
        int lowest = 0;
        for (int slot = 1; slot < slots; slot++)
            if (levelOf(ETRANSCENDANCE_TYPE(slot)) < levelOf(ETRANSCENDANCE_TYPE(lowest))) lowest = slot;
        // Serves both as the test for planning and as the condition of the repeated touch. The
        // level is fixed at planning, so the touches go on while the slot stays on it and the
        // price can be paid, and stop once it has risen. Without a row for the next level nothing
        // is tried.
        auto possible = [lowest, level = levelOf(ETRANSCENDANCE_TYPE(lowest))] {
            return levelOf(ETRANSCENDANCE_TYPE(lowest)) == level && rowOf(level + 1) &&
                   priceOf(*rowOf(level)).isAffordable();
        };
        if (!cleared("Slot Transcendence") || !weapon || !possible()) return {};
        Errand errand = openItem(*weapon);
        errand.insert(errand.end(), {touch("UIItemInformationPopup", "SlotTranscendanceButton"),
                                     touch("UIReinforcePopup", "Slots", lowest),
                                     touch("UIReinforcePopup", "TranscendanceButton").repeatWhile(possible)});
        return errand;
    },
    60};

const Rule reroll{
    "reroll a costume",
    []() -> Errand {
        constexpr int goodEnough = 4;
        if (!Cost::item(itemId::magicCube, 1).isAffordable()) return {};
        for (const UserDetailItemData* owned : items().GetUserDetailItemInInventory(EITEM_TYPE::IT_COSTUME)) {
            // A value of 3 is rerolled and 4 is kept. The cast relies on the inventory having been
            // asked for costumes only.
            if (static_cast<const UserDetailCostumeData*>(owned)->value >= goodEnough) continue;
            // One reroll an errand. The next search begins at the front again, so a costume can
            // come up repeatedly until its value is good enough.
            Errand errand = openItem(*owned);
            errand.insert(errand.end(), {touch("UIItemInformationPopup", "CostumeEmpowermentButton"),
                                         touch("UICostumeStatusResetPopup", "ChangeButton"), confirm()});
            return errand;
        }
        return {};
    },
    600};

// Rests for a day, 86400 seconds, after an errand.
const Rule library{"look at the library",
                   []() -> Errand {
                       if (!cleared("library")) return {};
                       Errand errand = enterHouse("UIEncyclopediaPopup");
                       errand.push_back(touch("UIEncyclopediaPopup", "EquipmentTab"));
                       return errand;
                   },
                   86400};

}  // namespace
}  // namespace bot
