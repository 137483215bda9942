#pragma once
#include "data/catalogue.h"
#include "engine/json/fields.h"

/// Reads the table files of one group; the first file that cannot be read ends it.
class TableReader {
  public:
    using Open = std::function<std::optional<std::string>(const std::string& path)>;
    TableReader(Tables& into, TableGroup group, const Open& open) : into_(into), group_(group), open_(open) {}

    template <class Table> void operator()(TableGroup group, const char* path, Table Tables::*where) {
        if (group != group_ || !error.empty()) return;
        Table fresh;
        std::vector<std::string> problems;
        auto text = open_(std::string(path) + ".json");
        if (!text) error = std::string(path) + " is missing";
        else if (!engine::readJson(*text, fresh, &problems)) error = std::string(path) + " is no table";
        else into_.*where = std::move(fresh);
        tell(path, problems);
    }

    std::string error;  ///< which file could not be read; empty while all is well

  private:
    static void tell(const char* path, const std::vector<std::string>& problems);

    Tables& into_;
    TableGroup group_;
    const Open& open_;
};

// Each is instantiated in its own source file, because the readers are slow to compile.
extern template void fighterTables(TableReader&);
extern template void itemTables(TableReader&);
extern template void worldTables(TableReader&);
extern template void townTables(TableReader&);
