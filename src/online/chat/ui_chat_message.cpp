/*
 * Shows the newest chat lines in a small panel and opens the chat window when touched. It keeps no
 * lines itself: it redraws from the chat window's list whenever that reports a change. Two buttons
 * switch the panel between its heights.
 */
#include "online/chat/ui_chat_message.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "online/chat/ui_chat_message_popup.h"
#include "online/chat/ui_simple_msg_card.h"

COMPONENT(UIChatMessage);

static constexpr float smallHeight = 110, largeHeight = 160;
static constexpr size_t cards = 5;  ///< enough for the large size; the small one clips the oldest

void UIChatMessage::parts(engine::Binder& b) {
    b("Content", open_);
    b("Content/LeftPanel/Viewport/Content", lines_);
    b("Content/RightPanel/SizeUpButton", sizeUp_);
    b("Content/RightPanel/SizeDownButton", sizeDown_);
}

void UIChatMessage::onStarted() {
    open_->clicked.add(this, [] { chat().ShowContent(); });
    sizeUp_->clicked.add(this, [this] { setLarge(true); });
    sizeDown_->clicked.add(this, [this] { setLarge(false); });
    chat().prepare();
    chat().linesChanged.add(this, [this] { redraw(); });
    // The cards' wording is put together when they are drawn, so lines already on show need
    // drawing again in the new language.
    engine::Text::languageChanged().add(this, [this] { redraw(); });
    redraw();
}

void UIChatMessage::SetMsg() { chat().OnChat("", m_strMsg); }

void UIChatMessage::redraw() { showLines(*lines_, chat().shownLines(), cards); }

void UIChatMessage::setLarge(bool large) {
    sizeUp_->node().show(!large);
    sizeDown_->node().show(large);
    // The parent is what grows, and it keeps its width.
    engine::Node& panel = *node().parent();
    panel.growTo({panel.size().x, large ? largeHeight : smallHeight});
}
