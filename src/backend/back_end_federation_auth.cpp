#include "backend/back_end_federation_auth.h"

#include "backend/back_end_manager.h"
#include "engine/base/log.h"

void BackEndFederationAuth::GoogleAuthorizeFederation(Then<bool> done) {
    auto platform = hub().surroundings().platform;
    if (auto token = platform->identityToken()) return Login(*token, done);
    platform->signIn([self = engine::Part<BackEndFederationAuth>(this), platform, done](bool signedIn) {
        if (!self) return;
        if (signedIn) return self->Login(platform->identityToken().value_or(""), done);
        engine::log(std::string(operations::FederationLogin.failed) + "nobody signed in");
        done(false);
    });
}

void BackEndFederationAuth::Login(const std::string& identityToken, Then<bool> done) {
    request(
        operations::FederationLogin, {{"identityToken", identityToken}}, [done](auto&) { done(true); },
        [done](auto&) { done(false); });
}
