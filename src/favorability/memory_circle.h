#pragma once
#include "data/favorability.h"
#include "items/purchase/cost.h"
#include "save/user_character_favorability_data.h"

/// The rules of memory awakening: pieces placed in the circle raise the chance of one roll, which uses them up. Gold is
/// charged once per click, and quick clicks place ever larger batches.
class MemoryCircle {
  public:
    void bind(const CharacterData& character);

    UserDetailCharacterFavorabilityAwakenData& record() const;
    /// The row `ahead` levels after the current one, or none.
    const FavorabilityAwakeningPerLevelData* row(int ahead = 0) const;
    const ItemDataBase* piece() const;
    int ownedPieces() const;
    float chance() const;  ///< in percent
    bool isFull() const;
    Cost clickPrice() const;

    /// One click. Returns the refusal, or "".
    std::string place();
    /// Gives back the pieces and the gold that was paid for them.
    void takeBack();
    /// Uses the pieces up. True when the level rose.
    bool roll();
    /// For the tutorial: tops the pieces up to 1000 and sets the batch to that size.
    void topUp();
    /// Lets the batch grow after three quick clicks, and fall back after a second without one.
    void passTime(float seconds);

  private:
    const CharacterData* m_CharacterData = nullptr;
    int m_iCurAddItemCount = 1, m_iClickAddItemCount = 0;
    float m_fCurAddItemTime = 0;
    bool m_bCheckAddItem = false;
};
