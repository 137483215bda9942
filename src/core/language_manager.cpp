#include "core/language_manager.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"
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

E_LANGUAGE_TYPE startLanguage() {
    const auto chosen = E_LANGUAGE_TYPE(preferences().number("Language"));
    const std::string device = deviceLanguage();
    for (auto& [type, code] : languages)
        if (preferences().has("Language") ? type == chosen : code == device) return type;
    return E_LANGUAGE_TYPE::E_English;
}

}  // namespace

void LanguageManager::Init() {
    learn(readAsset("Data/Localize/LocalizeData.json").value_or(""));
    m_Language = startLanguage();
    localizedText = [self = Part<LanguageManager>(this)](ELOCALIZE_TEXT_YPE kind, const std::string& key) {
        return self ? self->GetLocalizeText(kind, key) : "";
    };
    Text::translate = [](const std::string& words) {
        for (auto kind :
             {ELOCALIZE_TEXT_YPE::LTY_NAME, ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, ELOCALIZE_TEXT_YPE::LTY_NOTIFICATION})
            if (std::string found = localizedText(kind, words); !found.empty()) return found;
        return words;
    };
    Text::translateAgain();
}

void LanguageManager::learn(const std::string& json) {
    rapidjson::Document file;
    file.Parse(json);
    auto text = [](const rapidjson::Value& row, const char* column) {
        auto cell = row.FindMember(column);
        return cell != row.MemberEnd() && cell->value.IsString() ? cell->value.GetString() : "";
    };
    if (!file.IsObject() || !file.HasMember("LocalizeListDatas")) return complain("the table of texts cannot be read");
    for (auto& list : file["LocalizeListDatas"].GetArray()) {
        const int type = list["localize_text_type"].GetInt();
        if (type < 0 || type >= int(std::size(texts_))) continue;
        for (auto& row : list["Datas"].GetArray())  // of two rows with one key the first counts
            texts_[type].try_emplace(text(row, "key"),
                                     Words{text(row, "text_kor"), text(row, "text_eng"), text(row, "text_jpn")});
    }
}

std::string LanguageManager::GetLocalizeText(ELOCALIZE_TEXT_YPE type, const std::string& textCode,
                                             const std::vector<std::string>& param) const {
    if (type < ELOCALIZE_TEXT_YPE::LTY_NAME || type >= ELOCALIZE_TEXT_YPE::LTY_NONE || param.size() > 10) return "";
    const auto& texts = texts_[int(type)];
    auto found = texts.find(textCode);
    if (found == texts.end()) return "";
    const size_t column = m_Language == E_LANGUAGE_TYPE::E_English    ? 1
                          : m_Language == E_LANGUAGE_TYPE::E_Japanese ? 2
                                                                      : 0;
    return param.empty() ? found->second[column] : filledIn(found->second[column], param);
}

engine::Font& LanguageManager::GetLocalizeFont() const {
    return game().ResourcesManager()->GetFont(E_RESOURCE_FONT::E_ARIAL);
}

void LanguageManager::ChangeLanguage(E_LANGUAGE_TYPE type) {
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
