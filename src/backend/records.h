#pragma once
// Reading the service's replies into records that list their fields. What is missing keeps its default.
#include <charconv>
#include <ctime>

#include "engine/json/fields.h"
#include "service/cells.h"
#include "service/client.h"

template <class Record> Record recordOf(const rapidjson::Value& object) {
    Record record;
    if (!object.IsObject()) return record;
    engine::JsonReader reader(object, nullptr);
    record.fields(reader);
    return record;
}

/// The elements of a list in the body of a reply.
inline std::vector<const rapidjson::Value*> listIn(const service::Reply& reply, const char* name) {
    std::vector<const rapidjson::Value*> rows;
    if (!reply.json.IsObject() || !reply.json.HasMember(name) || !reply.json[name].IsArray()) return rows;
    for (auto& row : reply.json[name].GetArray()) rows.push_back(&row);
    return rows;
}

template <class Record> std::vector<Record> plainRecords(const service::Reply& reply, const char* list = "rows") {
    std::vector<Record> records;
    for (auto* row : listIn(reply, list)) records.push_back(recordOf<Record>(*row));
    return records;
}

template <class Record> std::vector<Record> cellRecords(const service::Reply& reply, const char* list = "rows") {
    std::vector<Record> records;
    for (auto* row : listIn(reply, list)) records.push_back(recordOf<Record>(service::fromCells(*row)));
    return records;
}

/// Parses an integer; 0 if the text is none or is too large.
inline int wholeNumber(std::string_view text) {
    int number = 0;
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc{} && end == text.data() + text.size() ? number : 0;
}

/// "2026-01-05T09:00:00Z" in Unix seconds; 0 for anything else.
inline int64_t timeStampOf(const std::string& date) {
    std::tm utc{};
    return strptime(date.c_str(), "%Y-%m-%dT%H:%M:%S", &utc) ? timegm(&utc) : 0;
}
