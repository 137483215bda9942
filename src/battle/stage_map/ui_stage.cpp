/*
 * Keeps the stage bar in step with the battle: stage number, world name, kill count and one pip
 * per kill. Everything is redrawn by Setup(), which is run on enabling, on a change of the boss
 * challenge or language, and from onFrame() when the saved stage differs from the one shown.
 */
#include "battle/stage_map/ui_stage.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UIStage);

static int stageNow() { return game().UserManager()->m_UserMapData.stage; }

void UIStage::parts(Binder& b) {
    b("Stage/WorldInfoText", m_WorldInfoText);
    b("Stage/UIStatsInfo", m_StageInfo);
    b("Stage/InfinityImage", m_InfinityImage);
    b.each("Kills", kills_);
}

void UIStage::OnClickButton() {
    playSelectSound();
    goTo("UWorldStagePopup");
}

void UIStage::onStarted() {
    node().get<Button>()->clicked.add(this, [this] { OnClickButton(); });
    game().InGameManager()->OnChangedBossChallange.add(this, [this] { Setup(); });
    Text::languageChanged().add(this, [this] { Setup(); });
    Setup();
}

void UIStage::onFrame() {
    if (m_curStage != stageNow()) Setup();
}

void UIStage::Setup() {
    const InGameManager* battle = game().InGameManager();
    // Enabling can come before there is a battle manager. m_curStage is then left alone, so
    // onFrame() tries again while it differs from the saved stage.
    if (!battle) return;
    m_curStage = stageNow();
    const int kills = battle->CurrentStageKillCount(), needed = InGameManager::MaxStageKillCount();
    const bool bossWaits = battle->ReachBossChallange();
    m_StageInfo->Setup(nameOf("name_stage") + " " + std::to_string(m_curStage),
                       bossWaits ? "" : std::to_string(kills) + "/" + std::to_string(needed));
    m_InfinityImage->show(bossWaits);
    m_WorldInfoText->setText(DataManager::GetWorldCompositionName(DataManager::GetWorldCompositionLevel(m_curStage)));
    // With 3 kills the first three pips are lit; kills beyond the number of pips change nothing
    // here.
    for (size_t i = 0; i < kills_.size(); i++) kills_[i]->setSprite(int(i) < kills ? "ui/pip:on" : "ui/pip");
}
