/*
 * Turns each table that eachTable visits into JSON text, kept under its path.
 */
#include "files.h"

#include "data/catalogue.h"
#include "engine/json/fields.h"

Files filesOf(Tables& tables) {
    Files files;
    eachTable([&](TableGroup, const char* path, auto where) { files[path] = engine::writeJson(tables.*where); });
    return files;
}
