/*
 * Keeps numbers and texts in two maps and mirrors both in one JSON file. The constructor fills
 * them from it, and a change that alters something writes the whole file again.
 */
#include "engine/platform/preferences.h"

#include <cstdio>

#include "engine/base/log.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace engine {

Preferences::Preferences(std::string path) : path_(std::move(path)) {
    auto content = path_.empty() ? std::nullopt : readFile(path_);
    if (!content || readJson(*content, *this)) return;
    log("cannot read " + path_ + "; it is kept as " + path_ + ".broken");
    // Moved aside because the next save would otherwise replace the unreadable content.
    std::rename(path_.c_str(), (path_ + ".broken").c_str());
}

int64_t Preferences::number(const std::string& key, int64_t otherwise) const {
    auto at = numbers_.find(key);
    return at == numbers_.end() ? otherwise : at->second;
}

std::string Preferences::text(const std::string& key, const std::string& otherwise) const {
    auto at = texts_.find(key);
    return at == texts_.end() ? otherwise : at->second;
}

void Preferences::setNumber(const std::string& key, int64_t value) {
    auto [at, isNew] = numbers_.try_emplace(key, value);
    // The exchange stores the new value and returns the old one: 3 over 3 skips the save, 4 over 3
    // reaches it. A new key is saved even when its value equals the caller's default.
    if (!isNew && std::exchange(at->second, value) == value) return;
    save();
}

void Preferences::setText(const std::string& key, const std::string& value) {
    auto [at, isNew] = texts_.try_emplace(key, value);
    if (!isNew && std::exchange(at->second, value) == value) return;
    save();
}

void Preferences::forget(const std::string& key) {
    // Added rather than joined with ||, so that a key present in both maps leaves both.
    if (numbers_.erase(key) + texts_.erase(key)) save();
}

void Preferences::save() const {
    if (!path_.empty()) writeFile(path_, writeJson(*this, true));
}

Preferences& preferences() {
    static Preferences one(saveFolder() + "/preferences.json");
    return one;
}

}  // namespace engine
