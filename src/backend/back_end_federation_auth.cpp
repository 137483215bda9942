#include "backend/back_end_federation_auth.h"

#include "backend/back_end_manager.h"
#include "engine/base/log.h"

static const Operation federate{"account/federate",
                                "Success ChangeCustomToFederation",
                                "Failed ChangeCustomToFederation",
                                Tell::Nothing,
                                0,
                                {{"DuplicatedParameterException", "이미 회원가입된 회원"},
                                 {"BadPlayer", "차단된 사용자 입니다. 차단 사유 : BadPlayer"}}};

void BackEndFederationAuth::withIdentity(Then<const std::string&> signedIn, Then<> refused) {
    auto platform = hub().surroundings().platform;
    if (auto token = platform->identityToken()) return signedIn(*token);
    platform->signIn([=](bool success) { success ? signedIn(platform->identityToken().value_or("")) : refused(); });
}

void BackEndFederationAuth::GoogleAuthorizeFederation(Then<bool> done) {
    auto logIn = [this, done](const std::string& identityToken) {
        request(
            operations::FederationLogin, {{"identityToken", identityToken}}, [done](auto&) { done(true); },
            [done](auto&) { done(false); });
    };
    auto refused = [done] {
        engine::log(std::string(operations::FederationLogin.failed) + "nobody signed in");
        done(false);
    };
    withIdentity({this, logIn}, {this, refused});
}

void BackEndFederationAuth::ChangeCustomToFederation(EFederationType type, Then<bool> done) {
    auto changed = [this, done](const service::Reply&) {
        done(true);
        OnChangeCustomToFederationSuccess();
    };
    auto failed = [this, done](const std::string& error) {
        OnChangeCustomToFederationFailed(error);
        done(false);
    };
    auto change = [=, this](const std::string& identityToken) {
        request(federate, {{"identityToken", identityToken}, {"type", std::to_string(int(type))}}, changed, failed);
    };
    auto refused = [failed] {
        engine::log(federate.failed + std::string("SocialFailed"));
        failed("SocialFailed");
    };
    withIdentity({this, change}, {this, refused});
}
