#pragma once
#include "service/database.h"

namespace service {

/// Migrates the database to the current schema. One that a newer game wrote is refused.
void migrate(Database& database);

}  // namespace service
