// Gifts, their rewards, the stories and memory awakening.
#include "bot/rules.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/own_characters.h"
#include "engine/input/touchable.h"
#include "favorability/memory_circle.h"
#include "favorability/ui_favorability_story_card.h"
#include "growth/level_up.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

constexpr const char* screen = "UIFavorabilityPopup";

/// Opens a tab for the first of the six for whom `wanted` has steps.
Errand visit(const char* tab, Errand (*wanted)(const CharacterData&)) {
    if (!cleared("favorability")) return {};
    // The index serves twice: it picks the character and the entry in the select menu, so the ids
    // must follow the menu's order.
    for (int i = 0; i < int(std::size(ownCharacterIds)); i++) {
        const CharacterData* who = game().DataManager()->GetCharacterData(ownCharacterIds[i]);
        // Characters without data or still at level 0 are passed over before `wanted` sees them.
        Errand errand = who && levelUp::levelOf(*who) > 0 ? wanted(*who) : Errand{};
        if (errand.empty()) continue;
        // The way to the tab goes in front, so `wanted` returns only the steps that are taken
        // there.
        errand.insert(errand.begin(),
                      {menu("CharacterButton"), touch("UICharacterTotalPopup", "CharacterSelectMenu", i),
                       touch("UICharacterTotalPopup", "Menu", 0),  // other tabs cover the heart
                       touch("UICharacterTotalPopup", "FavorabilitySwitchButton"), touch(screen, tab)});
        return errand;
    }
    return {};
}

/// A few pieces of a favourite good; the rest of the cargo is for trade.
const Rule gifts{"give gifts",
                 [] {
                     return visit("GiftTab", [](const CharacterData& who) -> Errand {
                         const Friendship mine(who);
                         const auto cargo = Friendship::cargo();
                         const auto liked =
                             std::ranges::find_if(cargo, [&](auto& gift) { return mine.isFavourite(*gift.good); });
                         // Checked before the iterator is used: with no favourite in the cargo
                         // there is nothing to touch.
                         if (mine.isComplete() || liked == cargo.end()) return {};
                         // The place in the cargo is used as the place in the list. At 60 frames
                         // per second the hold lasts about 108 frames.
                         return {touch(screen, "ItemList/Content", int(liked - cargo.begin())).heldFor(1.8f),
                                 touch(screen, "GiveButton")};
                     });
                 },
                 600};

const Rule rewards{
    "claim favorability rewards",
    [] {
        return visit("RewardTab", [](const CharacterData& who) -> Errand {
            // The errand keeps this condition after the call has returned. The reference stays
            // valid because it leads to the data manager's entry, not to a local.
            auto waits = [&who] { return Friendship(who).hasRewardWaiting(); };
            // Looked up anew for every tap, as the claimed button loses its turn to the next one
            // with a visible red dot. Null makes the tap fail, and the step then waits.
            auto button = []() -> Node* {
                for (auto* widget :
                     findControl(screen, "FavorabilityReward/LeftPanel/RewardPanel")->all<engine::Touchable>())
                    if (Node& node = widget->node();
                        node.name == "ReceiveButton" && node.parent()->find("UIRedDot")->isVisible())
                        return &node;
                return nullptr;
            };
            // One condition decides both whether to go and when to stop, so a single visit claims
            // all that waits.
            return waits() ? Errand{touch("a favorability reward", button).repeatWhile(waits)} : Errand{};
        });
    },
    60};

const Rule stories{"read favorability stories",
                   [] {
                       return visit("StoryTab", [](const CharacterData& who) -> Errand {
                           // Runs only when its step is reached, by which time the tab has been
                           // opened. At planning time the story panel need not be there.
                           auto card = []() -> Node* {
                               for (Node* one : findControl(screen, "StoryPanel")->children())
                                   if (one->find("TopPanel/UIRedDot")->isVisible()) return one;
                               return nullptr;
                           };
                           // Whether to go is read from the friendship, not from the screen. Each
                           // errand opens one story.
                           return UIFavorabilityStoryCard::anyUnread(Friendship(who)) ? Errand{touch("a story", card)}
                                                                                      : Errand{};
                       });
                   },
                   60};

const Rule awakening{
    "awaken a memory",
    [] {
        return visit("AwakeningTab", [](const CharacterData& who) -> Errand {
            MemoryCircle circle;
            circle.bind(who);
            constexpr double clicks = 60;
            // Starts only if the pieces owned add up to a sure success: at 5 per piece, 20 are
            // needed. The gold must cover sixty times the cost of a piece, even if fewer are used.
            const bool canFill =
                circle.row(1) && float(circle.ownedPieces()) * circle.row()->probability_per_piece >= 100 &&
                Cost::goods(EGOODS_TYPE::GT_GOLD, clicks * circle.row()->cost_per_piece).isAffordable();
            if (!cleared("memory awakening") || !canFill) return {};
            // The circle is captured by value, since the local one ends with this call while the
            // condition is still asked before each tap.
            return {touch(screen, "MagicCircle/Item/Content").repeatWhile([circle] { return !circle.isFull(); }),
                    touch(screen, "AwakenButton")};
        });
    },
    600};

// The finger taps the first touchable thing below the panel, which makes this the first answer.
const Reflex firstAnswer{"SubPopupPanel", "UINarrationPopup/Contents/SelectPanel"};

}  // namespace
}  // namespace bot
