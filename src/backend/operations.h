#pragma once
#include <string_view>
#include <vector>

/// How the failure of an operation reaches the player. A save that another device's login refuses always does.
enum class Tell {
    Nothing,
    TakenOver,  ///< only that another device has logged in to the account; then the game quits
    Message,    ///< a notice to close
    Quit,       ///< the game cannot go on without
};

/// Something the game asks of the service: what the log says of its end, and what becomes of a failure.
struct Operation {
    const char* request;
    const char *success, *failed;  ///< the table's name or the error follows
    Tell failure = Tell::Nothing;
    int retries = 0;
    struct Words {
        std::string_view error, text;
    };
    std::vector<Words> words = {};

    /// What an error code means, or the code itself.
    std::string_view wordsFor(std::string_view error) const {
        for (const Words& w : words)
            if (w.error == error) return w.text;
        return error;
    }
};

/// One row for each operation. A new one needs nothing else of the hub.
namespace operations {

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
    GetUserInfo{"account/record", "Success GetUserInfo", "Failed GetUserInfo ", Tell::Quit, 2},
    PutDeviceToken{"account/pushToken", "푸시 토큰 등록 성공", "푸시 토큰 등록 실패 "},
    CheckNicknameDuplication{"account/nicknameFree", "Duplication NickName", "Duplication NickName "},
    UpdateNickName{"account/nickname", "Success UpdateNickName", "Failed UpdateNickName "},
    DeleteDeviceToken{"account/pushToken", "푸시 토큰 삭제 성공", "푸시 토큰 삭제 실패 "},

    // --- save tables ---
    GetMyData{"rows/own", "GetMyData ", "Failed GetMyData ", Tell::Quit, 2},
    GetData{"rows/of", "Success GetData ", "Failed GetData "},
    InsertData{"rows/insert", "Success Insert ", "Failed Insert ", Tell::TakenOver},
    UpdateData{"rows/update", "Success Update ", "Failed Update ", Tell::TakenOver};
// clang-format on

}  // namespace operations
