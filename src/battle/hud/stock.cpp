/*
 * Fills the pool up to the count from the settings, then hides every copy so that all start out
 * free.
 */
#include "battle/hud/stock.h"

#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(Stock);

void Stock::settings(Settings& s) { s("count", count_); }

void Stock::onCreated() {
    // Needs a first child to copy. A copy that fails ends the loop, which would otherwise never
    // reach the count.
    while (int(node().children().size()) < count_ && copyOf(*node().children().front(), node())) {
    }
    releaseAll();
}

void Stock::releaseAll() {
    for (Node* one : node().children()) one->hide();
}
