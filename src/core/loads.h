#pragma once

/// Something that the title loads behind its gauge, a step at a time.
class Loads {
  public:
    virtual void startLoading() = 0;
    virtual bool isLoaded() const = 0;

    int m_curLoadingCount = 0, m_maxLoadingCount = 0;
    bool m_bLoadFailed = false;  ///< something could not be read: the game cannot go on

  protected:
    ~Loads() = default;
};
