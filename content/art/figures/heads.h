#pragma once
#include "body.h"

namespace art {

// The six who can be chosen, for portraits as well.
Head heroHead();

}  // namespace art
