#pragma once
#include <span>

#include "backend/chat_event_data.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// One line of the chat, in the colours of its kind and of its sender's rank.
class UISimpleMsgCard : public engine::Component {
  public:
    void Setup(const ChatEventData& line);
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> text_;
};

/// The newest lines, a card each.
void showLines(engine::Node& list, std::span<const ChatEventData> lines, size_t most);
