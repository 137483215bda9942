/*
 * Turns an operator's verb and its text options into changes of the service's tables. `operate`
 * first closes the ranking periods that are over, then `run` finds the verb in `verbs`, refuses
 * options its entry does not name, and calls the handler, all in one transaction. Handlers check
 * their input with `text`, `yes`, `number` and `Goods`, which throw, and may do so after the first
 * write because the transaction covers them. `takeFirstSetup` sends a whole list of commands
 * through the same `run`, without closing periods.
 */
#include "service/operator.h"

#include "engine/json/fields.h"
#include "engine/platform/files.h"
#include "service/coupon_code.h"
#include "service/operations.h"

namespace service {
namespace {

constexpr int64_t day = 86400, mostDays = 3650, mostOfAnything = 1'000'000'000;

// For an option that must be given: a missing one and an empty one are refused alike. Handlers use
// `argument` directly where an empty value is acceptable.
const std::string& text(const Arguments& options, const char* name) {
    if (argument(options, name).empty()) throw badArgument(std::string(name) + " is missing");
    return argument(options, name);
}

// An absent option counts as no. Any other spelling, such as "true" or "Yes", is refused instead
// of being read as no.
bool yes(const Arguments& options, const char* name) {
    const std::string& value = argument(options, name);
    if (value != "yes" && value != "no" && !value.empty()) throw badArgument(std::string(name) + " is yes or no");
    return value == "yes";
}

/// "310001x100,310005x3" as the two lists that are stored.
struct Goods {
    // Parallel lists joined by "/": the n-th amount belongs to the n-th item. The example above
    // becomes "310001/310005" and "100/3".
    std::string items, amounts;

    explicit Goods(const std::string& list) {
        for (const std::string& entry : split(list, ',')) {
            const auto pair = split(entry, 'x');
            if (pair.size() != 2) throw badArgument("goods are written as IDxAMOUNT");
            // The pieces get names of their own so that `number` can check them like options, each
            // from 1 to a billion.
            const Arguments numbers{{"an item", pair[0]}, {"an amount", pair[1]}};
            // Chosen before `items` grows, and used for both lists, so that they stay in step.
            const char* separator = items.empty() ? "" : "/";
            items += separator + std::to_string(number(numbers, "an item", 1, mostOfAnything));
            amounts += separator + std::to_string(number(numbers, "an amount", 1, mostOfAnything));
        }
    }
};

void sendLetter(Context& context, const Arguments& options) {
    const Goods goods(text(options, "item"));
    // A "/" appears only from the second entry on, so finding one means that several goods were
    // given.
    if (goods.items.find('/') != std::string::npos) throw badArgument("a letter holds one item");
    context.database.run(
        R"(INSERT INTO post (receiver, title, content, items, amounts, sent, lasts, welcome)
           VALUES (nullif(?, ''), ?, ?, ?, ?, ?, ?, ?))",
        {options.contains("to") ? accountNamed(context, argument(options, "to")) : "", text(options, "title"),
         argument(options, "text"), goods.items, goods.amounts, context.now(),
         std::to_string(number(options, "days", 1, mostDays, 7) * day), yes(options, "welcome") ? "1" : "0"});
}

void makeCoupon(Context& context, const Arguments& options) {
    const Goods goods(text(options, "items"));
    // The code goes through `couponCode` before the check, so input of which nothing remains is
    // refused too. Only the fingerprint of the result is stored, so the table cannot be used to
    // list the codes again.
    const std::string code = couponCode(argument(options, "code"));
    if (code.empty()) throw badArgument("code is missing");
    // The default 0 lies outside the permitted range, so it can only mean that no --days was
    // given. It is then stored as `expires` 0 instead of a time.
    const int64_t days = number(options, "days", 1, mostDays, 0);
    context.database.run(
        "INSERT OR IGNORE INTO coupon (code, title, items, amounts, onceInAll, expires) VALUES (?, ?, ?, ?, ?, ?)",
        {fingerprint(code), argument(options, "title"), goods.items, goods.amounts, yes(options, "once") ? "1" : "0",
         std::to_string(days ? context.settings.now() + days * day : 0)});
    // INSERT OR IGNORE skips a code that is already there without an error, so the count of
    // changed rows is what tells a duplicate. The existing coupon keeps its goods and expiry.
    if (!context.database.changes()) throw badArgument("there is a coupon with this code");
}

void writeNotice(Context& context, const Arguments& options) {
    context.database.run(
        "INSERT INTO notice (title, content, author, linkUrl, linkButtonName, posted) VALUES (?, ?, ?, ?, ?, ?)",
        {text(options, "title"), text(options, "text"), argument(options, "author"), argument(options, "link"),
         argument(options, "button"), context.now()});
}

void announce(Context& context, const Arguments& options) {
    context.database.run("INSERT INTO chatEvent (kind, subject, message) VALUES ('notification', ?, ?)",
                         {argument(options, "title"), text(options, "text")});
}

void defineRanking(Context& context, const Arguments& options) {
    // Without --days the period is 0, which marks a ranking that never ends: `endOfPeriod` then
    // gives 0 as well.
    const int64_t period = number(options, "days", 1, mostDays, 0) * day;
    // A ranking that exists is updated in place and keeps its id, so its scores stay attached.
    // `starts` is not in the update, so the running period keeps its beginning while its end is
    // computed anew. RETURNING gives the id in both cases.
    const std::string ranking = context.one(
        R"(INSERT INTO ranking (title, tableName, columnName, period, starts, ends) VALUES (?1, ?2, ?3, ?4, ?5, ?6)
           ON CONFLICT DO UPDATE SET tableName = ?2, columnName = ?3, period = ?4, ends = ?6 RETURNING id)",
        {text(options, "title"), text(options, "table"), text(options, "column"), std::to_string(period), context.now(),
         std::to_string(endOfPeriod(context.settings.now(), period))});
    // The rewards are replaced as a whole, so a redefinition without --rewards removes the old
    // ones. Periods already over were paid by `operate` beforehand, under the old bands.
    context.database.run("DELETE FROM rankReward WHERE ranking = ?", {ranking});
    int64_t first = 1;
    // Each band starts right after the one before it. "1=310001x100 10=310005x3" gives ranks 1 to
    // 1 the first goods and ranks 2 to 10 the second.
    for (const std::string& band : split(argument(options, "rewards"), ' ')) {
        const auto halves = split(band, '=');
        if (halves.size() != 2) throw badArgument("a band is written as LASTRANK=GOODS");
        // The lower limit is `first`, so a band that is out of order or repeats a rank is refused.
        // Bands therefore never overlap, and `closePeriod` finds at most one for each place.
        const int64_t last = number({{"a band's last rank", halves[0]}}, "a band's last rank", first, mostOfAnything);
        const Goods goods(halves[1]);
        context.database.run(
            "INSERT INTO rankReward (ranking, firstRank, lastRank, items, amounts) VALUES (?, ?, ?, ?, ?)",
            {ranking, std::to_string(first), std::to_string(last), goods.items, goods.amounts});
        first = last + 1;
    }
}

void endPeriod(Context& context, const Arguments& options) {
    // The condition on `period` leaves out rankings without periods, which get the same refusal as
    // an unknown title.
    const std::string ranking =
        context.one("SELECT id FROM ranking WHERE title = ? AND period", {text(options, "title")});
    if (ranking.empty()) throw notFound("there is no ranking with periods of this title");
    closePeriod(context, ranking);
}

// For a switch that has to be stated: `text` throws when --on is missing or empty, where `yes`
// alone would quietly read it as no.
bool isOn(const Arguments& options) { return !text(options, "on").empty() && yes(options, "on"); }

void switchMaintenance(Context& context, const Arguments& options) {
    context.setSetting("serverStatus", isOn(options) ? "2" : "0");
}

void setVersion(Context& context, const Arguments& options) {
    const std::string& platform = text(options, "platform");
    // The platform becomes part of the setting's name, so another spelling would write a setting
    // under a different name.
    if (platform != "Android" && platform != "iOS") throw badArgument("the platform is Android or iOS");
    context.setSetting("version." + platform, text(options, "latest"));
    context.setSetting("updateType." + platform, yes(options, "required") ? "2" : "1");
}

// Each option acts by itself, and what is not named stays as it is. An empty --filter is stored as
// an empty list of words.
void setUpChat(Context& context, const Arguments& options) {
    if (options.contains("on")) context.setSetting("chat", isOn(options) ? "on" : "off");
    if (options.contains("filter")) context.setSetting("chatFilter", argument(options, "filter"));
    if (!options.contains("channels")) return;
    // Members of the old channels rejoin a new one automatically.
    const std::string group = options.contains("group") ? text(options, "group") : "일반채널";
    // Only this group's channels are replaced; other groups stay. If a size below is refused, the
    // transaction brings the deleted channels back.
    context.database.run("DELETE FROM chatChannel WHERE groupName = ?", {group});
    for (const std::string& size : split(argument(options, "channels"), ','))
        context.database.run("INSERT INTO chatChannel (groupName, most) VALUES (?, ?)",
                             {group, std::to_string(number({{"a size", size}}, "a size", 1, 10000))});
}

// `accountNamed` refuses an unknown nickname, so a typing error is reported instead of updating no
// row.
void block(Context& context, const Arguments& options) {
    context.database.run("UPDATE account SET blocked = ? WHERE id = ?",
                         {isOn(options) ? "1" : "0", accountNamed(context, text(options, "nickname"))});
}

struct Verb {
    std::string_view name;
    void (*run)(Context&, const Arguments&);
    // Serves both as the help text and as the list that `run` checks against, so each option needs
    // its two dashes and a space after its name.
    std::string_view options, help;  ///< an option that is not named here is refused
};
const Verb verbs[] = {
    {"letter", sendLetter, "--title TEXT --item IDxAMOUNT [--text TEXT] [--to NICKNAME] [--days 7] [--welcome yes]",
     "A letter to one player or to all. A welcome letter also waits for everybody who comes later."},
    {"coupon", makeCoupon, "--code CODE --items IDxAMOUNT,... [--title TEXT] [--days N] [--once yes]",
     "A coupon that each account can use once, or with --once only the first."},
    {"notice", writeNotice, "--title TEXT --text TEXT [--author NAME] [--link URL] [--button TEXT]", "A notice."},
    {"announce", announce, "--text TEXT [--title TEXT]", "A line in every chat channel."},
    {"ranking", defineRanking,
     "--title TITLE --table TABLE --column COLUMN [--days N] [--rewards 'LASTRANK=IDxAMOUNT,... ...']",
     "Defines or changes a ranking. With --days it pays its rewards and is reset after each period."},
    {"end-period", endPeriod, "--title TITLE", "Ends a ranking's period now."},
    {"maintenance", switchMaintenance, "--on yes|no", "During maintenance no game starts."},
    {"version", setVersion, "--platform Android|iOS --latest 1.2.3 [--required yes]", "A platform's latest version."},
    {"chat", setUpChat, "[--on yes|no] [--channels SIZE,...] [--group NAME] [--filter WORD,...]",
     "Switches the chat, and sets its channels and filtered words."},
    {"block", block, "--nickname NICKNAME --on yes|no", "A blocked account can neither log in nor save."},
};

void run(Context& context, const Act& act) {
    const Verb* verb = std::ranges::find(verbs, act.verb, &Verb::name);
    if (verb == std::end(verbs)) throw badArgument("unknown verb " + act.verb);
    // The dashes and the closing space make the match exact: "item" is not found in "--items
    // IDxAMOUNT", nor "tit" in "--title TEXT". All options are checked before the handler writes
    // anything.
    for (auto& [option, value] : act.options)
        if (verb->options.find("--" + option + ' ') == verb->options.npos)
            throw badArgument("unknown option --" + option);
    verb->run(context, act.options);
}

}  // namespace

void operate(Context& context, const Act& act) {
    context.transaction([&] {
        // Comes before the command, so that a changed ranking or an ended period does not swallow
        // rewards that are already due. A refused command undoes these closings too, and they are
        // done again next time.
        closePeriodsThatAreOver(context);
        run(context, act);
    });
}

std::string operatorHelp() {
    std::string help;
    for (const Verb& verb : verbs)
        help.append("  ").append(verb.name).append(" ").append(verb.options).append("\n      ").append(verb.help) +=
            '\n';
    return help;
}

// The mark is set in the same transaction as the commands, so either all of them apply and are
// never repeated, or none does and the next call tries again. When no set-up can be read, the mark
// is not set either, and one supplied later is still applied.
void takeFirstSetup(Context& context) {
    FirstSetup setup;
    if (!context.setting("hasFirstSetup").empty() || !engine::readJson(context.settings.firstSetup, setup)) return;
    try {
        context.transaction([&] {
            for (const Act& act : setup.acts) run(context, act);
            context.setSetting("hasFirstSetup", "y");
        });
    } catch (const Refusal& why) {
        // A `Refusal` is an answer to whoever gave a command; here nobody did, so it is passed on
        // as an ordinary error. Other exceptions pass through unchanged.
        throw std::runtime_error("the first set-up is wrong: " + why.message);
    }
}

std::string shippedFirstSetup() { return engine::readAsset(FirstSetup::asset + std::string(".json")).value_or(""); }

}  // namespace service
