#pragma once
#include "engine/base/upcall.h"

struct MainQuestData;

/// Plays the cut-scenes of main quests. Implemented by `UIMainQuestProductionPopup`.
class QuestScenes : public engine::Upcall<QuestScenes> {
  public:
    virtual void ShowProduction(const MainQuestData& quest) = 0;
    virtual bool isPlaying() const = 0;

  protected:
    ~QuestScenes() = default;
};
