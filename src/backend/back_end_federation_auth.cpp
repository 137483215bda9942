/*
 * Turns the platform's identity token into a login, or ties the current account to it. Both
 * operations go through `withIdentity`, which asks the player to sign in first if there is no
 * token. Their `done` gets false after a refused sign-in as well as after a failed request.
 */
#include "backend/back_end_federation_auth.h"

#include "backend/back_end_manager.h"
#include "engine/base/log.h"

std::optional<std::string> BackEndFederationAuth::GetFederationToken() const {
    auto token = hub().surroundings().platform->identityToken();
    if (!token) engine::log("No platform user is signed in.");
    return token;
}

void BackEndFederationAuth::withIdentity(Then<const std::string&> signedIn, Then<> refused) {
    Platform& platform = *hub().surroundings().platform;
    if (auto token = platform.identityToken()) return signedIn(*token);
    // A sign-in can succeed and still leave no token; an empty string is then passed on as the
    // identity.
    auto answered = [=, this](bool success) { success ? signedIn(GetFederationToken().value_or("")) : refused(); };
    platform.signIn(Then<bool>(this, answered));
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
        // On success `done` runs before the event is raised; on failure the event comes first.
        done(true);
        OnChangeCustomToFederationSuccess();
    };
    auto failed = [this, done](const std::string& error) {
        OnChangeCustomToFederationFailed(error);
        done(false);
    };
    auto change = [=, this](const std::string& identityToken) {
        request(operations::ChangeCustomToFederation,
                {{"identityToken", identityToken}, {"type", std::to_string(int(type))}}, changed,
                [this, failed](auto&) { failed(failedStatus()); });
    };
    // No request was made at this point, so there is no status code to report, and a fixed word
    // takes its place.
    auto refused = [failed] {
        engine::log(operations::ChangeCustomToFederation.failed + std::string("SocialFailed"));
        failed("SocialFailed");
    };
    withIdentity({this, change}, {this, refused});
}
