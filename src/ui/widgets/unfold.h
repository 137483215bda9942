#pragma once
#include "engine/base/curve.h"
#include "engine/tree/node.h"
#include "engine/tree/timeline.h"

/// Unfolds a banner from its middle, holds it, and folds it away again.
struct Unfold {
    engine::Curve curve{"0:0 0.7:1.1 1:1"};  ///< its height scale while it unfolds
    float way = 0.5f, hold = 2;              ///< seconds

    engine::Timeline of(engine::Node& banner, std::function<void()> atFull = nullptr) const {
        auto stretch = [curve = curve, &banner](float t) { banner.setScale({1, curve.at(t)}); };
        engine::Timeline times;
        times.ramp(way, stretch).call(std::move(atFull)).wait(hold);
        times.ramp(way, [stretch](float t) { stretch(1 - t); });
        return times;
    }
};
