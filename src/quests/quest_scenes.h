#pragma once
#include "engine/base/upcall.h"

struct MainQuestData;

/// Plays the cut-scenes of main quests. Implemented by `UIMainQuestProductionPopup`.
class QuestScenes : public engine::Upcall<QuestScenes> {
  public:
    /// The guide tasks of a quest without a scene count as done at once.
    virtual bool hasScene(const MainQuestData& quest) const = 0;
    virtual void ShowProduction(const MainQuestData& quest) = 0;

  protected:
    ~QuestScenes() = default;
};
