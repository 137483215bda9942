#pragma once
#include "core/loads.h"

struct BackEndUserInfoData;

/// What the core needs of the player's saved game. `UserManager` is one.
class SavedGame : public Loads {
  public:
    static constexpr const char* cannotSaveText = "게임을 저장할 수 없습니다.\n저장 공간을 확인해주세요.";

    /// Stamps the time and saves every table. Only called once all of them were loaded.
    virtual void SaveAllData() = 0;
    /// Returns once the files are on the disk. What goes to the service is awaited there.
    virtual void awaitFiles() = 0;
    /// Whether a write has failed since the last full save began.
    virtual bool hasSaveFailed() const = 0;
    /// The service's record of who is playing, after each login.
    virtual void setAccount(const BackEndUserInfoData& account) = 0;
    /// The story before the first battle has been told.
    virtual bool hasShownOpening() const = 0;

  protected:
    ~SavedGame() = default;
};
