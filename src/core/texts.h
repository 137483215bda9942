#pragma once
// Text look-up without a dependency on `LanguageManager`.
#include <functional>
#include <string>
#include <vector>

enum class ELOCALIZE_TEXT_YPE : int32_t;

/// The text of a key in the player's language, or "". `LanguageManager::Init` installs it; tests replace it.
extern std::function<std::string(ELOCALIZE_TEXT_YPE kind, const std::string& key)> localizedText;

/// Translates a Korean literal, which is its own text key. Returns the literal if it has no translation.
std::string ownText(const std::string& text, const std::vector<std::string>& param = {});
/// "{0}" to "{9}" stand for the parameters. A Korean particle right behind one takes the form that the word needs.
std::string filledIn(std::string text, const std::vector<std::string>& param);
