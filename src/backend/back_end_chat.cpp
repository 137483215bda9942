/*
 * Finds a channel of the general group, joins it and fetches its new lines by polling.
 * ConectBackEndChat asks for the chat's status, then for the channel list, then joins a channel
 * with room. From there onFrame counts down to each poll, which asks for events after lastEvent_.
 * Joining and polling share that number, so known lines are not taken in twice. When the channel
 * is left, the search starts again from the list.
 */
#include "backend/back_end_chat.h"

#include "backend/records.h"
#include "engine/base/clock.h"
#include "engine/base/log.h"

namespace {

// The wait between the answer to one poll and the next poll, in the unit of unscaledStep().
constexpr float pollEvery = 1;

struct Status {
    struct Server {
        std::string chatServer;
        FIELDS(chatServer)
    } chatServerStatus;
    FIELDS(chatServerStatus)
};
// The counts and the port are read as text here and turned into numbers by wholeNumber in
// GetGroupChannelList.
struct ChannelRow {
    std::string groupName, inDate, channelType, serverAddress, maxUserCount, joinedUserCount, serverPort;
    FIELDS(groupName, inDate, channelType, serverAddress, maxUserCount, joinedUserCount, serverPort)
};
struct EventRow {
    int64_t id = 0;
    std::string kind, nickname, message;
    FIELDS(id, kind, nickname, message)
};
struct Welcome {
    int64_t last = 0;
    std::vector<EventRow> recent;
    FIELDS(last, recent)
};

}  // namespace

void BackEndChat::Init() {
    // A second call does nothing, so it cannot drop a channel already joined.
    if (std::exchange(Initalized, true)) return;
    IsActiveBackeEndChatStatus = false;
    joinable_.reset();
    forgetChannel();
}

// --- joining a channel ---

void BackEndChat::ConectBackEndChat() {
    if (!std::exchange(IsChatConnected, true)) GetBackEndChatStatus({this, [this] { AutoJoinRandomChannel(); }});
}

void BackEndChat::GetBackEndChatStatus(Then<> isOn) {
    request(operations::GetChatStatus, {}, [this, isOn](const service::Reply& reply) {
        // Only "y" counts as on. Otherwise isOn is not called and no channel is looked for.
        IsActiveBackeEndChatStatus = recordOf<Status>(reply.json).chatServerStatus.chatServer == "y";
        if (IsActiveBackeEndChatStatus) isOn();
    });
}

void BackEndChat::GetGroupChannelList(const std::string& groupName, Then<> success) {
    // Cleared before the request, so a failed one leaves no old channel to join.
    joinable_.reset();
    m_BackEndChatChannelInformationList.clear();
    request(operations::GetGroupChannelList, {{"group", groupName}}, [this, success](const service::Reply& reply) {
        for (const ChannelRow& row : plainRecords<ChannelRow>(reply)) {
            const BackEndChatChannelInformation channel{row.groupName,
                                                        row.inDate,
                                                        row.channelType,
                                                        row.serverAddress,
                                                        wholeNumber(row.maxUserCount),
                                                        wholeNumber(row.joinedUserCount),
                                                        wholeNumber(row.serverPort)};
            // Each channel with room replaces the one before, so the last wins: of 5/10, 3/10 and
            // 10/10 the second is kept. If all are full, joinable_ stays empty and
            // AutoJoinRandomChannel joins nothing.
            if (channel.joinedUserCount < channel.maxUserCount) joinable_ = channel;
            m_BackEndChatChannelInformationList.push_back(channel);
        }
        success();
    });
}

void BackEndChat::AutoJoinRandomChannel() {
    GetGroupChannelList(generalGroup, {this, [this] {
                                           if (joinable_) JoinChannel(*joinable_);
                                       }});
}

void BackEndChat::JoinChannel(const BackEndChatChannelInformation& channel) {
    // The channel is copied because the argument may refer to joinable_, which a new list request
    // resets.
    auto joined = [this, channel](const service::Reply& reply) {
        const auto welcome = recordOf<Welcome>(reply.json);
        joined_ = channel;
        IsConnectedChannel = true;
        for (const EventRow& line : welcome.recent)
            if (line.id > lastEvent_)
                m_RecentChatList.emplace_back(line.nickname, line.message).chatMessageType = EChatMessageType::eChat;
        lastEvent_ = welcome.last;
        recentLinesReceived();
    };
    request(operations::JoinChannel, {{"channel", channel.inDate}}, joined, [this](auto&) { ResetConnect(); });
}

// --- leaving a channel ---

void BackEndChat::forgetChannel() {
    // lastEvent_ is kept on purpose: JoinChannel needs it to skip known lines.
    IsConnectedChannel = false;
    joined_.reset();
}

void BackEndChat::onLeft() {
    engine::log("OnLeaveChannel");
    forgetChannel();
    // Leaving leads straight into a new search, which may pick the same channel again.
    AutoJoinRandomChannel();
}

void BackEndChat::LeaveChannel() {
    if (IsChatConnected || IsConnectedChannel) request(operations::LeaveChannel, {}, [this](auto&) { onLeft(); });
}

void BackEndChat::ResetConnect() {
    forgetChannel();
    request(operations::ResetConnect, {});
}

// --- lines ---

void BackEndChat::say(const char* kind, const std::string& line) {
    // The line is not shown here; a zero countdown makes the next possible frame poll for it.
    request(operations::ChatToChannel, {{"kind", kind}, {"line", line}}, [this](auto&) { untilPoll_ = 0; });
}

void BackEndChat::onFrame() {
    // One poll at a time: two with the same lastEvent_ would bring the same events twice. The
    // countdown rests meanwhile.
    if (!IsChatConnect() || polls_) return;
    untilPoll_ -= engine::frameTime().unscaledStep();
    if (untilPoll_ <= 0) poll();
}

void BackEndChat::poll() {
    polls_ = true;
    // Set on sending, not on the answer, so the zero from a line said in between survives.
    untilPoll_ = pollEvery;
    auto failed = [this](const std::string& error) {
        // Without this, one failed poll would end all polling.
        polls_ = false;
        // NotJoinedException looks for a channel again, and ServerErrorException keeps the current
        // one for another try.
        if (error == "NotJoinedException") onLeft();
        else if (error != "ServerErrorException") forgetChannel();  // the account is out; asking again does not help
    };
    request(
        operations::ChatPoll, {{"after", std::to_string(lastEvent_)}}, [this](auto& reply) { hear(reply); }, failed);
}

void BackEndChat::hear(const service::Reply& reply) {
    polls_ = false;
    for (const EventRow& event : plainRecords<EventRow>(reply, "events")) {
        // Moves on for events of each kind, so joins are not fetched again either. The last event
        // sets the mark, which relies on rising ids.
        lastEvent_ = event.id;
        if (event.kind == "joined") engine::log(event.nickname + "님이 접속했습니다");
        if (event.kind == "notification") engine::log("제목 : " + event.nickname + " / 내용 : " + event.message);
        if (event.kind == "line" || event.kind == "notification") OnBackendChat(event.nickname, event.message);
    }
}
