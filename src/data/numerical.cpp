/*
 * Keeps named modifiers in calculators and reduces them to two sums, one to add and one in
 * percentage points. Every change to a calculator's list ends by computing both sums anew, so
 * reading them costs no loop. The registry replaces a source's bonuses as a whole and then reports
 * the affected units in one event; changing a calculator directly raises none.
 */
#include "data/numerical.h"

#include "core/game_manager.h"
#include "data/rows.h"
#include "engine/scene/kinds.h"

COMPONENT(NumericalControlManager);
MANAGER(NumericalControlManager, "NumericalControlManager");

void NumericalCalculator::AddNumerical(const std::string& name, double value, EOPERATOR_TYPE how, ENUMBER_TYPE kind) {
    if (auto* known = ExistNumerical(name, how)) const_cast<NumericalClass*>(known)->m_fCurNumercal = value;
    else m_CurNumericalList.push_back({name, value, kind, how});
    CalculateNumerical();
}

void NumericalCalculator::RemoveNumerical(const std::string& name, EOPERATOR_TYPE how) {
    std::erase_if(m_CurNumericalList,
                  [&](auto& entry) { return entry.m_ManagedName == name && entry.m_eOperatorType == how; });
    CalculateNumerical();
}

void NumericalCalculator::RemoveContainsString(const std::string& text) {
    std::erase_if(m_CurNumericalList, [&](auto& entry) { return entry.m_ManagedName.find(text) != std::string::npos; });
    CalculateNumerical();
}

const NumericalClass* NumericalCalculator::ExistNumerical(const std::string& name, EOPERATOR_TYPE how) const {
    return first(m_CurNumericalList, &NumericalClass::m_ManagedName, name, &NumericalClass::m_eOperatorType, how);
}

void NumericalCalculator::SortingNumerical() {
    std::ranges::stable_sort(m_CurNumericalList, std::greater(), &NumericalClass::m_eOperatorType);
}

void NumericalCalculator::CalculateNumerical() {
    using enum EOPERATOR_TYPE;
    SortingNumerical();
    // The sums start from zero each time. A multiply of 20 and a division of 5 leave 15 points,
    // which turn a base of 200 into 230.
    m_fPlusNumerical = m_fMultiplyNumerical = 0;
    for (auto& [name, amount, kind, how] : m_CurNumericalList) {
        if (how == OT_PLUS) m_fPlusNumerical += amount;
        if (how == OT_MINUS) m_fPlusNumerical -= amount;
        if (how == OT_MULTIPLY) m_fMultiplyNumerical += amount;
        if (how == OT_DIVISION) m_fMultiplyNumerical -= amount;
    }
}

void NumericalControlManager::Init() { m_IncreaseGameSpeed.AddNumerical("Init", 20, EOPERATOR_TYPE::OT_MULTIPLY); }

void NumericalControlManager::put(const std::string& source, const std::vector<Bonus>& bonuses) {
    int changed = StatsOf::nobody;
    // Old amounts must go first, or the adding below would count them again.
    for (auto [calculator, how] : sources_[source]) {
        calculator->RemoveNumerical(source, how);
        changed |= calculator->whose;
    }
    sources_.erase(source);
    for (const Bonus& bonus : bonuses) {
        // Two rows of one source on the same calculator count both.
        const NumericalClass* earlier = bonus.calculator.ExistNumerical(source, bonus.how);
        // Adding replaces an amount, so the earlier one is included by hand: 10 and then 5 give
        // 15.
        bonus.calculator.AddNumerical(source, bonus.amount + (earlier ? earlier->m_fCurNumercal : 0), bonus.how);
        sources_[source].push_back({&bonus.calculator, bonus.how});
        changed |= bonus.calculator.whose;
    }
    if (changed) statsChanged(changed);
}
