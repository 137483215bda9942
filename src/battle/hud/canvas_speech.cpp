// The effect canvas's speech bubbles.
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/places.h"
#include "battle/hud/stock.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"

using namespace engine;

/// Above the speaker's head, and above everyone of the party whose face a bubble would cover there.
static Vec2 aboveNeighbours(const Figure& who) {
    constexpr Vec2 bubble{4, 1.3f};  // in the world
    std::vector<Vec2> others;
    for (const auto& member : game().InGameManager()->CharacterManager->m_CharacterList)
        if (member->isActive() && &member->characterSpine->figure() != &who) others.push_back(aboveHead(*member));
    std::ranges::sort(others, {}, &Vec2::y);
    Vec2 at = aboveHead(who);
    for (const Vec2 top : others)
        if (std::abs(top.x - at.x) < bubble.x / 2 && top.y > at.y && top.y < at.y + 1.5f * bubble.y) at.y = top.y;
    return at;
}

void InGameEffectCanvas::ShowSpeechBubble(const Character& who, const std::string& text, Speech look, float seconds) {
    ShowSpeechBubble(who.characterSpine->figure(), text, look, seconds);
}

UISpeechbubble* InGameEffectCanvas::ShowSpeechBubble(const Figure& who, const std::string& text, Speech look,
                                                     float seconds) {
    auto* bubble = speeches_->take<UISpeechbubble>();
    if (!bubble) return nullptr;
    Vec2 head = aboveNeighbours(who);
    const Character& hero = *game().InGameManager()->CharacterManager->hero();
    if (&who == &hero.characterSpine->figure() && shownBarOf(hero)) head.y += 1.2f;
    const Vec2 at = GetSpawnWorldPostionToViewPort(head);
    // Below the HUD: the buff signs hang over the companions, and a boss reaches up to his bar.
    constexpr float companionsEnd = -200;
    bubble->say(text, look, {at.x, std::min(at.y, at.x < companionsEnd ? 130.f : 200.f)}, seconds);
    bubble->keepOnScreen({50, 0});  // the last of the party stands near the screen's edge
    const float width = bubble->GetSizeDelta().x * bubble->node().scale().x;
    // In a crowd, the newest remark takes the place of those that it would cover.
    for (UISpeechbubble* other : speeches_->node().all<UISpeechbubble>()) {
        const Vec2 apart = other->node().position() - bubble->node().position();
        if (other != bubble && !other->MangedOther() && std::abs(apart.x) < width * 0.7f && std::abs(apart.y) < 70)
            other->Release();
    }
    return bubble;
}

void InGameEffectCanvas::ShowSpeechBubble_Top(Vec2 world, const std::string& text, std::function<void()> typed) {
    const Vec2 at = GetSpawnWorldPostionToViewPort(world);
    if (auto* bubble = speeches_->take<UISpeechbubble>())
        bubble->ShowSpeechBubble_Top(text, at.x, at.y, std::move(typed));
}

UISpeechbubble* InGameEffectCanvas::ShowSpeechBubble_Top_NoAnim(Vec2 world, const std::string& text, Speech look,
                                                                float seconds, std::function<void()> closed) {
    auto* bubble = speeches_->take<UISpeechbubble>();
    if (!bubble) return nullptr;
    bubble->say(text, look, GetSpawnWorldPostionToViewPort(world), seconds);
    bubble->SetCloseFunc(std::move(closed));
    return bubble;
}

void InGameEffectCanvas::ShowSpeechBubble_Top_Party_Special_Attack_NoAnim(Vec2 world, const std::string& text,
                                                                          float seconds, std::function<void()> closed) {
    ShowSpeechBubble_Top_NoAnim(world, text, Speech::Special, seconds, std::move(closed));
}

void InGameEffectCanvas::ReleaseSpeechBubbles() {
    for (UISpeechbubble* bubble : speeches_->node().all<UISpeechbubble>())
        if (!bubble->MangedOther()) bubble->Release();
}
