#pragma once
#include "engine/scene/build.h"
#include "engine/tree/node.h"

/// Shows one card per row below a parent, whose first child is the template; spare cards are hidden.
///
///     fill<UIItemCard>(*list, rewards, [](UIItemCard& card, const DropItemData& reward) { card.Setup(reward); });
template <class Card = engine::Node, class Rows, class Draw>
void fill(engine::Node& parent, const Rows& rows, Draw draw) {
    size_t used = 0;
    for (const auto& row : rows) {
        engine::Node* card = used < parent.children().size() ? parent.children()[used]
                             : used                          ? engine::copyOf(*parent.children().front(), parent)
                                                             : nullptr;
        if (!card) break;
        card->show();
        if constexpr (std::is_same_v<Card, engine::Node>) draw(*card, row);
        else draw(*card->get<Card>(), row);
        used++;
    }
    for (; used < parent.children().size(); used++) parent.children()[used]->hide();
}
