#pragma once
#include "service/database.h"

namespace service {

/// Brings the file to its present form. One that a newer game wrote is refused.
void migrate(Database& database);

}  // namespace service
