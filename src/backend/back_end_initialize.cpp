/*
 * Starts the service, then finds out whether the player may go on. Once the service is up, the
 * time, status and version requests are made and `success` is called without waiting for their
 * replies. Maintenance can therefore still be reported later, through the stored failure callback.
 * The verdict on the version comes through `OnVersionCheck`, which on desktop is raised before
 * `success` and without a request.
 */
#include "backend/back_end_initialize.h"

#include <charconv>

#include "backend/back_end_manager.h"
#include "engine/base/log.h"

namespace {

/// 1.2.3 reads as 123, so 1.0.10 stands above 1.1.0.
int64_t versionNumber(std::string text) {
    std::erase(text, '.');
    int64_t number = 0;
    // Reading stops at the first character that is no digit, so 1.2.3b gives 123. Text without a
    // leading number, or with one too large, leaves 0.
    std::from_chars(text.data(), text.data() + text.size(), number);
    return number;
}

// A missing member or one that is no integer gives 0, which matches neither of the constants
// below.
int number(const rapidjson::Document& json, const char* name) {
    if (!json.IsObject()) return 0;
    auto member = json.FindMember(name);
    return member != json.MemberEnd() && member->value.IsInt() ? member->value.GetInt() : 0;
}

constexpr int maintenance = 2, updateRequired = 2;

}  // namespace

void BackEndInitialize::Failed(const std::string& word) {
    engine::log(operations::BackEndInit.failed + word);
    failed_();
    hub().TellFailure(operations::BackEndInit, word);
}

void BackEndInitialize::BackendServerInitialize(Then<> success, Then<> failed) {
    // Stored because the status and version replies can fail after this method has returned.
    failed_ = std::move(failed);
    hub().service().initialize([self = engine::Part<BackEndInitialize>(this), success](const service::Reply& reply) {
        if (!self) return;
        if (!reply.success) {
            engine::log(reply.forLog());
            return self->Failed(reply.error);
        }
        self->request(operations::GetServerTime, {},
                      [](auto& time) { engine::log("Sever Time : " + time.text("utcTime")); });
        self->CheckStatus();
        self->CheckVersion();
        engine::log(operations::BackEndInit.success);
        success();
    });
}

void BackEndInitialize::CheckStatus() {
    request(operations::GetServerStatus, {}, [this](const service::Reply& reply) {
        if (number(reply.json, "serverStatus") == maintenance) Failed("CheckUpStatus");
    });
}

// If the request itself fails, the event is raised with false: a version that can't be checked may
// not play.
void BackEndInitialize::CheckVersion() {
    const std::string current = hub().surroundings().appVersion;
    const Platform::Kind kind = hub().surroundings().platform->kind();
    if (kind == Platform::Kind::Desktop) return OnVersionCheck(true, current);
    request(
        operations::GetLatestVersion, {{"platform", kind == Platform::Kind::Android ? "Android" : "iOS"}},
        [this, current](const service::Reply& reply) {
            if (reply.status != "200") return Failed("backEndConnectFail");
            std::string latest = reply.text("version");
            // All three must hold. 1.2.3 against a latest 1.3.0 compares 123 with 130, but is
            // refused only if the update is marked as required.
            bool old = current != latest && number(reply.json, "type") == updateRequired &&
                       versionNumber(current) < versionNumber(latest);
            OnVersionCheck(!old, current);
        },
        [this, current](const std::string&) { OnVersionCheck(false, current); });
}
