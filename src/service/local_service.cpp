#include "service/local_service.h"

#include <filesystem>

#include "engine/base/log.h"
#include "engine/tree/frame.h"
#include "service/context.h"
#include "service/device.h"
#include "service/log_check.h"
#include "service/unit.h"

namespace fs = std::filesystem;

namespace service {
namespace {

Reply broken(const std::exception& error) { return failure("500", "ServerErrorException", error.what()); }

/// The key to a guest's account is in no other place, so it is never written over.
std::string setDeviceAside(const LocalSettings& settings) {
    const std::string kept = settings.deviceFile + freeEnding({settings.file, settings.deviceFile});
    fs::rename(settings.deviceFile, kept);
    return kept;
}

/// Moves a store that cannot be read out of the way. What this device knows of its accounts goes with it, so that who
/// mends the file gets all of it back.
std::string setStoreAside(const LocalSettings& settings) {
    const std::string ending = freeEnding({settings.file, settings.deviceFile});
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
    const std::string kept = settings.file + freeEnding({settings.file, settings.deviceFile});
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
        device_ = std::make_unique<Device>(settings_.deviceFile);
        if (!logLostCommits(settings_.file)) {
            context_ = std::make_unique<Context>(settings_, device_->knowsAccount());
            return {};
        }
        setAside = copyStoreAside;
    } catch (const DamagedDevice&) {
        setAside = setDeviceAside;
    } catch (const DatabaseError& error) {
        if (!error.damaged()) return broken(error);
    } catch (const std::exception& error) {
        return broken(error);
    }
    try {
        engine::log("The saved game cannot be read. It was kept as " + setAside(settings_));
        return failure("500", "DamagedFileException", "the file cannot be read and was set aside");
    } catch (const std::exception& error) {
        return broken(error);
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
    for (auto& calls : units) {
        for (Call& call : calls) device_->prepare(call);
        const Unit unit{device_->token(), std::move(calls)};
        std::vector<Reply> replies = answer(*context_, unit);
        for (size_t i = 0; i < replies.size(); i++) device_->note(unit.calls[i], replies[i]);
        for (size_t i = 0; i < replies.size(); i++) unit.calls[i].onReply(replies[i]);
    }
}

void LocalService::forgetGuest() {
    if (device_) device_->forgetGuest();
}

}  // namespace service
