#include "service/context.h"

namespace service {

/// The account gets a new token, which this device keeps. Whoever held the old one is out.
static void enter(Desk& desk, const std::string& account) {
    std::string token = newToken();
    desk.database.run("UPDATE account SET token = ? WHERE id = ?", {fingerprint(token), account});
    if (!desk.device.setToken(token)) throw Refusal{"500", "DeviceStorageException", "the login cannot be kept"};
}

static std::string find(Desk& desk, const char* kind, const std::string& login) {
    auto found = desk.database.run("SELECT id FROM account WHERE kind = ? AND login = ?", {kind, login});
    return found.empty() ? "" : found[0][0];
}

static std::string create(Desk& desk, const char* kind, const std::string& login, const std::string& password = {}) {
    desk.database.run("INSERT INTO account (kind, login, password, created) VALUES (?, ?, ?, ?)",
                      {kind, login, password, desk.now()});
    return desk.database.lastId();
}

void loginByToken(Desk& desk, const Arguments&, Reply&) {
    if (desk.device.token().empty()) throw Refusal{"401", "UndefinedUnauthorizedException", "nobody logged in before"};
    desk.account();
}

void loginAsGuest(Desk& desk, const Arguments&, Reply&) {
    if (desk.device.guest().empty()) {
        // Kept first: an account that nobody can find again must not come to be.
        if (!desk.device.setGuest(newToken()))
            throw Refusal{"500", "DeviceStorageException", "the guest cannot be kept"};
        return enter(desk, create(desk, "guest", fingerprint(desk.device.guest())));
    }
    std::string account = find(desk, "guest", fingerprint(desk.device.guest()));
    if (account.empty()) throw Refusal{"401", "BadUnauthorizedException", "the guest is not known"};
    enter(desk, account);
}

void loginByPassword(Desk& desk, const Arguments& given, Reply&) {
    auto found = desk.database.run("SELECT id, password FROM account WHERE kind = 'custom' AND login = ?",
                                   {argument(given, "id")});
    if (found.empty() || !isPassword(found[0][1], argument(given, "password")))
        throw Refusal{"401", "BadUnauthorizedException", "wrong id or password"};
    enter(desk, found[0][0]);
}

void signUp(Desk& desk, const Arguments& given, Reply&) {
    const std::string &id = argument(given, "id"), &password = argument(given, "password");
    if (id.empty() || password.empty())
        throw Refusal{"400", "UndefinedParameterException", "id or password is missing"};
    if (!find(desk, "custom", id).empty()) throw Refusal{"409", "DuplicatedParameterException", "the id is taken"};
    enter(desk, create(desk, "custom", id, hashPassword(password, desk.settings.passwordCost)));
}

void loginByFederation(Desk& desk, const Arguments& given, Reply&) {
    const std::string& token = argument(given, "identityToken");
    std::optional<std::string> user;
    if (!token.empty() && desk.settings.verifyIdentity) user = desk.settings.verifyIdentity(token);
    if (!user) throw Refusal{"401", "BadUnauthorizedException", "the identity is not confirmed"};
    std::string account = find(desk, "federation", *user);
    enter(desk, account.empty() ? create(desk, "federation", *user) : account);
}

void accountRecord(Desk& desk, const Arguments&, Reply& reply) {
    auto row = desk.database
                   .run(
                       "SELECT id, kind, nickname, country, recoveryAddress, CASE kind WHEN 'federation' THEN login "
                       "ELSE '' END "
                       "FROM account WHERE id = ?",
                       {desk.account()})
                   .at(0);
    auto& memory = reply.json.GetAllocator();
    reply.json.SetObject();
    rapidjson::Value record(rapidjson::kObjectType);
    auto set = [&](const char* name, const std::string& text) {
        if (!text.empty()) record.AddMember(rapidjson::StringRef(name), rapidjson::Value(text, memory), memory);
    };
    set("gamerId", row[0]);
    set("inDate", row[0]);
    set("subscriptionType", row[1]);
    set("nickname", row[2]);
    set("countryCode", row[3]);
    set("emailForFindPassword", row[4]);
    set("federationId", row[5]);
    reply.json.AddMember("row", record, memory);
}

void setRecoveryAddress(Desk& desk, const Arguments& given, Reply&) {
    desk.database.run("UPDATE account SET recoveryAddress = ? WHERE id = ?",
                      {argument(given, "address"), desk.account()});
}

/// A name that others see belongs to one account. Who asks for his own has it.
void nicknameFree(Desk& desk, const Arguments& given, Reply&) {
    const std::string &name = argument(given, "nickname"), account = desk.account();
    if (name.empty()) throw Refusal{"400", "UndefinedParameterException", "the nickname is missing"};
    if (!desk.database.run("SELECT id FROM account WHERE nickname = ? COLLATE NOCASE AND id <> ?", {name, account}).empty())
        throw Refusal{"409", "DuplicatedParameterException", "the nickname is taken"};
}

void setNickname(Desk& desk, const Arguments& given, Reply& reply) {
    nicknameFree(desk, given, reply);
    desk.database.run("UPDATE account SET nickname = ? WHERE id = ?", {argument(given, "nickname"), desk.account()});
}

void setPushToken(Desk& desk, const Arguments& given, Reply&) {
    desk.database.run("UPDATE account SET pushToken = ? WHERE id = ?", {argument(given, "pushToken"), desk.account()});
}

}  // namespace service
