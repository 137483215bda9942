#pragma once
#include <string_view>
#include <vector>

/// Something the game says, in its three languages. "{0}" to "{9}" are filled in by the game.
struct Text {
    std::string_view key, korean, english, japanese;
};

/// The kinds of texts are apart: one key can stand in each. Their numbers are the game's own.
enum Kind { Name = 0, Explain = 1, Notification = 2, Script = 3, Kinds = 4 };

std::vector<Text>& texts(Kind kind);

/// Each file with texts adds them: static const Add names{Name, {{"name_confirm", "확인", "OK", "OK"}, ...}};
struct Add {
    Add(Kind kind, std::initializer_list<Text> more) { texts(kind).insert(texts(kind).end(), more); }
};
