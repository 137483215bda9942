#pragma once
#include "data/numerical.h"

/// A source of stat bonuses that follows from the saved game: a rank, researched essences, magic stones. It is never
/// changed step by step, but recomputed from the save and replaced as a whole: when the battle scene starts, and by
/// `refresh` after a change.
///
///     static const SavedBonuses rank{"rank", [](NumericalControlManager& all) -> std::vector<Bonus> { ... }};
class SavedBonuses {
  public:
    using Count = std::vector<Bonus> (*)(NumericalControlManager& all);
    /// For static objects only: they stay registered.
    SavedBonuses(const char* source, Count count);

    void refresh() const;
    static void refreshAll();

  private:
    const char* source_;
    Count count_;
};
