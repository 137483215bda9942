/*
 * Turns numbers into the text that screens show. `withDecimals` rounds for the plain and percent
 * forms, `numberText` picks the form by measure, and the texts for changes build on it.
 */
#include "ui/widgets/numbers.h"

#include "core/language_manager.h"
#include "core/utils.h"

std::string withDecimals(double value, int decimals) {
    char text[64];
    std::snprintf(text, sizeof text, "%.*f", decimals, value);
    return text;
}

std::string exactPercent(double value, int decimals) { return withDecimals(value, decimals) + '%'; }

// Trailing zeros go first, then a bare point: 12.50 becomes "12.5", and 3 goes from "3.00" through
// "3." to "3". A tiny negative such as -0.001 rounds to "-0.00", is cut to "-0" and ends as "0".
std::string plainNumber(double value) {
    std::string number = withDecimals(value);
    number.erase(number.find_last_not_of('0') + 1);
    if (number.back() == '.') number.pop_back();
    return number == "-0" ? "0" : number;
}

std::string numberText(double value, Measure measure) {
    switch (measure) {
        case Measure::Amount: return UtilsClass::DoubleToString(value);
        case Measure::Seconds: return plainNumber(value) + nameOf("name_sec");
        case Measure::Percent: return plainNumber(value) + '%';
    }
    return "";
}

// Adds just the plus; a minus is left to `numberText`, and zero gets no plus.
std::string changeText(double change, Measure measure) { return (change > 0 ? "+" : "") + numberText(change, measure); }

std::string gainTag(const std::string& change) { return "<color=#9BFA46>(" + change + ")</color>"; }

std::string numberWithChange(double value, double change, Measure measure) {
    const std::string number = numberText(value, measure);
    // Half a point of strength has no text.
    if (change == 0 || (measure == Measure::Amount && std::abs(change) < 1)) return number;
    return number + " " + gainTag(changeText(change, measure));
}

std::string outOf(int count, int most) { return std::to_string(count) + " / " + std::to_string(most); }
std::string twoDigits(int number) { return (number >= 0 && number < 10 ? "0" : "") + std::to_string(number); }
