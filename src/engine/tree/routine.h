#pragma once
// Coroutines, for work that takes several frames:
//
//     Routine Door::open() {
//         co_await seconds(0.5f);
//         co_await until([this] { return m_bUnlocked; });
//         swing();
//     }
//
// Give text, vectors and functions a name before a `co_await`: the compiler frees such temporaries twice.
#include <coroutine>
#include <cstdint>
#include <exception>
#include <functional>
#include <memory>
#include <type_traits>
#include <utility>

#include "engine/base/clock.h"

namespace engine {

class Component;

namespace routines {

/// The state of one started routine, with the nested routines that it awaits.
struct Run {
    std::coroutine_handle<> top;  ///< the innermost one, which is resumed next
    Component* owner = nullptr;
    const Clock* clock = nullptr;
    float left = 0;                 ///< seconds to wait on the clock
    bool (*test)(void*) = nullptr;  ///< or the condition to wait for
    void* testData = nullptr;
    uint64_t since = 0;  ///< the frame in which the wait began
    bool ready = false, active = false, ended = false;

    ~Run();
    void resume();
    void end();
};

}  // namespace routines

class [[nodiscard]] Routine {
  public:
    struct promise_type {
        routines::Run* run = nullptr;
        std::coroutine_handle<promise_type> outer;
        std::exception_ptr error;

        Routine get_return_object() { return Routine(std::coroutine_handle<promise_type>::from_promise(*this)); }
        std::suspend_always initial_suspend() noexcept { return {}; }
        struct Final {
            bool await_ready() noexcept { return false; }
            void await_suspend(std::coroutine_handle<promise_type> self) noexcept;
            void await_resume() noexcept {}
        };
        Final final_suspend() noexcept { return {}; }
        void return_void() {}
        void unhandled_exception() { error = std::current_exception(); }
    };

    Routine(Routine&& o) noexcept : handle_(std::exchange(o.handle_, nullptr)) {}
    ~Routine() {
        if (handle_) handle_.destroy();
    }

    // `co_await anotherRoutine()` resumes when that one has ended.
    bool await_ready() const { return false; }
    void await_suspend(std::coroutine_handle<promise_type> outer) {
        handle_.promise().outer = outer;
        handle_.promise().run = outer.promise().run;
        outer.promise().run->top = handle_;
        outer.promise().run->ready = true;
    }
    void await_resume() {
        if (handle_.promise().error) std::rethrow_exception(handle_.promise().error);
    }

  private:
    friend class Running;
    explicit Routine(std::coroutine_handle<promise_type> handle) : handle_(handle) {}
    std::coroutine_handle<promise_type> handle_;
};

/// A started routine; false once it has ended.
class Running {
  public:
    Running() = default;
    Running(Component* owner, Routine routine);
    explicit operator bool() const;
    void stop();

  private:
    std::weak_ptr<routines::Run> run_;
};

namespace routines {

struct WaitSeconds {
    float left;
    const Clock* clock;
    bool await_ready() const { return false; }
    void await_suspend(std::coroutine_handle<Routine::promise_type> h) const {
        Run& run = *h.promise().run;
        run.left = left;
        run.clock = clock;
        run.test = nullptr;
        run.since = frameTime().frame();
    }
    void await_resume() const {}
};

template <class Test> struct WaitUntil {
    static_assert(std::is_trivially_destructible_v<Test>, "capture by reference or pointer here");
    Test test;
    bool await_ready() { return test(); }
    void await_suspend(std::coroutine_handle<Routine::promise_type> h) {
        Run& run = *h.promise().run;
        run.test = [](void* data) -> bool { return (*static_cast<Test*>(data))(); };
        run.testData = &test;
        run.since = frameTime().frame();
    }
    void await_resume() const {}
};

/// Resumes every routine whose wait is over.
void step();
void stopAllOf(const Component* owner);
size_t count();

}  // namespace routines

inline routines::WaitSeconds nextFrame() { return {0, &frameTime()}; }
inline routines::WaitSeconds seconds(float length, const Clock& clock = frameTime()) { return {length, &clock}; }
/// Continues at once if the condition is true, otherwise in the first frame in which it is.
template <class Test> routines::WaitUntil<Test> until(Test test) { return {test}; }

}  // namespace engine
