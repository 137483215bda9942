/*
 * Implements the owning list behind the typed record lists: raw pointers, destroyed through one
 * function given at construction. Moving empties the source, so a record has one owner.
 */
#include "save/records.h"

RecordStore::RecordStore(RecordStore&& other) noexcept
    : records_(std::exchange(other.records_, {})), destroy_(other.destroy_) {}

RecordStore& RecordStore::operator=(RecordStore&& other) noexcept {
    std::swap(records_, other.records_);
    // After the swap the other list holds this one's old records. On self-assignment, clearing
    // would destroy the records to be kept.
    if (this != &other) other.clear();
    return *this;
}

RecordStore::~RecordStore() { clear(); }

void RecordStore::clear() {
    // The list is emptied first, so a destructor that looks at it finds no dead pointers.
    for (void* record : std::exchange(records_, {})) destroy_(record);
}

size_t RecordStore::erase(const std::function<bool(void*)>& test) {
    // All are tested before any is destroyed: the test may refer to one of them.
    const auto gone = std::stable_partition(records_.begin(), records_.end(), std::not_fn(test));
    const size_t count = size_t(records_.end() - gone);
    std::for_each(gone, records_.end(), destroy_);
    // Removes only the pointers, whose records the line above has destroyed. The remaining ones
    // keep their order.
    records_.erase(gone, records_.end());
    return count;
}

void RecordStore::stableSort(const std::function<bool(void*, void*)>& before) {
    std::stable_sort(records_.begin(), records_.end(), before);
}
