#pragma once
#include <deque>
#include <functional>
#include <future>

#include "core/singleton.h"

/// Runs what was queued, one action a frame, so that long work such as loading leaves room for drawing.
class SequentialCallbackManager : public Singleton<SequentialCallbackManager> {
  public:
    static constexpr const char* typeName = "SequentialCallbackManager";

    using SequentialFunc = std::function<void()>;

    /// Queues an action; it never runs inside this call. An action that throws is logged, and the queue goes on.
    void AddFunc(SequentialFunc action) { waiting_.push_back(std::move(action)); }
    int Count() const { return int(waiting_.size()) + running_; }
    /// Runs the next one.
    void Play();

    void onFrame() override { Play(); }

  private:
    std::deque<SequentialFunc> waiting_;
    bool running_ = false;  ///< one was run in the last frame
};

/// Calls back after a delay in game time. Unlike a timeline it belongs to no node and outlives every scene.
class CallbackManager : public Singleton<CallbackManager> {
  public:
    static constexpr const char* typeName = "CallbackManager";

    /// The callback never runs in this frame, nor while the game is halted.
    void AddCallback(std::function<void()> callback, float delayTime);

    void onFrame() override;

  private:
    struct CallBackFunc {
        std::function<void()> func;
        float timeLeft;
        uint64_t addedInFrame;
    };
    std::vector<CallBackFunc> m_Callbacks;
};

/// Runs jobs in the background, one after another. A job works on copies: it touches no scene object and no saved game.
class AsyncCallbackManager : public Singleton<AsyncCallbackManager> {
  public:
    static constexpr const char* typeName = "AsyncCallbackManager";

    /// `done` is called in the next frame, which blocks until the job is finished, so that a seeded game is repeatable.
    void AddAsyncCallback(std::function<void()> action, std::function<void()> done = {});

    void onFrame() override;

  private:
    struct AsyncCallbackFunc {
        std::shared_future<void> end;
        std::function<void()> done;
        uint64_t frame;
    };
    std::deque<AsyncCallbackFunc> jobs_;
};
