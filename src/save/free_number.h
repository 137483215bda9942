#pragma once
#include "engine/base/random.h"

/// A random unused number among the `count` numbers from `first`. If all of those are taken, the next one after them.
template <class Taken> int freeNumber(int first, int count, Taken taken) {
    const int start = engine::dice().whole(0, count);
    for (int64_t i = 0;; i++) {
        int number = first + int(i < count ? (start + i) % count : i);
        if (!taken(number)) return number;
    }
}
