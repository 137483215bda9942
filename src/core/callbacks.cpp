/*
 * Defers work in three ways, each driven by onFrame: a queue that runs one action a call,
 * callbacks that wait for game time to pass, and background jobs that are finished off in the
 * order they were added. All of them call back through runSafely, so a standard exception is
 * logged and the remaining work goes on.
 */
#include "core/callbacks.h"

#include "engine/base/log.h"

static void runSafely(const std::function<void()>& action) {
    try {
        if (action) action();
    } catch (const std::exception& error) {
        engine::log(std::string("A queued action failed: ") + error.what());
    }
}

void SequentialCallbackManager::Play() {
    // Set before the action runs, so Count still includes that action until the next call.
    running_ = !waiting_.empty();
    if (!running_) return;
    auto action = std::move(waiting_.front());
    waiting_.pop_front();
    runSafely(action);
}

void CallbackManager::AddCallback(std::function<void()> callback, float delayTime) {
    m_Callbacks.push_back({std::move(callback), delayTime, engine::frameTime().frame()});
}

void CallbackManager::onFrame() {
    std::vector<std::function<void()>> due;  // a callback may add another
    for (CallBackFunc& entry : std::exchange(m_Callbacks, {})) {
        if (entry.addedInFrame < engine::frameTime().frame()) entry.timeLeft -= engine::frameTime().step();
        // Strictly below zero, so a delay of 0 runs in the first later frame whose step is not
        // zero. With steps of 0.02 a delay of 0.05 runs in the third.
        if (entry.timeLeft < 0) due.push_back(std::move(entry.func));
        else m_Callbacks.push_back(std::move(entry));
    }
    for (auto& callback : due) runSafely(callback);
}

void AsyncCallbackManager::AddAsyncCallback(std::function<void()> action, std::function<void()> done) {
    std::shared_future<void> before = jobs_.empty() ? std::shared_future<void>() : jobs_.back().end;
    auto job = [before, action = std::move(action)] {
        // Waiting does not rethrow, so a job still runs after one that failed.
        if (before.valid()) before.wait();
        action();
    };
    jobs_.push_back(
        {std::async(std::launch::async, std::move(job)).share(), std::move(done), engine::frameTime().frame()});
}

void AsyncCallbackManager::onFrame() {
    while (!jobs_.empty() && jobs_.front().frame < engine::frameTime().frame()) {
        // Taken off the queue first, so that done may add another job.
        AsyncCallbackFunc job = std::move(jobs_.front());
        jobs_.pop_front();
        runSafely([&] {
            // Rethrows what the job threw; done is then skipped.
            job.end.get();
            if (job.done) job.done();
        });
    }
}
