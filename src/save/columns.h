#pragma once
// A save table names its columns once. That one list loads it, saves it, and sends a single column:
//
//     template <class V> void fields(V& v) {
//         v("level", level, Range{1, 99});
//         v("nickname", nickname, Kept::InFile);
//         v("boxItemList", boxItemList, Merge::Replace, &UserDetailBoxItemData::id);
//     }
#include <limits>
#include <set>

#include "engine/json/fields.h"
#include "save/records.h"

/// Where a field is kept, unless it is an ordinary column.
enum class Kept {
    Everywhere,
    InFile,
    OnService,
    Noted,  ///< written to the file for information, never read back
};

/// How stored records are merged with a new table's default records, by key.
enum class Merge {
    Replace,      ///< the stored values replace those of the record
    HigherLevel,  ///< the stored one moves to the end and keeps the higher of both levels
};

/// A stored number outside these bounds is clamped, and its table counts as damaged.
struct Range {
    double least, most = std::numeric_limits<double>::max();
};

inline Kept keptWhere() { return Kept::Everywhere; }
inline Kept keptWhere(Kept kept) { return kept; }
inline Kept keptWhere(Range) { return Kept::Everywhere; }
template <class Key> Kept keptWhere(Merge, Key) { return Kept::Everywhere; }

/// Fills a table from a plain JSON object.
class ColumnReader {
  public:
    ColumnReader(const rapidjson::Value& row, std::vector<std::string>& problems)
        : json_(row), row_(row, &problems), problems_(problems) {}
    /// The number of unknown members, written by a newer version, that saving from here would lose.
    int strangers() {
        std::string unused;
        row_("tableName", unused)("inDate", unused)("owner_inDate", unused);
        // A row on the service has an owner, and keeps the columns that it is not sent.
        return row_.strangersInside() + (unused.empty() ? row_.strangers() : 0);
    }

    template <class T> ColumnReader& operator()(const char* name, T& field, Kept kept = Kept::Everywhere) {
        T unused{};
        row_(name, kept == Kept::Noted ? unused : field);
        return *this;
    }
    template <class T> ColumnReader& operator()(const char* name, T& field, Range range) {
        row_(name, field);
        const T within = T(std::clamp(double(field), range.least, range.most));
        if (std::exchange(field, within) != within) problems_.push_back(std::string(name) + ": out of range");
        return *this;
    }
    template <class List, class Key> ColumnReader& operator()(const char* name, List& field, Merge merge, Key key) {
        List stored;
        row_(name, stored);
        for (size_t i = 0; i < stored.size(); i++) {
            auto& record = stored[i];
            auto* mine = field.find(key, record.*key);
            if constexpr (requires { record.level; }) {
                if (mine && merge == Merge::HigherLevel) {
                    record.level = std::max(record.level, mine->level);
                    field.remove(mine);
                    mine = nullptr;
                }
            }
            if (mine) readOver(*mine, name, i);
            else field.add(std::move(record));
        }
        return *this;
    }

  private:
    /// Reads a stored record over the table's own one, so that a missing key keeps that record's value.
    template <class Record> void readOver(Record& mine, const char* column, size_t index) const {
        for (auto& item : json_[column].GetArray()) {
            if (item.IsNull() || index-- > 0) continue;
            if (!item.IsObject()) return;
            engine::JsonReader reader(item, nullptr);
            return mine.fields(reader);
        }
    }

    const rapidjson::Value& json_;
    engine::JsonReader row_;
    std::vector<std::string>& problems_;
};

/// Writes a table as a plain JSON object: all fields kept in one place (see `Kept`), or only some columns.
class ColumnWriter {
  public:
    using Names = std::set<std::string, std::less<>>;

    ColumnWriter(Kept place, const Names* only = nullptr) : out_(place == Kept::InFile), place_(place), only_(only) {
        out_.open('{');
    }

    template <class T, class... How> ColumnWriter& operator()(const char* name, T& field, const How&... how) {
        if (only_ ? only_->contains(name) : belongs(keptWhere(how...))) out_(name, field);
        return *this;
    }
    std::string text() {
        out_.close('}');
        return out_.text();
    }

  private:
    bool belongs(Kept kept) const {
        return kept == Kept::Everywhere || kept == place_ || (kept == Kept::Noted && place_ == Kept::InFile);
    }
    engine::JsonWriter out_;
    Kept place_;
    const Names* only_;
};
