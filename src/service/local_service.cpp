#include "service/local_service.h"

#include <filesystem>
#include <unordered_map>

#include "engine/base/log.h"
#include "engine/tree/frame.h"
#include "service/context.h"
#include "service/log_check.h"

namespace fs = std::filesystem;

namespace service {
namespace {

const std::unordered_map<std::string_view, Operation> operations = {
    {"login/token", loginByToken},
    {"login/guest", loginAsGuest},
    {"login/custom", loginByPassword},
    {"login/federation", loginByFederation},
    {"account/signUp", signUp},
    {"account/record", accountRecord},
    {"account/recoveryAddress", setRecoveryAddress},
    {"account/pushToken", setPushToken},
    {"account/nicknameFree", nicknameFree},
    {"account/nickname", setNickname},
    {"rows/own", readOwnRows},
    {"rows/of", readRowsOf},
    {"rows/insert", insertRow},
    {"rows/update", updateRow},
    {"server/time", serverTime},
    {"server/status", serverStatus},
    {"server/latestVersion", latestVersion},
};

Reply failure(const Refusal& why) {
    Reply reply;
    reply.success = false;
    reply.status = why.status;
    reply.error = why.error;
    reply.message = why.message;
    return reply;
}

Refusal broken(const std::string& why) { return {"500", "ServerErrorException", why}; }

Reply answer(Context& context, const Call& call) {
    auto found = operations.find(call.operation);
    if (found == operations.end()) return failure({"404", "NotFoundException", "unknown operation"});
    try {
        Reply reply;
        found->second(context, call.arguments, reply);
        return reply;
    } catch (const Refusal& why) {
        return failure(why);
    } catch (const std::exception& error) {
        return failure(broken(error.what()));
    }
}

/// The replies to calls that belong together. Unless all succeed, nothing of them is stored.
std::vector<Reply> answerTogether(Context& context, const std::vector<Call>& calls) {
    std::vector<Reply> replies;
    context.database.script("SAVEPOINT unit");
    for (const Call& call : calls) {
        replies.push_back(answer(context, call));
        if (replies.back().success) continue;
        context.database.script("ROLLBACK TO unit");
        for (size_t i = 0; i + 1 < replies.size(); i++) replies[i] = failure({"409", "RolledBackException", ""});
        while (replies.size() < calls.size()) replies.push_back(failure({"409", "RolledBackException", ""}));
        break;
    }
    context.database.script("RELEASE unit");
    return replies;
}

/// An ending under which nothing was set aside yet.
std::string freeEnding(const LocalSettings& settings) {
    for (int i = 1;; i++) {
        const std::string ending = ".damaged" + std::to_string(i);
        if (!fs::exists(settings.file + ending) && !fs::exists(settings.deviceFile + ending)) return ending;
    }
}

/// The key to a guest's account is in no other place, so it is never written over.
std::string setDeviceAside(const LocalSettings& settings) {
    const std::string kept = settings.deviceFile + freeEnding(settings);
    fs::rename(settings.deviceFile, kept);
    return kept;
}

/// Moves a store that cannot be read out of the way. What this device knows of its accounts goes with it, so that who
/// mends the file gets all of it back.
std::string setStoreAside(const LocalSettings& settings) {
    const std::string ending = freeEnding(settings);
    // The file's own log must not meet a new file. The file itself goes last: if this is cut short, it is found again.
    for (auto& [from, to] : {std::pair{settings.deviceFile, settings.deviceFile + ending},
                             {settings.file + "-wal", settings.file + ending + "-wal"},
                             {settings.file + "-shm", settings.file + ending + "-shm"},
                             {settings.file, settings.file + ending}})
        if (fs::exists(from)) fs::rename(from, to);
    return settings.file + ending;
}

/// Keeps a copy of a store whose log is damaged. The game goes on with what can be read of it.
std::string copyStoreAside(const LocalSettings& settings) {
    const std::string kept = settings.file + freeEnding(settings);
    fs::copy_file(settings.file, kept);
    if (fs::exists(settings.file + "-wal")) fs::copy_file(settings.file + "-wal", kept + "-wal");
    return kept;
}

}  // namespace

LocalSettings LocalSettings::inFolder(const std::string& folder, std::function<int64_t()> now) {
    return {folder + "/service.db", folder + "/device.json", std::move(now)};
}

LocalService::LocalService(LocalSettings settings) : settings_(std::move(settings)) {}
LocalService::~LocalService() = default;

Reply LocalService::open() {
    auto* setAside = setStoreAside;
    try {
        if (!logLostCommits(settings_.file)) {
            context_ = std::make_unique<Context>(settings_);
            return {};
        }
        setAside = copyStoreAside;
    } catch (const DamagedDevice&) {
        setAside = setDeviceAside;
    } catch (const DatabaseError& error) {
        if (!error.damaged()) return failure(broken(error.what()));
    } catch (const std::exception& error) {
        return failure(broken(error.what()));
    }
    try {
        engine::log("The saved game cannot be read. It was kept as " + setAside(settings_));
        return failure({"500", "DamagedFileException", "the file cannot be read and was set aside"});
    } catch (const std::exception& error) {
        return failure(broken(error.what()));
    }
}

void LocalService::initialize(OnReply onReply) {
    engine::atFrameEnd([self = engine::Part<LocalService>(this), onReply = std::move(onReply)] {
        if (self) onReply(self->context_ ? Reply{} : self->open());
    });
}

void LocalService::poll() {
    if (!context_ || queue_.empty()) return;
    auto units = std::exchange(queue_, {});  // what a reply asks for waits for the next poll
    std::vector<std::vector<Reply>> replies;
    Database& database = context_->database;
    try {
        database.script("BEGIN IMMEDIATE");
        for (auto& unit : units) replies.push_back(answerTogether(*context_, unit));
        database.script("COMMIT");
    } catch (const std::exception& error) {
        // The disk is full or gone: nothing was stored, so nobody may hear that it was.
        try {
            database.script("ROLLBACK");
        } catch (const DatabaseError&) {
            // It was rolled back already.
        }
        replies.clear();
        for (auto& unit : units)
            for (auto& list = replies.emplace_back(); list.size() < unit.size();)
                list.push_back(failure(broken(error.what())));
    }
    for (size_t i = 0; i < units.size(); i++)
        for (size_t k = 0; k < units[i].size(); k++) units[i][k].onReply(replies[i][k]);
}

void LocalService::forgetGuest() {
    if (context_) context_->device.setGuest("");
}

void LocalService::configure(const std::string& name, const std::string& value) {
    if (!context_) return;
    context_->database.run(
        "INSERT INTO setting (name, value) VALUES (?, ?) ON CONFLICT DO UPDATE SET value = excluded.value",
        {name, value});
}

}  // namespace service
