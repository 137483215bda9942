#pragma once
#include "data/tables.h"
#include "engine/base/event.h"
#include "engine/platform/files.h"
#include "engine/tree/component.h"

/// Holds the static tables for the whole run and answers what the features ask of them.
class DataManager : public engine::Component, public Tables {
  public:
    DataManager();
    ~DataManager() override;

    // --- loading ---

    /// Reads the texts; for developers everything else as well.
    void Init(eUserDataType mode);
    /// Reads all other tables, one step a frame.
    void LoadInGameDataBySequence();

    bool m_bIsLoadInGameData = false;
    int m_curLoadingCount = 0, m_maxLoadingCount = 0;  ///< steps done, and of how many
    std::string m_LoadingError;  ///< names the file that could not be read; loading has then stopped
    engine::Event<> OnInGameLoadDataComplate;
    std::function<std::optional<std::string>(const std::string& path)> OpenTable = engine::readAsset;

  private:
    engine::Routine loadStepByStep();
    bool load(int step);
};
