#pragma once
#include <memory>

#include "backend/operations.h"
#include "backend/surroundings.h"
#include "backend/then.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"
#include "service/client.h"

class BackEndInitialize;
class BackEndAuthentication;
class BackEndFederationAuth;
class BackEndGameInfomation;
class BackEndNickName;
class BackEndUserInfomation;
class BackEndSocial;
class BackEndRanking;
class BackEndOut;
class BackEndGameUserCountry;
class BackEndCoupon;
class BackEndOperationManagement;
class BackEndChat;
class BackEndGameLog;
enum class EFederationType : int32_t;

/// The game's one entry point to the service. The operations live in the sub-clients on its first child; this manager
/// sends their requests, delivers the replies each frame, and shows the failures that the player must know of.
class BackEndManager : public engine::Component, public Manager {
  public:
    static constexpr std::string_view takenOver = "BadUnauthorizedException";

    /// Call before `Init`: sets the service client and the game's callbacks.
    void Connect(std::unique_ptr<service::Client> service, Surroundings surroundings);
    void Init() override;
    /// Forgets that another device has logged in.
    void Release() { m_bTokenErr = false; }
    /// At exit: the service closes its database file, which only then is complete without its write-ahead log.
    void Disconnect() { service_.reset(); }

    engine::Part<BackEndInitialize> BackEndInit;
    engine::Part<BackEndAuthentication> BackEndAuth;
    engine::Part<BackEndFederationAuth> BackEndFederation;
    engine::Part<BackEndGameInfomation> BackEndGameInfo;
    engine::Part<BackEndUserInfomation> BackEndUserInfo;
    engine::Part<::BackEndNickName> BackEndNickName;
    engine::Part<::BackEndSocial> BackEndSocial;
    engine::Part<BackEndRanking> BackEndRank;
    engine::Part<::BackEndOut> BackEndOut;
    engine::Part<::BackEndGameUserCountry> BackEndGameUserCountry;
    engine::Part<::BackEndCoupon> BackEndCoupon;
    engine::Part<::BackEndOperationManagement> BackEndOperationManagement;
    engine::Part<::BackEndChat> BackEndChat;
    engine::Part<::BackEndGameLog> BackEndGameLog;

    /// Only in server mode, once the title has started the service. Nothing is asked of it before.
    bool Initialized() const { return service_ && service_->isInitialized(); }
    /// Whether there is a connection; a service in the process always has one.
    bool Reachable() const { return !service_ || service_->isReachable(); }
    /// Another device has logged in to the account.
    bool TokenErr() const { return m_bTokenErr; }

    service::Client& service() const { return *service_; }
    const Surroundings& surroundings() const { return surroundings_; }

    // --- shortcuts to the sub-clients ---
    void UpdateNickName(const std::string& name, Then<> success, Then<> failed = {});
    void UpdateRandomNickName(Then<> success, Then<> failed = {});
    void CustomLogin(const std::string& id, const std::string& password, Then<> success, Then<> failed = {});
    void CustomSignUp(const std::string& id, const std::string& password, Then<> success);
    void TokenLogin(Then<> success, Then<> failed = {});
    void FederationLogin();
    void ChangeCustomToFederation(EFederationType type, Then<bool> done);

    void onFrame() override;
    /// Before the game ends: delivers replies until all are in or the time is up. False if some are missing.
    bool AwaitReplies(float seconds);

    /// For the sub-clients: sends a call, or adds it to the unit that `Together` is collecting.
    void send(service::Call call);
    /// All requests made inside the callback are stored together or not at all.
    void Together(const std::function<void()>& requests);
    void TellFailure(const Operation& operation, const std::string& error);

  private:
    std::unique_ptr<service::Client> service_;
    Surroundings surroundings_;
    std::vector<service::Call>* together_ = nullptr;
    bool m_bInitalized = false, m_bTokenErr = false;
};
