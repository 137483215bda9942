/*
 * Shows the current stage number, the name of its world, and how close the boss is: a kill counter
 * with pips, or the infinity image once he can be challenged. Setup redraws it all from the battle
 * and the save. It runs on enabling, when the boss challenge changes, and when the frame check
 * sees another stage number.
 */
#include "overlay/road/ui_stage.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UIStage);

void UIStage::parts(Binder& b) {
    b("Stage/WorldInfoText", m_WorldInfoText)("Stage/StageText", stageText_)("Stage/KillsText", killsText_);
    b("Stage/InfinityImage", m_InfinityImage)("Kills", pips_);
}

void UIStage::onCreated() {
    game().InGameManager()->OnChangedBossChallange.add(this, [this] { Setup(); });
    node().get<Button>()->clicked.add(this, [] { goTo("UWorldStagePopup 1"); });
}

void UIStage::onFrame() {
    // Setup stores the number it has drawn, so a new stage causes one redraw and not one per
    // frame.
    if (m_curStage != game().UserManager()->m_UserMapData.stage) Setup();
}

void UIStage::Setup() {
    const InGameManager& battle = *game().InGameManager();
    const int kills = battle.CurrentStageKillCount(), most = InGameManager::m_iMaxKillStageMonster;
    m_curStage = game().UserManager()->m_UserMapData.stage;
    stageText_->setText(nameOf("name_stage") + " " + std::to_string(m_curStage));
    m_WorldInfoText->setText(DataManager::GetWorldCompositionName(DataManager::GetWorldCompositionLevel(m_curStage)));
    killsText_->setText(battle.ReachBossChallange() ? "" : std::to_string(kills) + "/" + std::to_string(most));
    m_InfinityImage->show(battle.ReachBossChallange());
    // With 3 kills the pips 0, 1 and 2 light up and the rest go dark. Each child needs a node
    // named On.
    for (int i = 0; i < int(pips_->children().size()); i++) pips_->children()[size_t(i)]->find("On")->show(i < kills);
}
