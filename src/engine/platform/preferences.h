#pragma once
#include <cstdint>
#include <map>
#include <string>

namespace engine {

/// What this machine remembers for the player besides the saved game: switches, the language, dates of last visits.
class Preferences {
  public:
    /// Kept in this file; without one, only in memory.
    explicit Preferences(std::string path = {});

    bool has(const std::string& key) const { return numbers_.count(key) || texts_.count(key); }
    int64_t number(const std::string& key, int64_t otherwise = 0) const;
    std::string text(const std::string& key, const std::string& otherwise = {}) const;
    void setNumber(const std::string& key, int64_t value);
    void setText(const std::string& key, const std::string& value);
    void forget(const std::string& key);

    template <class V> void fields(V& v) { v("numbers", numbers_)("texts", texts_); }

  private:
    void save() const;

    std::string path_;
    std::map<std::string, int64_t> numbers_;
    std::map<std::string, std::string> texts_;
};

/// The player's preferences, in the save folder. A test replaces them: `preferences() = Preferences()`.
Preferences& preferences();

}  // namespace engine
