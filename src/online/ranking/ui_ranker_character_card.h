#pragma once
#include "engine/tree/node.h"

class SavedTable;
class UICharacterSpineControl;
struct CharacterData;
struct EquipItemData;

/// Another player's character, in that player's camp, equipment and costumes.
class UIRankerCharacterCard : public engine::Component {
  public:
    /// `table` is the ranker's `UserCharacterData`, `UserFairyData` or `UserPartyData`, whichever holds the character.
    void Setup(const CharacterData* character, const SavedTable* table);
    /// The ranker's weapon, for its glow; none unless it is visible.
    const EquipItemData* weapon() const { return weapon_; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UICharacterSpineControl> figures_;
    const EquipItemData* weapon_ = nullptr;
};
