/*
 * Runs the quest screen's tabs. Setup selects the remembered tab, and a toggle that turns on leads
 * to SetupInnerPanel, which stores its index and shows the matching panel.
 */
#include "quests/popup/ui_quest_popup.h"

#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/toggle.h"
#include "quests/claims.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/ui_popup_top_ui.h"

using namespace engine;

COMPONENT(UIQuestPopup);

void UIQuestPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b("TabList", tabs_);
    b.each("TabList", m_TabButtons);
    b.each("InnerPanel", panels_);
}

void UIQuestPopup::Init() {
    m_TopUI->showGoldAndRubies()->backCloses(*this, playCancelSound);
    // The index ties button i to panel i, so both lists must keep the same order.
    for (int i = 0; i < int(m_TabButtons.size()); i++)
        m_TabButtons[size_t(i)]->changed.add(this, [this, i](bool on) {
            if (on) SetupInnerPanel(i);
        });
    // Tabs 1 and 2 are marked while a daily quest or an achievement can be claimed.
    watchState(m_TabButtons[1]->node(), [] { return waitingIf(canClaimDailyQuest()); });
    watchState(m_TabButtons[2]->node(), [] { return waitingIf(canClaimAchievement()); });
}

void UIQuestPopup::Setup() {
    m_TopUI->SetupTitle(ownText("퀘스트"));
    tabs_->select(m_iTabIdx);
}

void UIQuestPopup::ShowPage(int page, int) {
    // Stored before the popup opens, because Setup reads it.
    m_iTabIdx = page;
    ShowPopup();
}

void UIQuestPopup::SetupInnerPanel(int tab) {
    m_iTabIdx = tab;
    for (int i = 0; i < int(panels_.size()); i++) panels_[size_t(i)]->show(i == tab);
}
