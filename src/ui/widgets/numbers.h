#pragma once
#include <string>

#include "data/enums.h"

/// What a number on a screen counts, and so how it is written.
enum class Measure {
    Amount,   ///< "1.500 A"
    Seconds,  ///< "1.25s"
    Percent,  ///< "12.5%"
};
constexpr Measure measureOf(ENUMBER_TYPE type) {
    return type == ENUMBER_TYPE::NT_PERCENT ? Measure::Percent : Measure::Amount;
}
constexpr Measure measureOf(ESTATUS_TYPE type) {
    return type < ESTATUS_TYPE::ST_ATTACK_SPEED    ? Measure::Amount
           : type == ESTATUS_TYPE::ST_ATTACK_SPEED ? Measure::Seconds
                                                   : Measure::Percent;
}

/// Exactly that many decimals: "3.50".
std::string withDecimals(double value, int decimals = 2);
/// The same with a percent sign: "3.50%".
std::string exactPercent(double value, int decimals = 2);
/// At most two decimals, without trailing zeros.
std::string plainNumber(double value);
std::string numberText(double value, Measure measure);
/// "3 / 5"
std::string outOf(int count, int most);
/// "05"
std::string twoDigits(int number);
/// "+980", "-12.5%"
std::string changeText(double change, Measure measure);
/// In brackets and in the colour of a gain, for texts with tags.
std::string gainTag(const std::string& change);
/// The number, and behind it what it gained or lost, for texts with tags.
std::string numberWithChange(double value, double change, Measure measure);
