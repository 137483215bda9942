#pragma once
// A row's columns on the service are typed cells: {"S": text}, {"N": "number as text"}, {"BOOL": true}, {"M": {...}},
// {"L": [...]} and {"NULL": true}. The game knows plain JSON only; these two turn one into the other.
#include <string>
#include <string_view>

#include <rapidjson/document.h>

namespace service {

/// The columns of a plain JSON object as typed cells. Numbers keep every digit.
std::string toCells(std::string_view plainObject);
/// A row of typed cells as a plain JSON object, without the empty cells. A malformed cell becomes {"damagedCell": it},
/// which no field accepts, so the table's original is set aside.
rapidjson::Document fromCells(const rapidjson::Value& row);

}  // namespace service
