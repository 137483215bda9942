// Steps that tell something: lines, alerts, bubbles, and the effects between them.
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/in_game_manager.h"
#include "battle/scenery/in_game_camera_manager.h"
#include "battle/units/fairy.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/figures/skeleton_controller.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "engine/figure/figure.h"
#include "engine/world/camera.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

static InGameManager& battle() { return *game().InGameManager(); }

// `who` is taken by value so that the copy lives in the routine's own frame. The line points at it
// and is still in use while the scene waits for the player's touch, perhaps long after the
// caller's object is gone.
static Routine speak(Scene& scene, Speaker who, const char* text, eExpressionType face, Blur blur) {
    const Line line{&who, text, face, true};
    co_await scene.say(line, blur);
}

static Step line(const Speaker& speaker, const char* name, const char* text, eExpressionType face, Blur blur) {
    // A name replaces the one shown for the speaker; nullptr keeps the speaker as it is.
    const Speaker who = name ? speaker.called(name) : speaker;
    // isLine keeps the box open when another line follows; play closes it before a step of a
    // different kind.
    return {.play = [=](Scene& scene) { return speak(scene, who, text, face, blur); }, .isLine = true};
}

Step ShowCenterPlayerNarration(const char* text, eExpressionType face, Blur blur) {
    return line(cast::heroine, nullptr, text, face, blur);
}
Step ShowCenterFairyNarration(const char* text, eExpressionType face, const char* name, Blur blur) {
    return line(cast::fairy, name, text, face, blur);
}
Step ShowCenterWizardNarration(const char* text, eExpressionType face, const char* name, Blur blur) {
    return line(cast::wizard, name, text, face, blur);
}
Step ShowCenterWarriorNarration(const char* text, eExpressionType face, const char* name, Blur blur) {
    return line(cast::warrior, name, text, face, blur);
}
Step ShowCenterShooterNarration(const char* text, eExpressionType face, const char* name, Blur blur) {
    return line(cast::shooter, name, text, face, blur);
}
Step ShowCenterSummonerNarration(const char* text, eExpressionType face, const char* name, Blur blur) {
    return line(cast::summoner, name, text, face, blur);
}
Step ShowOnlyNarration(const char* name, const char* text, Blur blur) {
    return line(cast::narrator, name, text, eNormal, blur);
}
Step ShowOnlyCutIconNarration(const Speaker& who, const char* text, Blur blur) {
    return line(who, nullptr, text, eNormal, blur);
}

// The short forms leave out name and blur and so take the defaults of the declarations.
Step heroine(const char* text, eExpressionType face) { return ShowCenterPlayerNarration(text, face); }
Step fairy(const char* text, eExpressionType face) { return ShowCenterFairyNarration(text, face); }
Step wizard(const char* text, eExpressionType face) { return ShowCenterWizardNarration(text, face); }
Step warrior(const char* text, eExpressionType face) { return ShowCenterWarriorNarration(text, face); }
Step shooter(const char* text, eExpressionType face) { return ShowCenterShooterNarration(text, face); }
Step summoner(const char* text, eExpressionType face) { return ShowCenterSummonerNarration(text, face); }

static Step message(const char* text, float wait) {
    return {[=](Scene& scene) -> Routine {
        scene.ShowOpenContentAlertMessage(text);
        // With a wait of 0 the step is over at once, and the next one starts while the message may
        // still be up: that is the difference between announce and alert, which holds the scene
        // for 1.6 seconds.
        if (wait > 0) co_await seconds(wait);
    }};
}

Step alert(const char* text) { return message(text, 1.6f); }
Step announce(const char* text) { return message(text, 0); }

/// The heroine speaks for a marker or a fairy that cannot be seen.
static const Figure& figureOf(Over who, const Scene& scene) {
    const Figure* figure = nullptr;
    if (who == Over::Marker && scene.m_PoolingObject) figure = scene.m_PoolingObject->node().first<Figure>();
    if (who == Over::Fairy) figure = &battle().node().first<Fairy>()->characterSpine->figure();
    // The hero is looked up only if the wanted figure is absent or hidden, so the caller gets a
    // figure to attach the bubble to in either case.
    return figure && figure->node().isVisible() ? *figure : battle().CharacterManager->hero()->characterSpine->figure();
}

Step bubble(Over who, const char* text, float wait) {
    return onRoad({[=](Scene& scene) -> Routine {
        // A wait of 1.5 is used for both the bubble and the step. With 0 the bubble gets 2 and the
        // scene goes on immediately.
        UISpeechbubble* shown = InGameEffectCanvas::Instance()->ShowSpeechBubble(figureOf(who, scene), ownText(text),
                                                                                 Speech::White, wait > 0 ? wait : 2);
        // The marker's bubble is handed over to the scene: onLateFrame moves it along with the
        // marker, and releaseMarker gives it back. Other bubbles are not tracked here.
        if (shown && who == Over::Marker) {
            shown->SetAutoActive(false);
            shown->SetManagedOther(true);
            scene.m_Speechbubble = shown;
        }
        if (wait > 0) co_await seconds(wait);
    }});
}

Step fade() {
    return {[](Scene&) -> Routine {
        game().SubPopupPanel()->m_UIEffectPopup->ShowFadeInOut(0, 1, 0.f);
        // The effect runs by itself; this second keeps the next step from starting in the middle
        // of it.
        co_await seconds(1);
    }};
}

Step shake() {
    return onRoad({[](Scene& scene) -> Routine {
        // The characters are stopped before the clock is released, or they would fight on during
        // the shake. The release has to go through holdBattle: while holdsBattle_ is set,
        // onLateFrame puts the scale back to 0.
        battle().CharacterManager->StopAllCharacter();
        scene.holdBattle(false);  // the camera shakes in battle time
        battle().m_InGameCamera->node().get<InGameCameraManager>()->Shake(false, 1);
        co_await seconds(0.4f);
        scene.holdBattle(true);
    }});
}

Step flashback() {
    return onRoad({[](Scene& scene) -> Routine {
        // The flag is shared because the callback may outlive this routine, for instance when the
        // scene's routines are stopped during the flashback.
        const auto isBack = std::make_shared<bool>(false);
        scene.holdBattle(false);  // the sparks run in battle time
        battle().CharacterManager->StopAllCharacter();
        game().LoadReminisceScene(scene.quest().keyword, [isBack] { *isBack = true; });
        // If the callback has already run by now, the flag is set and the wait ends by itself.
        co_await until([&isBack] { return *isBack; });
        scene.holdBattle(true);
    }});
}

}  // namespace script
