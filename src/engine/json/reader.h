/*
 * Fills records from parsed JSON by recursion. A record's fields() calls the reader with each name
 * and field, find looks up the member, and the read overload for the field's type converts it; a
 * nested record gets a reader of its own. name_ and index_ follow the current position so that
 * complaints can tell the place. Errors do not stop the reading, and the counts of strangers mean
 * something only after fields() has run.
 */
#pragma once
#include <array>
#include <map>
#include <string>
#include <unordered_map>
#include <vector>

#include <rapidjson/document.h>
#include "engine/base/names.h"

namespace engine {

/// A parsed JSON text. Numbers keep full precision.
class JsonText {
  public:
    JsonText(std::string_view text, std::vector<std::string>* problems);
    bool isObject() const { return document_.IsObject(); }
    // Points into this object, which must outlive the readers that use it.
    const rapidjson::Value& root() const { return document_; }

  private:
    rapidjson::Document document_;
};

/// Visits a record's fields and fills each from the member of the same name.
class JsonReader {
  public:
    using Value = rapidjson::Value;

    // The value must be an object and is kept by reference. `where` is the path put before the
    // field names in complaints.
    JsonReader(const Value& object, std::vector<std::string>* problems, std::string where = {})
        : object_(object), problems_(problems), where_(std::move(where)), next_(object.MemberBegin()) {}

    /// The number of unknown members, such as a newer version of the game writes.
    int strangers() const { return int(object_.MemberCount()) - found_; }
    /// The same for the records inside.
    int strangersInside() const { return inside_; }

    /// Further arguments are for other visitors of the same list.
    template <class T, class... More>
    [[gnu::noinline]] JsonReader& operator()(const char* name, T& field, const More&...) {
        if (const Value* value = find(name)) {
            // Set before reading, because place() needs it when the value is wrong. The text is
            // not copied.
            name_ = name;
            found_++;
            // A null counts as a known member but leaves the field's value alone.
            if (!value->IsNull()) read(*value, field);
        }
        return *this;
    }

  private:
    const Value* find(const char* name);
    void wrong(const char* expected);

    void read(const Value& from, bool& to);
    void read(const Value& from, int32_t& to);
    void read(const Value& from, int64_t& to);
    void read(const Value& from, float& to);
    void read(const Value& from, double& to);
    void read(const Value& from, std::string& to);

    template <class T> void read(const Value& from, T& to) {
        if constexpr (std::is_enum_v<T>) {
            if (auto member = enumFrom<T>(from.IsString() ? from.GetString() : "")) return void(to = *member);
            // What enumFrom did not accept is tried as a number, plain or quoted. If that fails
            // too, the number is still the current one and the field keeps it.
            int number = int(to);
            read(from, number);
            if (enumHas<T>(number)) to = static_cast<T>(number);
            else wrong("a member's number");
        } else if (!from.IsObject()) {
            wrong("an object");
        } else {
            // The inner reader starts with the path of this record and has its own cursor, name
            // and index, so those here stay intact.
            JsonReader inner(from, problems_, place());
            to.fields(inner);
            // Adds both counts, so strangers at any depth reach the outermost reader.
            inside_ += inner.strangers() + inner.strangersInside();
        }
    }
    /// Reads a list that creates its own records. Null entries are skipped.
    template <class T>
    requires requires(T& list) { list.add(); }
    void read(const Value& from, T& to) {
        if (!from.IsArray()) return wrong("a list");
        // Cleared only after the type test, so a value that is no list leaves the old entries.
        to.clear();
        const char* list = name_;
        // index_ itself is the counter. Reading an entry must not change it; records do not, as
        // they have their own reader.
        for (index_ = 0; index_ < int(from.Size()); index_++) {
            if (auto& item = from[rapidjson::SizeType(index_)]; !item.IsNull()) read(item, to.add());
            name_ = list;
        }
        index_ = -1;
    }
    template <class T> void read(const Value& from, std::vector<T>& to) {
        if (!from.IsArray()) return wrong("a list");
        // Fresh elements, so nothing of the old list shines through. An entry that cannot be read
        // keeps its place with default values, and later indexes do not shift.
        to = std::vector<T>(from.Size());
        readItems(from, to);
    }
    // The elements of vector<bool> cannot be bound to a bool&, so readItems does not fit. Entries
    // other than true become false without a complaint.
    void read(const Value& from, std::vector<bool>& to) {
        if (!from.IsArray()) return wrong("a list");
        to.clear();
        for (auto& item : from.GetArray()) to.push_back(item.IsBool() && item.GetBool());
    }
    // The length is fixed: [1, 2] read into {9, 9, 9} gives {1, 2, 9}, and surplus entries are
    // ignored.
    template <class T, size_t N> void read(const Value& from, std::array<T, N>& to) {
        if (!from.IsArray()) return wrong("a list");
        readItems(from, to);
    }
    template <class L> void readItems(const Value& from, L& to) {
        const char* list = name_;
        for (size_t i = 0; i < to.size() && i < from.Size(); i++) {
            index_ = int(i);
            read(from[rapidjson::SizeType(i)], to[i]);
            name_ = list;
        }
        // Back to no index, or the next field's complaints would carry one.
        index_ = -1;
    }
    template <class T> void read(const Value& from, std::map<std::string, T>& to) { readMap(from, to); }
    template <class T> void read(const Value& from, std::unordered_map<std::string, T>& to) { readMap(from, to); }
    // The key is created before its value is read, so a wrong value leaves an entry with the
    // default. Complaints about plain values name the map, not the key.
    template <class M> void readMap(const Value& from, M& to) {
        if (!from.IsObject()) return wrong("an object");
        to.clear();
        for (auto& member : from.GetObject())
            read(member.value, to[std::string(member.name.GetString(), member.name.GetStringLength())]);
    }

    std::string place() const;

    const Value& object_;
    std::vector<std::string>* problems_;
    std::string where_;
    Value::ConstMemberIterator next_;  ///< members mostly stand in the order of the fields
    int found_ = 0, inside_ = 0;
    const char* name_ = "";
    int index_ = -1;
};

}  // namespace engine
