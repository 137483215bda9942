/*
 * Shows one child of its node at a time and turns to the next once the summed frame time reaches
 * m_ChangeTimeLength.
 */
#include "scenery/unit_runner_effect.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

using namespace engine;

COMPONENT(UnitRunnerEffect);

void UnitRunnerEffect::settings(Settings& s) { s("every", m_ChangeTimeLength); }

void UnitRunnerEffect::turnTo(size_t page) {
    const auto& pages = node().children();
    // With 4 children, page 4 wraps to 0; the empty case avoids a modulo by zero.
    m_iCurIdx = pages.empty() ? 0 : page % pages.size();
    m_CurChangeTimeLength = 0;
    for (size_t i = 0; i < pages.size(); i++) pages[i]->show(i == m_iCurIdx);
}

void UnitRunnerEffect::onFrame() {
    m_CurChangeTimeLength += frameTime().step();
    if (m_CurChangeTimeLength >= m_ChangeTimeLength) turnTo(m_iCurIdx + 1);
}
