#pragma once
#include "core/manager.h"
#include "data/quests.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

/// The main quests, as far as they open the game's features: one counts as cleared once the road has reached its stage.
class QuestManager : public engine::Component, public Manager {
  public:
    void Init() override;
    void InGameSetup();
    bool CheckClearedMainQuest(const std::string& keyword) const;
    void UpdateReachStage(int furthest);

    engine::Event<const MainQuestData&> OnStartMainQuest, OnClearMainQuest;

  private:
    int told_ = 0;  ///< the furthest stage whose quests were told of
};
