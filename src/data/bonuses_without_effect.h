#pragma once

/// Whether an essence, a magic stone or a fairy skill raises a number that the game reads. The others keep their rows
/// and ids, but are neither drawn nor offered.
constexpr bool hasEffect(int id) {
    for (int withoutEffect : {330031, 360003, 360004, 360010, 503007, 505001, 505003, 505007, 505008})
        if (id == withoutEffect) return false;
    return true;
}
