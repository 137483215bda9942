#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The whole file, or nothing when it cannot be read.
std::optional<std::string> readFile(const std::string& path);
/// Writes beside the file and then renames: a power cut leaves either the old one or the new one.
/// `ownerOnly`: nobody else on this machine may read it.
bool writeFile(const std::string& path, std::string_view content, bool ownerOnly = false);

/// The full path of a shipped file ("scenes/Title.xml"), or "" when there is none.
std::string assetPath(const std::string& name);
std::optional<std::string> readAsset(const std::string& name);
/// Every shipped file below a folder, without its extension, sorted.
std::vector<std::string> listAssets(const std::string& folder, const std::string& ending);

/// The folder of the saved game and the preferences; created if missing.
const std::string& saveFolder();
void setSaveFolder(const std::string& folder);

}  // namespace engine
