#pragma once
#include "save/save_table.h"

/// Which stage the player has reached.
class UserMapData : public SaveTable<UserMapData> {
  public:
    int maxStage = 1, stage = 1;
    int stagePrograss = 0;  ///< kills on the current stage
    int receiveLevelPerRewardStage = 1;
    int receiveFirstRewardStage = 1;  ///< the next stage whose first reward can be claimed
    bool bIsBoss = false;             ///< the boss is being fought
    bool bIsNewChapter = false;

    template <class V> void fields(V& v) {
        v("maxStage", maxStage, Range{1});
        v("stage", stage, Range{1});
        v("stagePrograss", stagePrograss);
        v("receiveLevelPerRewardStage", receiveLevelPerRewardStage);
        v("receiveFirstRewardStage", receiveFirstRewardStage);
        v("bIsBoss", bIsBoss, Kept::Noted);
        v("bIsNewChapter", bIsNewChapter, Kept::Noted);
    }

    void AddStage();  ///< the current stage was cleared
    void ChangeStage(int to) { stage = to, send({"stage"}); }
    void UpdateReceiveLevelPerRewardStage(int to) {
        receiveLevelPerRewardStage = to, send({"receiveLevelPerRewardStage"});
    }
    void UpdateReceiveFirstRewardStage(int to) { receiveFirstRewardStage = to, send({"receiveFirstRewardStage"}); }
};
