/*
 * Swings a miner's pick by rotating his node out and back. Mining starts a swing and OnMined fires
 * at its far point, where the pick lands; CanMining turns true again when the swing is over or
 * stopped.
 */
#include "world/guild/ui_minner.h"

#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(UIMinner);

void UIMinner::settings(Settings& s) {
    s("seconds", m_fPickLength);
    s("degrees", m_PickRotaion);
    s("stands-left", m_bIsLeftMinner);
}

void UIMinner::Mining() {
    // Drops a swing still under way, along with its pending OnMined, and starts from upright. With
    // 0.25 seconds each way, the hit comes after 0.25 and the end after 0.5.
    Release();
    node().show();
    Figure& figure = *node().get<Figure>();
    figure.play("mine");
    figure.queue("idle", true);
    const float degrees = m_bIsLeftMinner ? -m_PickRotaion : m_PickRotaion;
    swing_ = Timeline()
                 .ramp(m_fPickLength, [this, degrees](float t) { node().setRotation(degrees * t); })
                 .call([this] { OnMined(); })
                 .ramp(m_fPickLength, [this, degrees](float t) { node().setRotation(degrees * (1 - t)); })
                 .play(*this);
}

void UIMinner::Release() {
    swing_.stop();
    node().setRotation(0);
}
