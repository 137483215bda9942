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
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

static InGameManager& battle() { return *game().InGameManager(); }

static Step line(const Line& line) {
    return {[line](Scene& scene) { return scene.say(line); }, true};
}

Step say(const Speaker& who, const char* text, eExpressionType face) { return line({&who, text, face}); }
Step sayWithoutBlur(const Speaker& who, const char* text, eExpressionType face) {
    return line({&who, text, face, false});
}
Step heroine(const char* text, eExpressionType face) { return say(cast::heroine, text, face); }
Step fairy(const char* text, eExpressionType face) { return say(cast::fairy, text, face); }
Step wizard(const char* text, eExpressionType face) { return say(cast::wizard, text, face); }
Step warrior(const char* text, eExpressionType face) { return say(cast::warrior, text, face); }
Step shooter(const char* text, eExpressionType face) { return say(cast::shooter, text, face); }
Step summoner(const char* text, eExpressionType face) { return say(cast::summoner, text, face); }

Step alert(const char* text) {
    return {[text](Scene&) -> Routine {
        tell(text);
        co_await seconds(1.6f);
    }};
}

/// The heroine speaks for a marker or a fairy that cannot be seen.
static const Figure& figureOf(Over who, const Scene& scene) {
    const Figure* figure = nullptr;
    if (who == Over::Marker && scene.m_PoolingObject) figure = scene.m_PoolingObject->node().first<Figure>();
    if (who == Over::Fairy) figure = &battle().node().first<Fairy>()->characterSpine->figure();
    return figure && figure->node().isVisible() ? *figure : battle().CharacterManager->hero()->characterSpine->figure();
}

Step bubble(Over who, const char* text, float wait) {
    return {[=](Scene& scene) -> Routine {
        InGameEffectCanvas::Instance()->ShowSpeechBubble(figureOf(who, scene), ownText(text), Speech::White,
                                                         wait > 0 ? wait : 2);
        if (wait > 0) co_await seconds(wait);
    }};
}

Step fade() {
    return {[](Scene&) -> Routine {
        game().SubPopupPanel()->m_UIEffectPopup->ShowFadeInOut(0, 1, 0.f);
        co_await seconds(1);
    }};
}

Step shake() {
    return {[](Scene&) -> Routine {
        battle().SetInGameScale(1);  // the camera shakes in battle time
        battle().m_InGameCamera->node().get<InGameCameraManager>()->Shake(false, 1);
        co_await seconds(0.4f);
        battle().SetInGameScale(0);
    }};
}

Step flashback() {
    return {[](Scene& scene) -> Routine {
        const auto isBack = std::make_shared<bool>(false);
        game().LoadReminisceScene(scene.quest().keyword, [isBack] { *isBack = true; });
        co_await until([&isBack] { return *isBack; });
        battle().SetInGameScale(0);
    }};
}

}  // namespace script
