/*
 * Looks up a localized text by key, kind and parameters, writes it to the label on the same node,
 * and does so again whenever the language changes.
 */
#include "core/ui_language_text.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UILanguageText);

void UILanguageText::settings(Settings& s) {
    s("key", textID);
    s("type", type);
}

void UILanguageText::onStarted() {
    // The handler reads the fields when it runs, so it repeats the latest key and parameters given
    // to SetupText.
    Text::languageChanged().add(this, [this] { SetupText(textID, param); });
    SetupText(textID, param);
}

void UILanguageText::SetupText(std::string key, std::vector<std::string> parameters) {
    textID = std::move(key);
    param = std::move(parameters);
    node().need<Text>().setText(game().LanguageManager()->GetLocalizeText(type, textID, param));
}
