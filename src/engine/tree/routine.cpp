/*
 * Runs coroutines over many frames. Starting one puts a shared Run into a list and resumes it at
 * once, up to its first wait; step() later resumes those whose time has passed or whose condition
 * holds. An awaited routine becomes the top of the same Run, and when it ends the outer one
 * becomes the top again. Ended runs stay listed until the sweep at the end of step().
 */
#include "engine/tree/routine.h"

#include "engine/base/log.h"

namespace engine {
namespace routines {

static std::vector<std::shared_ptr<Run>>& all() {
    static std::vector<std::shared_ptr<Run>> list;
    return list;
}

static void destroyFrom(std::coroutine_handle<> top) {
    // The outer routine's frame holds the inner one, so only the outermost is destroyed by hand.
    auto handle = std::coroutine_handle<Routine::promise_type>::from_address(top.address());
    while (handle.promise().outer) handle = handle.promise().outer;
    handle.destroy();
}

Run::~Run() { end(); }

// A coroutine cannot be destroyed while it is executing, so during a resume this only sets the
// flag; resume() calls it again once control is back.
void Run::end() {
    ended = true;
    if (!active && top) destroyFrom(std::exchange(top, nullptr));
}

void Run::resume() {
    active = true;
    do {
        ready = false;
        top.resume();
    } while (ready && !ended);  // a routine began or ended inside another one
    active = false;
    if (ended) end();
}

void step() {
    auto& list = all();
    const uint64_t frame = frameTime().frame();
    // Routines started during this pass lie beyond `n` and wait for the next one. The pointer is
    // copied because such a start can move the list's storage.
    for (size_t i = 0, n = list.size(); i < n; i++) {
        auto run = list[i];
        // A wait that began in this frame must not be charged with this frame's time.
        if (run->ended || run->active || run->since == frame) continue;
        if (run->test) {
            if (!run->test(run->testData)) continue;
        } else {
            run->left -= run->clock->step();
            // A wait for the next frame goes on even while the clock stands still.
            if (run->left > 1e-4f) continue;
        }
        run->resume();
    }
    std::erase_if(list, [](auto& run) { return run->ended; });
}

void stopAllOf(const Component* owner) {
    auto& list = all();
    for (size_t i = 0; i < list.size(); i++)
        if (list[i]->owner == owner && !list[i]->ended) std::shared_ptr(list[i])->end();
}

size_t count() {
    return size_t(std::count_if(all().begin(), all().end(), [](auto& run) { return !run->ended; }));
}

}  // namespace routines

void Routine::promise_type::Final::await_suspend(std::coroutine_handle<promise_type> self) noexcept {
    promise_type& promise = self.promise();
    routines::Run& run = *promise.run;
    if (promise.outer) {
        run.top = promise.outer;
        // Makes the loop in resume() carry on with the outer routine in the same frame.
        run.ready = true;
        return;
    }
    run.ended = true;
    if (!promise.error) return;
    try {
        std::rethrow_exception(promise.error);
    } catch (const std::exception& e) {
        complain(std::string("a routine ended early: ") + e.what());
    }
}

Running::Running(Component* owner, Routine routine) {
    auto run = std::make_shared<routines::Run>();
    run->owner = owner;
    run->clock = &frameTime();
    run->since = frameTime().frame();
    // Takes the handle away from `routine`, whose destructor would otherwise destroy the
    // coroutine.
    run->top = std::exchange(routine.handle_, nullptr);
    std::coroutine_handle<Routine::promise_type>::from_address(run->top.address()).promise().run = run.get();
    routines::all().push_back(run);
    run_ = run;
    run->resume();
}

Running::operator bool() const {
    auto run = run_.lock();
    return run && !run->ended;
}

void Running::stop() {
    if (auto run = run_.lock(); run && !run->ended) run->end();
}

}  // namespace engine
