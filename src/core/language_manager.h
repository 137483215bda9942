#pragma once
#include "data/enums.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"

namespace engine {
class Font;
}

/// The player's language, with the numbers that devices use for it.
enum class E_LANGUAGE_TYPE : int32_t { E_English = 10, E_Japanese = 22, E_Korean = 23 };

/// Translates texts into the player's language. Texts in scene files are keys, and follow a change of language by
/// themselves.
class LanguageManager : public engine::Component, public Manager {
  public:
    void Init() override;

    /// "{0}" to "{9}" stand for the parameters. Empty when there is no such text.
    std::string GetLocalizeText(ELOCALIZE_TEXT_YPE type, const std::string& textCode,
                                const std::vector<std::string>& param = {}) const;
    void ChangeLanguage(E_LANGUAGE_TYPE type);
    engine::Font& GetLocalizeFont() const;

    E_LANGUAGE_TYPE m_Language = E_LANGUAGE_TYPE::E_Korean;
};

/// Shortcuts to `GetLocalizeText` for names, explanations and notifications.
std::string nameOf(const std::string& textCode);
std::string explanationOf(const std::string& textCode, const std::vector<std::string>& param = {});
std::string notificationOf(const std::string& textCode, const std::vector<std::string>& param = {});
