#pragma once
#include <string>

/// Something that the title screen loads step by step, behind its progress bar.
class Loads {
  public:
    virtual void startLoading() = 0;
    virtual bool isLoaded() const = 0;

    int m_curLoadingCount = 0, m_maxLoadingCount = 0;  ///< steps done, and their total
    std::string loadingError;  ///< names what could not be read; loading has then stopped, and the game cannot go on

  protected:
    ~Loads() = default;
};
