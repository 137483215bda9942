#pragma once
#include "check.h"

/// Where a row names an icon that nobody has drawn yet, the table gets a plainer one of the same kind. Once the icon is
/// there, the next build uses it.
void putStandIns(Files& files, const Check& check);
