// The mailbox, a look at the ranking, and a word in the chat.
#include "bot/rules.h"
#include "core/game_manager.h"
#include "online/mailbox/post_manager.h"
#include "save/user_manager.h"

namespace bot {
namespace {

/// A local letter is left alone: it is there because the bag is full.
bool letterWaits() {
    return std::ranges::any_of(game().PostManager()->servicePosts(),
                               [](const PostData& post) { return !rewardsOf(post).empty(); });
}

const Rule mail{"claim a letter",
                []() -> Errand {
                    if (!letterWaits()) return {};
                    return {menu("UIMailButton"), touch("UIPostPopup", "Status/ReceiveButton")};
                },
                60};

const Rule ranking{"look at the ranking",
                   []() -> Errand {
                       if (!game().UserManager()->isOnline() || !cleared("Achievements")) return {};
                       return {menu("UIRank"), touch("UIRankingPopup", "RefrashButton")};
                   },
                   3600};

const Rule greeting{"say hello",
                    []() -> Errand {
                        if (!cleared("Achievements")) return {};
                        return {menu("UIChatMessage/Content"),
                                touch("UIChatMessagePopup", "InputField").thenType("Hello!"),
                                touch("UIChatMessagePopup", "SendButton")};
                    },
                    12 * 3600};

}  // namespace
}  // namespace bot
