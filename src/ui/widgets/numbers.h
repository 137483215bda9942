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

/// At most two decimals, and no zeros behind them.
std::string plainNumber(double value);
/// "12.50": with exactly so many decimals.
std::string withDecimals(double value, int decimals);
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
