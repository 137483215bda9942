#pragma once

/// What a unit does until it does something else. Its owner is of type T.
template <class T> class FSM {
  public:
    virtual ~FSM() = default;
    virtual void Begin() = 0;
    virtual void Execute() = 0;
    virtual void Exit() = 0;
};

/// Runs one state at a time: the old one exits, then the new one begins.
template <class T> class StateMachine {
  public:
    FSM<T>* curState = nullptr;
    FSM<T>* prevState = nullptr;

    void Begin() {
        if (curState) curState->Begin();
    }
    void Execute() {
        if (curState) curState->Execute();
    }
    void Exit() {
        if (curState) curState->Exit();
        curState = prevState = nullptr;
    }
    /// Also starts the current state over.
    void SetState(FSM<T>* state) {
        if (curState) curState->Exit();
        curState = state;
        Begin();
    }
    /// Does nothing for the state that already runs.
    void ChangeState(FSM<T>* state) {
        if (state == curState) return;
        prevState = curState;
        SetState(state);
    }
};
