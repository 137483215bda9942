/*
 * Checks how named modifiers change a number, first on one calculator and then through the
 * registry that holds many. A calculator keeps one amount per name and operator. The registry's
 * put() ties a list of bonuses to a source, and statsChanged reports as bit flags whose stats must
 * be worked out again.
 */
#include "data/numerical.h"

using enum EOPERATOR_TYPE;
using Registry = NumericalControlManager;

TEST(Numerical, AModifierNameIsUniquePerOperator) {
    NumericalCalculator gold;
    EXPECT_EQ(gold.GetCalculateValue(200), 200);
    // Percentages are summed before use and flat amounts come after: 200 * (1 + 0.25 - 0.30) + 5 =
    // 195. A second A under the same operator replaces the first, while A with plus is separate.
    // OT_NONE has no effect.
    struct {
        const char* name;
        double amount;
        EOPERATOR_TYPE how;
        double result;
    } steps[] = {{"A", 10, OT_MULTIPLY, 220}, {"A", 25, OT_MULTIPLY, 250}, {"A", 5, OT_PLUS, 255},
                 {"B", 30, OT_DIVISION, 195}, {"B", 15, OT_MINUS, 180},    {"C", 99, OT_NONE, 180}};
    for (auto& step : steps) {
        gold.AddNumerical(step.name, step.amount, step.how);
        EXPECT_DOUBLE_EQ(gold.GetCalculateValue(200), step.result) << step.name << step.amount;
    }
    gold.RemoveNumerical("A", OT_PLUS);
    // Removing an unknown name is allowed and changes nothing.
    gold.RemoveNumerical("nobody", OT_MULTIPLY);
    EXPECT_DOUBLE_EQ(gold.GetCalculateValue(200), 175);
}

TEST(Numerical, ASourceReplacesItsBonusesTogetherAndReportsTheAffectedUnits) {
    Registry registry;
    registry.Init();
    EXPECT_EQ(registry.m_IncreaseGameSpeed.m_fMultiplyNumerical, 20);
    int told = 0;
    registry.statsChanged.add(&registry, [&](int whose) { told = whose; });

    // Names a calculator without being tied to a registry; calling it with one gives the actual
    // calculator.
    const CalculatorName dodge = calculator<&Registry::m_PlayerStatus, ESTATUS_TYPE::ST_DODGE_RATE>;
    const CalculatorName fairy = calculator<&Registry::m_FairyAllStatus>;
    // Two entries of one source for the same calculator add up to 15 instead of replacing each
    // other.
    registry.put("formation", {{dodge(registry), 10}, {dodge(registry), 5}, {registry.m_GoldAmount, 7, OT_PLUS}});
    EXPECT_EQ(registry.m_PlayerStatus[ESTATUS_TYPE::ST_DODGE_RATE].m_fMultiplyNumerical, 15);
    EXPECT_EQ(registry.m_PlayerStatus[ESTATUS_TYPE::ST_HIT_RATE].m_fMultiplyNumerical, 0);
    EXPECT_EQ(registry.m_GoldAmount.m_fPlusNumerical, 7);
    EXPECT_EQ(told, StatsOf::hero | StatsOf::party);

    registry.put("formation", {{fairy(registry), 3}});
    // The report covers hero and party, who lose bonuses, as well as the fairy, who gains one.
    EXPECT_EQ(told, StatsOf::allies);
    EXPECT_EQ(dodge(registry).m_fMultiplyNumerical, 0);
    EXPECT_EQ(registry.m_GoldAmount.m_fPlusNumerical, 0);
    registry.withdraw("formation");
    EXPECT_EQ(told, StatsOf::fairy);
    EXPECT_EQ(fairy(registry).m_fMultiplyNumerical, 0);

    registry.m_PlayerStatus[ESTATUS_TYPE::ST_NONE].AddNumerical("nothing", 1, OT_PLUS);  // goes nowhere, harms nobody
}
