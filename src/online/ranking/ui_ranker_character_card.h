#pragma once
#include "engine/tree/node.h"

class SavedTable;
class UICharacterSpineControl;
struct CharacterData;

/// Another player's character, in that player's camp, equipment and costumes.
class UIRankerCharacterCard : public engine::Component {
  public:
    /// `table` is the ranker's `UserCharacterData`, `UserFairyData` or `UserPartyData`, whichever holds the character.
    void Setup(const CharacterData* character, const SavedTable* table);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UICharacterSpineControl> figures_;
};
