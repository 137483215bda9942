#pragma once
#include "backend/sub_client.h"

/// How the player logged in.
enum class eLoginType : int32_t { eLoginType_Guest = 0, eLoginType_CustomSignUp = 1, eLoginType_Federation = 2 };

/// The service's record of an account. Only the nickname and the way of logging in are shown anywhere.
struct BackEndUserInfoData {
    std::string gamerId, countryCode, nickname, inDate, emailForFindPassword, subscriptionType, federationId;

    eLoginType loginType() const;
    template <class V> void fields(V& v) {
        v("gamerId", gamerId);
        v("countryCode", countryCode);
        v("nickname", nickname);
        v("inDate", inDate);
        v("emailForFindPassword", emailForFindPassword);
        v("subscriptionType", subscriptionType);
        v("federationId", federationId);
    }
};

/// Who the player is on the service; read after every login.
class BackEndUserInfomation : public SubClient {
  public:
    BackEndUserInfoData m_MyInfoData;

    void GetMyUserInfo(Then<> next);
};
