/*
 * Keeps the chat's lines, shows them in a window and sends what the player types. Lines from the
 * channel and lines made here meet in OnChat, which stores them and calls redraw. That first tells
 * listeners such as the ticker, then fills the window if it is open. A line sent to a channel is
 * not stored on sending, since it comes back through the client's event.
 */
#include "online/chat/ui_chat_message_popup.h"

#include "backend/back_end_chat.h"
#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/input_manager.h"
#include "core/sound_manager.h"
#include "engine/platform/preferences.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/input_field.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/toggle.h"
#include "online/chat/ui_simple_msg_card.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIChatMessagePopup);

static constexpr size_t cards = 50;

static BackEndChat& client() { return *game().BackEndManager()->BackEndChat; }

// Keeps the newest lines by dropping from the front: a 51st line pushes out the first.
static void append(std::vector<ChatEventData>& lines, const ChatEventData& line) {
    lines.push_back(line);
    if (lines.size() > cards) lines.erase(lines.begin(), lines.end() - cards);
}

UIChatMessagePopup& chat() { return *game().SubPopupPanel()->m_UIChatMessagePopup.get(); }

void UIChatMessagePopup::parts(Binder& b) {
    b("Content", outside_);
    b("RightPanel/CloseButton", close_);
    b("RightPanel/ActivePanel", onOff_);
    b("RightPanel/Tabs", tabs_);
    b("RightPanel/ChatList", list_);
    b("RightPanel/Input/InputField", input_);
    b("RightPanel/Input/SendButton", send_);
    b("RightPanel/Input/LockPanel", lock_);
}

void UIChatMessagePopup::Init() {
    // With no stored choice the chat starts switched on.
    m_bIsActive = preferences().number("ActiveChat", 1) == 1;
    outside_->clicked.add(this, [this] { CloseContent(); });
    close_->clicked.add(this, [this] { CloseContent(); });
    send_->clicked.add(this, [this] {
        playSelectSound();
        SendMsg();
    });
    input_->submitted.add(this, [this] {
        SendMsg();
        input_->focus();
    });
    for (Toggle* choice : onOff_->toggles()) {
        choice->pressed.add(this, playSelectSound);
        // A toggle reports being switched off too, so only the chosen one acts. The first toggle,
        // index 0, means on.
        choice->changed.add(this, [this](bool chosen) {
            if (chosen) switchChat(onOff_->selected() == 0);
        });
    }
    for (Toggle* tab : tabs_->toggles())
        tab->changed.add(this, [this](bool chosen) {
            if (!chosen) return;
            m_ChatMessageType = EChatMessageType(tabs_->selected());
            redraw();
        });
    client().OnBackendChat.add(this, [this](auto& nickname, auto& line) { OnBackEndChat(nickname, line); });
    client().recentLinesReceived.add(this, [this] { redraw(); });
    listenToDeeds();
}

void UIChatMessagePopup::Setup() {
    InputManager::Instance()->m_bTouchLock.hold(this, true);  // the back key would throw a half-typed line away
    // Selecting the current state cannot count as a switch, because switchChat returns when
    // nothing differs.
    onOff_->select(m_bIsActive ? 0 : 1);
    redraw();
}

// Lets go of the hold that Setup took under the same owner.
void UIChatMessagePopup::Release() { InputManager::Instance()->m_bTouchLock.hold(this, false); }

void UIChatMessagePopup::switchChat(bool on) {
    if (on == m_bIsActive) return;
    m_bIsActive = on;
    preferences().setNumber("ActiveChat", on);
    redraw();
}

// --- the lines ---

const std::vector<ChatEventData>& UIChatMessagePopup::shownLines() const {
    // Returns a reference to the live list, so it changes with the next line.
    return m_bIsActive ? client().m_RecentChatList : systemLines_;
}

void UIChatMessagePopup::OnChat(const std::string& nickname, const std::string& line) {
    const ChatEventData event(nickname, line);
    const bool isLocal = event.chatMessageType == EChatMessageType::eSystem_Local;
    // Local lines go into both lists, so they stay visible whichever way the chat is switched.
    // Other lines are stored even while the chat is off and appear once it is on again, but until
    // then they need no redraw.
    append(client().m_RecentChatList, event);
    if (isLocal) append(systemLines_, event);
    if (isLocal || m_bIsActive) redraw();
}

void UIChatMessagePopup::redraw() {
    // Comes before the test for an open window, because the ticker must follow while the window is
    // closed.
    linesChanged();
    if (!isOpen()) return;
    lock_->show(!m_bIsActive);
    showLines(*list_->content(), shownLines(), cards);
    // Scrolls to the newest line. The reach depends on the content, so the cards have to be in
    // place first.
    list_->setOffset(list_->reach());
}

void UIChatMessagePopup::say(const char* token, const std::string& text) {
    const UserInfoData& me = game().UserManager()->m_UserInfoData;
    // A negative rank is sent as 0, which the card draws in white.
    const std::string line = ChatEventData::lineOf(token, std::to_string(std::max(me.stageRank, 0)), text);
    // The token is compared as text, since comparing the pointers would not compare the letters.
    // Calling OnChat as well after sending would show the line twice.
    if (client().IsConnectedChannel && std::string_view(token) != "LS") client().ChatToChannel(line);
    else OnChat(me.nickname, line);
}

void UIChatMessagePopup::SendMsg() {
    const std::string typed = input_->text();
    if (typed.empty()) return;
    input_->setText("");
    say("C", typed);
    // Counts one message for the quests whether or not a channel took it.
    game().QuestManager()->UpdateSendChatMessage(1);
}
