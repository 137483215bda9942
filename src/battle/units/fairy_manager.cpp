/*
 * Keeps the fairy hidden until a flag records that she has appeared, and flies her in once. Setup
 * takes the flag from the cleared quest and listens for a later clearing, which calls AppearFairy.
 * That raises the flag, shows her and moves her on a timeline, while SetupFairyStatus refreshes
 * her stats only when the flag is up.
 */
#include "battle/units/fairy_manager.h"

#include "battle/formation_manager.h"
#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/units/fairy.h"
#include "battle/units/spawn_manager.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "quests/quest_manager.h"

using namespace engine;

COMPONENT(FairyManager);

constexpr float m_fAppearFairyTimeLength = 2.5f;
constexpr const char* herQuest = "fairy equipment";

void FairyManager::parts(Binder& b) { b("Fairy", m_Fairy); }

void FairyManager::Setup() {
    m_Fairy->Character::Setup(fairyId);
    QuestManager& quests = *game().QuestManager();
    m_bAppeardFairy |= quests.CheckClearedMainQuest(herQuest);
    m_Fairy->node().show(m_bAppeardFairy);
    // The quest can also be cleared without its scene.
    quests.OnClearMainQuest.remove(this);
    // Removed first and then added, so that a second Setup leaves one listener and not two.
    quests.OnClearMainQuest.add(this, [this](const MainQuestData& quest) {
        if (quest.keyword == herQuest && !m_bAppeardFairy) AppearFairy(nullptr, nullptr);
    });
}

void FairyManager::AppearFairy(std::function<void()> start, std::function<void()> end) {
    InGameManager& battle = *game().InGameManager();
    const FormationData* formation = battle.FormationManager->CurrnetFormationData();
    // Without a formation there is no place to fly to: the flag stays down and neither callback
    // runs.
    if (!formation) return;
    const Vec2 to{formation->position_fairy.x, formation->position_fairy.y};
    // Only x comes from the screen's edge; y is that of her place, so she flies level.
    const Vec2 from{battle.SpawnManager->GetViewportToWorldPointByInGameCamera({0, 0.5f}).x, to.y};
    m_bAppeardFairy = true;
    if (start) start();
    m_Fairy->node().show();
    m_Fairy->ChangeState(eState::Idle);
    flight_.stop();
    flight_ = Timeline()
                  .ramp(m_fAppearFairyTimeLength, [=, this](float t) { m_Fairy->node().setPosition(mix(from, to, t)); })
                  .wait(0.001f)
                  .call(std::move(end))
                  .play(*this);
}

void FairyManager::SetupFairyStatus() {
    if (m_bAppeardFairy) m_Fairy->SetupStatus(true);
}

void FairyManager::EquipResearch(int researchId) { buffs().EquipBuff(researchId); }
void FairyManager::UnEquipResearch(int researchId) { buffs().UnEquipBuff(researchId); }
