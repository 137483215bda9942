#pragma once
// Every text of the screens, a file a feature. Only a text that a table row names stands elsewhere: beside that row.
//
// Scene files write a text's key. Code asks `nameOf(key)` and `notificationOf(key)`, or `ownText(korean)` for a Korean
// literal, which is its own key. "{0}" to "{9}" are filled in by the game.
#include <string_view>
#include <vector>

/// A text in its three languages.
struct ScreenText {
    ScreenText(const char* key, const char* korean, const char* english, const char* japanese)
        : key(key), korean(korean), english(english), japanese(japanese) {}
    ScreenText(const char* korean, const char* english, const char* japanese)
        : ScreenText(korean, korean, english, japanese) {}
    std::string_view key, korean, english, japanese;
};

/// Each kind has its own keys. The numbers are those of `ELOCALIZE_TEXT_YPE`.
enum TextKind { Name = 0, Explain = 1, Notification = 2, Script = 3, ExplainAndNotification };

inline std::vector<std::pair<TextKind, ScreenText>>& screenTexts() {
    static std::vector<std::pair<TextKind, ScreenText>> all;
    return all;
}

/// Registers a file's texts: static const Add names{Name, {{"name_confirm", "확인", "OK", "OK"}, ...}};
struct Add {
    Add(TextKind kind, std::initializer_list<ScreenText> more) {
        for (const ScreenText& text : more) {
            screenTexts().emplace_back(kind == ExplainAndNotification ? Explain : kind, text);
            if (kind == ExplainAndNotification) screenTexts().emplace_back(Notification, text);
        }
    }
};
