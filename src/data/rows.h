#pragma once
// Look-ups in the static tables. Rows never move once loaded, so pointers to them may be kept.
#include <functional>
#include <unordered_map>
#include <vector>

#include "engine/json/record.h"

/// A hash index that finds the first row with a key. It is built on first use, and rebuilt when the rows were reloaded.
template <class Key> class Index {
  public:
    template <class Row, class Field>
    const Row* find(const std::vector<Row>& rows, Field key, const Key& wanted) const {
        if (rows.data() != rows_ || rows.size() != count_) {
            places_.clear();
            for (size_t i = 0; i < rows.size(); i++) places_.emplace(rows[i].*key, i);
            rows_ = rows.data();
            count_ = rows.size();
        }
        auto place = places_.find(wanted);
        return place == places_.end() ? nullptr : &rows[place->second];
    }

  private:
    mutable std::unordered_map<Key, size_t> places_;
    mutable const void* rows_ = nullptr;
    mutable size_t count_ = 0;
};

/// One table file: a list of rows in the order of the file.
template <class Row> struct Serializable {
    std::vector<Row> datas;
    FIELDS(datas)

    const Row* find(int id) const { return index_.find(datas, &Row::id, id); }

  private:
    Index<int> index_;
};

/// Whether a row has all these values: `has(row, &Coin::worth, 5, &Coin::metal, GOLD)`.
template <class Row> bool has(const Row&) { return true; }
template <class Row, class Field, class Value, class... More>
bool has(const Row& row, Field field, const Value& value, const More&... more) {
    return std::invoke(field, row) == value && has(row, more...);
}

/// The first row with these values, or none.
template <class Row, class... Match> const Row* first(const std::vector<Row>& rows, const Match&... match) {
    for (const Row& row : rows)
        if (has(row, match...)) return &row;
    return nullptr;
}
template <class Row, class Test> const Row* firstIf(const std::vector<Row>& rows, Test test) {
    for (const Row& row : rows)
        if (test(row)) return &row;
    return nullptr;
}

/// Every row with these values, in the order of the table.
template <class Row, class... Match> std::vector<const Row*> all(const std::vector<Row>& rows, const Match&... match) {
    std::vector<const Row*> found;
    for (const Row& row : rows)
        if (has(row, match...)) found.push_back(&row);
    return found;
}
