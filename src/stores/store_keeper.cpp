/*
 * Plays the happy clip once for each touch or call of cheer(), then lets the looping idle clip
 * follow.
 */
#include "stores/store_keeper.h"

#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"

using namespace engine;

COMPONENT(StoreKeeper);

void StoreKeeper::onCreated() {
    node().need<Button>().clicked.add(this, [this] { cheer(); });
}

void StoreKeeper::cheer() {
    Figure& figure = *node().first<Figure>();
    figure.play("happy", false);
    figure.queue("idle", true);
}
