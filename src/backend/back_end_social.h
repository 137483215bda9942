#pragma once
#include <memory>

#include "backend/post_data.h"
#include "backend/sub_client.h"
#include "engine/base/event.h"

class UserInfoData;

/// An entry of a list of friends or of friend requests.
struct FriendData {
    std::string gamerIndate, nickname;
    std::shared_ptr<UserInfoData> info;  ///< filled in by the caller that fetches the friend's row
    bool isOnline = false, isRoom = false;

    template <class V> void fields(V& v) { v("inDate", gamerIndate)("nickname", nickname); }
};

/// The letters stored on the service, and friends.
class BackEndSocial : public SubClient {
  public:
    using Failed = Then<const std::string&>;
    void Init();

    // --- letters ---
    std::vector<PostData> AdminPostDataList, AdminRankRewardPostDataList, UserPostDataList;

    void GetPostList(Then<> success = {}, Failed failed = {});
    /// Success means that its goods may be granted. The letter is used up by `markTaken`.
    void ReceiveAdminPostItem(const std::string& inDate, Then<> success, Failed failed = {});
    void ReceiveAdminPostItem();  ///< the operator's first letter
    void ReceiveUserPostItem(const std::string& inDate, Then<> success, Failed failed = {});
    /// Uses up a letter ({"inDate", id}) or a coupon ({"code", code}). Belongs in one unit with the granted goods.
    void markTaken(const service::Arguments& claim, Then<> success, Failed failed);

    // --- friends, by their account's id ---
    using Friends = Then<const std::vector<FriendData>&>;
    void GetFriendList(int offset, int limit, Friends success = {});
    void GetReceivedRequestList(int offset, int limit, Friends success = {});
    void GetSentRequestList(int offset, int limit, Friends success = {});
    void RequestFriend(const std::string& gamerIndate);
    void AcceptFriend(const std::string& gamerIndate);
    void RejectFriend(const std::string& gamerIndate);
    void RevokeSentRequest(const std::string& gamerIndate);

    void GetGamerIndateByNickname(const std::string& nickname, Then<const std::string&> success = {});
    engine::Event<const std::string&> OnSuccessGetGamerIndate, OnFailedGetGamerIndate;  ///< the id; the error
    std::string m_GamerIndate;

  private:
    void listPeople(const Operation& operation, int offset, int limit, Friends success, bool* pending);
    bool loadsFriends_ = false, loadsSentRequests_ = false;
};
