/*
 * Translates rows between plain JSON and typed cells, in a different way for each direction.
 * toCells streams: the reader's events go to Packer, which writes cells at once without building a
 * tree. fromCells walks a parsed tree, with plain and members calling each other for nested maps.
 * On the way back nulls are dropped, while malformed cells are wrapped and kept.
 */
#include "service/cells.h"

#include <charconv>

#include <rapidjson/reader.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

namespace service {
namespace {

using rapidjson::SizeType;
using rapidjson::Value;

/// Hears the plain text piece by piece and writes each value inside its cell.
struct Packer : rapidjson::BaseReaderHandler<rapidjson::UTF8<>, Packer> {
    rapidjson::StringBuffer buffer;
    rapidjson::Writer<rapidjson::StringBuffer> out{buffer};
    int depth = 0;

    template <class F> bool cell(const char* type, F&& write) {
        out.StartObject();
        out.Key(type);
        write();
        return out.EndObject();
    }
    bool Null() {
        return cell("NULL", [&] { out.Bool(true); });
    }
    bool Bool(bool b) {
        return cell("BOOL", [&] { out.Bool(b); });
    }
    // Called in place of the typed number events because toCells parses with
    // kParseNumbersAsStringsFlag. The digits pass through as text, so 0.10 stays "0.10".
    bool RawNumber(const char* s, SizeType n, bool) {
        return cell("N", [&] { out.String(s, n); });
    }
    bool String(const char* s, SizeType n, bool) {
        return cell("S", [&] { out.String(s, n); });
    }
    bool Key(const char* s, SizeType n, bool) { return out.Key(s, n); }
    // Starts the wrapper around a nested map or list. For {"a":[1]} the row raises depth to 1
    // unwrapped and the list raises it to 2, giving {"a":{"L":[{"N":"1"}]}}.
    void open(const char* type) {
        if (!depth++) return;  // the row itself is no cell
        out.StartObject();
        out.Key(type);
    }
    // Ends the wrapper that open began; when depth falls back to 0 the row itself has ended and
    // there is none.
    bool close() { return --depth ? out.EndObject() : true; }
    bool StartObject() { return open("M"), out.StartObject(); }
    bool EndObject(SizeType) { return out.EndObject(), close(); }
    bool StartArray() { return open("L"), out.StartArray(); }
    bool EndArray(SizeType) { return out.EndArray(), close(); }
};

using Allocator = rapidjson::Document::AllocatorType;

// Tries an integer, then a double, and accepts either only if it uses up the whole text: "12"
// becomes 12, "1.5" becomes 1.5, "12x" stays text. An integer too large for int64_t becomes a
// double.
Value number(const Value& text, Allocator& memory) {
    const char *from = text.GetString(), *to = from + text.GetStringLength();
    int64_t whole;
    if (auto [end, error] = std::from_chars(from, to, whole); error == std::errc{} && end == to) return Value(whole);
    double real;
    if (auto [end, error] = std::from_chars(from, to, real); error == std::errc{} && end == to) return Value(real);
    return Value(text, memory);  // an enumeration's member may stand by its name
}

Value members(const Value& row, Allocator& memory);

Value damaged(const Value& cell, Allocator& memory) {
    Value object(rapidjson::kObjectType);
    object.AddMember("damagedCell", Value(cell, memory), memory);
    return object;
}

Value plain(const Value& cell, Allocator& memory) {
    if (!cell.IsObject() || cell.MemberCount() != 1) return damaged(cell, memory);
    std::string_view type = cell.MemberBegin()->name.GetString();
    const Value& value = cell.MemberBegin()->value;
    if (type == "S" && value.IsString()) return Value(value, memory);
    if (type == "N" && value.IsString()) return number(value, memory);
    if (type == "BOOL" && value.IsBool()) return Value(value.GetBool());
    if (type == "M" && value.IsObject()) return members(value, memory);
    // Returns a null value, which members and the list loop below leave out.
    if (type == "NULL") return {};
    if (type != "L" || !value.IsArray()) return damaged(cell, memory);
    Value list(rapidjson::kArrayType);
    // Skipped nulls close the gap, so later items move up: a null followed by 1 comes back as [1].
    for (auto& item : value.GetArray())
        if (Value one = plain(item, memory); !one.IsNull()) list.PushBack(one, memory);
    return list;
}

// Names and values are copied into the given allocator, so the result does not depend on row.
Value members(const Value& row, Allocator& memory) {
    Value object(rapidjson::kObjectType);
    for (auto& member : row.GetObject())
        if (Value one = plain(member.value, memory); !one.IsNull())
            object.AddMember(Value(member.name, memory), one, memory);
    return object;
}

}  // namespace

std::string toCells(std::string_view plainObject) {
    Packer packer;
    // Read by length, as a string_view need not end with a zero.
    rapidjson::MemoryStream text(plainObject.data(), plainObject.size());
    rapidjson::EncodedInputStream<rapidjson::UTF8<>, rapidjson::MemoryStream> stream(text);
    rapidjson::Reader reader;
    // Gives an empty row on a parse error, since the buffer may hold half an object.
    if (!reader.Parse<rapidjson::kParseNumbersAsStringsFlag>(stream, packer)) return "{}";
    return {packer.buffer.GetString(), packer.buffer.GetSize()};
}

rapidjson::Document fromCells(const Value& row) {
    rapidjson::Document document(rapidjson::kObjectType);
    // Built with the document's own allocator, so the returned document owns its content.
    if (row.IsObject()) static_cast<Value&>(document) = members(row, document.GetAllocator());
    return document;
}

}  // namespace service
