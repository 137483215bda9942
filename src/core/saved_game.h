#pragma once
#include "core/loads.h"

struct BackEndUserInfoData;

/// The core's interface to the saved game. Implemented by `UserManager`.
class SavedGame : public Loads {
  public:
    static constexpr const char* cannotSaveText = "게임을 저장할 수 없습니다.\n저장 공간을 확인해주세요.";

    /// Stamps the time and saves every table. Only called once all of them were loaded.
    virtual void SaveAllData() = 0;
    /// Blocks until the save files are written. It does not wait for the service.
    virtual void awaitFiles() = 0;
    /// Whether a write has failed since the last full save began.
    virtual bool hasSaveFailed() const = 0;
    /// The service's record of who is playing, after each login.
    virtual void setAccount(const BackEndUserInfoData& account) = 0;
    /// Whether the prologue has been played.
    virtual bool hasShownOpening() const = 0;

  protected:
    ~SavedGame() = default;
};
