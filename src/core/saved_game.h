#pragma once
#include "core/loads.h"

struct BackEndUserInfoData;

/// What the core needs of the player's saved game. `UserManager` is one.
class SavedGame : public Loads {
  public:
    /// Stamps the time and saves every table. Only called once all of them were loaded.
    virtual void SaveAllData() = 0;
    /// Returns once the files are on the disk. What goes to the service is awaited there.
    virtual void awaitFiles() = 0;
    /// The service's record of who is playing, after each login.
    virtual void setAccount(const BackEndUserInfoData& account) = 0;
    /// The story before the first battle has been told.
    virtual bool hasShownOpening() const = 0;

  protected:
    ~SavedGame() = default;
};
