/*
 * Places the reminder bubble over the hero and opens the quest screen when it is touched. The
 * component sits below the effect canvas, so one() finds it there and gives null without a canvas.
 */
#include "quests/quest_bubble.h"

#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/places.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(QuestBubble);

QuestBubble* QuestBubble::one() {
    InGameEffectCanvas* canvas = InGameEffectCanvas::Instance();
    return canvas ? canvas->node().first<QuestBubble>() : nullptr;
}

void QuestBubble::parts(Binder& b) { b("UIQuestbubble", m_QuestBubbleRectTransform); }

void QuestBubble::onCreated() {
    m_QuestBubbleRectTransform->need<Button>().clicked.add(this, [this] { OnClickQuestBubbleButton(); });
}

void QuestBubble::ShowQuestBubble() {
    // Other game types leave the bubble as it is.
    if (game().m_GameType != EGAME_TYPE::GT_INGAME) return;
    const Vec2 overHero = aboveHead(*game().InGameManager()->CharacterManager->hero());
    // The point above the hero is in the world; the canvas converts it before the bubble is
    // placed.
    m_QuestBubbleRectTransform->setPosition(InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(overHero));
    m_QuestBubbleRectTransform->show();
}

void QuestBubble::OnClickQuestBubbleButton() {
    // During the automatic boss challenge the notice opens instead, and the bubble stays.
    if (game().InGameManager()->IsOnAutoBossChallange()) return void(goTo("UIAutoChallangeNoticePopup"));
    HideQuestBubble();
    goTo("UIQuestPopup");
}
