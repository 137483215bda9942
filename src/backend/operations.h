/*
 * Describes the requests to the service as data: where each goes, what is logged, how a failure is
 * shown and what its error codes mean. The code that sends a request takes an Operation and reads
 * its handling from there, so behaviour is changed by editing a row. Rows are filled in by
 * position, which makes the order of the members in Operation part of the table's format. wordsFor
 * turns an error code into the row's own text.
 */
#pragma once
#include <string_view>
#include <vector>

/// How an operation's failure is shown to the player. A save that is refused because of another device's login is
/// always shown.
enum class Tell {
    // The default, and so what a row gets if it names only its path and two texts.
    Nothing,
    TakenOver,  ///< only that another device has logged in to the account; then the game quits
    // Used for custom login, sign-up and the recovery address, where the player has typed
    // something and can try again.
    Message,    ///< a notice to close
    // Used for start-up and for reading the own account record and the own rows, without which
    // there is no game to go on with.
    Quit,       ///< a notice whose button quits the game
};

/// A request to the service: its log texts, and how a failure is handled.
struct Operation {
    // The path on the service. It does not identify an operation: GetMyRank and GetUserRank both
    // use "rank/of" and differ in their arguments and log texts. BackEndInit has an empty one.
    const char* request;
    // An empty success text is allowed, as for ChatPoll. A trailing space, as in "Failed GetMyRank
    // ", keeps the text apart from what follows it.
    const char *success, *failed;  ///< the table's name or the error follows
    // This and the members below have defaults, so GetServerTime can stop after its three texts. A
    // row that needs words must also spell out failure and retries, as TokenLogin does with
    // Tell::Nothing and 0. A new member belongs at the end, or the values in existing rows shift.
    Tell failure = Tell::Nothing;
    // Set only for GetMyUserInfo and GetMyData, to 2. Both merely read; think twice before giving
    // it to an insert or a claim, which might then take effect twice when just the reply was lost.
    int retries = 0;
    struct Words {
        // Views, not copies: they must point to text that lives as long as the table, such as the
        // string literals used below.
        std::string_view error, text;
    };
    // Belongs to the single operation, because the same code is worded differently: "BadPlayer"
    // has one text in TokenLogin and another in CustomLogin.
    std::vector<Words> words = {};

    /// What an error code means, or the code itself.
    std::string_view wordsFor(std::string_view error) const {
        // Compares the whole code, case included, and the first match wins, so a second entry for
        // the same code would have no effect.
        for (const Words& w : words)
            if (w.error == error) return w.text;
        // Returns the caller's own view, so the error string has to outlive the result.
        // GetRankList has no words, so "BadPlayer" comes back as "BadPlayer".
        return error;
    }
};

/// One row for each operation. A new one needs no change in `BackEndManager`.
namespace operations {

// Shared by TokenLogin and GuestLogin, which copy it when they are built. It therefore has to stay
// above them. Vectors are filled at program start, so initializers of globals elsewhere should not
// count on these rows being ready.
inline const std::vector<Operation::Words> tokenNotes = {
    {"GoneResourceException", "1년뒤 refresh_token이 만료된 경우"},
    {"BadUnauthorizedException", "다른 기기로 로그인 하여 refresh_token이 만료된 경우"},
    {"BadPlayer", "차단된 유저"},
    {"UndefinedUnauthorizedException", "아이디가 없습니다."},
    {"ForbiddenException", "AU가 10초과"},
};

// clang-format off
inline const Operation
    // --- start-up ---
    BackEndInit{"", "Success BackEndInit", "Failed BackEndInit ", Tell::Quit, 0, {
        {"backEndConnectFail", "서버와 연결 할 수 없습니다."},
        {"CheckUpStatus", "서버가 점검중입니다."},
        {"DamagedFileException", "서버와 연결 할 수 없습니다.\n손상된 저장 파일을 따로 보관했습니다."}}},
    GetServerTime{"server/time", "", "Failed GetServerTime "},
    GetServerStatus{"server/status", "", "Failed GetServerStatus "},
    GetLatestVersion{"server/latestVersion", "", "Failed GetLatestVersion "},

    // --- login ---
    TokenLogin{"login/token", "토큰 로그인 성공\nSuccess TokenLogin", "토큰 로그인 실패\nFailed TokenLogin ", Tell::Nothing, 0, tokenNotes},
    GuestLogin{"login/guest", "게스트 로그인에 성공했습니다\nSuccess TokenLogin",
        "게스트 로그인에 실패했습니다\nFailed TokenLogin ", Tell::Nothing, 0, tokenNotes},
    CustomLogin{"login/custom", "Success CustomLogin", "Failed CustomLogin ", Tell::Message, 0, {
        {"BadUnauthorizedException", "아이디 또는 비밀번호를 확인해주세요."},
        {"BadPlayer", "차단된 유저입니다."},
        {"ForbiddenException", "계정이 초과되어 로그인 할 수 없습니다."}}},
    CustomSignUp{"account/signUp", "Success CustomSignUp", "Failed CustomSignUp ", Tell::Message, 0, {
        {"DuplicatedParameterException", "아이디가 이미 존재합니다."},
        {"BadUnauthorizedException", "서버가 점검중입니다."},
        {"ForbiddenException", "계정이 초과되어 회원가입을 할 수 없습니다."},
        {"UndefinedParameterException", "아이디 또는 비밀번호를 확인해주세요."}}},
    UpdateCustomEmail{"account/recoveryAddress", "이메일 등록 성공", "이메일 등록 실패 ", Tell::Message},
    FederationLogin{"login/federation", "Success FederationLogin", "Failed FederationLogin "},
    GetMyUserInfo{"account/record", "Success GetUserInfo", "Failed GetUserInfo ", Tell::Quit, 2},
    GetUserInfo{"account/record", "Success GetUserInfo", "Failed GetUserInfo "},
    PutDeviceToken{"account/pushToken", "푸시 토큰 등록 성공", "푸시 토큰 등록 실패 "},
    CheckNicknameDuplication{"account/nicknameFree", "Duplication NickName", "Duplication NickName "},
    UpdateNickName{"account/nickname", "Success UpdateNickName", "Failed UpdateNickName "},
    DeleteDeviceToken{"account/pushToken", "푸시 토큰 삭제 성공", "푸시 토큰 삭제 실패 "},

    // --- save tables ---
    GetMyData{"rows/own", "GetMyData ", "Failed GetMyData ", Tell::Quit, 2},
    GetData{"rows/of", "Success GetData ", "Failed GetData "},
    InsertData{"rows/insert", "Success Insert ", "Failed Insert ", Tell::TakenOver},
    UpdateData{"rows/update", "Success Update ", "Failed Update ", Tell::TakenOver},
    GetTableList{"rows/tables", "", "Failed GetTableList "},

    // --- chat ---
    GetChatStatus{"chat/status", "", "Failed GetChatStatus "},
    GetGroupChannelList{"chat/channels", "Success GetGroupChannelList", "Failed GetGroupChannelList "},
    JoinChannel{"chat/join", "OnJoinChannel Success\n채널에 접속했습니다", "OnJoinChannel\n입장 도중 에러가 발생했습니다 : "},
    LeaveChannel{"chat/leave", "", "Failed LeaveChannel "},
    ResetConnect{"chat/reset", "", "Failed ResetConnect "},
    ChatToChannel{"chat/send", "", "Failed ChatToChannel "},
    ChatPoll{"chat/poll", "", "Failed ChatPoll ", Tell::TakenOver},

    // --- rankings ---
    GetRankTableList{"rank/tables", "Success GetRankTableListS", "Failed GetRankTableList "},
    UpdateUserScore{"rank/update", "Success UpdateUserScore ", "Failed UpdateUserScore "},
    GetRankList{"rank/list", "Success GetRankListS", "Failed GetRankList "},
    GetMyRank{"rank/of", "Success GetMyRank", "Failed GetMyRank "},
    GetUserRank{"rank/of", "Success GetUserRank", "Failed GetUserRank "},
    GetRankListByScore{"rank/around", "Success GetRankListByScore", "Failed GetRankListByScore "},
    GetRankRewardList{"rank/rewards", "Success GetRankRewardList", "Failed GetRankRewardList "},

    // --- coupons ---
    UseCoupon{"coupon/use", "Success UseCoupon", "Failed UseCoupon "},
    GetCouponList{"coupon/list", "Success GetCouponList", "Failed GetCouponList "},

    // --- letters and friends ---
    GetPostList{"post/list", "Success GetPostList", "Failed GetPostList "},
    ReceivePostItem{"post/receive", "Success ReceivePostItem", "Failed ReceivePostItem "},
    ClaimTaken{"claim/taken", "Success ClaimTaken", "Failed ClaimTaken ", Tell::TakenOver},
    GetFriendList{"friend/list", "Get Friend List Result : success", "Get Friend List Result : "},
    GetReceivedRequestList{"friend/received", "Get Received Request List Result : success", "Get Received Request List Result : "},
    GetSentRequestList{"friend/sent", "Get Sent Request List Result : success", "Get Sent Request List Result : "},
    RequestFriend{"friend/request", "Request Friend Result : success", "Request Friend Result : "},
    AcceptFriend{"friend/accept", "Accept Friend Result : success", "Accept Friend Result : "},
    RejectFriend{"friend/reject", "Reject Friend Result : success", "Reject Friend Result : "},
    RevokeSentRequest{"friend/revoke", "Revoke Sent Request Result : success", "Revoke Sent Request Result : "},
    GetGamerIndateByNickname{"account/byNickname", "Success GetGamerIndateByNickname", "Failed GetGamerIndateByNickname "},

    // --- the account ---
    ChangeCustomToFederation{"account/federate", "Success ChangeCustomToFederation", "Failed ChangeCustomToFederation", Tell::Nothing, 0, {
        {"DuplicatedParameterException", "이미 회원가입된 회원"},
        {"BadPlayer", "차단된 사용자 입니다. 차단 사유 : BadPlayer"}}},
    CreateNickName{"account/createNickname", "Success CreateNickName", "Failed CreateNickName "},
    GetMyCountryCode{"account/country", "Success OnGetMyCountryCode", "Failed OnGetMyCountryCode "},
    UpdateCountryCode{"account/setCountry", "Success OnUpdateCountryCode", "Failed OnUpdateCountryCode "},
    LogOut{"account/logOut", "Success LogOut", "Failed LogOut "},
    SignOut{"account/withdraw", "Success SignOut", "Failed SignOut "},

    // --- notices and the game log ---
    NoticeList{"notice/list", "", "NoticeList "},
    InsertLog{"log/insert", "Success InsertLog", "Failed InsertLog "},
    InsertLogByAsync{"log/insert", "Success InsertLogByAsync Callback", "Failed InsertLogByAsync Callback "};
// clang-format on

}  // namespace operations
