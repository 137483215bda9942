#pragma once
#include "data/numerical.h"

/// A source of stat bonuses that follows from the saved game: a rank, researched essences, a collection. It is never
/// added to or taken from. It is counted anew from the save and put whole: when the battle scene comes up, and by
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
