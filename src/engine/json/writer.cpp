/*
 * Writes compact JSON piece by piece into a rapidjson buffer that Output hides from the header.
 * text() hands out a copy, and only there is the indentation made, by parsing the finished text
 * again.
 */
#include "engine/json/writer.h"

#include <charconv>

#include <rapidjson/prettywriter.h>
#include <rapidjson/stringbuffer.h>

namespace engine {

struct JsonWriter::Output {
    // Must stand before the writer, which is built on it.
    rapidjson::StringBuffer buffer;
    rapidjson::Writer<rapidjson::StringBuffer> writer{buffer};
    bool pretty;
};

JsonWriter::JsonWriter(bool pretty) : out_(std::make_unique<Output>()) { out_->pretty = pretty; }
// Defined here because unique_ptr needs the complete Output to delete it.
JsonWriter::~JsonWriter() = default;

void JsonWriter::value(bool v) { out_->writer.Bool(v); }
void JsonWriter::value(int64_t v) { out_->writer.Int64(v); }
// JSON has no infinity or NaN. JsonReader skips a null member, so that field keeps its default.
void JsonWriter::value(double v) { std::isfinite(v) ? out_->writer.Double(v) : out_->writer.Null(); }
void JsonWriter::value(float v) {
    if (!std::isfinite(v)) return void(out_->writer.Null());
    char digits[32];  // the shortest text that gives the same float, not the double next to it
    // 0.1f becomes 0.1; as a double it would be 0.10000000149011612.
    auto end = std::to_chars(digits, digits + sizeof digits, v).ptr;
    out_->writer.RawValue(digits, size_t(end - digits), rapidjson::kNumberType);
}
void JsonWriter::value(const std::string& v) { out_->writer.String(v); }
void JsonWriter::key(std::string_view name) { out_->writer.Key(name.data(), rapidjson::SizeType(name.size())); }
void JsonWriter::open(char bracket) { bracket == '{' ? out_->writer.StartObject() : out_->writer.StartArray(); }
void JsonWriter::close(char bracket) { bracket == '}' ? out_->writer.EndObject() : out_->writer.EndArray(); }

std::string JsonWriter::text() const {
    std::string plain(out_->buffer.GetString(), out_->buffer.GetSize());
    if (!out_->pretty) return plain;
    // Needs a complete text, so the outermost value must be closed by now. Full precision keeps
    // doubles exact on the way through.
    rapidjson::Document document;
    document.Parse<rapidjson::kParseFullPrecisionFlag>(plain.data(), plain.size());
    rapidjson::StringBuffer buffer;
    rapidjson::PrettyWriter<rapidjson::StringBuffer> writer(buffer);
    document.Accept(writer);
    return {buffer.GetString(), buffer.GetSize()};
}

}  // namespace engine
