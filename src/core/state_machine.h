#pragma once

/// One state of a T.
template <class T> class FSM {
  public:
    virtual ~FSM() = default;
    virtual void Begin() = 0;
    virtual void Execute() = 0;  ///< one frame
    virtual void Exit() = 0;
};

/// Runs one of its owner's states at a time. The old state exits before the new one begins.
template <class T> class StateMachine {
  public:
    FSM<T>* curState = nullptr;
    FSM<T>* prevState = nullptr;  ///< the state before the last `ChangeState`

    void Begin() {
        if (curState) curState->Begin();
    }
    void Execute() {
        if (curState) curState->Execute();
    }
    void Exit() {
        SetState(nullptr);
        prevState = nullptr;
    }

    /// Setting the current state exits it and begins it again.
    void SetState(FSM<T>* state) {
        if (curState) curState->Exit();
        curState = state;
        Begin();
    }
    /// Changing to the current state does nothing.
    void ChangeState(FSM<T>* state) {
        if (state == curState) return;
        prevState = curState;
        SetState(state);
    }
};
