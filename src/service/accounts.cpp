#include "service/context.h"

namespace service {

/// The account gets a new token, which this device keeps. Whoever held the old one is out.
static void enter(Context& context, const std::string& account) {
    std::string token = newToken();
    context.database.run("UPDATE account SET token = ? WHERE id = ?", {fingerprint(token), account});
    if (!context.device.setToken(token)) throw Refusal{"500", "DeviceStorageException", "the login cannot be kept"};
}

static std::string find(Context& context, const char* kind, const std::string& login) {
    auto found = context.database.run("SELECT id FROM account WHERE kind = ? AND login = ?", {kind, login});
    return found.empty() ? "" : found[0][0];
}

static std::string create(Context& context, const char* kind, const std::string& login,
                          const std::string& password = {}) {
    context.database.run("INSERT INTO account (kind, login, password, created) VALUES (?, ?, ?, ?)",
                         {kind, login, password, context.now()});
    return context.database.lastId();
}

void loginByToken(Context& context, const Arguments&, Reply&) {
    if (context.device.token().empty())
        throw Refusal{"401", "UndefinedUnauthorizedException", "nobody logged in before"};
    context.account();
}

void loginAsGuest(Context& context, const Arguments&, Reply&) {
    if (context.device.guest().empty()) {
        // Kept first: an account that nobody can find again must not come to be.
        if (!context.device.setGuest(newToken()))
            throw Refusal{"500", "DeviceStorageException", "the guest cannot be kept"};
        return enter(context, create(context, "guest", fingerprint(context.device.guest())));
    }
    std::string account = find(context, "guest", fingerprint(context.device.guest()));
    if (account.empty()) throw Refusal{"401", "BadUnauthorizedException", "the guest is not known"};
    enter(context, account);
}

void loginByPassword(Context& context, const Arguments& given, Reply&) {
    auto found = context.database.run("SELECT id, password FROM account WHERE kind = 'custom' AND login = ?",
                                      {argument(given, "id")});
    if (found.empty() || !isPassword(found[0][1], argument(given, "password")))
        throw Refusal{"401", "BadUnauthorizedException", "wrong id or password"};
    enter(context, found[0][0]);
}

void signUp(Context& context, const Arguments& given, Reply&) {
    const std::string &id = argument(given, "id"), &password = argument(given, "password");
    if (id.empty() || password.empty())
        throw Refusal{"400", "UndefinedParameterException", "id or password is missing"};
    if (!find(context, "custom", id).empty()) throw Refusal{"409", "DuplicatedParameterException", "the id is taken"};
    enter(context, create(context, "custom", id, hashPassword(password, context.settings.passwordCost)));
}

void loginByFederation(Context& context, const Arguments& given, Reply&) {
    const std::string& token = argument(given, "identityToken");
    std::optional<std::string> user;
    if (!token.empty() && context.settings.verifyIdentity) user = context.settings.verifyIdentity(token);
    if (!user) throw Refusal{"401", "BadUnauthorizedException", "the identity is not confirmed"};
    std::string account = find(context, "federation", *user);
    enter(context, account.empty() ? create(context, "federation", *user) : account);
}

void accountRecord(Context& context, const Arguments&, Reply& reply) {
    auto row = context.database
                   .run(
                       "SELECT id, kind, nickname, country, recoveryAddress, CASE kind WHEN 'federation' THEN login "
                       "ELSE '' END "
                       "FROM account WHERE id = ?",
                       {context.account()})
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

void setRecoveryAddress(Context& context, const Arguments& given, Reply&) {
    context.database.run("UPDATE account SET recoveryAddress = ? WHERE id = ?",
                         {argument(given, "address"), context.account()});
}

/// A name that others see belongs to one account. Who asks for his own has it.
void nicknameFree(Context& context, const Arguments& given, Reply&) {
    const std::string &name = argument(given, "nickname"), account = context.account();
    if (name.empty()) throw Refusal{"400", "UndefinedParameterException", "the nickname is missing"};
    if (!context.database.run("SELECT id FROM account WHERE nickname = ? COLLATE NOCASE AND id <> ?", {name, account})
             .empty())
        throw Refusal{"409", "DuplicatedParameterException", "the nickname is taken"};
}

void setNickname(Context& context, const Arguments& given, Reply& reply) {
    nicknameFree(context, given, reply);
    context.database.run("UPDATE account SET nickname = ? WHERE id = ?",
                         {argument(given, "nickname"), context.account()});
}

void setPushToken(Context& context, const Arguments& given, Reply&) {
    context.database.run("UPDATE account SET pushToken = ? WHERE id = ?",
                         {argument(given, "pushToken"), context.account()});
}

}  // namespace service
