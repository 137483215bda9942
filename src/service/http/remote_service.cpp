/*
 * Sends units to the service from a thread of its own, so that the game never waits for the
 * network. On the game's side, send puts the callbacks into listeners_ and hands over the calls;
 * poll collects the replies and runs the callbacks. They are matched by position alone. That holds
 * because one worker takes the units in order and gives exactly one reply for each call.
 */
#include "service/http/remote_service.h"

#include <csignal>
#include <filesystem>

#include <httplib.h>

#include "engine/base/log.h"
#include "engine/tree/frame.h"
#include "service/device.h"
#include "service/http/http_server.h"
#include "service/unit.h"

namespace service {

// The mutex guards waiting_, replies_ and ends_. The two atomics are shared without it.
class RemoteService::Worker {
  public:
    Worker(const std::string& address, const std::string& deviceFile) : device_(deviceFile), http_(address) {
        std::signal(SIGPIPE, SIG_IGN);  // a lost connection is an error to handle, not the end of the game
        http_.set_keep_alive(true);
        http_.set_tcp_nodelay(true);
        http_.set_connection_timeout(3);
        http_.set_read_timeout(5);
        http_.set_write_timeout(5);
        http_.enable_server_certificate_verification(true);
        // Started last: work uses the connection, whose settings must be complete, and an
        // unreadable device file throws before there is a thread to join.
        thread_ = std::thread([this] { work(); });
    }
    ~Worker() {
        std::unique_lock lock(mutex_);
        // Set under the mutex, so that the worker cannot miss it between its test and its wait.
        // Stopping the connection then breaks off a request under way, which the join would
        // otherwise wait for. Units still queued are not sent.
        ends_ = true;
        lock.unlock();
        changed_.notify_one();
        http_.stop();
        thread_.join();
    }

    void send(std::vector<Call> calls) {
        std::lock_guard lock(mutex_);
        waiting_.push_back(std::move(calls));
        changed_.notify_one();
    }
    std::vector<Reply> takeReplies() {
        std::lock_guard lock(mutex_);
        return std::exchange(replies_, {});
    }

    std::atomic<bool> reachable = true, forgetsGuest = false;

  private:
    void work() {
        // The session is new for each worker, and the number counts its units from 1. A unit keeps
        // both through all its tries, so a repeat can be told from a new unit.
        const std::string session = newToken();
        for (int64_t number = 1;; number++) {
            std::unique_lock lock(mutex_);
            changed_.wait(lock, [this] { return ends_ || !waiting_.empty(); });
            if (ends_) return;
            std::vector<Call> calls = std::move(waiting_.front());
            waiting_.pop_front();
            // Not held during file and network work, or send and poll would block the game for
            // that long.
            lock.unlock();

            // Before prepare, so that a guest login in this very unit already gets a new identity.
            if (forgetsGuest.exchange(false)) device_.forgetGuest();
            for (Call& call : calls) device_.prepare(call);
            const Unit unit{device_.token(), std::move(calls), session, number};
            std::vector<Reply> replies = deliver(unit);
            // The login is stored before the reply can reach a listener, and a failure to store it
            // still changes that reply. When the game ends, deliver returns no replies and nothing
            // is noted.
            for (size_t i = 0; i < replies.size(); i++) device_.note(unit.calls[i], replies[i]);

            lock.lock();
            std::ranges::move(replies, std::back_inserter(replies_));
        }
    }

    /// Tries until there is an answer or the game ends. The first failure may be no more than a connection gone stale.
    std::vector<Reply> deliver(const Unit& unit) {
        const std::string request = writeUnit(unit);
        for (bool failedBefore = false;; failedBefore = true) {
            if (auto replies = post(request, unit.calls.size())) {
                reachable = true;
                return std::move(*replies);
            }
            // After the first failure the wait is 0 ms and reachable stays as it was. From the
            // second on it is false, with 500 ms between tries, until an answer sets it again.
            if (failedBefore) reachable = false;
            std::unique_lock lock(mutex_);
            // send notifies the same condition; the predicate makes the wait go on unless the
            // worker ends.
            if (changed_.wait_for(lock, std::chrono::milliseconds(failedBefore ? 500 : 0), [this] { return ends_; }))
                return {};
        }
    }

    std::optional<std::vector<Reply>> post(const std::string& request, size_t calls) {
        const httplib::Result response = http_.Post("/unit", request, "application/json");
        auto replies = response ? readReplies(response->body) : std::nullopt;
        // An empty result means "try again": there was no response, or its body does not hold
        // replies.
        if (!replies || replies->empty()) return {};
        if (response->status == 200 && replies->size() == calls) return replies;
        // The service refused the request as a whole, and would again.
        return failures(calls, std::to_string(response->status), replies->front().error);
    }

    Device device_;  ///< the worker's alone
    httplib::Client http_;
    std::mutex mutex_;
    std::condition_variable changed_;
    std::deque<std::vector<Call>> waiting_;
    std::vector<Reply> replies_;
    bool ends_ = false;
    std::thread thread_;
};

// The whole text has to match, so a path or a trailing slash is refused. Plain http passes only
// for a loopback host.
bool RemoteService::isSoundAddress(const std::string& address) {
    static const std::regex form(R"((https?)://([A-Za-z0-9.-]{1,253})(:[0-9]{1,5})?)");
    std::smatch parts;
    return std::regex_match(address, parts, form) && (parts[1] == "https" || isLoopback(parts[2].str()));
}

// Each address has its own device file, so the credentials for one service are not sent to
// another.
RemoteService::RemoteService(std::string address, const std::string& folder)
    : address_(std::move(address)), deviceFile_(folder + "/device-" + fingerprint(address_).substr(0, 12) + ".json") {}
RemoteService::~RemoteService() = default;

Reply RemoteService::open() {
    if (!isSoundAddress(address_)) return failure("400", "backEndConnectFail", "the address is not allowed");
    try {
        worker_ = std::make_unique<Worker>(address_, deviceFile_);
        return {};
    } catch (const DamagedDevice&) {
        // The damaged file is moved out of the way and worker_ stays empty, so the next initialize
        // tries again and starts without stored credentials.
        const std::string kept = deviceFile_ + freeEnding({deviceFile_});
        std::error_code error;
        std::filesystem::rename(deviceFile_, kept, error);
        if (error) return failure("500", "ServerErrorException", error.message());
        engine::log("The login cannot be read. It was kept as " + kept);
        return failure("500", "DamagedFileException", "the file cannot be read and was set aside");
    }
}

void RemoteService::initialize(OnReply onReply) {
    engine::atFrameEnd([self = engine::Part<RemoteService>(this), onReply = std::move(onReply)] {
        if (self) onReply(self->worker_ ? Reply{} : self->open());
    });
}

void RemoteService::send(std::vector<Call> together) {
    // Needs a successful initialize first: without a worker nothing is queued and no callback
    // runs.
    if (!worker_ || together.empty()) return;
    // Callbacks stay behind on the game's side; the worker gets calls without them.
    for (Call& call : together) listeners_.push_back(std::exchange(call.onReply, nullptr));
    worker_->send(std::move(together));
}

void RemoteService::poll() {
    if (!worker_) return;
    // The replies belong to the oldest listeners. After units of two and three calls, two replies
    // take the first two listeners and leave three waiting.
    const std::vector<Reply> replies = worker_->takeReplies();
    // Taken first: a listener may send, or wait for replies.
    const auto end = listeners_.begin() + std::ssize(replies);
    const std::vector<OnReply> listeners(std::make_move_iterator(listeners_.begin()), std::make_move_iterator(end));
    listeners_.erase(listeners_.begin(), end);
    for (size_t i = 0; i < replies.size(); i++) listeners[i](replies[i]);
}

bool RemoteService::isReachable() const { return !worker_ || worker_->reachable; }

void RemoteService::forgetGuest() {
    // Only a flag, because the device file is the worker's. It takes effect before the next unit
    // that the worker takes up, which may have been queued earlier.
    if (worker_) worker_->forgetsGuest = true;
}

}  // namespace service
