#pragma once
#include <string>

enum class EChatMessageType : int32_t { eSystem_Local = 0, eSystem_World = 1, eChat = 2, eWhisper = 3, eGuild = 4 };

/// One line of the chat, sent as "token@rank@text". The token is "C" for a typed line, "WS" for a system line sent to
/// the channel, "LS" for a local system line.
struct ChatEventData {
    ChatEventData(std::string sender, const std::string& line);
    static std::string lineOf(const std::string& token, const std::string& rank, const std::string& text) {
        return token + '@' + rank + '@' + text;
    }

    std::string nickname, token, rank, msg;
    EChatMessageType chatMessageType;
};
