#pragma once

/// A manager that `GameManager` initializes at start-up, in a fixed order.
class Manager {
  public:
    virtual void Init() = 0;

  protected:
    ~Manager() = default;
};
