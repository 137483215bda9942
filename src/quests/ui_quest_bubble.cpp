/*
 * Shows a bubble over the hero when the quest hint is raised, hides it again after five seconds,
 * and keeps it above her head while it is shown.
 */
#include "quests/ui_quest_bubble.h"

#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "battle/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "quests/quest_manager.h"

using namespace engine;

COMPONENT(UIQuestBubble);

void UIQuestBubble::parts(Binder& b) { b("Bubble", bubble_); }

void UIQuestBubble::onCreated() {
    game().QuestManager()->OnQuestHint.add(this, [this](bool isNeeded) {
        bubble_->show(isNeeded);
        // Ends the earlier countdown first. With hints at 0 and 3 seconds the bubble hides at 8,
        // not at 5.
        showing_.stop();
        if (isNeeded) showing_ = Timeline().wait(5).call([this] { bubble_->hide(); }).play(*this);
    });
}

void UIQuestBubble::onLateFrame() {
    InGameManager* battle = game().InGameManager();
    if (!battle || !bubble_->isShown()) return;
    const Vec2 head = battle->CharacterManager->hero()->hitPoint(Character::Head);
    // The offset is added before the conversion to pixels, so it is a distance in the world.
    bubble_->setWorldPosition(battle->m_InGameCamera->toPixels(head + Vec2{0, 1.9f}));
}
