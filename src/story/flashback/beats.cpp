// What can happen in a flashback.
#include "battle/hud/places.h"
#include "core/camera_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/figure/figure.h"
#include "engine/world/camera.h"
#include "story/flashback/reminisce_character.h"
#include "story/flashback/reminisce_manager.h"
#include "story/flashback/ui_reminisce_popup.h"
#include "story/line.h"

using namespace engine;
using Stage = ReminisceManager;

namespace beat {

/// Seconds that a bubble stays after its last letter.
static constexpr float usualHold = 0.3f, lastHold = 1.5f;

// --- words ---

/// Types a bubble that hides itself `hold` seconds after its last letter.
static const Node& showBubble(Stage& stage, const char* text, Vec2 at, Speech look, float hold) {
    // The popup's bubble is captured by reference and returned as a node, so callers can wait for
    // it to hide.
    UISpeechbubble& bubble = stage.m_UIReminiscePopup->ShowSpeechBubble_Top(wordsOf(text), at, look);
    bubble.SetCaptionEndFunc([&bubble, hold] { bubble.SetAutoInActive(hold); });
    return bubble.node();
}

static Routine speak(Stage& stage, const char* actor, const char* text, Speech look, float hold) {
    // The place is taken once, so the bubble does not follow an actor who moves while speaking.
    const Vec2 at = aboveHead(*stage.actor(actor)) + Vec2{0, 0.7f};
    const Node& bubble = showBubble(stage, text, at, look, hold);
    // The beat lasts until the bubble is hidden, which means the typing time plus `hold`.
    co_await until([&bubble] { return !bubble.isShown(); });
}

Beat says(const char* actor, const char* text, Speech look) {
    return [=](Stage& stage) { return speak(stage, actor, text, look, usualHold); };
}

// Differs from says() only in the longer hold, which leaves the final words readable.
Beat saysLast(const char* actor, const char* text, Speech look) {
    return [=](Stage& stage) { return speak(stage, actor, text, look, lastHold); };
}

Beat crowdCalls(std::vector<const char*> texts) {
    return [texts](Stage& stage) -> Routine {
        const Rect seen = Camera::main()->seen();
        const Node* first = nullptr;
        float height = 0;
        for (const char* text : texts) {
            // The bubbles are spread evenly along the right edge of the view. With three texts and
            // a view 8 high, the step is 2, so they stand 2, 4 and 6 above `seen.y`.
            height += seen.h / float(texts.size() + 1);
            const Vec2 at{seen.right(), seen.y + height};
            const Node& bubble = showBubble(stage, text, at, Speech::White, usualHold);
            if (!first) first = &bubble;
        }
        // Only the first bubble is waited for; longer texts may still be showing when the next
        // beat starts.
        co_await until([first] { return !first->isShown(); });
    };
}

// Finds the skill through its owner: the first skill whose character uses this figure as
// `spine_name` gives the name. An empty result means that no skill matched.
static std::string specialAttackOf(const std::string& figure) {
    const DataManager& data = *game().DataManager();
    for (const auto& skill : data.serializablePartySkillLevelPerData.datas)
        if (data.GetCharacterData(skill.target_party_id)->spine_name == figure) return nameOf(skill.textcode_name);
    return "";
}

static void shout(Stage& stage, const char* actor, const std::string& text) {
    stage.m_UIReminiscePopup->ShowSpeechBubble_Top_Special_Attack_NoAnim(text, aboveHead(*stage.actor(actor)), 1);
}

// Nothing is awaited, so the next beat starts while the shout is still on screen.
Beat shouts(const char* actor, const char* text) {
    return [=](Stage& stage) -> Routine {
        shout(stage, actor, text);
        co_return;
    };
}

Beat specialAttack(const char* companion, Beats show) {
    return [companion, show](Stage& stage) -> Routine {
        const std::string name = specialAttackOf(companion);
        // Without a skill name the whole attack is left out, including its `show` beats.
        if (name.empty()) co_return;
        shout(stage, companion, name);
        co_await stage.play(show);
    };
}

// --- movement ---

Beat walksIn(const char* actor, const char* then) {
    return [=](Stage& stage) -> Routine {
        constexpr float walkTime = 3;
        Figure& walker = *stage.actor(actor);
        // The walk starts 3 units beyond the left edge of the view, so the actor is out of sight
        // at first, and at the target's height, so the path is level.
        const Vec2 from{Camera::main()->seen().x - 3, left.y};
        walker.play("walk", true);
        // The walk is awaited, and only then does the actor change to the clip in `then`.
        co_await stage.MoveStart(walker.node(), from, left, walkTime);
        walker.play(then, true);
    };
}

static Routine playOnce(Figure& figure, const char* clip, float speed) {
    figure.speed = speed;
    // A missing clip is reported and ends the routine at once, since no news would ever arrive to
    // end the wait below.
    if (!figure.play(clip)) {
        complain("the figure '" + figure.node().name + "' has no clip '" + clip + "'");
        co_return;
    }
    // The flag is shared because the listener stays on the figure after this routine has ended and
    // may still write to it.
    const auto isOver = std::make_shared<bool>(false);
    figure.news.add(&figure.node(), [isOver, clip](ClipNews news, const PlayingClip& which, const std::string&) {
        // An interruption counts as an end too. Otherwise a clip replaced by another one would
        // leave the flashback waiting forever.
        if (which.name == clip && (news == ClipNews::Completed || news == ClipNews::Interrupted)) *isOver = true;
    });
    co_await until([&isOver] { return *isOver; });
    // Back to normal speed, so that the clip played next does not inherit this one's.
    figure.speed = 1;
}

Beat plays(const char* actor, const char* clip, float speed, const char* then) {
    return [=](Stage& stage) -> Routine {
        Figure& figure = *stage.actor(actor);
        co_await playOnce(figure, clip, speed);
        // A null `then` starts nothing, and the figure is left as the clip ended.
        if (then) figure.play(then, true);
    };
}

Beat loops(const char* actor, const char* clip, float speed) {
    return [=](Stage& stage) -> Routine {
        // The loop is started and not awaited; it goes on while later beats run.
        stage.actor(actor)->node().get<ReminisceCharacter>()->SetupAnimation(clip, true, speed);
        co_return;
    };
}

// --- effects ---

Beat sparks(Side side, int passes) {
    return meanwhile([=](Stage& stage) {
        return side == Side::Party ? stage.IEHitEffect(passes) : stage.IEHitEffect_Enemies(passes);
    });
}

// The same effect as awaitedEffect(), but the following beat does not wait for it.
Beat effect(const char* figure, const char* clip, Vec2 at, float speed, float degrees) {
    return meanwhile(awaitedEffect(figure, clip, at, speed, degrees));
}

Beat awaitedEffect(const char* figure, const char* clip, Vec2 at, float speed, float degrees) {
    return [=](Stage& stage) -> Routine {
        // An effect placed left of the view is moved to its edge: with the edge at -5, an x of -8
        // becomes -5.
        Figure& shown = stage.addEffect(figure, {std::max(at.x, Camera::main()->seen().x), at.y});
        shown.node().setRotation(degrees);
        // The view makes this a comparison of the text; two `const char*` would be compared by
        // address.
        const bool explodes = std::string_view(figure) == "special-shooter";
        shown.news.add(&stage, [&stage, explodes](ClipNews news, const PlayingClip&, const std::string& event) {
            if (news != ClipNews::Event || event != "fire") return;
            // Run beside the clip rather than awaited, since a listener cannot wait. Each "fire"
            // event in the clip starts its own hits.
            stage.run(stage.IEHitEffect_Enemies(2));
            if (explodes) game().SoundManager()->PlayEffectSound("InGame_Magician_Skill_1-1", false);
        });
        co_await playOnce(shown, clip, speed);
        // The figure exists only for this clip, so it is removed once the clip has ended, was
        // interrupted or could not be played.
        shown.node().destroy();
    };
}

Beat flash(Colour colour, float delay, const char* actor, Vec2 to) {
    return [=](Stage& stage) -> Routine {
        const auto isClear = std::make_shared<bool>(false);
        // The move is handed over as a callback, so FadeInOut() decides when the actor jumps to
        // `to`. Without an actor it does nothing.
        auto move = [&stage, actor, to] {
            if (actor) stage.actor(actor)->node().setPosition(to);
        };
        stage.m_UIReminiscePopup->FadeInOut(colour, delay, move, [isClear] { *isClear = true; });
        // The beat ends when the popup reports through the last callback, not after a time counted
        // here.
        co_await until([&isClear] { return *isClear; });
    };
}

Beat sound(const char* clip) {
    return [clip](Stage&) -> Routine {
        game().SoundManager()->PlayEffectSound(clip, false);
        co_return;
    };
}

// The shake only starts here. A script that should wait for it needs a pause() after it.
Beat quake(float length) {
    return [length](Stage& stage) -> Routine {
        stage.m_MainCamera->Shake(length, 0.5f);
        co_return;
    };
}

// --- order ---

Beat pause(float length) {
    return [length](Stage&) -> Routine { co_await seconds(length); };
}

// Turns a list into a single beat, so that a whole sequence can be given where one beat is
// expected, for example to meanwhile().
Beat all(Beats beats) {
    return [beats](Stage& stage) { return stage.play(beats); };
}

Beat meanwhile(Beat beat) {
    return [beat](Stage& stage) -> Routine {
        // The routine is started without co_await, so this beat is over at once and the given one
        // continues alongside those that follow.
        stage.run(beat(stage));
        co_return;
    };
}

}  // namespace beat
