/*
 * Splits a chat line into token, rank and text and picks the message type from the token.
 */
#include "backend/chat_event_data.h"

#include <sstream>

ChatEventData::ChatEventData(std::string sender, const std::string& line) : nickname(std::move(sender)) {
    // The added '@' ends an empty text properly: "C@12@" gives an empty msg instead of falling
    // back to the whole line.
    std::istringstream parts(line + '@');
    std::getline(parts, token, '@');
    std::getline(parts, rank, '@');
    if (!std::getline(parts, msg, '@')) msg = line;
    chatMessageType = token == "C"    ? EChatMessageType::eChat
                      : token == "WS" ? EChatMessageType::eSystem_World
                                      : EChatMessageType::eSystem_Local;
}
