/*
 * Sends logins, sign-ups and push tokens to the service as requests and passes the outcome to the
 * caller's callbacks. The login calls drop the reply and report only success or failure; the token
 * calls hand on a message as well. A guest login may repeat itself once as a new guest. Both token
 * calls share one method, which needs an initialised hub and sends only on Android.
 */
#include "backend/back_end_authentication.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_social.h"
#include "engine/platform/preferences.h"

/// A plain continuation as the outcome of a request.
static auto then(const Then<>& next) {
    // The generic parameter lets one lambda serve as success handler, which gets a reply, and as
    // failure handler, which gets an error text. It copies next, since the answer may come after
    // the caller has returned.
    return [next](const auto&) { next(); };
}

void BackEndAuthentication::BackendTokenLogin(Then<> success, Then<> failed) {
    // The caller's callback runs before the post list is requested.
    auto loggedIn = [this, success](const service::Reply&) {
        success();
        hub().BackEndSocial->GetPostList();
    };
    request(operations::TokenLogin, {}, loggedIn, then(failed));
}

void BackEndAuthentication::GuestLogin(Then<> success, Then<> failed) { LoginAsGuest(success, failed, 1); }

void BackEndAuthentication::LoginAsGuest(Then<> success, Then<> failed, int newGuests) {
    // newGuests limits the retries. GuestLogin starts with 1; a takenOver answer forgets the guest
    // and tries again with 0, and a second one ends in failed(). Without the count, a service that
    // kept giving this answer would be asked forever.
    request(operations::GuestLogin, {}, then(success), [=, this](const std::string& error) {
        if (error != BackEndManager::takenOver || !newGuests) return failed();
        // The service does not know this guest any more: the player goes on as a new one.
        hub().service().forgetGuest();
        LoginAsGuest(success, failed, newGuests - 1);
    });
}

void BackEndAuthentication::CustomLogin(const std::string& id, const std::string& password, Then<> success,
                                        Then<> failed) {
    request(operations::CustomLogin, {{"id", id}, {"password", password}}, then(success), then(failed));
}

void BackEndAuthentication::CustomSignUp(const std::string& id, const std::string& password, Then<> success,
                                         Then<> failed) {
    request(operations::CustomSignUp, {{"id", id}, {"password", password}}, then(success), then(failed));
}

void BackEndAuthentication::UpdateCustomEmail(const std::string& address, Then<> success, Then<> failed) {
    request(operations::UpdateCustomEmail, {{"address", address}}, then(success), then(failed));
}

void BackEndAuthentication::CheckAutoPutDeviceToken() {
    // -1 is also the fallback for a missing setting, so a device without one is registered.
    if (engine::preferences().number("PushAutoDevice", -1) == -1) PutDeviceToken();
}

void BackEndAuthentication::PutDeviceToken(Then<bool, const std::string&> done) {
    ChangeDeviceToken(operations::PutDeviceToken, true, std::move(done));
}

void BackEndAuthentication::DeleteDeviceToken(Then<bool, const std::string&> done) {
    ChangeDeviceToken(operations::DeleteDeviceToken, false, std::move(done));
}

void BackEndAuthentication::ChangeDeviceToken(const Operation& operation, bool on,
                                              Then<bool, const std::string&> done) {
    if (!hub().Initialized()) return done(false, "서버연결 실패");
    Platform& platform = *hub().surroundings().platform;
    if (platform.kind() != Platform::Kind::Android) return;
    request(
        operation, {{"pushToken", on ? platform.pushToken() : ""}},
        [=](const service::Reply& reply) {
            // Stored only once the service has agreed, and before done runs, so a failed request
            // leaves the old setting in place.
            engine::preferences().setNumber("Push", on);
            done(true, reply.message);
        },
        [=](const std::string& error) { done(false, error); });
}
