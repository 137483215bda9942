#pragma once
#include "backend/chat_event_data.h"
#include "backend/sub_client.h"
#include "engine/base/event.h"

struct BackEndChatChannelInformation {
    std::string groupName, inDate, channelType, serverAddress;
    int maxUserCount = 0, joinedUserCount = 0, serverPort = 0;
};

/// Joins a public channel that has room, rejoins after being dropped, and polls once a second for new lines. Lines are
/// never logged.
class BackEndChat : public SubClient {
  public:
    static constexpr const char* generalGroup = "일반채널";

    bool Initalized = false, IsChatConnected = false, IsActiveBackeEndChatStatus = false, IsConnectedChannel = false;
    std::vector<BackEndChatChannelInformation> m_BackEndChatChannelInformationList;
    /// The recent lines received on joining; on joining again, those that were missed. The chat window appends to this
    /// list and keeps it short.
    std::vector<ChatEventData> m_RecentChatList;
    engine::Event<> recentLinesReceived;
    engine::Event<const std::string&, const std::string&> OnBackendChat;  ///< the sender's name, and the line

    void Init();
    /// Joins the chat; once per run.
    void ConectBackEndChat();
    void GetBackEndChatStatus(Then<> isOn);
    void GetGroupChannelList(const std::string& groupName = generalGroup, Then<> success = {});
    void JoinChannel(const BackEndChatChannelInformation& channel);
    void AutoJoinRandomChannel();
    void LeaveChannel();
    void ResetConnect();
    bool IsChatConnect() const { return joined_.has_value(); }

    /// The line comes back through `OnBackendChat`, like everybody else's.
    void ChatToChannel(const std::string& line) { say("public", line); }
    void ChatToGuildChannel(const std::string& line) { say("guild", line); }
    void ChatToGlobal(const std::string& line) { say("global", line); }

    void onFrame() override;

  private:
    void say(const char* kind, const std::string& line);
    void poll();
    void hear(const service::Reply& reply);
    void onLeft();
    void forgetChannel();

    std::optional<BackEndChatChannelInformation> joinable_, joined_;
    int64_t lastEvent_ = 0;
    float untilPoll_ = 0;
    bool polls_ = false;
};
