#pragma once

/// Whether an essence or fairy skill raises a number that the game reads. The others keep their rows and ids, but are
/// neither drawn nor offered.
constexpr bool hasEffect(int id) {
    for (int withoutEffect : {330031, 503007, 503008, 505003, 505007, 505008})
        if (id == withoutEffect) return false;
    return true;
}
