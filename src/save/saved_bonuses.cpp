#include "save/saved_bonuses.h"

#include "core/game_manager.h"

/// Sorted by name, so that the sums round alike whatever the link order.
static std::map<std::string, const SavedBonuses*>& sources() {
    static std::map<std::string, const SavedBonuses*> all;
    return all;
}

SavedBonuses::SavedBonuses(const char* source, Count count) : source_(source), count_(count) {
    sources()[source] = this;
}

void SavedBonuses::refresh() const {
    NumericalControlManager& all = *game().NumericalControlManager();
    all.put(source_, count_(all));
}

void SavedBonuses::refreshAll() {
    for (auto& [name, source] : sources()) source->refresh();
}
