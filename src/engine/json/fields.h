#pragma once
// Records and JSON. A record names its fields once, base class first:
//
//     struct Coin : Item {
//         int worth = 0;
//         template <class V> void fields(V& v) {
//             Item::fields(v);
//             v("worth", worth);
//         }
//     };
//
// and that list reads it, writes it, and serves whoever else visits it. `FIELDS` is shorter where the keys are the
// names.
#include <array>
#include <map>
#include <string>
#include <type_traits>
#include <unordered_map>
#include <vector>

#include "engine/base/names.h"
#include "engine/json/reader.h"
#include "engine/json/record.h"
#include "engine/json/writer.h"

namespace engine {

/// Reads a record from JSON text. What is missing or has the wrong type keeps its value; each of the latter is a line
/// in `problems`. False when the text is no JSON object.
template <class T> bool readJson(std::string_view text, T& record, std::vector<std::string>* problems = nullptr) {
    JsonText parsed(text, problems);
    if (!parsed.isObject()) return false;
    JsonReader reader(parsed.root(), problems);
    record.fields(reader);
    return true;
}

template <class T> std::string writeJson(const T& record, bool pretty = false) {
    JsonWriter writer(pretty);
    writer.value(record);
    return writer.text();
}

}  // namespace engine
