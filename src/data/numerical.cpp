#include "data/numerical.h"

#include "core/game_manager.h"
#include "engine/scene/kinds.h"

COMPONENT(NumericalControlManager);
MANAGER(NumericalControlManager, "NumericalControlManager");

void NumericalCalculator::AddNumerical(const std::string& name, double value, EOPERATOR_TYPE how) {
    std::erase_if(m_CurNumericalList, [&](auto& entry) { return entry.name == name && entry.how == how; });
    m_CurNumericalList.push_back({name, value, how});
    CalculateNumerical();
}

void NumericalCalculator::RemoveNumerical(const std::string& name, EOPERATOR_TYPE how) {
    std::erase_if(m_CurNumericalList, [&](auto& entry) { return entry.name == name && entry.how == how; });
    CalculateNumerical();
}

void NumericalCalculator::RemoveContainsString(const std::string& text) {
    std::erase_if(m_CurNumericalList, [&](auto& entry) { return entry.name.find(text) != std::string::npos; });
    CalculateNumerical();
}

double NumericalCalculator::ExistNumerical(const std::string& name, EOPERATOR_TYPE how) const {
    for (auto& entry : m_CurNumericalList)
        if (entry.name == name && entry.how == how) return entry.amount;
    return 0;
}

void NumericalCalculator::CalculateNumerical() {
    m_fPlusNumerical = m_fMultiplyNumerical = 0;
    for (auto& entry : m_CurNumericalList) {
        if (entry.how == EOPERATOR_TYPE::OT_PLUS) m_fPlusNumerical += entry.amount;
        if (entry.how == EOPERATOR_TYPE::OT_MINUS) m_fPlusNumerical -= entry.amount;
        if (entry.how == EOPERATOR_TYPE::OT_MULTIPLY) m_fMultiplyNumerical += entry.amount;
        if (entry.how == EOPERATOR_TYPE::OT_DIVISION) m_fMultiplyNumerical -= entry.amount;
    }
}

NumericalControlManager::NumericalControlManager() {
    m_IncreaseGameSpeed.AddNumerical("Init", 20, EOPERATOR_TYPE::OT_MULTIPLY);
}

void NumericalControlManager::put(const std::string& source, const std::vector<Bonus>& bonuses) {
    int changed = StatsOf::nobody;
    for (auto [calculator, how] : sources_[source]) {
        calculator->RemoveNumerical(source, how);
        changed |= calculator->whose;
    }
    sources_.erase(source);
    for (const Bonus& bonus : bonuses) {
        // Two rows of one source on the same calculator count both.
        double amount = bonus.calculator.ExistNumerical(source, bonus.how) + bonus.amount;
        bonus.calculator.AddNumerical(source, amount, bonus.how);
        sources_[source].push_back({&bonus.calculator, bonus.how});
        changed |= bonus.calculator.whose;
    }
    if (changed) statsChanged(changed);
}
