#pragma once
#include "backend/login_type.h"
#include "backend/sub_client.h"
#include "engine/json/record.h"

/// The service's record of an account. Only the nickname and the way of logging in are shown anywhere.
struct BackEndUserInfoData {
    std::string gamerId, countryCode, nickname, inDate, emailForFindPassword, subscriptionType, federationId;

    eLoginType loginType() const;
    FIELDS(gamerId, countryCode, nickname, inDate, emailForFindPassword, subscriptionType, federationId)
};

/// Who the player is on the service; read after every login.
class BackEndUserInfomation : public SubClient {
  public:
    BackEndUserInfoData m_MyInfoData;

    void GetMyUserInfo(Then<> next);
    /// Reads the same record and keeps nothing of it.
    void GetUserInfo(Then<> next);
};
