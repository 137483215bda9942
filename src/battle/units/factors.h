#pragma once
// How the fight reads the modifier registry.
#include "data/monsters.h"
#include "data/numerical.h"

inline double percentOf(const NumericalCalculator& calculator) { return calculator.m_fMultiplyNumerical; }
/// 1.25 for 25 percent. Increases multiply by it, reductions divide by it.
inline double factorOf(double percent) { return (percent + 100) * 0.01; }
inline double factorOf(const NumericalCalculator& calculator) { return factorOf(percentOf(calculator)); }

/// The calculators that count against the monsters of one kingdom.
struct KingdomCalculators {
    NumericalCalculator &additionalDamage, &damageReduction;
};
/// Any tribe but `MTT_NONE`.
KingdomCalculators calculatorsOf(EMONSTER_TRIBE_TYPE tribe, NumericalControlManager& all);

/// How many times as fast the hero and the fairy attack right now: 1 outside a fever.
double feverSpeed(const NumericalControlManager& all);
/// 2 while the saved damage buff runs, else 1.
double damageBuffFactor();
bool isFeverOn();
/// What a fever adds to the hero's damage and to her attack speed before any bonus, in percent.
constexpr double feverPercent = 33;
