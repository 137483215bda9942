#pragma once

/// A manager that the root object brings up when the game starts. `GameManager` has their order.
class Manager {
  public:
    virtual void Init() = 0;

  protected:
    ~Manager() = default;
};
