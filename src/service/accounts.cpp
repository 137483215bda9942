/*
 * Logs players in, signs them up, and reads, changes or deletes their accounts, throwing a Refusal
 * when a request cannot be granted. Logins by guest secret, password or outside identity find or
 * create an account row and pass its id to enter, which replaces the stored token. Later requests
 * are tied to the account through that token, so operations for a logged-in player call
 * context.account(), both for the id and for its refusal. An account is looked up by kind and
 * login together.
 */
#include <clocale>
#include <cwctype>

#include "engine/draw/font.h"
#include "service/operations.h"

namespace service {

/// Tokens and guest identities are made by the device, so that no reply ever holds one.
static std::string fingerprintOf(const Arguments& given, const char* secret) {
    // The length has to be tested on the raw argument, because callers store and compare only its
    // fingerprint.
    if (argument(given, secret).size() < tokenLength) throw badArgument(std::string(secret) + " is too short");
    return fingerprint(argument(given, secret));
}

/// The account gets a new token. Whoever held the old one is out.
static void enter(Context& context, const Arguments& given, const std::string& account) {
    context.database.run("UPDATE account SET token = ? WHERE id = ?", {fingerprintOf(given, "newToken"), account});
    // Set before the check below, so that the caller is looked up by the token just stored and not
    // by the one the request came with.
    context.token = argument(given, "newToken");
    context.account();  // refuses a blocked one
}

// Gives an empty string when there is no such account. The same login text may exist once per kind
// without a clash.
static std::string find(Context& context, const char* kind, const std::string& login) {
    auto found = context.database.run("SELECT id FROM account WHERE kind = ? AND login = ?", {kind, login});
    return found.empty() ? "" : found[0][0];
}

// Guests and federated users keep an empty password; signUp passes a hash. The new row has no
// usable token until enter writes one.
static std::string create(Context& context, const char* kind, const std::string& login,
                          const std::string& password = {}) {
    context.database.run("INSERT INTO account (kind, login, password, created) VALUES (?, ?, ?, ?)",
                         {kind, login, password, context.now()});
    return context.database.lastId();
}

// Only checks the token that came with the request; unlike the other logins it does not replace
// it.
void loginByToken(Context& context, const Arguments&, Reply&) {
    if (context.token.empty()) throw Refusal{"401", "UndefinedUnauthorizedException", "nobody logged in before"};
    context.account();
}

void loginAsGuest(Context& context, const Arguments& given, Reply&) {
    const std::string guest = fingerprintOf(given, "guest");
    std::string account = find(context, "guest", guest);
    // Only the presence of isNew counts, not its value. Without it an unknown guest is refused
    // instead of silently getting a fresh, empty account.
    if (account.empty() && given.contains("isNew")) account = create(context, "guest", guest);
    if (account.empty()) throw Refusal{"401", "BadUnauthorizedException", "the guest is not known"};
    enter(context, given, account);
}

// Three wrong passwords are free. From the fourth on, each sets a wait that doubles: 2 seconds
// after the fourth, 4 after the fifth, up to 256 from the eleventh on.
void loginByPassword(Context& context, const Arguments& given, Reply&) {
    constexpr int freeTries = 3, mostDoublings = 8;
    // Serves both an unknown id and a wrong password, so its text does not tell the two apart.
    const Refusal wrong{"401", "BadUnauthorizedException", "wrong id or password"};
    auto found = context.database.run("SELECT id, password FROM account WHERE kind = 'custom' AND login = ?",
                                      {argument(given, "id")});
    if (found.empty()) throw wrong;
    const std::string& account = found[0][0];
    // Counted per account, not per caller, so tries from several devices add up.
    auto& tries = context.wrongPasswords[account];
    // Tested before the password: during the wait even the right one is refused, and the try is
    // not counted.
    if (context.settings.now() < tries.waitUntil) throw Refusal{"429", "TooManyRequestsException", "try again later"};
    if (!isPassword(found[0][1], argument(given, "password"))) {
        if (++tries.count > freeTries)
            tries.waitUntil = context.settings.now() + (1 << std::min(tries.count - freeTries, mostDoublings));
        throw wrong;
    }
    // Only a right password resets the count; sitting out the wait does not. The reference `tries`
    // is dead after this line.
    context.wrongPasswords.erase(account);
    enter(context, given, account);
}

void signUp(Context& context, const Arguments& given, Reply&) {
    const std::string &id = argument(given, "id"), &password = argument(given, "password");
    if (id.empty() || password.empty())
        throw Refusal{"400", "UndefinedParameterException", "id or password is missing"};
    // Searches custom accounts only, so a guest or federated login with the same text does not
    // block the id.
    if (!find(context, "custom", id).empty()) throw Refusal{"409", "DuplicatedParameterException", "the id is taken"};
    enter(context, given, create(context, "custom", id, hashPassword(password, context.settings.passwordCost)));
}

// Gives the user id that verifyIdentity confirms. An empty token, settings without a verifier and
// a verifier that returns nothing all end in the same 401.
static std::string platformUser(Context& context, const Arguments& given) {
    const std::string& token = argument(given, "identityToken");
    std::optional<std::string> user;
    if (!token.empty() && context.settings.verifyIdentity) user = context.settings.verifyIdentity(token);
    if (!user) throw Refusal{"401", "BadUnauthorizedException", "the identity is not confirmed"};
    return *user;
}

// The first login with a confirmed identity creates the account, with no need for isNew.
void loginByFederation(Context& context, const Arguments& given, Reply&) {
    const std::string user = platformUser(context, given), account = find(context, "federation", user);
    enter(context, given, account.empty() ? create(context, "federation", user) : account);
}

// Turns the caller's account into a federated one under the same id, so whatever refers to that id
// stays attached. The old login and password are overwritten and no longer lead to it, while the
// current token keeps working.
void federate(Context& context, const Arguments& given, Reply&) {
    const std::string account = context.account(), user = platformUser(context, given);
    // Also refuses when the account found is the caller's own.
    if (!find(context, "federation", user).empty())
        throw Refusal{"409", "DuplicatedParameterException", "the identity has an account"};
    context.database.run("UPDATE account SET kind = 'federation', login = ?, password = '' WHERE id = ?",
                         {user, account});
}

void logOut(Context& context, const Arguments&, Reply&) {
    // NULL equals nothing in an SQL comparison, so no token leads to the account until the next
    // login stores one.
    context.database.run("UPDATE account SET token = NULL WHERE id = ?", {context.account()});
}

/// Scores, posts, lines and friends go with the account by their foreign keys.
void withdraw(Context& context, const Arguments&, Reply&) {
    const std::string account = context.account();
    // Cells go before their rows, because the subquery needs the rows to find them.
    context.database.run("DELETE FROM saveCell WHERE row IN (SELECT id FROM saveRow WHERE owner = ?)", {account});
    context.database.run("DELETE FROM saveRow WHERE owner = ?", {account});
    context.database.run("DELETE FROM account WHERE id = ?", {account});
}

void readCountry(Context& context, const Arguments&, Reply& reply) {
    addMembers(reply, context.one("SELECT json_object('country', json_object('S', country)) FROM account WHERE id = ?",
                                  {context.account()}));
}

void setCountry(Context& context, const Arguments& given, Reply&) {
    const std::string& code = argument(given, "country");
    // Checks the form only: "DE" passes, "de" and "DEU" do not, and an unassigned pair such as
    // "ZZ" passes too.
    if (code.size() != 2 || !std::ranges::all_of(code, [](char c) { return c >= 'A' && c <= 'Z'; }))
        throw badArgument("a country is two capital letters");
    context.database.run("UPDATE account SET country = ? WHERE id = ?", {code, context.account()});
}

void accountRecord(Context& context, const Arguments&, Reply& reply) {
    // The indexes of row below follow the order of these columns. The login is handed out for
    // federated accounts only; for a guest it is the fingerprint of the secret.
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
    // Empty columns are left out of the record. StringRef keeps just a pointer to the name, so
    // names must be literals; the text is copied, as row ends with this function.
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

/// Up to 20 letters of any script, digits and hyphens.
static bool isSoundName(const std::string& name) {
    // Built once and kept. Naming the locale makes the result independent of the one the process
    // runs in.
    static const locale_t anyScript = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
    const std::u32string letters = engine::decode(name);
    auto allowed = [](char32_t letter) { return letter == U'-' || iswalnum_l(wint_t(letter), anyScript); };
    // The limit counts code points, so 20 letters of three bytes each pass. Encoding back must
    // give the same bytes, which refuses malformed UTF-8. An empty name would pass here, so
    // nicknameFree tests for it first.
    return letters.size() <= 20 && std::ranges::all_of(letters, allowed) && engine::encode(letters) == name;
}

/// A nickname belongs to one account. Asking for the name that the account already has succeeds.
void nicknameFree(Context& context, const Arguments& given, Reply&) {
    const std::string &name = argument(given, "nickname"), account = context.account();
    if (name.empty()) throw Refusal{"400", "UndefinedParameterException", "the nickname is missing"};
    if (!isSoundName(name)) throw badArgument("the nickname is too long or has other signs than letters");
    // NOCASE makes "Ann" and "ann" the same name; the test on id lets the account's own name
    // through.
    if (!context.database.run("SELECT id FROM account WHERE nickname = ? COLLATE NOCASE AND id <> ?", {name, account})
             .empty())
        throw Refusal{"409", "DuplicatedParameterException", "the nickname is taken"};
}

void setNickname(Context& context, const Arguments& given, Reply& reply) {
    // Throws when the name is unsound or taken, so the update below is not reached.
    nicknameFree(context, given, reply);
    context.database.run("UPDATE account SET nickname = ? WHERE id = ?",
                         {argument(given, "nickname"), context.account()});
}

// Works only while the account has no nickname; setNickname can replace one.
void createNickname(Context& context, const Arguments& given, Reply& reply) {
    if (!context.one("SELECT nickname FROM account WHERE id = ?", {context.account()}).empty())
        throw Refusal{"409", "DuplicatedParameterException", "the account has a nickname"};
    setNickname(context, given, reply);
}

std::string accountNamed(Context& context, const std::string& nickname) {
    // The test against '' keeps an empty search from matching an account without a name.
    std::string account =
        context.one("SELECT id FROM account WHERE nickname = ? COLLATE NOCASE AND nickname <> ''", {nickname});
    if (account.empty()) throw notFound("nobody has this nickname");
    return account;
}

void findByNickname(Context& context, const Arguments& given, Reply& reply) {
    // Called for its refusal alone: the caller must be logged in to search.
    context.account();
    addList(
        reply, "rows",
        context.database.run("SELECT json_object('inDate', ?)", {accountNamed(context, argument(given, "nickname"))}));
}

void setPushToken(Context& context, const Arguments& given, Reply&) {
    context.database.run("UPDATE account SET pushToken = ? WHERE id = ?",
                         {argument(given, "pushToken"), context.account()});
}

}  // namespace service
