#pragma once
#include "engine/tree/component.h"
#include "upgrades/collection/collection_category.h"

/// An active part of an encyclopedia row: one category's bonus, amplified.
struct EncyclopediaData {
    EENCYCLOPEDIA_TYPE encyclopedia_type{};
    int level = 0, step = 0, required_activate_item_count = 0;
    double strength = 0, stamina = 0;
};

/// The collection's bonuses: every tier that the player has ever owned gives the hero strength and stamina. It
/// registers what the player obtains, and rebuilds itself when the adventurer rank or the amplifier has changed.
class EncyclopediaManager : public engine::Component {
  public:
    void Setup();
    /// Activates at most the one part of the item's own tier; lower ones wait for the next rebuild.
    void AddEncyclopediaData(const ItemDataBase* item);
    void CreateNewEncyclopediaData(const CollectionCategory& category, const EncyclopediaBaseData* row);

    int GetCurEncyclopediaItemCount(EITEM_TYPE kind, int level) const;
    int GetAvailableEncyclopediaStep(EITEM_TYPE kind, int level) const;
    struct UserDetailEncyclopediaData* GetUserDetailEncyclopediaData(const ItemDataBase* item) const;
    /// None while that part is not active.
    const EncyclopediaData* activePart(EENCYCLOPEDIA_TYPE type, int level, int step) const;
    /// Strength and stamina of one category, or of all.
    EncyclopediaData total(const CollectionCategory* category = nullptr) const;

    void onCreated() override;
    void onLateFrame() override;

  private:
    void putBonuses();

    std::vector<EncyclopediaData> parts_;
    int m_adventurerLevel = 0;
    double amplified_ = 0;  ///< 100 amplified at the last rebuild, to detect a change
    bool changed_ = false;  ///< the hero's stats are recomputed at most once per frame
};
