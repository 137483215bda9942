/*
 * Chooses the language at the start, from the saved choice or else from the device, and looks
 * texts up in that language's column. Init hands the engine a lookup function that leads back to
 * GetLocalizeText, and a change of language is saved before the texts are translated again. The
 * free functions at the end reach the same lookup through the game's manager, each with its own
 * kind of text.
 */
#include "core/language_manager.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/platform/preferences.h"
#include "engine/platform/window.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(LanguageManager);
MANAGER(LanguageManager, "LanguageManager");

namespace {

constexpr std::pair<E_LANGUAGE_TYPE, std::string_view> languages[] = {
    {E_LANGUAGE_TYPE::E_Korean, "ko"}, {E_LANGUAGE_TYPE::E_English, "en"}, {E_LANGUAGE_TYPE::E_Japanese, "ja"}};

// A saved choice outranks the device. A saved number that matches no entry, or a device code such
// as "fr", ends in English.
E_LANGUAGE_TYPE startLanguage() {
    const auto chosen = E_LANGUAGE_TYPE(preferences().number("Language"));
    const std::string device = deviceLanguage();
    for (auto& [type, code] : languages)
        if (preferences().has("Language") ? type == chosen : code == device) return type;
    return E_LANGUAGE_TYPE::E_English;
}

}  // namespace

void LanguageManager::Init() {
    m_Language = startLanguage();
    // The Part is tested on each call, and a null one gives an empty text.
    localizedText = [self = Part<LanguageManager>(this)](ELOCALIZE_TEXT_YPE kind, const std::string& key) {
        return self ? self->GetLocalizeText(kind, key) : "";
    };
    Text::translateAgain();
}

std::string LanguageManager::GetLocalizeText(ELOCALIZE_TEXT_YPE type, const std::string& textCode,
                                             const std::vector<std::string>& param) const {
    const LocalizeData* row = game().DataManager()->GetLocalizeData(type, textCode);
    // The placeholders end at "{9}", so an 11th parameter makes the whole text empty.
    if (!row || param.size() > 10) return "";
    // Korean also serves any value other than English and Japanese.
    const std::string& words = m_Language == E_LANGUAGE_TYPE::E_English    ? row->text_eng
                               : m_Language == E_LANGUAGE_TYPE::E_Japanese ? row->text_jpn
                                                                           : row->text_kor;
    return param.empty() ? words : filledIn(words, param);
}

engine::Font& LanguageManager::GetLocalizeFont() const {
    return game().ResourcesManager()->GetFont(E_RESOURCE_FONT::E_ARIAL);
}

void LanguageManager::ChangeLanguage(E_LANGUAGE_TYPE type) {
    // Has to come before translateAgain, because the lookup reads m_Language.
    m_Language = type;
    preferences().setNumber("Language", int64_t(type));
    Text::translateAgain();
}

std::string nameOf(const std::string& textCode) {
    return game().LanguageManager()->GetLocalizeText(ELOCALIZE_TEXT_YPE::LTY_NAME, textCode);
}
std::string explanationOf(const std::string& textCode, const std::vector<std::string>& param) {
    return game().LanguageManager()->GetLocalizeText(ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, textCode, param);
}
std::string notificationOf(const std::string& textCode, const std::vector<std::string>& param) {
    return game().LanguageManager()->GetLocalizeText(ELOCALIZE_TEXT_YPE::LTY_NOTIFICATION, textCode, param);
}
