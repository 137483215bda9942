#pragma once
// Text look-up without a dependency on `LanguageManager`.
#include <functional>
#include <string>
#include <vector>

enum class ELOCALIZE_TEXT_YPE : int32_t;

/// The text of a key in the player's language, "" when it has none. The language manager puts itself here.
extern std::function<std::string(ELOCALIZE_TEXT_YPE kind, const std::string& key)> localizedText;

/// A Korean text that stands in the code is its own key (of a name): its translation, or itself where it has none.
std::string ownText(const std::string& text, const std::vector<std::string>& param = {});
/// "{0}" to "{9}" stand for the parameters.
std::string filledIn(std::string text, const std::vector<std::string>& param);
